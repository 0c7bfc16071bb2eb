/*
 * Builds what the seeded users have done: wallets through `createWallets`, and favourites,
 * subscriptions, reviews, events, views and searches through `createActivity`. Both work on
 * accounts and adverts that already exist, and count dates from a shared `now`. Reviews draw from
 * one random generator with a fixed seed, so an extra draw or a different order changes the
 * reviews that follow. The rest of the activity depends on list positions and on the adverts' own
 * fields.
 */
import { day, hour } from '../store/clock.ts';
import type { Account, Advert, AdvertEvent, Review, Seconds, State, Wallet } from '../store/types.ts';
import { accountId } from './accounts.ts';
import { createRandom, type Random } from './random.ts';
import { createTransactions } from './transactions.ts';

/**
 * The parts of the state that `createActivity` fills. Wallets are created separately.
 */
type Activity = Pick<
  State,
  'favourites' | 'subscriptions' | 'reviews' | 'events' | 'viewedAdverts' | 'searchQueries'
>;

/**
 * These numbers are positions in the `people` table of the accounts, counted from 1, and must
 * follow its order.
 */
const ana = accountId(1);
const ion = accountId(2);
const motors = accountId(3);
const vlad = accountId(4);
const nou = accountId(5);

/** Balances in cents by login; other users have 100 lei. */
const balances: Record<string, number> = { ana: 35_000, ion: 120_000, motors: 4_500_000, vlad: 0, nou: 0 };

/**
 * A balance of 0 is kept, since `??` replaces just a missing one, and such a wallet has no
 * transactions.
 */
function createWallet(account: Account, now: Seconds): Wallet {
  const balance = balances[account.login] ?? 10_000;
  return { balance, transactions: balance === 0 ? [] : createTransactions(account, balance, now) };
}

/**
 * Keyed by account id, although the balances are listed by login.
 */
export const createWallets = (accounts: Account[], now: Seconds) =>
  Object.fromEntries(accounts.map((account) => [account.id, createWallet(account, now)]));

const opinions: [number, string][] = [
  [5, 'Totul exact ca în anunț, recomand!'],
  [5, 'Отличный продавец, всё честно и быстро.'],
  [4, 'Comunicare bună, livrarea a durat puțin mai mult.'],
  [5, 'Mulțumesc, mașina arată perfect.'],
  [3, 'Товар хороший, но пришлось подождать.'],
  [1, 'Nu a venit la întâlnire.'],
  [4, 'Цена соответствует качеству.'],
];

/**
 * Writes one review per author about the user `topicId`. The opinions repeat after seven authors.
 * The order of the random draws is part of the result: first the date, then the number of
 * reactions, then the sign of each.
 */
const createReviews = (topicId: string, authors: Account[], now: Seconds, random: Random): Review[] =>
  authors.map((author, i) => {
    const [rating, text] = opinions[i % opinions.length]!;
    // The lower bound of one day keeps the seller's response, dated a day after the review, out of
    // the future.
    const created = now - random.int(1, 200) * day;
    return {
      topicId,
      authorId: author.id,
      rating,
      text,
      created,
      updated: created,
      reactions: Object.fromEntries(
        authors.slice(0, random.int(0, 4)).map(({ id }) => [id, random.chance(0.8) ? 1 : -1]),
      ),
      response:
        i % 3 === 1
          ? { text: 'Vă mulțumesc pentru apreciere!', created: created + day, updated: created + day }
          : null,
    };
  });

/** Enough for more than two pages of an advert's history. */
const REPUBLICATIONS = 43;

/**
 * Returns nothing for an advert without automatic republishing. Otherwise the feature is switched
 * on a minute after posting, and the republications follow at equal distances.
 */
function republicationsOf({ autoRepublish, posted }: Advert, now: Seconds): [type: string, date: Seconds][] {
  if (!autoRepublish.enabled) return [];
  // Dividing by one more than the number of republications leaves a gap before `now`. An advert
  // posted 44 days ago is republished once a day, the last time a day ago.
  const pause = Math.floor((now - posted) / (REPUBLICATIONS + 1));
  return [
    ['AD_AUTOREPUBLISHER_ON', posted + 60],
    ...Array.from({ length: REPUBLICATIONS }, (_, i): [string, Seconds] => [
      'AD_AUTOREPUBLISH',
      posted + (i + 1) * pause,
    ]),
  ];
}

/** The history that explains an advert's state and services. */
function eventsOf(advert: Advert, now: Seconds): AdvertEvent[] {
  const { id, ownerId, state, posted, reseted, expire, label, booster, package: bought } = advert;
  const isDraft = state === 'AD_STATE_DRAFT';
  // An hour after the last renewal, but not later than `now`, so that hiding or blocking a fresh
  // advert doesn't lie in the future.
  const lately = Math.min(now, reseted + hour);
  // Each row pairs a type with a date or with a falsy value if it didn't happen, and the falsy
  // ones are dropped below. That is why the package's type may be built even when no package was
  // bought. A label's purchase is its end minus its duration, but not before posting: a 7-day
  // label that ends in 2 days was bought 5 days ago, or 3 days ago if the advert was posted then.
  const happened: [type: string, date: Seconds | false | null | undefined][] = [
    [isDraft ? 'DRAFT_ADD' : 'AD_ADD', posted],
    ['AD_REPUBLISH', !isDraft && reseted > posted && reseted],
    ['BUY_LABEL', label && Math.max(posted, label.activeUntil - label.duration * day)],
    [
      `BUY_${bought?.alias.replace('PACKAGE_ALIAS', 'AD_PACKAGE')}`,
      bought?.state === 'AD_PRODUCT_STATE_ACTIVE' && bought.startedAt,
    ],
    ['BOOSTER_CREATE', booster?.startedAt],
    ['AD_HIDE', state === 'AD_STATE_HIDDEN' && lately],
    ['AD_BLOCK', state === 'AD_STATE_BLOCKED' && lately],
    ['AD_EXPIRE', expire < now && expire],
    ...republicationsOf(advert, now),
  ];
  // Puts the common prefix before the type, so an alias `PACKAGE_ALIAS_X` ends up as
  // `EVENT_TYPE_BUY_AD_PACKAGE_X`.
  return happened.flatMap(([type, date]) =>
    date ? [{ accountId: ownerId, advertId: id, type: `EVENT_TYPE_${type}`, date, ip: '93.116.12.40' }] : [],
  );
}

/** Events of the account itself: one without an IP address, and one of a type that the app doesn't know. */
const accountEvents = (accountId: string, now: Seconds): AdvertEvent[] =>
  [
    { type: 'EVENT_TYPE_CONTACT_ADD', ip: '93.116.12.40' },
    { type: 'EVENT_TYPE_FAVORITES_CREATE', ip: null },
    { type: 'EVENT_TYPE_AD_ADD_CONTACTS_ONLY_CHAT', ip: '93.116.12.40' },
  ].map((event, i) => ({ ...event, accountId, advertId: null, date: now - (i + 1) * hour }));

type Subscription = State['subscriptions'][number];

/**
 * A search without any conditions. Others are spread over it, so they name just the fields that
 * differ.
 */
const emptySearch: NonNullable<Subscription['search']> = {
  searchQuery: '',
  categoryId: null,
  subcategoryId: null,
  filters: [],
  adImageRequired: false,
  oneAdFromEachUserRequired: false,
  searchExactMatch: false,
  searchTitleOnly: false,
};

/** Vlad has as many subscriptions as a private user may have. One of his sellers has no adverts. */
function createVladsSubscriptions(now: Seconds): Subscription[] {
  const searches: [title: string, search: Partial<Subscription['search']>][] = [
    ['Apartament pentru părinți', { searchQuery: 'apartament', categoryId: 270, subcategoryId: 1404 }],
    ['', { searchQuery: 'bicicletă' }],
    ['Transport', { categoryId: 658 }],
  ];
  // Exactly one of `search` and `sellerId` is set in each entry, and the type below is derived
  // from that.
  const kept = [
    ...searches.map(([title, search]) => ({ title, search: { ...emptySearch, ...search }, sellerId: null })),
    ...[motors, ion, nou].map((sellerId) => ({ title: '', search: null, sellerId })),
  ];
  // The six entries get the ids 7101 to 7106, apart from Ana's 7001 and 7002. Every second one has
  // its notifications off, and each is a day older than the one before.
  return kept.map((subscription, i) => ({
    ...subscription,
    id: 7101 + i,
    accountId: vlad,
    type: subscription.search ? 'TYPE_SEARCH' : 'TYPE_USER_ADS',
    noNotifications: i % 2 === 1,
    status: 'STATUS_ACTIVE',
    created: now - i * day,
    updated: now - i * day,
  }));
}

/**
 * Needs Ana, Ion, Motors, Vlad and Nou under their fixed ids, because the records refer to them
 * without looking them up.
 */
export function createActivity(accounts: Account[], adverts: Advert[], now: Seconds): Activity {
  // The fixed seed makes the reviews repeatable for the same accounts.
  const random = createRandom(42);
  // At most 60 published adverts that aren't Ana's, in their given order. Her favourites and views
  // come from this list, and so do Vlad's.
  const others = adverts
    .filter(({ ownerId, state }) => ownerId !== ana && state === 'AD_STATE_PUBLIC')
    .slice(0, 60);
  // Ion is left out because these accounts review him.
  const reviewers = accounts.filter(({ id }) => id !== ion);
  // Business accounts don't review Motors, which also keeps Motors from reviewing itself.
  const buyers = reviewers.filter(({ business }) => !business);
  const subscription = {
    accountId: ana,
    noNotifications: false,
    status: 'STATUS_ACTIVE' as const,
    created: now - 6 * day,
    updated: now - 6 * day,
  };

  // The extra ten minutes put even a favourite from 0 days ago before `now`.
  const favourite = (accountId: string, advertId: string, daysAgo: number, note = '') => {
    const date = now - daysAgo * day - 600;
    return { accountId, advertId, note, date, updated: date };
  };

  // The first text is the latest search, and each further one is 20,000 seconds older, about five
  // and a half hours.
  const searched = (accountId: string, texts: string[]) =>
    texts.map((query, i) => ({ accountId, query, date: now - i * 20_000 }));

  // Favourites are numbered again after filtering, so they are 0, 1, 2 and so on days old whatever
  // their place in `others`. With 60 adverts Ana gets 12, and Vlad gets 30 and the missing one.
  // Ion's reviews must be made before those of Motors to keep the random values. Events of adverts
  // and accounts are merged and sorted with the newest first. Ana's views are two hours apart and
  // Vlad's an hour and a half.
  return {
    favourites: [
      ...others
        .filter((_, i) => i % 5 === 0)
        .map(({ id }, i) => favourite(ana, id, i, i === 1 ? 'De sunat sâmbătă' : '')),
      ...others.filter((_, i) => i % 2 === 1).map(({ id }, i) => favourite(vlad, id, i)),
      // this advert no longer exists
      favourite(vlad, '10000007', 2),
    ],
    subscriptions: [
      {
        ...subscription,
        id: 7001,
        type: 'TYPE_SEARCH',
        title: 'Skoda Octavia',
        sellerId: null,
        search: {
          ...emptySearch,
          searchQuery: 'octavia',
          categoryId: 658,
          subcategoryId: 659,
          filters: [
            {
              filterId: 6,
              features: [
                { featureId: 2, optionIds: [], range: { min: 3000, max: 20_000 }, unit: 'UNIT_EUR' },
              ],
            },
          ],
        },
      },
      {
        ...subscription,
        id: 7002,
        type: 'TYPE_USER_ADS',
        title: 'motors',
        created: now - 2 * day,
        search: null,
        sellerId: motors,
      },
      ...createVladsSubscriptions(now),
    ],
    reviews: [
      ...createReviews(ion, reviewers, now, random),
      ...createReviews(motors, buyers.slice(0, 5), now, random),
    ],
    events: [...adverts.flatMap((advert) => eventsOf(advert, now)), ...accountEvents(vlad, now)].sort(
      (a, b) => b.date - a.date,
    ),
    viewedAdverts: [
      ...others.slice(0, 26).map(({ id }, i) => ({ viewer: ana, advertId: id, date: now - i * 7200 })),
      ...others.map(({ id }, i) => ({ viewer: vlad, advertId: id, date: now - i * 5400 })),
    ],
    searchQueries: [
      ...searched(ana, [
        'octavia',
        'apartament cu 2 camere',
        'iphone',
        'bicicletă',
        'canapea',
        'labrador',
        'laptop',
      ]),
      // the empty one is a search by filters alone
      ...searched(vlad, ['apartament', '', ...Array.from({ length: 22 }, (_, i) => `tractor ${i + 1}`)]),
    ],
  };
}
