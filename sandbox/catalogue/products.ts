/*
 * Holds the paid products as constant tables: ids, labels, highlightings, single prices, booster
 * limits and ready-made packages. A package names its label by number, which labelByNumber
 * resolves, and gets its schedule from weekSchedule. Category ids here, such as 270 for real
 * estate, are those of the nodes in tree.ts.
 */
import type { PackageAlias, Schedule, Text, Weekday } from '../store/types.ts';

// All prices in this file are in cents, all durations in days.

export const productIds = {
  label: '765e7334-8e24-4ff9-b0c2-5d48849af0f4',
  frame: '4739a81a-11d8-425b-a9ce-70561ed123fd',
  animation: '019e618c-4d96-4dfa-898d-599a4fe99590',
  animationAndFrame: 'd85b9e80-8507-4cb5-9338-5f7990bdc37d',
  wideCard: 'e2a3e6bd-d34c-4390-8412-065fd44f7c8e',
  republish: '2d9b8f0e-5a41-4c27-8f6d-91e3b7c45a20',
  autoRepublish: '8e1f6c3b-7d24-49b8-a0c5-64f2d9e18b30',
  publish: 'b35a7e91-0c68-4f1d-b2e4-38d7f6a09c40',
  boost: 'f4c2d8a6-91b7-4e35-8d0a-57e9c1b36f50',
};

type Colour = { r: number; g: number; b: number; a: number };

/**
 * onlyIn holds the id of a top-level category, so a subcategory such as 1404 has to be traced up
 * to 270 before the two can be compared.
 */
export type Label = { number: number; title: Text; colour: Colour; price: number; onlyIn?: number };

const colour = (r: number, g: number, b: number): Colour => ({ r, g, b, a: 1 });

export const labels: Label[] = [
  { number: 1, title: { ro: 'Urgent', ru: 'Срочно' }, colour: colour(232, 62, 62), price: 600 },
  { number: 2, title: { ro: 'Negociabil', ru: 'Торг' }, colour: colour(46, 125, 212), price: 500 },
  { number: 3, title: { ro: 'Reducere', ru: 'Скидка' }, colour: colour(236, 130, 30), price: 500 },
  {
    number: 4,
    title: { ro: 'Stare ideală', ru: 'Идеальное состояние' },
    colour: colour(56, 158, 92),
    price: 500,
  },
  { number: 5, title: { ro: 'Nou', ru: 'Новое' }, colour: colour(128, 84, 200), price: 500 },
  // belongs to a cadastral number, so only real estate has it
  {
    number: 6,
    title: { ro: 'cadastr', ru: 'cadastr' },
    colour: colour(20, 140, 140),
    price: 700,
    onlyIn: 270,
  },
];

/**
 * Searches by number rather than by index, so labels may be reordered freely. An undefined or
 * unknown number gives undefined.
 */
export const labelByNumber = (number: number | undefined) => labels.find((label) => label.number === number);

/**
 * The combination is a product with its own id and costs 1000, less than the 700 and 500 of its
 * parts.
 */
export const highlightings = [
  { title: 'animation', productId: productIds.animation, price: 700 },
  { title: 'frame', productId: productIds.frame, price: 500 },
  { title: 'animation_and_frame', productId: productIds.animationAndFrame, price: 1000 },
];

export const prices = {
  publish: 2500,
  republish: 500,
  autoRepublish: 400,
  wideCard: 2000,
  adFree: 4900,
  cadastre: 3500,
};

/**
 * The booster of the TURBO package, with 80 a click and 1500 a day, keeps within these bounds.
 */
export const boosterBounds = { minClickPrice: 60, maxClickPrice: 700, minDailyLimit: 1000 };

/** Subcategories without boosters. */
export const withoutBoosters = [1149, 6681, 6678, 6682, 6640, 1188, 1150];

/** Lost and found things can't be republished automatically. */
export const withoutAutoRepublish = [1150];

/** Days that an advert stays public. */
export const publicationDays = 30;

const weekdays: Weekday[] = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/**
 * Gives all seven days an entry, so a reader needn't check for a missing one: with ['10:00'] and
 * ['monday'], Monday is enabled at 10:00 and the other six are disabled with no times. Enabled
 * days share one times array, so changing it through one day changes the others.
 */
export const weekSchedule = (times: string[], days = weekdays): Schedule =>
  Object.fromEntries(
    weekdays.map((name) => [name, { enabled: days.includes(name), times: days.includes(name) ? times : [] }]),
  ) as Schedule;

export type PackageOffer = {
  id: string;
  alias: PackageAlias;
  description: Text;
  price: number;
  oldPrice: number;
  duration: number;
  schedule: Schedule;
  booster: { dailyBudget: number; clickPrice: number } | null;
  /**
   * The number of an entry in labels, not its index: 1 is "Urgent". Null stands for no label.
   */
  label: number | null;
  animation: boolean;
  frame: boolean;
  /**
   * Written by hand and not derived from the fields above, so a change to the label, frame,
   * animation or booster needs a matching change here.
   */
  benefits: { icon: string; text: Text }[];
};

/**
 * Packages that list the same benefit refer to the same object, so an edit here changes all of
 * them.
 */
const benefit = {
  republish: {
    icon: 'republish.svg',
    text: { ro: 'Republicare automată în fiecare zi', ru: 'Автоматическое обновление каждый день' },
  },
  label: { icon: 'label.svg', text: { ro: 'Etichetă colorată', ru: 'Цветная метка' } },
  frame: { icon: 'frame.svg', text: { ro: 'Chenar în liste', ru: 'Рамка в списках' } },
  animation: {
    icon: 'frame.svg',
    text: { ro: 'Fotografii animate în liste', ru: 'Анимация из фото в списках' },
  },
  frameAndAnimation: {
    icon: 'frame.svg',
    text: { ro: 'Chenar și animație în liste', ru: 'Рамка и анимация в списках' },
  },
  booster: {
    icon: 'booster.svg',
    text: { ro: 'Afișare printre primele anunțuri', ru: 'Показ среди первых объявлений' },
  },
};

export const packages: PackageOffer[] = [
  {
    id: '5101',
    alias: 'PACKAGE_ALIAS_LITE',
    description: { ro: 'De 3 ori mai multe vizualizări', ru: 'В 3 раза больше просмотров' },
    price: 4900,
    oldPrice: 6500,
    duration: 7,
    schedule: weekSchedule(['10:00']),
    booster: null,
    label: null,
    animation: false,
    frame: true,
    benefits: [benefit.republish, benefit.frame],
  },
  {
    id: '5102',
    alias: 'PACKAGE_ALIAS_PLUS',
    description: { ro: 'De 7 ori mai multe vizualizări', ru: 'В 7 раз больше просмотров' },
    price: 9900,
    oldPrice: 13500,
    duration: 14,
    schedule: weekSchedule(['10:00', '18:00']),
    booster: null,
    label: 1,
    animation: true,
    frame: false,
    benefits: [benefit.republish, benefit.label, benefit.animation],
  },
  {
    id: '5103',
    alias: 'PACKAGE_ALIAS_TURBO',
    description: { ro: 'De 15 ori mai multe vizualizări', ru: 'В 15 раз больше просмотров' },
    price: 19900,
    oldPrice: 28000,
    duration: 30,
    schedule: weekSchedule(['09:00', '14:00', '19:00']),
    booster: { dailyBudget: 1500, clickPrice: 80 },
    label: 1,
    animation: true,
    frame: true,
    benefits: [benefit.republish, benefit.label, benefit.frameAndAnimation, benefit.booster],
  },
];

/**
 * The alias must belong to one of the packages above, since the result is asserted to be present.
 */
export const packageByAlias = (alias: PackageAlias) => packages.find((offer) => offer.alias === alias)!;
