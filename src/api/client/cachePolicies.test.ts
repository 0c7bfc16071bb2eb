/*
 * Checks the type policies on real caches: how pages join stored lists, which names and ids
 * entries get, which fields survive a smaller answer, and how local fields and chunked lists are
 * read. The paging tests go through `store`, which writes pages in order and looks at the raw
 * stored entry, so `read` functions play no part there. The later tests build their own cache and
 * mostly read through queries or fragments, where a single missing field makes the result null.
 */
import { gql, InMemoryCache } from '@apollo/client';
import { adViewsLocalStorage } from '@/state/adViews';
import { typePolicies } from './cachePolicies';

type Variables = Record<string, unknown>;

/**
 * The ids are consecutive: `rows(3, 2)` gives 3 and 4.
 */
const rows = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: from + index }));

/** Writes the pages one after the other and returns what is stored at the end: ids, "+" for a promoted advert's row. */
const store = (field: string, list: string, pages: [Variables, object | object[]][]) => {
  const cache = new InMemoryCache({ typePolicies });
  // The names are collected from all pages, because a later page may pass an argument that the
  // first one lacks, such as `before_msg_id`. For a page without it the variable is just
  // undefined.
  const names = Object.keys(Object.assign({}, ...pages.map(([args]) => args)));
  // Arrays in a template are joined with commas, so two names become `($skip: Any,$limit: Any)`.
  // The field is requested without subfields, which makes the cache hand its value to the merge
  // function whole, without normalising the rows.
  const query = gql`query ${names.length ? `(${names.map((name) => `$${name}: Any`)})` : ''} {
    result: ${field}${names.length ? `(${names.map((name) => `${name}: $${name}`)})` : ''}
  }`;
  for (const [variables, result] of pages) cache.writeQuery({ query, variables, data: { result } });

  const entries = Object.entries(cache.extract().ROOT_QUERY ?? {});
  // The store names an entry after the field and not after the alias `result`. Arguments may
  // follow the field's name, so only the start is compared, and the first match is taken: all
  // pages of a case have to belong to one entry.
  const stored = entries.find(([name]) => name.startsWith(field))?.[1] as Record<string, unknown>;
  // Follows a dotted path, as 'response.transactions' in two steps. With an empty path the entry
  // itself is the list, as for `contents`.
  const held = list
    ? list.split('.').reduce((object, name) => object[name] as typeof stored, stored)
    : stored;
  const ids = (held as unknown as { __typename?: string; id: number }[]).map((row) =>
    row.__typename === 'Ads_Placeholder' ? '+' : row.id,
  );
  // The entry's own fields stay beside `ids`, so that a test can also check `count`,
  // `unreadCounter` or `endReached`.
  return { ...stored, ids: ids.join(' ') } as Record<string, unknown>;
};

/**
 * Puts the offset where the GraphQL lists expect it. The service fields further down take a plain
 * `skip` instead.
 */
const input = (skip: number, more: object = {}) => ({ input: { ...more, pagination: { skip } } });

describe('a page joins the stored list', () => {
  test.each([
    ['the next page', 2, '1 2 3 4'],
    ['a refresh', 0, '1 2'],
    ['a page further on', 5, '1 2 3 4'],
  ])('lists that screens update: %s', (_, skip, ids) => {
    // Two rows are stored first, so only skip 2 continues the list and adds rows 3 and 4. Skip 0
    // would start it again and skip 5 would leave a gap, and both leave the rows as they were.
    const stored = store('ownSearchQueries', 'searchQueries', [
      [input(0), { count: 9, searchQueries: rows(1, 2) }],
      [input(skip), { count: 8, searchQueries: rows(3, 2) }],
    ]);

    // The first `count` of 9 stays in all three cases, even where the rows of the later answer are
    // added.
    expect(stored).toMatchObject({ ids, count: 9 });
  });

  test('an empty list takes the whole next answer', () => {
    // Skip 0 is accepted here because no row is stored yet, and `count` is taken over with the
    // rows, unlike in the refresh of a filled list above.
    expect(
      store('favorites', 'favorites', [
        [input(0), { count: 0, favorites: [] }],
        [input(0), { count: 1, favorites: rows(1, 1) }],
      ]),
    ).toMatchObject({ ids: '1', count: 1 });
  });

  test('viewed adverts are counted over their groups', () => {
    const page = (...ids: number[]) => ({ viewedAds: ids.map((id) => ({ id, ads: rows(id, 2) })) });

    // Every group holds two adverts, so groups 1 and 3 make four viewed adverts, and the next page
    // starts at skip 4.
    expect(
      store('userViews', 'viewedAds', [
        [input(0), page(1, 3)],
        [input(4), page(5)],
      ]).ids,
    ).toBe('1 3 5');
    // Skip 2 equals the number of groups but not that of the adverts, so this page doesn't
    // continue the list and is dropped.
    expect(
      store('userViews', 'viewedAds', [
        [input(0), page(1, 3)],
        [input(2), page(5)],
      ]).ids,
    ).toBe('1 3');
  });

  // The builders give each row its number twice: as `id`, which `store` prints, and under the
  // service's own key, which is text for contacts and blocked users but a number for messages.
  const contacts = (...ids: number[]) => ({ contacts: ids.map((id) => ({ id, contact_user_id: `${id}` })) });
  // Older or newer messages join only if they were requested from a message at the edge of what is
  // stored. With 5 and 6 stored, a page before 5 fits, and message 5, which it brings again, is
  // kept once. A page before 3 would leave a gap and is dropped.
  const messages = (...ids: number[]) => ({ messages: ids.map((id) => ({ id, msg_id: id })) });
  const blacklist = (...ids: number[]) => ({ blacklist: ids.map((id) => ({ id, user_id: `${id}` })) });
  // With two rows a page, the second starts at skip 2. When it comes twice, four rows are stored
  // already, and the list stays '1 2 3 4'.
  const transactions = (from: number) => ({ response: { transactions: rows(from, 2) } });
  // A case has a title, the path to the list, the pages in the order of writing and the ids
  // expected at the end. The cases with a second first page show whether a refresh replaces the
  // list: contacts '1 2' become '3', but messages '5 6 7' keep 7 when the refresh ends at 6, since
  // 7 was sent meanwhile.
  test.each<[string, string, [Variables, object][], string]>([
    [
      'contacts',
      'userMessageList.contacts',
      [
        [{ skip: 0 }, contacts(1, 2)],
        [{ skip: 2 }, contacts(3)],
      ],
      '1 2 3',
    ],
    [
      'contacts of whom one could not be read',
      'userMessageList.contacts',
      [[{ skip: 0 }, { contacts: [null, ...contacts(1).contacts] }]],
      '1',
    ],
    [
      'refreshed contacts',
      'userMessageList.contacts',
      [
        [{ skip: 0 }, contacts(1, 2)],
        [{ skip: 0 }, contacts(3)],
      ],
      '3',
    ],
    [
      'a contact who moved between two pages',
      'userMessageList.contacts',
      [
        [{ skip: 0 }, contacts(1, 2)],
        [{ skip: 2 }, contacts(2, 3)],
      ],
      '1 2 3',
    ],
    [
      'a late page of contacts, asked for before a refresh',
      'userMessageList.contacts',
      [
        [{ skip: 0 }, contacts(1, 2)],
        [{ skip: 4 }, contacts(5, 6)],
      ],
      '1 2',
    ],
    [
      'older messages',
      'userMessage.messages',
      [
        [{}, messages(5, 6)],
        [{ before_msg_id: 5 }, messages(3, 4, 5)],
      ],
      '3 4 5 6',
    ],
    [
      'late older messages, asked for before a refresh',
      'userMessage.messages',
      [
        [{}, messages(5, 6)],
        [{ before_msg_id: 3 }, messages(1, 2)],
      ],
      '5 6',
    ],
    [
      'newer messages',
      'userMessage.messages',
      [
        [{}, messages(5, 6)],
        [{ after_msg_id: 6 }, messages(7)],
      ],
      '5 6 7',
    ],
    [
      'newer messages, of which one was sent from here meanwhile',
      'userMessage.messages',
      [
        [{}, messages(5, 6, 8)],
        [{ after_msg_id: 6 }, messages(7, 8)],
      ],
      '5 6 7 8',
    ],
    [
      'no newer messages than the one sent from here',
      'userMessage.messages',
      [
        [{}, messages(5, 6, 8)],
        [{ after_msg_id: 6 }, messages()],
      ],
      '5 6 8',
    ],
    [
      'reopened messages',
      'userMessage.messages',
      [
        [{}, messages(5, 6)],
        [{}, messages(7)],
      ],
      '7',
    ],
    [
      'a refresh that left before a message was sent',
      'userMessage.messages',
      [
        [{}, messages(5, 6, 7)],
        [{}, messages(5, 6)],
      ],
      '5 6 7',
    ],
    [
      'messages around a found one',
      'userMessage.messages',
      [
        [{}, messages(5, 6, 7)],
        [{ around_msg_id: 2 }, messages(1, 2, 3)],
      ],
      '1 2 3',
    ],
    [
      'transactions',
      'walletTransactionsResponse.response.transactions',
      [
        [{ skip: 0 }, transactions(1)],
        [{ skip: 2 }, transactions(3)],
      ],
      '1 2 3 4',
    ],
    [
      'a page of transactions that was asked for twice',
      'walletTransactionsResponse.response.transactions',
      [
        [{ skip: 0 }, transactions(1)],
        [{ skip: 2 }, transactions(3)],
        [{ skip: 2 }, transactions(3)],
      ],
      '1 2 3 4',
    ],
    [
      'refreshed transactions',
      'walletTransactionsResponse.response.transactions',
      [
        [{ skip: 0 }, transactions(1)],
        [{ skip: 0 }, transactions(3)],
      ],
      '3 4',
    ],
    [
      'blocked users',
      'getBlockedUsers.blacklist',
      [
        [{ skip: 0 }, blacklist(1, 2)],
        [{ skip: 2 }, blacklist(2, 3)],
      ],
      '1 2 3',
    ],
    [
      'refreshed blocked users',
      'getBlockedUsers.blacklist',
      [
        [{}, blacklist(1, 2)],
        [{}, blacklist(2)],
      ],
      '2',
    ],
    [
      'REST favourites',
      'userFavoritesResponse.favorites',
      [
        [{}, { page: 1, favorites: rows(1, 2) }],
        [{}, { page: 2, favorites: rows(3, 1) }],
      ],
      '1 2 3',
    ],
    [
      'REST favourites again',
      'userFavoritesResponse.favorites',
      [
        [{}, { page: 1, favorites: rows(1, 2) }],
        [{}, { page: 1, favorites: rows(3, 1) }],
      ],
      '3',
    ],
    [
      'REST own adverts',
      'userOwnAdsResponse.ads',
      [
        [{}, { page: 1, ads: rows(1, 2) }],
        [{}, { page: 2, ads: rows(3, 1) }],
      ],
      '1 2 3',
    ],
    [
      'REST own adverts, one less',
      'userOwnAdsResponse.ads',
      [
        [{}, { page: 1, ads: rows(1, 2) }],
        [{}, { page: 1, ads: rows(2, 1) }],
      ],
      '2',
    ],
    [
      'boosters of one story row',
      'boostersResponse.chunks',
      [
        [{ index: 'cacheable_sufix+1' }, { chunks: rows(1, 1) }],
        [{ index: 'cacheable_sufix+1' }, { chunks: rows(2, 1) }],
      ],
      '1 2',
    ],
    [
      'other boosters',
      'boostersResponse.chunks',
      [
        [{ index: '1' }, { chunks: rows(1, 1) }],
        [{ index: '1' }, { chunks: rows(2, 1) }],
      ],
      '2',
    ],
    [
      'articles by position',
      'contents',
      [
        [{ skip: 0 }, rows(1, 3)],
        [{ skip: 2 }, rows(7, 2)],
      ],
      '1 2 7 8',
    ],
    [
      'a late page of articles, asked for before a refresh',
      'contents',
      [
        [{ skip: 0 }, rows(1, 2)],
        [{ skip: 4 }, rows(5, 2)],
      ],
      '1 2',
    ],
  ])('services: %s', (_, path, pages, ids) => {
    // The default value is for the type checker only: `split` returns at least one part.
    const [field = '', ...list] = path.split('.');

    expect(store(field, list.join('.'), pages).ids).toBe(ids);
  });

  test('the first page of notifications replaces the whole answer, and empty rows are lost', () => {
    // The page at skip 2 comes in between so that the last answer has a longer list to replace.
    // `store` looks into every row, so a null that stayed in the list would make it throw.
    const stored = store('notificationsResponse', 'notifications', [
      [{ skip: 0 }, { unreadCounter: 3, notifications: rows(1, 2) }],
      [{ skip: 2 }, { unreadCounter: 4, notifications: [null, ...rows(3, 1)] }],
      [{ skip: 0 }, { unreadCounter: 5, notifications: [...rows(7, 1), null] }],
    ]);

    expect(stored).toMatchObject({ ids: '7', unreadCounter: 5 });
  });

  test('a short page of contacts or notifications is the last one', () => {
    const ended = (count: number, limit: number) =>
      store('userMessageList', 'contacts', [[{ skip: 0, limit }, { contacts: rows(1, count) }]]).endReached;
    const isLast = (...notifications: (object | null)[]) =>
      store('notificationsResponse', 'notifications', [[{ skip: 0, limit: 2 }, { notifications }]])
        .endReached;

    // A page as long as its limit may be followed by another, while one row for a limit of 2 ends
    // the list.
    expect([ended(2, 2), ended(1, 2)]).toEqual([false, true]);
    // The null row counts towards the length of the page. If it were dropped before counting, a
    // full page with one unreadable row would end the list too early.
    expect([isLast({ id: '1' }, null), isLast({ id: '1' })]).toEqual([false, true]);
    // a refresh may request more rows than the service returns at once
    expect([ended(50, 60), ended(19, 60)]).toEqual([false, true]);
  });
});

test('entries have the names by which screens update them', () => {
  const cache = new InMemoryCache({ typePolicies });
  // An empty object is enough as data, because only the names of the entries are compared.
  const write = (field: string, variables: Variables) =>
    cache.writeQuery({
      query: gql`query ($input: Any) { ${field}(input: $input) }`,
      variables,
      data: { [field]: {} },
    });

  write('cabinetAds', { input: { tab: 'CABINET_TAB_HIDDEN' } });
  write('subscriptions', { input: { types: ['TYPE_SEARCH'] } });
  write('subscriptions', { input: { types: ['TYPE_SEARCH', 'TYPE_USER_ADS'] } });
  write('ownEvents', { input: {} });
  write('favorites', { input: { subCategoryId: 5, query: 'audi' } });
  write('favorites', { input: { subCategoryId: 5 } });
  // The side of the colon tells a text from a subcategory: the text '5' gives 'favorites::5',
  // subcategory 5 gives 'favorites:5:'.
  write('favorites', { input: { query: '5' } });
  write('favorites', { input: {} });

  // The types are joined in the order given, so a screen that updates an entry by its name has to
  // list them in the order of the query.
  expect(Object.keys(cache.extract().ROOT_QUERY ?? {})).toEqual([
    '__typename',
    'cabinetAds:CABINET_TAB_HIDDEN',
    'subscriptions:TYPE_SEARCH',
    'subscriptions:TYPE_SEARCH,TYPE_USER_ADS',
    'ownEvents:all',
    'favorites:5:audi',
    'favorites:5:',
    'favorites::5',
    'favorites',
  ]);
});

test('objects are identified by their key fields', () => {
  const cache = new InMemoryCache({ typePolicies });
  const identify = (__typename: string, object: object) => cache.identify({ __typename, ...object });

  // The JSON in an `AdListItem` id keeps the type of the number: '7' as text and 7 give two
  // different entries, so code that builds such an id needs the same type as the answer had. A
  // missing `isBooster` counts as false. The objects that end up undefined have no entry of their
  // own and are stored inside their parent.
  expect([
    identify('Advert', { id: '7' }),
    identify('AdListItem', { id: '7', isBooster: true }),
    identify('AdListItem', { id: 7 }),
    identify('Ad_ProductInfo', { adId: '7', title: 'Label' }),
    identify('Option', { id: 5 }),
    identify('Reviews_Review', { id: 'ana', topicId: 'ion' }),
    identify('Reviews_Review', { id: 'ana' }),
    identify('Feature', { id: 5 }),
    identify('Category', { id: 5 }),
  ]).toEqual([
    'Advert:7',
    'AdListItem:{"id":"7","isBooster":true}',
    'AdListItem:{"id":7,"isBooster":false}',
    'Ad_ProductInfo:7-Label',
    'Option:{"id":5}',
    'Reviews_Review:ana-ion',
    undefined,
    undefined,
    undefined,
  ]);
});

test('each search keeps its own counts of the same categories', () => {
  const cache = new InMemoryCache({ typePolicies });
  const query = gql`query ($words: String) {
    categoriesWithCounters(words: $words) { id count subcategoriesWithCounters { id count } }
  }`;
  const answer = (count: number) => ({
    categoriesWithCounters: [
      {
        __typename: 'Ads_CategoryWithCounters',
        id: 1,
        count,
        subcategoriesWithCounters: [{ __typename: 'Ads_SubcategoryWithCounters', id: 2, count }],
      },
    ],
  });
  // Both answers contain category 1 and subcategory 2. If these were stored by id, the second
  // write would set the counts of the first search to 1 as well.
  cache.writeQuery({ query, variables: { words: 'octavia' }, data: answer(5) });
  cache.writeQuery({ query, variables: { words: 'logan' }, data: answer(1) });

  expect(cache.readQuery({ query, variables: { words: 'octavia' } })).toEqual(answer(5));
});

test('a smaller selection of a title keeps its translations, another title does not', () => {
  const cache = new InMemoryCache({ typePolicies });
  const query = gql`{ option { id title { translated i18n { ro } } } }`;
  const option = (title: object) => ({
    option: { __typename: 'Option', id: 1, title: { __typename: 'I18NTr', ...title } },
  });
  const write = (translated: string) =>
    cache.writeQuery({ query: gql`{ option { id title { translated } } }`, data: option({ translated }) });

  cache.writeQuery({ query, data: option({ translated: 'Oraș', i18n: { ro: 'Oraș' } }) });
  // The text is the same, so the new object is merged into the stored one and `i18n` stays.
  write('Oraș');
  expect(cache.readQuery({ query })).not.toBeNull();
  // Another text means another title. The stored object is replaced together with its `i18n`,
  // since the old translations would no longer belong to the text, and the fuller query can't be
  // answered.
  write('Город');
  expect(cache.readQuery({ query })).toBeNull();
});

test("an advert's page keeps its data when a card of the same advert is loaded", () => {
  const cache = new InMemoryCache({ typePolicies });
  const page = gql`fragment Page on Advert {
    subCategory { id title parent { id title } }
    moderation { status title }
  }`;
  const card = gql`fragment Card on Advert { subCategory { id parent { id } } moderation { status } }`;
  // `more` goes into the subcategory, its parent and the moderation alike: with a title the data
  // fills the page's selection, without one it fits the card's.
  const write = (fragment: typeof page, id: number, more = {}) => {
    const parent = { __typename: 'Category', id: 1, ...more };
    const subCategory = { __typename: 'Category', id, parent, ...more };
    const moderation = { __typename: 'Ad_Moderation', status: 'ACCEPTED', ...more };
    const data = { __typename: 'Advert', subCategory, moderation };
    cache.writeFragment({ id: 'Advert:7', fragment, data });
  };
  // `readFragment` returns null as soon as one selected field is missing, so this tells whether
  // the page could be shown without another request.
  const isWhole = () => cache.readFragment({ id: 'Advert:7', fragment: page }) !== null;

  write(page, 3, { title: 'Autoturisme' });
  // Subcategory 3, parent 1 and the status are the same as stored, so all three titles survive.
  write(card, 3);
  expect(isWhole()).toBe(true);
  // Subcategory 4 replaces 3 and brings no title. Keeping the old one would show the name of a
  // different category.
  write(card, 4);
  expect(isWhole()).toBe(false);
});

test('a characteristic without a value leaves the other adverts readable', () => {
  const cache = new InMemoryCache({ typePolicies });
  const query = gql`{ ads { id price { id value } } }`;
  const advert = (id: string, price: object) => ({
    __typename: 'Advert',
    id,
    price: { __typename: 'FeatureValue', id: 2, ...price },
  });
  // The first price has no `value` and therefore no key, so it is stored inside its advert. The
  // second is an entry of its own, identified by id and value.
  cache.writeQuery({ query, data: { ads: [advert('1', {}), advert('2', { value: 500 })] } });
  // Without the null that the `read` function fills in, the missing value would make the whole
  // list unreadable, advert 2 included.
  expect(cache.readQuery({ query })).toMatchObject({
    ads: [{ price: { value: null } }, { price: { value: 500 } }],
  });
});

test('local fields change with their reactive variable', () => {
  const cache = new InMemoryCache({ typePolicies });
  const query = gql`{ adViewsLocal(id: "7") @client }`;
  const seen: unknown[] = [];
  // `immediate` delivers the first result at once. Computing the field reads the reactive
  // variable, which ties this watch to it, so that setting the variable below is enough and
  // nothing has to be written to the cache.
  cache.watch({ query, optimistic: true, immediate: true, callback: ({ result }) => seen.push(result) });

  adViewsLocalStorage([{ adId: '7', total: 12 }]);

  // The 1 is the fallback for an advert without a stored total.
  expect(seen).toEqual([{ adViewsLocal: 1 }, { adViewsLocal: 12 }]);
});

test('a long list that grows is built again only where it has changed', () => {
  const cache = new InMemoryCache({ typePolicies });
  const query = gql`query ($input: Input) { cabinetAds(input: $input) { ads { id } } }`;
  // No variables are needed to find the list: without a `tab` the entry is called `cabinetAds`,
  // whatever the pagination was. Its `ads` are read as an array of chunks, hence the nested type.
  const read = () => cache.readQuery<{ cabinetAds: { ads: { id: string }[][] } }>({ query })!.cabinetAds.ads;
  // `from` is both the first id and the offset, so calls have to follow each other without a gap:
  // 60 rows from 0 hold the ids 0 to 59, and the next call starts at 60.
  const add = (from: number, count: number) => {
    const ads = rows(from, count).map(({ id }) => ({ __typename: 'Advert', id: `${id}` }));
    const data = { cabinetAds: { __typename: 'Ads_CabinetResponse', ads } };
    cache.writeQuery({ query, variables: input(from), data });
    return read();
  };
  const before = add(0, 60);
  const after = add(60, 10);
  expect(after.flat()).toHaveLength(70);
  // Identity is compared and not content: an unchanged chunk has to be the very same array, so
  // that whatever compares by reference can skip it.
  expect([after[0] === before[0], after[1] === before[1]]).toEqual([true, false]);

  // Advert 3 is in the first chunk. Its row disappears on reading, but no row moves up from the
  // second chunk to fill the place, so that one remains the same array.
  cache.evict({ id: 'Advert:3' });
  expect(read().flat()).toHaveLength(69);
  expect(read()[1]).toBe(after[1]);
});
