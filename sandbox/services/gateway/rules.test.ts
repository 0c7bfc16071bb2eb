/** @jest-environment node */
import { createTestClient } from './testClient.ts';

/**
 * Builds a full set of form answers by feature id. `changes` is spread last, so an entry there
 * replaces the whole default answer, not just parts of it. Object keys are strings, hence
 * `Number(id)`.
 */
const answers = (phone: string, changes: Record<number, unknown> = {}) => {
  const values: Record<number, unknown> = {
    1: 776,
    2: { value: 1500, unit: 'UNIT_MDL', mode: 'PM_FIXED' },
    7: 12900,
    8: 13859,
    12: { ro: 'Trotinetă pliabilă', ru: 'Складной самокат', en: 'Scooter' },
    16: { phone_numbers: [phone], without_number: false },
    ...changes,
  };
  return Object.entries(values).map(([id, value]) => ({ id: Number(id), value }));
};

const bicycles = { categoryId: 1155, subcategoryId: 1156 };

it('shows a saved advert in searches, in the owner’s list and on its page', async () => {
  const { run, state, idOf } = createTestClient();
  // Saving accepts only verified numbers of the signed-in account, which is ana when `run` gets no
  // login, so the phone has to be hers.
  const phone = state.accounts[idOf('ana')]!.phones[0]!.number;
  const saved = await run('UpsertAd', { input: { categories: bicycles, features: answers(phone) } });
  const { id } = saved.data.upsertAd;

  // The query has the title's words in reverse order, so the search must not depend on word order.
  // A count of 1 also needs the test data to hold no other match.
  const found = await run('GetAds', { input: { query: 'самокат складной' } }, '');
  expect(found.data.searchAds).toMatchObject({ count: 1, ads: [{ id, title: 'Складной самокат' }] });
  const own = await run('CabinetAds', { input: { tab: 'CABINET_TAB_ACTIVE', sort: 'SORT_ADS_DATE_DESC' } });
  expect(own.data.cabinetAds.ads[0].id).toBe(id);

  const cheaper = answers(phone, { 2: { value: 900, unit: 'UNIT_MDL', mode: 'PM_FIXED' } });
  // Sends only the id, without categories: the subcategory then comes from the stored advert. The
  // page is read as ion in Romanian, so the title must be the `ro` text.
  await run('UpsertAd', { input: { id, features: cheaper } });
  const page = await run('Advert', { input: { id } }, 'ion', 'ro');
  expect(page.data.advert).toMatchObject({ title: 'Trotinetă pliabilă', price: { value: { value: 900 } } });

  await run('DeleteAds', { input: { ids: [id] } });
  // The same query that found one advert above must now find none, which shows that the deletion
  // reaches the search.
  expect((await run('GetAds', { input: { query: 'самокат складной' } })).data.searchAds.count).toBe(0);
});

it('calculates features that the form doesn’t send, and keeps those that it doesn’t show', async () => {
  const { run, state, idOf } = createTestClient();
  // This is the stored object itself, and saving assigns the new features to it, so the checks
  // below can read `flat.features` without another request.
  const flat = Object.values(state.adverts).find(
    ({ subcategoryId, ownerId }) => subcategoryId === 1404 && ownerId === idOf('ana'),
  )!;
  const video = { videos: [{ thumbnail_url: '/a.jpg', video_url: 'https://video.example/a' }] };
  // Sets a known start: a price of 90,000 and a video, both of which the checks after saving
  // depend on.
  flat.features = {
    ...flat.features,
    1: 776,
    2: { value: 90_000, unit: 'UNIT_EUR', mode: 'PM_FIXED' },
    15: video,
  };
  // Lowers the price to 80,000 with a down payment, gives an area of 80 m² and sends an empty
  // answer for feature 15, which holds the video.
  const changes = {
    2: { value: 80_000, unit: 'UNIT_EUR', mode: 'PM_FIXED', down_payment: 20_000 },
    13: { ro: 'Cu semineu', ru: 'С камином' },
    15: {},
    244: { value: 80, unit: 'UNIT_METER_SQUARE' },
  };
  const features = Object.entries({ ...flat.features, ...changes }).map(([id, value]) => ({
    id: Number(id),
    value,
  }));
  await run('UpsertAd', { input: { id: flat.id, features } });

  // The stored video survives the empty answer. Feature 1344 repeats the down payment, 1385 is the
  // price per square metre, 80,000 / 80 = 1000, and 1640 keeps the price from before the save.
  expect(flat.features).toMatchObject({ 15: video, 1344: 20_000, 1385: 1000, 1640: { value: 90_000 } });
  // No title was written for this flat by the test; the ending with the area shows that it was put
  // together from the answers.
  expect(flat.features[12]).toMatchObject({ ro: expect.stringMatching(/, 80 m²$/) });
  // Set by hand, so that the search below doesn't depend on the state that saving left.
  flat.state = 'AD_STATE_PUBLIC';
  // The saved text has a plain "s" in "semineu" and the query has "ș", so the advert is found only
  // if the search treats the two letters as equal.
  const found = await run('GetAds', { input: { query: 'șemineu' } });
  expect(found.data.searchAds).toMatchObject({ count: 1, ads: [{ id: flat.id }] });
});

it('returns an error for each wrong answer of the form, and saves nothing', async () => {
  const { run, state } = createTestClient();
  const count = Object.keys(state.adverts).length;
  // Three wrong answers: a price without a value, an empty title, and a phone that isn't among
  // ana's verified numbers.
  const features = answers('37369999999', { 2: { unit: 'UNIT_MDL' }, 12: { ro: '', ru: '', en: '' } });
  const { data, errors } = await run('UpsertAd', { input: { categories: bicycles, features } });
  expect(data.upsertAd).toBeNull();
  // The order matters. Features come in the order of the form, not by id, so 12 stands before 2.
  // The phone check runs after all of them, so 16 is last.
  expect(errors!.map(({ extensions }) => extensions.field)).toEqual([
    'features.12',
    'features.2',
    'features.16',
  ]);
  expect(errors![0]!.extensions.i18n).toEqual({ ro: expect.any(String), ru: expect.any(String) });
  // Validation throws before an advert is created, so the number of adverts stays the same.
  expect(Object.keys(state.adverts)).toHaveLength(count);
});

it('takes the price from the wallet, or changes nothing if there is too little money', async () => {
  const { run, state, idOf } = createTestClient();
  const wallet = state.wallets[idOf('ana')]!;
  const advert = Object.values(state.adverts).find(
    ({ ownerId, state: status }) => ownerId === idOf('ana') && status === 'AD_STATE_HIDDEN',
  )!;
  const start = { input: { adId: advert.id, packageId: '5102', renewAutomatically: true } };

  wallet.balance = 10_000;
  const bought = await run('StartPackage', start);
  expect(bought.data.upsertPackage.adWithTransaction.ad.package).toMatchObject({
    name: 'PACKAGE_ALIAS_PLUS',
    state: 'AD_PRODUCT_STATE_ACTIVE',
    label: { enable: true },
  });
  // 10,000 - 9,900 = 100. The transaction records the same sum as a negative amount.
  expect(wallet.balance).toBe(100);
  expect(wallet.transactions[0]).toMatchObject({ amount: -9900, advertId: advert.id });

  // The state is checked before the money, so this message also shows that a hidden advert may be
  // republished. The 100 left in the wallet is less than the price.
  const { errors } = await run('RepublishAd', { input: { id: advert.id } });
  expect(errors).toMatchObject([{ message: 'not_enough_money' }]);
  expect(advert.state).toBe('AD_STATE_HIDDEN');
});

it('returns other promoted adverts each time, without the excluded ones', async () => {
  const { run, state } = createTestClient();
  const ask = async (excludeIds: object[]) => {
    const filter = { excludeIds, excludedCategoryIds: [658] };
    const { data } = await run('GetBoostersChunks', { input: { limit: 2, chunkSize: 3, filter } }, '');
    return data.boostersRandomChunks.chunks as {
      token: string;
      ads: { clickToken: string; ad: { id: string } }[];
    }[];
  };
  const first = await ask([]);
  // A limit of 2 and a chunk size of 3 give two chunks of three adverts, so `seen` holds six ids.
  expect(first.map(({ ads }) => ads.length)).toEqual([3, 3]);
  const seen = first.flatMap(({ ads }) => ads.map(({ ad }) => ad.id));
  // The request excludes only category 658, yet adverts of subcategories 659 to 662 must be absent
  // too.
  expect(seen.every((id) => ![659, 660, 661, 662].includes(state.adverts[id]!.subcategoryId))).toBe(true);

  const second = await ask(seen.map((id) => ({ id, type: 'AD_TAVLO' })));
  // `arrayContaining` matches a list that includes the given id, so its negation requires that the
  // first advert seen is gone.
  expect(second.flatMap(({ ads }) => ads.map(({ ad }) => ad.id))).not.toEqual(
    expect.arrayContaining([seen[0]]),
  );
  expect(second.map(({ token }) => token)).not.toContain(first[0]!.token);

  await run('RegisterBoosterClick', { input: { token: first[0]!.ads[0]!.clickToken } }, '');
  // The click request sends only the token, so the token alone must lead back to the advert.
  expect(state.promotion.clicks).toMatchObject([{ advertId: seen[0] }]);
});

it('keeps the order of an endless list when an advert is republished', async () => {
  const { run, state } = createTestClient();
  // `reseted` carries the moment that the first page returned, so that later pages can continue
  // the same list.
  const ask = async (skip: number, reseted?: string) =>
    (await run('GetInfinityScrollAds', { input: { limit: 8, skip, reseted } }, '')).data.infiniteScrollAds;
  const first = await ask(0);
  const expected = Object.values(state.adverts)
    .sort((a, b) => b.reseted - a.reseted)
    .find(({ id }) => id === first.ads[7].id)!;
  // republishes an advert of the first page
  expected.reseted += 10_000_000;
  // Asks for the next eight after the republished advert has changed its place by date. Sixteen
  // distinct ids mean that the second page repeats nothing from the first, and the returned moment
  // must stay the same.
  const second = await ask(8, String(first.reseted));
  const ids = [...first.ads, ...second.ads].map(({ id }: { id: string }) => id);
  expect(new Set(ids).size).toBe(16);
  expect(String(second.reseted)).toBe(String(first.reseted));
});

it('lists the adverts of a cluster on the map', async () => {
  const { run } = createTestClient();
  // The corners go round the rectangle in order, as a polygon needs; swapping two would make its
  // sides cross.
  const corners = [
    [28.7, 47.1],
    [28.95, 47.1],
    [28.95, 46.9],
    [28.7, 46.9],
  ].map(([lng, lat]) => ({ lng, lat }));
  const search = { categoryId: 270, subcategoryId: 1404, filters: [], query: '' };
  const { data } = await run('Clusters', { input: { ...search, zoom: 14, polygon: { points: corners } } });
  const cluster = data.clusters.points.find(({ adCount }: { adCount: number }) => adCount > 0);
  // Uses the same search as the clusters request, since otherwise the listed adverts couldn't be
  // compared with `adCount`.
  const listed = await run('GetBuildingAds', { input: { ...search, id: cluster.id } });
  expect(listed.data.buildingAds.ads).toHaveLength(cluster.adCount);
  // Moves the rectangle three degrees west. It is only 0.25 degrees wide, so the two don't
  // overlap.
  const elsewhere = corners.map(({ lng, lat }) => ({ lng: lng! - 3, lat }));
  const empty = await run('Clusters', { input: { ...search, zoom: 14, polygon: { points: elsewhere } } });
  expect(empty.data.clusters.points).toEqual([]);
});

it('refuses a visitor’s request for own data, and variables that the schema lacks', async () => {
  const { run } = createTestClient();
  const { data, errors } = await run('GetOwnFavorites', {}, 'nobody');
  // The refused field is null, and the reason stands beside it in `errors`.
  expect(data.ownFavorites).toBeNull();
  expect(errors).toMatchObject([{ extensions: { code: 'UNAUTHENTICATED' } }]);
  // An input object may hold only the fields that its type declares, so `__typename` inside a
  // variable must fail the request.
  const strict = await run('GetAds', {
    input: { filters: [{ __typename: 'Ads_FiltersValue', filterId: 6 }] },
  });
  expect(strict.errors![0]!.message).toContain('__typename');
});

it('returns the same totals in an advert’s statistics and counters', async () => {
  const { run, state, idOf } = createTestClient();
  // The advert needs a running booster, because the second half of the test compares what the
  // booster spent.
  const advert = Object.values(state.adverts).find(
    ({ ownerId, booster }) => ownerId === idOf('motors') && booster?.state === 'RUNNING',
  )!;
  // The `sv` locale writes dates as year-month-day. The time zone matters near midnight: 22:30 UTC
  // is already the next day in Chisinau.
  const asDate = (seconds: number) =>
    new Date(seconds * 1000).toLocaleDateString('sv', { timeZone: 'Europe/Chisinau' });
  // Starts on the day of posting, so the total of the period can equal the counter for the
  // advert's whole life.
  const period = { from: asDate(advert.posted), to: asDate(Date.now() / 1000) };
  // Viewed as ana, not as the owner motors, who asks for the statistics.
  await run('UpsertView', { input: { adId: advert.id } });
  const input = { adId: advert.id, interval: 'DAY', period };
  const views = await run('AdStatViews', { id: advert.id, input }, 'motors');
  const counters = await run('AdStatViewsCounters', { id: advert.id }, 'motors');
  expect(views.data.adsViewsStats.totalCount).toBe(counters.data.adViews.total);
  expect(views.data.adsViewsStats.countToday).toBe(counters.data.adViews.today);

  const results = await run('BoosterStatViews', { input }, 'motors');
  const spent = await run('AdBoosterStatCounters', { input: { ids: [advert.id] } }, 'motors');
  const { amountSinceStart } = spent.data.getBoostersSettings.boosters[0].booster.dailySpendings;
  expect(results.data.boosterAdStats.totals.price).toBe(amountSinceStart);
});

it('follows a seller only once, and refuses more than the free number of subscriptions', async () => {
  const { run, state, idOf } = createTestClient();
  const follow = (subjectUserId: string) =>
    run('UpsertSubscription', {
      input: { type: 'TYPE_USER_ADS', status: 'STATUS_ACTIVE', userAds: { subjectUserId } },
    });
  const first = await follow(idOf('ion'));
  // Following the same seller again must return the same data as the first time instead of a
  // second subscription.
  expect((await follow(idOf('ion'))).data).toEqual(first.data);
  expect((await follow('')).errors).toBeDefined();

  const sellers = ['elena', 'maxim_s', 'vlad', 'irina_b', 'sergiu77'].map(idOf);
  const outcomes: string[] = [];
  // Goes one by one, because the outcome depends on how many subscriptions exist at that moment.
  for (const seller of sellers) {
    const { errors, error_message } = (await follow(seller)) as { errors?: object[]; error_message?: string };
    // A refusal may arrive in `errors` or in `error_message`, so both count.
    outcomes.push(errors || error_message ? 'refused' : 'followed');
  }
  expect(outcomes).toEqual(['followed', 'followed', 'followed', 'refused', 'refused']);
  // Four of the six were made here, ion and the first three sellers, so ana had two before the
  // test. The refused ones must leave nothing behind.
  expect(state.subscriptions.filter(({ accountId }) => accountId === idOf('ana'))).toHaveLength(6);
});

it('returns promoted adverts with the most common features first', async () => {
  const { run, state } = createTestClient();
  const ask = async (features: object[]) => {
    const filter = { subcategoryIds: [659], features };
    const { data } = await run('GetBoostersChunks', { input: { limit: 3, chunkSize: 1, filter } }, '');
    return data.boostersRandomChunks.chunks.map(
      ({ ads }: { ads: { ad: { id: string } }[] }) => ads[0]!.ad.id,
    );
  };
  // Takes whichever advert comes first without wanted features and then asks for that advert's own
  // values, so it should match best.
  const [id] = await ask([]);
  const { features } = state.adverts[id]!;
  const { value } = features[104] as { value: number };
  const found = await ask([
    { id: 104, stringValue: `${value} km` },
    { id: 19, numericValue: features[19] },
    { id: 16, stringValue: '' },
  ]);
  // Three results are still expected: the wanted features change the order and don't filter out
  // the rest.
  expect(found).toHaveLength(3);
  expect(found[0]).toBe(id);
});

it('republishes all chosen adverts or none, and automatically only where the category allows it', async () => {
  const { run, state, idOf } = createTestClient();
  const own = (advertState: string) =>
    Object.values(state.adverts)
      .filter((advert) => advert.ownerId === idOf('ana') && advert.state === advertState)
      .map(({ id }) => id);
  const wallet = state.wallets[idOf('ana')]!;
  const [first, second] = own('AD_STATE_PUBLIC');
  const lostAndFound = own('AD_STATE_PUBLIC').find((id) => state.adverts[id]!.subcategoryId === 1150);

  // Too little for two adverts, so the first request fails on the total.
  wallet.balance = 900;
  // The requests run one after another. The second includes a draft and gets `not_active` though
  // money is short too, because states are checked first. The third advert is public, but its
  // category doesn't allow automatic republishing.
  const refusals = [
    await run('RepublishAds', { input: { ids: [first, second] } }),
    await run('RepublishAds', { input: { ids: [first, own('AD_STATE_DRAFT')[0]] } }),
    await run('StartAutoRepublishAds', { input: { ids: [lostAndFound] } }),
  ];
  expect(refusals.map(({ errors }) => errors?.[0]?.message)).toEqual([
    'not_enough_money',
    'not_active',
    'not_active',
  ]);
  // No refused request may have taken money, not even for the one advert of the pair that could be
  // republished.
  expect(wallet.balance).toBe(900);
});
