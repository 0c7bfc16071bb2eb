import { categoryById, parentOf, subcategoriesOf } from '../catalogue/catalogue.ts';
import { inBaseUnit, inLei } from '../catalogue/rates.ts';
import type { Category, Scene } from '../catalogue/types.ts';
import { now } from './clock.ts';
import type { Advert, FeatureValues, FilterEntry, Price, State, Text } from './types.ts';

export type AdvertSearch = {
  query?: string | null;
  /** A subcategory, or any category above. */
  categoryId?: number | null;
  filters?: FilterEntry[] | null;
  ownerId?: string;
  hideDuplicates?: boolean | null;
  sort?: string | null;
};

type Test = (advert: Advert) => boolean;

export const titleOf = (advert: Advert) => (advert.features[12] ?? { ro: '', ru: '' }) as Text;

export const priceOf = ({ features }: Pick<Advert, 'features'>) => {
  const price = features[2] as Price | -1 | undefined;
  return price && price !== -1 ? price : null;
};

export const isExpired = (advert: Advert) => advert.state === 'AD_STATE_PUBLIC' && advert.expire < now();
export const isPublic = (advert: Advert) => advert.state === 'AD_STATE_PUBLIC' && advert.expire >= now();

/** Lower case, without the marks that people leave out when they type. */
export const fold = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

type Said = { title: string; subject: string; all: string; offer: string };

// worked out once: an advert that was changed has new features
const said = new WeakMap<FeatureValues, Said>();

/** What people call things whose category has another name. */
const commonNames: Partial<Record<Scene, string>> = { car: 'mașină машина', phone: 'mobil мобильный' };

const placesOf = (category?: Category): string[] =>
  category ? [category.title.ro, category.title.ru, ...placesOf(parentOf(category))] : [];

/**
 * An advert's words as a search compares them: `subject` says what it is, `all` also what else is told of it. `offer` is
 * the same for a seller's duplicates.
 */
function saidBy(advert: Advert): Said {
  const { id, ownerId, features } = advert;
  const known = said.get(features);
  if (known) return known;
  const textOf = (feature: number) => {
    const { ro = '', ru = '' } = (features[feature] ?? {}) as Partial<Text>;
    return fold(`${ro} ${ru}`);
  };
  const title = textOf(12);
  const category = categoryById(advert.subcategoryId);
  const commonName = category && commonNames[category.scene];
  const subject = `${title} ${fold([...placesOf(category), commonName].join(' '))} ${id}`;
  const made = {
    title,
    subject,
    all: `${subject} ${textOf(13)}`,
    offer: `${ownerId} ${title} ${priceOf(advert)?.value}`,
  };
  said.set(features, made);
  return made;
}

/** Does what the first search would have to do for every advert. */
export const prepareSearch = ({ adverts }: State) => {
  for (const advert of Object.values(adverts)) saidBy(advert);
};

/** The levels of one filter add up: an option stands for everything below it. */
function optionsTest(features: NonNullable<FilterEntry['features']>): Test {
  const levels = features.map(({ featureId, optionIds }) => ({
    featureId: featureId ?? 0,
    wanted: new Set(optionIds),
  }));
  return (advert) => levels.some(({ featureId, wanted }) => wanted.has(advert.features[featureId] as number));
}

type Measured = { value: number; unit?: string } | number | undefined;

function rangeTest({ featureId, range, unit }: NonNullable<FilterEntry['features']>[number]): Test {
  const min = inBaseUnit(range?.min ?? -Infinity, unit);
  const max = inBaseUnit(range?.max ?? Infinity, unit);
  return (advert) => {
    const held = advert.features[featureId ?? 0] as Measured;
    if (held === undefined || held === -1) return false;
    const value = typeof held === 'number' ? held : inBaseUnit(held.value, held.unit);
    return value >= min && value <= max;
  };
}

function filterTest({ op, features }: FilterEntry): Test | null {
  const list = features ?? [];
  if (list.length === 0) return null;
  const ranges = list.filter(({ range }) => range && (range.min != null || range.max != null));
  if (ranges.length > 0) {
    const tests = ranges.map(rangeTest);
    return (advert) => tests.every((test) => test(advert));
  }
  if (list.some(({ optionIds }) => optionIds && optionIds.length > 0)) return optionsTest(list);
  // no word of options or a range: whether the advert has the feature at all
  const ticks = list.filter(({ range, optionIds }) => !range && !optionIds);
  if (ticks.length === 0) return null;
  const has = (advert: Advert) => (tick: { featureId?: number | null }) =>
    !!advert.features[tick.featureId ?? 0];
  return (advert) => (op === 'OR' ? ticks.some(has(advert)) : ticks.every(has(advert)));
}

function testsOf({ categoryId, filters, ownerId }: AdvertSearch): Test[] {
  const category = categoryById(categoryId);
  const within = category && new Set(subcategoriesOf(category).map(({ id }) => id));
  return [
    isPublic,
    ...(within ? [(advert: Advert) => within.has(advert.subcategoryId)] : []),
    ...(ownerId ? [(advert: Advert) => advert.ownerId === ownerId] : []),
    ...(filters ?? []).flatMap((entry) => filterTest(entry) ?? []),
  ];
}

const wordsOf = (query?: string | null) =>
  fold(query ?? '')
    .split(/\s+/)
    .filter(Boolean);

/** Many words differ in their last letter when there are several: "telefon" and "telefoane". */
const stemOf = (word: string) => (word.length > 4 ? word.slice(0, -1) : word);

/** Adverts of what was asked for, or else those that only mention it: nearly every one says "telefon" somewhere. */
function withWords(adverts: Advert[], query?: string | null) {
  const words = wordsOf(query);
  const stems = words.map(stemOf);
  const ways: Test[] = [
    (advert) => words.every((word) => saidBy(advert).subject.includes(word)),
    (advert) => stems.every((stem) => saidBy(advert).subject.includes(stem)),
    (advert) => words.every((word) => saidBy(advert).all.includes(word)),
  ];
  for (const fits of ways) {
    const found = adverts.filter(fits);
    if (found.length) return found;
  }
  return [];
}

/** Of a seller's same offers only the first one stays. */
const withoutDuplicates = (adverts: Advert[]) => {
  const seen = new Set<string>();
  return adverts.filter((advert) => {
    const { offer } = saidBy(advert);
    return !seen.has(offer) && seen.add(offer);
  });
};

const byDate = (a: Advert, b: Advert) => b.reseted - a.reseted || Number(b.id) - Number(a.id);

/** A fixed order by a number that is worked out once for each advert. */
const ordered = (adverts: Advert[], rank: (advert: Advert) => number) =>
  adverts
    .map((advert) => ({ advert, at: rank(advert) }))
    .sort((a, b) => a.at - b.at || byDate(a.advert, b.advert))
    .map(({ advert }) => advert);

export function sortAdverts(
  adverts: Advert[],
  sort: string | null | undefined,
  query?: string | null,
): Advert[] {
  const lei = (advert: Advert, none: number) => {
    const price = priceOf(advert);
    return price ? inLei(price) : none;
  };
  const words = wordsOf(query);
  switch (sort) {
    case 'SORT_ADS_PRICE_ASC':
      return ordered(adverts, (advert) => lei(advert, Infinity));
    case 'SORT_ADS_PRICE_DESC':
      return ordered(adverts, (advert) => -lei(advert, -1));
    case 'SORT_ADS_DATE_ASC':
      return [...adverts].sort((a, b) => byDate(b, a));
    case 'SORT_ADS_RANDOM':
      return ordered(adverts, () => Math.random());
    case 'SORT_ADS_RELEVANCE':
      return ordered(
        adverts,
        (advert) => -words.filter((word) => saidBy(advert).title.includes(word)).length,
      );
    default:
      return [...adverts].sort(byDate);
  }
}

/** Public adverts that fit, in order; the pages are the caller's. */
export function searchAdverts(state: State, search: AdvertSearch): Advert[] {
  const tests = testsOf(search);
  const fitting = Object.values(state.adverts).filter((advert) => tests.every((test) => test(advert)));
  const found = withWords(fitting, search.query);
  const sorted = sortAdverts(found, search.sort, search.query);
  return search.hideDuplicates ? withoutDuplicates(sorted) : sorted;
}

export const page = <T>(
  list: T[],
  pagination: { skip?: number | null; limit?: number | null } | null | undefined,
) => {
  const skip = pagination?.skip ?? 0;
  return list.slice(skip, skip + (pagination?.limit ?? 20));
};
