/*
 * Checks which adverts a search finds and in which order, using six small adverts, and then how
 * much processor time searches take among ten thousand seeded ones. Each case passes one search to
 * `searchAdverts` and compares the joined ids.
 */
import { createSeed } from '../seed/seed.ts';
import { type AdvertSearch, searchAdverts } from './search.ts';
import type { Advert, State } from './types.ts';

/**
 * In seconds, like `expire`; an advert whose `expire` has passed isn't public and would drop out
 * of the results.
 */
const soon = Date.now() / 1000 + 1000;

/**
 * The id doubles as the renewal time, so a higher id is newer. `features` comes after `rest`, or
 * else an advert's own features would replace the title.
 */
const advert = (id: string, subcategoryId: number, title: string, rest: Partial<Advert>) =>
  ({
    id,
    subcategoryId,
    ownerId: 'ion',
    state: 'AD_STATE_PUBLIC',
    reseted: Number(id),
    expire: soon,
    ...rest,
    features: { 12: { ro: title, ru: title }, ...rest.features },
  }) as Advert;

const price = (value: number, unit: string) => ({ value, unit });

// 659 cars, 1404 apartments; 30000 Dacia with 31000 Logan below; 161 climate control, 165 sunroof
const adverts = [
  advert('1', 659, 'Dacia Logan', {
    features: {
      2: price(5000, 'UNIT_EUR'),
      20: 30000,
      21: 31000,
      104: price(90, 'UNIT_KILOMETER'),
      161: true,
    },
  }),
  advert('2', 659, 'Dacia Duster', {
    features: { 2: price(90_000, 'UNIT_MDL'), 20: 30000, 21: 31001, 165: true },
  }),
  advert('3', 659, 'Toyota Corolla', {
    features: {
      2: -1,
      13: { ro: 'Nu apartamente, sunați', ru: '' },
      20: 30002,
      21: 31020,
      161: true,
      165: true,
    },
  }),
  advert('4', 1404, 'Apartament în Bălți', { features: { 2: price(40_000, 'UNIT_USD') }, ownerId: 'ana' }),
  advert('5', 1404, 'Ascuns', { state: 'AD_STATE_HIDDEN' }),
  advert('6', 1404, 'Expirat', { expire: 1 }),
];
const state = { adverts: Object.fromEntries(adverts.map((one) => [one.id, one])) } as State;

const options = (...levels: [number, number[]][]) => ({
  filterId: 1,
  features: levels.map(([featureId, optionIds]) => ({ featureId, optionIds })),
});
/**
 * Null leaves an end open. The limits are converted along with the unit: 50 miles are about 80.5
 * km, so the car with 90 km passes.
 */
const range = (featureId: number, min: number | null, max: number | null, unit: string) => ({
  filterId: 6,
  features: [{ featureId, optionIds: [], range: { min, max }, unit }],
});

/**
 * Adverts 5 and 6 are hidden and expired, so no case expects them. The price cases depend on the
 * catalogue's rate: 90,000 lei must be worth less than 5,000 euros but at least 4,500, which holds
 * above 18 and up to 20 lei per euro.
 */
const cases: [string, AdvertSearch, string][] = [
  ['only public adverts, the newest first', {}, '4321'],
  ['a subcategory', { categoryId: 659 }, '321'],
  ['a whole category, through its groups', { categoryId: 658 }, '321'],
  ['words in any order, without their marks', { query: 'balti APARTAMENT' }, '4'],
  ['adverts about the query, without those that only mention it', { query: 'apartamente' }, '4'],
  ['adverts that mention the query when none is about it', { query: 'sunați' }, '3'],
  ['a seller', { ownerId: 'ana' }, '4'],
  ['options of one level', { filters: [options([20, [30000, 30002]])] }, '321'],
  ['an option with all below it', { filters: [options([20, [30000]], [21, [31000]])] }, '21'],
  ['everything with an emptied filter', { filters: [options([20, []])] }, '4321'],
  ['options on levels of different branches', { filters: [options([20, [30002]], [21, [31000]])] }, '31'],
  ['a price in another currency', { filters: [range(2, 4500, 6000, 'UNIT_EUR')] }, '21'],
  ['an open range, in another measure', { filters: [range(104, 50, null, 'UNIT_MILE')] }, '1'],
  ['all ticked features', { filters: [{ features: [{ featureId: 161 }, { featureId: 165 }] }] }, '3'],
  [
    'any ticked feature',
    { filters: [{ op: 'OR', features: [{ featureId: 161 }, { featureId: 165 }] }] },
    '321',
  ],
  ['several filters at once', { filters: [options([20, [30000]]), { features: [{ featureId: 165 }] }] }, '2'],
  ['the cheapest first, no price last', { sort: 'SORT_ADS_PRICE_ASC' }, '2143'],
  ['the dearest first, no price last', { sort: 'SORT_ADS_PRICE_DESC' }, '4123'],
  ['the oldest first', { sort: 'SORT_ADS_DATE_ASC' }, '1234'],
];

// Ids of one digit keep the joined text unambiguous, so it checks both the matches and their
// order.
it.each(cases)('finds %s', (_, search, expected) => {
  expect(
    searchAdverts(state, search)
      .map(({ id }) => id)
      .join(''),
  ).toBe(expected);
});

it('searches ten thousand adverts quickly', () => {
  const crowded = createSeed(10_000);
  const search = {
    query: 'octavia',
    categoryId: 658,
    filters: [range(2, 1000, 20_000, 'UNIT_EUR')],
    hideDuplicates: true,
  };
  // Runs once unmeasured to fill the cache of folded texts. The other two searches have no query
  // and don't need those texts.
  searchAdverts(crowded, search);
  const before = process.cpuUsage();
  const found = [search, {}, { sort: 'SORT_ADS_PRICE_ASC' }].map((one) => searchAdverts(crowded, one).length);
  // Given the earlier reading, this returns the difference in microseconds; dividing by 1000 gives
  // milliseconds.
  const { user, system } = process.cpuUsage(before);
  // three searches take far less; processor time, since the machine may be busy
  expect((user + system) / 1000).toBeLessThan(1000);
  // Searches that find nothing would be quick too, so each of the three must have a result.
  expect(Math.min(...found)).toBeGreaterThan(0);
});
