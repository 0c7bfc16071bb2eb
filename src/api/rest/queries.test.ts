/** @jest-environment node */
import type { DocumentNode } from '@apollo/client';
import { type Person, type Sandbox, startSandbox } from '@/api/testing/sandbox';
import { GET_BUSINESS_SUBSCRIPTIONS, GET_USER_ACCOUNT_DELETION_STATUS } from './accountRequests';
import { GET_CITIES_LIST, GET_STREET_NUMBER, GET_STREETS_LIST, MAP_REVERSE_GEO } from './addresses';
import { GET_BLOCK_ADS_INFO } from './adFree';
import { GET_AD_PRODUCT_SETTINGS_INFO } from './adProduct';
import { GET_AD } from './ads';
import { GET_APP_VERSION } from './appVersion';
import { GET_CONTENT_ELEMENT, GET_CONTENT_LIST } from './blog';
import { GET_BOOSTERS_ADS } from './boosters';
import { GET_CADASTR_INFO } from './cadastre';
import { GET_GROUP_SUBCATEGORIES_TREE } from './categories';
import {
  GET_BLOCKED_USERS,
  GET_SEARCH_MESSAGES,
  GET_UNREAD_MESSAGES_COUNT,
  GET_USER_MESSAGE,
  GET_USER_MESSAGE_LIST,
} from './chat';
import { GET_COMPANY, SEARCH_COMPANIES } from './companies';
import { CAN_COMPLAIN_ON_AD } from './complaints';
import { GET_USER_FAVORITES } from './favorites';
import { GET_UNREAD_NOTIFICATIONS_COUNT, GET_USER_NOTIFICATIONS } from './notifications';
import { GET_USER_OWN_ADS } from './ownAds';
import { GET_AUTOCOMPLETE, GET_USER_HISTORY_SEARCH } from './search';
import { GET_BUSINESS_ACCOUNTS, GET_USER_STATISTIC } from './statistics';
import { GET_USER_SUBSCRIPTION, GET_USER_SUBSCRIPTIONS } from './subscriptions';
import {
  GET_USER_CARDS,
  GET_USER_TRANSACTIONS,
  GET_USER_WALLET_BALANCE,
  GET_USER_WALLET_INFO,
} from './wallet';

// Jest moves these calls above the imports, so the modules are already replaced when the sandbox
// and the documents load them.
jest.mock('@/platform/account/auth');
jest.mock('@/platform/cookies');
jest.mock('@/platform/errorReporter', () => ({ captureException: jest.fn(), captureMessage: jest.fn() }));

/**
 * The user with whom ana has a conversation in the sandbox's data. The rows for the contact list,
 * the messages and the bid depend on it.
 */
const MOTORS = '5a7d1c00-0000-4000-8000-000000000003';
/**
 * The id of a company, not of a user, although it ends like the one above. Ana must not follow
 * this company, since its row expects no subscription.
 */
const COMPANY = 'c0a70000-0000-4000-8000-000000000003';
/**
 * Several rows share this advert, so it has to meet all their conditions: it is public, its label
 * product is available, ana may still complain about it, and it has a cadastre product.
 */
const AD = '90100001';

/**
 * The sandbox is started once for the whole suite. Ana stays signed in throughout, so the expected
 * balances, unread counters, subscriptions and blocked users are hers.
 */
let sandbox: Sandbox;
let ana: Person;
let ownAd: string;

beforeAll(async () => {
  sandbox = await startSandbox();
  ana = await sandbox.signIn('ana');
  // Asked from the server because the row for the product settings needs an advert that belongs to
  // ana. If she had none, this line would throw and the tests would fail before reaching their own
  // requests.
  ownAd = (await sandbox.run(GET_USER_OWN_ADS, {})).userOwnAdsResponse.ads![0]!.id;
});
afterAll(() => sandbox.stop());
// Empties the cache between tests. Otherwise a row could find what an earlier one had stored, and
// the comparison with the cache would prove nothing about its own request.
beforeEach(() => sandbox.client.clearStore());

/**
 * Stands for values that may change with the sandbox's data. It accepts any string but not null,
 * so a field that was not filled from the answer still fails.
 */
const text = expect.any(String);
const number = expect.any(Number);
/**
 * Both coordinates have to arrive as numbers; text such as '47.02' would not match.
 */
const centroid = { lat: number, lon: number };
/**
 * A function, because the rows below are built while the file loads, when ana is not yet set. The
 * same holds for the other variables in the table: they are called inside the test, after
 * beforeAll has finished.
 */
const token = () => ({ token: ana.token });

/** Document, variables, and a part of the answer. */
const rest: [DocumentNode, () => object, object][] = [
  [
    GET_USER_MESSAGE_LIST,
    token,
    {
      userMessageList: {
        endReached: true,
        contacts: expect.arrayContaining([
          expect.objectContaining({
            contactLogin: 'motors',
            contactUserId: MOTORS,
            lastMessage: expect.objectContaining({ contentType: 'text', updatedId: number, bid: null }),
          }),
        ]),
      },
    },
  ],
  [
    GET_USER_MESSAGE,
    () => ({ ...token(), contactUserId: MOTORS }),
    {
      userMessage: {
        messages: expect.arrayContaining([
          expect.objectContaining({ contentType: 'image', files: [{ url: text, thumbnail_url: text }] }),
          expect.objectContaining({
            contentType: 'bid',
            direction: 'outgoing',
            customLocalLoading: null,
            bid: expect.objectContaining({ ad_owner_id: MOTORS, root_category_id: '658', active: true }),
          }),
        ]),
      },
    },
  ],
  [
    GET_SEARCH_MESSAGES,
    () => ({ ...token(), query: 'ACCIDENT' }),
    { searchMessagesList: { messages: [{ msgId: number, contactLogin: 'motors', senderLogin: 'ana' }] } },
  ],
  [GET_UNREAD_MESSAGES_COUNT, token, { unreadMessagesCount: { unreadCounter: 4 } }],
  [GET_BLOCKED_USERS, token, { getBlockedUsers: { blacklist: [{ login: 'maxim_s', userId: text }] } }],
  [GET_USER_WALLET_INFO, token, { walletResponse: { response: { cash: 350 } } }],
  [
    GET_USER_TRANSACTIONS,
    () => ({ ...token(), lang: 'ro', type: 'outcome' }),
    {
      walletTransactionsResponse: {
        response: {
          transactions: expect.arrayContaining([expect.objectContaining({ type: 'out', amount: 12.75 })]),
        },
      },
    },
  ],
  [GET_UNREAD_NOTIFICATIONS_COUNT, token, { unreadNotificationsCount: { unreadCounter: 3 } }],
  [
    GET_USER_NOTIFICATIONS,
    () => ({ ...token(), lang: 'ru' }),
    {
      notificationsResponse: {
        unreadCounter: 3,
        notifications: { length: 10, 0: { subject: 'Цена снижена', unread: true } },
      },
    },
  ],
  [
    GET_AD,
    () => ({ id: AD }),
    {
      adResponse: {
        ad: {
          id: AD,
          title: { ro: text, ru: text },
          state: 'public',
          categories: { category: { id: text }, subcategory: { id: text } },
          additionalProducts: expect.arrayContaining([
            expect.objectContaining({ name: 'label', isAvailable: true }),
          ]),
        },
        isFavorite: expect.any(Boolean),
        adblockActive: false,
      },
    },
  ],
  [
    CAN_COMPLAIN_ON_AD,
    () => ({ adId: AD, lang: 'ru' }),
    {
      canComplainRes: { canComplaint: true, complaintReasons: { 0: { id: 1, title: 'Неверная категория' } } },
    },
  ],
  [
    GET_USER_OWN_ADS,
    () => ({ args: 'all', lang: 'ro' }),
    {
      userOwnAdsResponse: {
        totalCounter: number,
        page: 1,
        ads: { 0: { id: text, booster: { settings: {} } } },
      },
    },
  ],
  [
    GET_USER_FAVORITES,
    () => ({ lang: 'ro' }),
    {
      userFavoritesResponse: {
        page: 1,
        favorites: { 0: { id: text, price: { value: number }, promotion: null } },
      },
    },
  ],
  [
    GET_USER_SUBSCRIPTIONS,
    () => ({}),
    {
      userSubscriptions: {
        subscriptions: [
          { id: '7001', type: 'search_query', searchQuery: 'octavia', areNotificationsOn: true },
          { id: '7002', type: 'user_ads', title: 'motors' },
        ],
      },
    },
  ],
  [
    GET_USER_SUBSCRIPTION,
    () => ({ subscriptionId: '7001' }),
    {
      userSubscription: {
        form: { subscription: { id: '7001', title: 'Skoda Octavia', areNotificationsOn: true } },
      },
    },
  ],
  [
    GET_USER_HISTORY_SEARCH,
    () => ({ pageSize: 5, lang: 'ro' }),
    { userHistorySearch: { searchQueries: { length: 5, 0: { searchQuery: 'octavia', date: number } } } },
  ],
  [
    GET_BOOSTERS_ADS,
    () => ({ source: 'android', placement: 'stories', size: 3, chunkSize: 2, subcategoryUrl: 'cars' }),
    {
      boostersResponse: {
        chunks: {
          length: 3,
          0: {
            impressionToken: text,
            boosters: {
              length: 2,
              0: {
                __typename: 'AdListItem',
                id: text,
                isBooster: true,
                isFavorite: expect.any(Boolean),
                token: text,
              },
            },
          },
        },
      },
    },
  ],
  [
    GET_BLOCK_ADS_INFO,
    () => ({ lang: 'ro' }),
    { blockAdsInfo: { productInfo: { price: 49 }, subscription: null } },
  ],
  [
    GET_AD_PRODUCT_SETTINGS_INFO,
    () => ({ adId: ownAd, productId: 'e2a3e6bd-d34c-4390-8412-065fd44f7c8e', lang: 'ro' }),
    {
      adProductInfo: {
        settings: { ad: { id: text }, adProductSettings: null, prices: [{ price: 20 }], cash: 350 },
      },
    },
  ],
  [
    GET_CADASTR_INFO,
    () => ({ adId: AD, lang: 'ro' }),
    { cadastrInfo: { cash: 350, product: { price: 35 }, ad: { categories: { category: text } } } },
  ],
  [
    GET_AUTOCOMPLETE,
    () => ({ query: 'mașină', lang: 'ro', source: 'android' }),
    {
      autocomplete: {
        results: {
          totalCount: number,
          suggestions: expect.any(Array),
          inSubcategories: { 0: { url: text } },
        },
      },
    },
  ],
  [
    GET_GROUP_SUBCATEGORIES_TREE,
    () => ({ categoryUrl: 'transport', marketplace: 'no', lang: 'ro' }),
    {
      groupSubcategoriesResponse: {
        subcategoryGroups: expect.arrayContaining([
          expect.objectContaining({
            type: 'group',
            adsCounter: number,
            subcategories: [
              expect.objectContaining({ type: 'subcategory', url: 'transport/cars', adsCounter: number }),
              expect.objectContaining({ url: 'transport/cars?o_4151_151=1513' }),
            ],
          }),
        ]),
      },
    },
  ],
  [
    GET_COMPANY,
    () => ({ companyId: COMPANY }),
    {
      companyResponse: {
        isSubscribed: false,
        subscriptionId: null,
        company: {
          id: COMPANY,
          name: 'Motors Grup',
          ads: { totalCounter: number, ads: { 0: { id: text } } },
        },
      },
    },
  ],
  [
    SEARCH_COMPANIES,
    () => ({ query: 'casa' }),
    { searchCompaniesResponse: { companies: [{ name: 'Casa Nouă', logo: text }] } },
  ],
  [
    GET_APP_VERSION,
    () => ({ lang: 'ru' }),
    {
      getAppVersion: {
        minSupportedVersion: { android: 1, titleButton: 'Обновить' },
        downloadAppLink: { ios: text },
      },
    },
  ],
  [
    MAP_REVERSE_GEO,
    () => ({ lat: 47.0245, lon: 28.8353 }),
    { mapReverse: { city: { name: 'Chișinău', centroid }, street: { streetName: text, centroid } } },
  ],
  [
    GET_STREET_NUMBER,
    () => ({ location: 'Кишинёв', query: 'bd. Dacia', number: '7' }),
    { streetNumberResponse: { streetName: 'bd. Dacia', number: '7', centroid } },
  ],
];

/** Lists at the root of the answer. */
const lists: [DocumentNode, object, object][] = [
  [
    GET_CITIES_LIST,
    { city: 'Bălți' },
    { citiesListResponse: [{ centroid: { lat: 47.7617, lon: 27.9289 } }] },
  ],
  [
    GET_STREETS_LIST,
    { location: 'Chișinău', query: 'dacia' },
    {
      streetsListResponse: [
        { name: 'bd. Dacia', parentName: 'Chișinău', buildings: expect.arrayContaining(['7']) },
      ],
    },
  ],
];

/**
 * Gives a test its title: the row with GET_COMPANY is called GetCompany. The first definition
 * counts, so a document that adds a fragment after its operation, as GET_USER_OWN_ADS does, is
 * still titled by the operation.
 */
const nameOf = ([document]: [DocumentNode, ...unknown[]]) => {
  const [definition] = document.definitions;
  // Some kinds of GraphQL definitions have no name at all, so the property is looked for before it
  // is read. An operation may also be anonymous, and its title is then undefined.
  return definition && 'name' in definition ? definition.name?.value : '';
};
/**
 * Puts the title in front of each row, because test.each fills %s with the first element. The test
 * functions therefore receive it first and ignore it. The type parameter keeps the rows as tuples,
 * so document, variables and expected value keep their own types.
 */
const named = <Row extends [DocumentNode, ...unknown[]]>(rows: Row[]) =>
  rows.map((row) => [nameOf(row), ...row] as [string | undefined, ...Row]);

/** Values that screens read from the cache. */
const stored = (query: DocumentNode, variables: object) => sandbox.client.readQuery({ query, variables });

test.each(named(rest))('%s', async (_, document, variables, expected) => {
  // Called once and kept, since the cache finds an answer only under the same variables that the
  // request had.
  const asked = variables();
  const answer = await sandbox.run(document, asked);

  expect(answer).toMatchObject(expected);
  // The check above covers a part of the answer, this one the whole of it. readQuery gives null as
  // soon as a selected field is missing from the cache, so a field that was not written, or that a
  // type policy changed on the way, shows up here.
  expect(stored(document, asked)).toEqual(answer);
});

// These answers are arrays at the root, so they get a test of their own with an empty list in
// place of an answer without known fields. Their variables are plain objects, as nothing in them
// depends on ana.
test.each(named(lists))('%s', async (_, document, variables, expected) => {
  expect(await sandbox.run(document, variables)).toMatchObject(expected);

  // The first run has filled the cache for the same variables. It is emptied so that the second
  // run cannot be served from there and has to take the prepared answer.
  await sandbox.client.clearStore();
  await sandbox.answerOnce('/map/', []);
  // An empty list has to stay an empty list and not turn into null. Object.values makes the check
  // independent of the root field's name: the outer array holds the values of the root fields,
  // here a single one, and the inner array is the answer itself.
  expect(Object.values((await sandbox.run(document, variables)) as object)).toEqual([[]]);
});

// Runs the REST rows again as if the server had renamed all its fields. The expected part of the
// row is left out, since nothing of it can arrive.
test.each(named(rest))('%s: an answer without any known field', async (_, document, variables) => {
  const asked = variables();
  // The one key in this answer is selected by none of the documents, so every selected field is
  // missing at once.
  await sandbox.answerOnce('/', { something_new: [1] });
  const answer = (await sandbox.run(document, asked)) as object;

  // Keys outside the selection are dropped. The check also needs the root field to be an object,
  // because toHaveProperty throws on null and undefined even after not.
  expect(Object.values(answer)[0]).not.toHaveProperty('something_new');
  // Holds only if the missing fields were filled in before the answer was written. With gaps in
  // it, readQuery would give null here, and a screen would get no data at all instead of an object
  // with empty fields.
  expect(stored(document, asked)).toEqual(answer);
});

/** The account service, the business site and the content service speak GraphQL. */
const graphql: [DocumentNode, () => object, { host?: string }, object][] = [
  [GET_USER_WALLET_BALANCE, () => ({}), { host: 'zidaveza' }, { walletBalance: { cash: 35_000 } }],
  [
    GET_USER_CARDS,
    () => ({ input: { id: ana.id } }),
    { host: 'zidaveza' },
    {
      getPaymentTokens: { tokens: [{ cardType: 'Visa', cardMask: '4255********1881' }, { type: 'paynet' }] },
    },
  ],
  [
    GET_USER_ACCOUNT_DELETION_STATUS,
    () => ({ input: { accountId: ana.id, initialRequestDate: null } }),
    { host: 'zidaveza' },
    { deletionAccountRequest: null },
  ],
  [
    GET_BUSINESS_SUBSCRIPTIONS,
    () => ({}),
    { host: 'zidaveza' },
    {
      accountSubscriptionInfo: {
        isParent: false,
        subscription: null,
        account: { login: 'ana', userId: text },
      },
    },
  ],
  [
    GET_USER_STATISTIC,
    () => ({
      host: 'marketplace',
      businessAccountIds: [ana.id],
      fromDate: '2020-01-01',
      toDate: '2100-01-01',
    }),
    {},
    {
      spendingStats: {
        totalAmount: number,
        categoriesStats: { 0: { categoryName: 'booster', amount: 12.75 } },
      },
    },
  ],
  [GET_BUSINESS_ACCOUNTS, () => ({ host: 'marketplace' }), {}, { businessAccounts: null }],
  [
    GET_CONTENT_LIST,
    () => ({ projectId: '00000000-0000-0000-0000-000000000005', lang: 'ro' }),
    {},
    { contents: { length: 20, 0: { id: text, dates: { posted: 'ieri' }, counters: { view: number } } } },
  ],
  [
    GET_CONTENT_ELEMENT,
    () => ({ id: '', fullUrl: '/blog/1', lang: 'ru' }),
    {},
    { content: { url: '1', title: { long: 'Добро пожаловать в наш блог' } } },
  ],
];

// These rows have one member more, the context that run takes as its third argument. It names the
// host for the account service. The statistics rows leave it empty and name their host among the
// variables instead, and the content rows name none.
test.each(named(graphql))('%s', async (_, document, variables, context, expected) => {
  // The variables are called here for the same reason as in the REST table: some of them read
  // ana's id. Only the expected part is compared, without a look into the cache.
  expect(await sandbox.run(document, variables(), context)).toMatchObject(expected);
});
