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

/** Lower case without diacritics, which users often leave out. */
export const fold = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

/** Texts as a search compares them, see `fold`. */
type SearchTexts = {
  title: string;
  /** What the advert is about: title, categories and id. */
  subject: string;
  /** Also the description. */
  all: string;
  /** Equal for adverts of one seller with the same title and price. */
  duplicateKey: string;
};

// a changed advert has a new object of features, and so a new entry
const searchTextsCache = new WeakMap<FeatureValues, SearchTexts>();

/** Everyday words that aren't in the category's title. */
const commonNames: Partial<Record<Scene, string>> = { car: 'mașină машина', phone: 'mobil мобильный' };

const categoryTitles = (category?: Category): string[] =>
  category ? [category.title.ro, category.title.ru, ...categoryTitles(parentOf(category))] : [];

function searchTextsOf(advert: Advert): SearchTexts {
  const { id, ownerId, features } = advert;
  const known = searchTextsCache.get(features);
  if (known) return known;
  const textOf = (feature: number) => {
    const { ro = '', ru = '' } = (features[feature] ?? {}) as Partial<Text>;
    return fold(`${ro} ${ru}`);
  };
  const title = textOf(12);
  const category = categoryById(advert.subcategoryId);
  const commonName = category && commonNames[category.scene];
  const subject = `${title} ${fold([...categoryTitles(category), commonName].join(' '))} ${id}`;
  const made = {
    title,
    subject,
    all: `${subject} ${textOf(13)}`,
    duplicateKey: `${ownerId} ${title} ${priceOf(advert)?.value}`,
  };
  searchTextsCache.set(features, made);
  return made;
}

/** Fills the cache, so that the first search isn't slow. */
export const prepareSearch = ({ adverts }: State) => {
  for (const advert of Object.values(adverts)) searchTextsOf(advert);
};

/** An advert matches when it has a wanted option on any level: an option includes all options below it. */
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
  // without options and a range: whether the advert has the feature at all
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

/** Singular and plural often differ in the last letter. */
const stemOf = (word: string) => (word.length > 4 ? word.slice(0, -1) : word);

/** Adverts about the query, or else adverts that mention it: nearly every description contains "telefon". */
function withWords(adverts: Advert[], query?: string | null) {
  const words = wordsOf(query);
  const stems = words.map(stemOf);
  const tests: Test[] = [
    (advert) => words.every((word) => searchTextsOf(advert).subject.includes(word)),
    (advert) => stems.every((stem) => searchTextsOf(advert).subject.includes(stem)),
    (advert) => words.every((word) => searchTextsOf(advert).all.includes(word)),
  ];
  for (const test of tests) {
    const found = adverts.filter(test);
    if (found.length) return found;
  }
  return [];
}

/** Keeps only the first of a seller's equal adverts. */
const withoutDuplicates = (adverts: Advert[]) => {
  const seen = new Set<string>();
  return adverts.filter((advert) => {
    const { duplicateKey } = searchTextsOf(advert);
    return !seen.has(duplicateKey) && seen.add(duplicateKey);
  });
};

const byDate = (a: Advert, b: Advert) => b.reseted - a.reseted || Number(b.id) - Number(a.id);

/** Sorts by a number that is calculated once for each advert. */
const sortByRank = (adverts: Advert[], rank: (advert: Advert) => number) =>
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
      return sortByRank(adverts, (advert) => lei(advert, Infinity));
    case 'SORT_ADS_PRICE_DESC':
      return sortByRank(adverts, (advert) => -lei(advert, -1));
    case 'SORT_ADS_DATE_ASC':
      return [...adverts].sort((a, b) => byDate(b, a));
    case 'SORT_ADS_RANDOM':
      return sortByRank(adverts, () => Math.random());
    case 'SORT_ADS_RELEVANCE':
      return sortByRank(
        adverts,
        (advert) => -words.filter((word) => searchTextsOf(advert).title.includes(word)).length,
      );
    default:
      return [...adverts].sort(byDate);
  }
}

/** All matching public adverts in order; `page` cuts a page from them. */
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
