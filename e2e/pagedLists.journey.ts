/*
 * Opens the app's endless lists in a browser and checks that they show each row once while
 * refreshes overlap, another phone removes rows or requests fail. The table `lists` drives this:
 * loops at module level turn its entries into tests. A test opens a list with `openList` and
 * measures it with `readRows`, whose scrolling also makes the app load further pages. As a reading
 * gives nothing during a refresh, the checks repeat it until the expected number appears. The last
 * test compares the table with the sources, so a new paged hook needs an entry here.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page, Request, Route } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { PASSWORD, type Phone } from './phone.ts';
import type { Sandbox } from './sandboxClient.ts';

/**
 * `rows` is compared exactly, so sandbox data that adds a row to a list needs a new number here.
 * `source` is the path below `src` without `screens/` and the extension, as the last test derives
 * it from the files.
 */
type PagedList = {
  /** The file whose hook loads the pages. */
  source: string;
  route: string;
  params?: object;
  /** Opens the list, if the route alone isn't enough. */
  link?: string;
  /** The request that a refresh sends: an operation of the gateway, or a path of another service. */
  request: string;
  /** The number of rows, including promoted adverts and banners. */
  rows: number;
  /** The button that loads the next page, if scrolling doesn't. */
  more?: string;
  /** How another phone removes rows, if that is possible. */
  removal?: Removal;
};

/**
 * The test removes the third to fifth id that `idsIn` returns, so the answer must contain at least
 * five, in the form that `remove` expects.
 */
type Removal = {
  /** The request whose answer contains the rows, if it isn't `PagedList.request`. */
  request?: string;
  // biome-ignore lint/suspicious/noExplicitAny: the services' answers
  idsIn: (answer: any) => string[];
  /**
   * Must resolve only when the rows are gone, as the test reads the following pages right after
   * it. `user` owns the list, for removals that need a session.
   */
  remove: (sandbox: Sandbox, ids: string[], user: string) => Promise<unknown>;
  /** The removed rows stay until the list is refreshed. */
  staysUntilRefresh?: boolean;
};

const idsOf = (rows: { id: string }[]) => rows.map(({ id }) => id);

/**
 * Changes the sandbox's state directly, without a session, and so ignores the third argument. The
 * ids 7 and 8 become `{ 7: { state: 'AD_STATE_REMOVED' }, 8: { state: 'AD_STATE_REMOVED' } }`.
 */
const removeAdverts: Removal['remove'] = (sandbox, ids) =>
  sandbox.state({ adverts: Object.fromEntries(ids.map((id) => [id, { state: 'AD_STATE_REMOVED' }])) });

/**
 * Signs in with a session of its own and sends the mutation past the browser, so the page under
 * test takes no part in the removal.
 */
const removeFavourites: Removal['remove'] = async ({ signIn, url }, adIds, user) => {
  const { token } = await signIn(user, PASSWORD);
  const query = `mutation { deleteFavorites(input: { adIds: ${JSON.stringify(adIds)} }) }`;
  const headers = { 'content-type': 'application/json', auth: token, token };
  const response = await fetch(`${url}/gateway/graphql/`, {
    method: 'POST',
    headers,
    body: JSON.stringify({ query }),
  });
  // GraphQL can report a failed mutation with status 200, so the body is checked instead of the
  // status.
  expect((await response.json()).errors).toBeUndefined();
};

/**
 * The path takes one id, so three users need three requests, sent one after another.
 */
const unblock: Removal['remove'] = async ({ signIn, url }, ids, user) => {
  const { token } = await signIn(user, PASSWORD);
  for (const id of ids) {
    const path = `${url}/account/chat/ajax/blacklist/${id}`;
    expect((await fetch(path, { method: 'DELETE', headers: { auth: token, token } })).status).toBe(200);
  }
};

/** All paged lists by the user who opens them, since signing in takes longer than reading a list. */
const lists: Record<string, PagedList[]> = {
  visitor: [
    {
      source: 'search/results/useFoundAdverts',
      route: 'search-results',
      link: 'https://tavlo.example/ro/list/cars?o_16_1=776',
      request: 'GetAds',
      rows: 48,
      removal: {
        idsIn: ({ data }) => idsOf(data.searchAds.ads),
        remove: removeAdverts,
        staysUntilRefresh: true,
      },
    },
    {
      source: 'home/infinity/useInfinityList',
      route: 'home',
      request: 'GetInfinityScrollAds',
      rows: 30,
      more: 'home-show-more',
    },
    { source: 'content/BlogPage', route: 'blog', request: 'getBlogList', rows: 45 },
    {
      source: 'seller/ads/useListAds',
      route: 'seller-profile',
      params: { userLogin: 'casa-noua' },
      request: 'getAccountByLogin',
      rows: 19,
      removal: {
        request: 'GetProfileAds',
        // A refresh is recognised by the request for the account, but the ids are in the answer to
        // `GetProfileAds`, hence the separate `request` above.
        idsIn: ({ data }) => idsOf(data.profileAds.ads),
        remove: removeAdverts,
        staysUntilRefresh: true,
      },
    },
    {
      source: 'company/useCompany',
      route: 'company-page',
      params: { companyId: 'c0a70000-0000-4000-8000-000000000003' },
      request: '/company',
      rows: 25,
      removal: {
        idsIn: ({ company }) => idsOf(company.ads.ads),
        remove: removeAdverts,
        staysUntilRefresh: true,
      },
    },
  ],
  ana: [
    {
      source: 'statistics/events/AdEventsHistory',
      route: 'ad-event-history',
      params: { id: '90100097' },
      request: 'OwnEvents',
      rows: 45,
    },
    {
      source: 'history/events/useEventsProps',
      route: 'history-events',
      request: 'OwnEvents',
      rows: 84,
    },
    {
      source: 'notifications/useNotifications',
      route: 'notifications-list',
      request: '/notifications?',
      rows: 23,
    },
  ],
  vlad: [
    {
      source: 'history/useHistoryAdsProps',
      route: 'history-ads',
      request: 'UserViews',
      rows: 60,
    },
    {
      source: 'favorites/ads/useFavoritesProps',
      route: 'favorite-ads',
      request: 'Favorites',
      rows: 30,
      removal: {
        // one favourite's advert no longer exists, and has no row
        idsIn: ({ data }) =>
          data.favorites.favorites.flatMap(({ ad }: { ad: { id: string } | null }) => ad?.id ?? []),
        remove: removeFavourites,
      },
    },
    {
      source: 'history/useHistorySearchesProps',
      route: 'history-search',
      request: 'OwnSearchQueries',
      rows: 23,
    },
    {
      source: 'favorites/searches/useSearchSubscriptions',
      route: 'subscriptions-search',
      request: 'GetSearchSubscriptions',
      rows: 3,
    },
    {
      source: 'favorites/sellers/useSubscriptionsSellers',
      route: 'subscriptions-sellers',
      request: 'GetUserSubscriptions',
      rows: 3,
    },
  ],
  motors: [
    {
      source: 'messages/contacts/useMessagesListView',
      route: 'messages-list',
      request: '/contacts?',
      rows: 48,
    },
    {
      source: 'settings/wallet/useTransactions',
      route: 'outgoing-transactions',
      request: '/get_transactions?',
      rows: 64,
    },
    {
      source: 'myAds/useOwnAdverts',
      route: 'my-ads-all',
      request: 'CabinetAds',
      rows: 30,
      removal: { idsIn: ({ data }) => idsOf(data.cabinetAds.ads), remove: removeAdverts },
    },
  ],
  'casa-noua': [
    {
      source: 'settings/blockedUsers/useBlockedUsers',
      route: 'blocked-users',
      request: '/blacklist?',
      rows: 45,
      removal: {
        idsIn: ({ blacklist }) => blacklist.map((user: { user_id: string }) => user.user_id),
        remove: unblock,
      },
    },
  ],
};

/** Finds the front list and the element that holds its rows. There is no list while a page still slides in. */
const findList = `
  let list = document.elementFromPoint(200, 600);
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  if (list?.getBoundingClientRect().left) list = null;
  const holders = [...(list?.querySelectorAll('div') ?? [])].filter((node) =>
    node.childElementCount &&
    [...node.children].every(({ style }) => style?.position === 'absolute' && style.top));
  const holder = holders.sort((one, other) => other.offsetHeight - one.offsetHeight)[0];
  const nextFrame = () => new Promise(requestAnimationFrame);
`;

/**
 * Scrolls from the list's top to its end and returns the texts of all rows; returns none while the list is refreshing. Also
 * checks that the rows have the same order in the document as on the screen, since the Tab key follows the document.
 */
const readRows = (page: Page): Promise<string[]> =>
  page.evaluate(`(async () => {
    ${findList}
    const isRefreshing = () => !!list.nextElementSibling;
    if (!holder || isRefreshing()) return [];
    const rowsInSight = () => {
      const { top, bottom } = list.getBoundingClientRect();
      return [...holder.children].filter((row) => {
        const place = row.getBoundingClientRect();
        return place.height && place.bottom > top && place.top < bottom;
      });
    };
    const isBefore = (one, other) =>
      one.offsetTop < other.offsetTop || (one.offsetTop === other.offsetTop && one.offsetLeft < other.offsetLeft);
    const isInOrder = () => rowsInSight().every((row, i, rows) => !row.inert && (!i || isBefore(rows[i - 1], row)));

    const rows = new Map();
    list.scrollTop = 0;
    for (let last = -1; last !== list.scrollTop; list.scrollTop += list.clientHeight / 2) {
      last = list.scrollTop;
      await nextFrame();
      await nextFrame();
      // new rows get their positions after they were measured
      for (let frames = 0; !isInOrder(); frames += 1) {
        if (frames > 60) throw new Error('The rows are in a wrong order for the Tab key at ' + list.scrollTop);
        await nextFrame();
      }
      for (const row of rowsInSight())
        rows.set(Math.round(row.offsetTop) + ' ' + Math.round(row.offsetLeft), row.innerText);
      if (last + list.clientHeight >= list.scrollHeight - 1) break;
    }
    return isRefreshing() ? [] : [...rows.values()];
  })()`);

/**
 * Zero can mean no list, a refresh in progress or no rows, so callers repeat the count until it
 * fits. Rows are told apart by position: one that is shown twice counts twice.
 */
const countRows = async (page: Page) => (await readRows(page)).length;

/** Refreshes the list by dragging it down from its top. */
async function refresh(page: Page) {
  // The block's value is that of its last expression, the list's upper edge. The list is put at
  // its start first, since further down the drag would merely scroll it.
  const top = (await page.evaluate(`{
    ${findList}
    list.scrollTop = 0;
    Math.max(0, list.getBoundingClientRect().top);
  }`)) as number;
  // Playwright's touchscreen can tap but not drag, so the touches go through the DevTools
  // protocol, which needs Chromium.
  const finger = await page.context().newCDPSession(page);
  // The protocol wants an empty list of points when a touch ends, hence the optional `y`.
  const touch = (type: string, y?: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type: type as 'touchMove',
      touchPoints: y === undefined ? [] : [{ x: 200, y }],
    });
  await touch('touchStart', top + 100);
  // Twelve moves of 20 pixels take the finger from 100 to 340 pixels below the list's top, as a
  // drag and not as one jump.
  for (let distance = 20; distance <= 240; distance += 20) await touch('touchMove', top + 100 + distance);
  await touch('touchEnd');
  await finger.detach();
}

/**
 * Unlike `readRows`, this also works while the list refreshes. The browser limits `scrollTop` to
 * the real end; the jump is repeated for five frames because the height can change when new rows
 * are drawn.
 */
const reachEnd = (page: Page) =>
  page.evaluate(`(async () => {
    ${findList}
    for (let frames = 0; frames < 5; frames += 1) {
      list.scrollTop = list.scrollHeight;
      await nextFrame();
    }
  })()`);

/** Holds back the next matching request. Returns a function that waits for it and gives its route. */
async function holdNext(page: Page, matches: (request: Request) => boolean) {
  // Cleared after the first match, so one request is held and later ones pass, even those of the
  // same operation.
  let hold: ((route: Route) => void) | undefined;
  // The executor runs at once, so `hold` is set before the handler below can be called.
  const held = new Promise<Route>((resolve) => {
    hold = resolve;
  });
  await page.route('**', (route) => {
    if (!hold || !matches(route.request())) return route.continue();
    hold(route);
    hold = undefined;
  });
  // Returns a function and not the promise itself: an async function would wait for a returned
  // promise, and the caller would be stuck before it could trigger the request.
  return () => held;
}

/**
 * A name with a leading slash is searched in the URL, others as the operation in the JSON body.
 * The closing quote belongs to the search, so `Favorites` wouldn't match an operation called
 * `FavoritesCount`.
 */
const isRequestOf = (name: string) => (sent: Request) =>
  name.startsWith('/') ? sent.url().includes(name) : !!sent.postData()?.includes(`"operationName":"${name}"`);

const openList = async (phone: Phone, { route, params, link }: PagedList) => {
  if (link) await phone.link(link);
  else await phone.open(route, params);
  await phone.arrivesAt(route);
};

for (const [user, listsOfUser] of Object.entries(lists)) {
  test(`each list has every row once, also after a refresh: ${user}`, async ({ page, phone, signIn }) => {
    if (user === 'visitor') await phone.start();
    else await signIn(user);

    for (const list of listsOfUser) {
      const { source, request, rows, more } = list;
      const matches = isRequestOf(request);
      // Where a button loads the pages, each attempt presses it while rows are missing, so several
      // attempts may be needed. Too many rows fail like too few, which reveals a page that was
      // appended twice.
      const expectAllRows = () =>
        expect(async () => {
          const count = await countRows(page);
          if (more && count < rows) await page.getByTestId(more).click();
          expect(count).toBe(rows);
        }).toPass({ timeout: 30_000 });

      await test.step(source, async () => {
        await openList(phone, list);
        await expect(async () => expect(await countRows(page)).toBeGreaterThan(0)).toPass();

        // Listens before the drag, as a quick request would be missed otherwise. Without this wait
        // the old rows could pass for the refreshed ones.
        const asked = page.waitForRequest(matches);
        await refresh(page);
        await asked;
        await expectAllRows();

        // refreshes again, and scrolls to the end before the answer
        const untilHeld = await holdNext(page, matches);
        await refresh(page);
        // The refresh is now sent but unanswered. Its answer will meet a list that is scrolled to
        // the end, and the following pages must still come once each.
        const first = await untilHeld();
        await reachEnd(page);
        await first.continue();
        // Removes the handler, so that the next list in the same page starts without it.
        await page.unroute('**');
        await expectAllRows();
      });
    }
  });
}

/**
 * The empty array drops lists that can't lose rows, and the separate `removal` has a type without
 * undefined.
 */
const listsWithRemoval = Object.entries(lists).flatMap(([user, listsOfUser]) =>
  listsOfUser.flatMap((list) => (list.removal ? [{ user, list, removal: list.removal }] : [])),
);

for (const { user, list, removal } of listsWithRemoval)
  test(`no row is skipped after another phone has removed some: ${list.source}`, async ({
    page,
    phone,
    signIn,
    sandbox,
  }) => {
    if (user === 'visitor') await phone.start();
    else await signIn(user);
    const matches = isRequestOf(removal.request ?? list.request);
    const answered = page.waitForResponse((response) => matches(response.request()));
    await openList(phone, list);
    const ids = removal.idsIn(await (await answered).json());
    // Removes three rows of a page that is already loaded. If the next page were requested by an
    // offset, say from row 20, it would now start three rows too late and skip rows that were not
    // shown yet.
    await removal.remove(sandbox, ids.slice(2, 5), user);

    const readAll = async (count: number) => {
      let rows: string[] = [];
      await expect(async () => {
        rows = await readRows(page);
        expect(rows).toHaveLength(count);
        // upper rows may have changed while the lower ones were read
        expect(await readRows(page)).toEqual(rows);
      }).toPass({ timeout: 30_000 });
      return rows;
    };
    // With `staysUntilRefresh` the removed rows are still on the screen, so the search keeps its
    // 48; the favourites go from 30 to 27.
    const rows = await readAll(list.rows - (removal.staysUntilRefresh ? 0 : 3));
    if (removal.staysUntilRefresh) return;
    await refresh(page);
    // The rows gathered page by page must equal those after a fresh start, in the same order.
    expect(await readAll(list.rows - 3)).toEqual(rows);
  });

/** A list of other users' adverts and one of the user's own things, which load their pages differently. */
const longLists = [lists.visitor![0]!, lists.vlad!.find(({ route }) => route === 'favorite-ads')!];

for (const list of longLists)
  test(`a page that failed to load shows the reason and is retried: ${list.source}`, async ({
    page,
    phone,
    signIn,
    sandbox,
  }) => {
    if (list === longLists[0]) await phone.start();
    else await signIn('vlad');
    await openList(phone, list);
    await sandbox.quiet();
    const readTo = (count: number) =>
      expect(async () => expect(await countRows(page)).toBe(count)).toPass({ timeout: 30_000 });

    // the request fails although the phone is online
    await sandbox.fault({ operation: list.request, drop: true });
    // The result doesn't matter: the reading scrolls to the end and so requests the page that is
    // to fail.
    await countRows(page);
    const reason = page.getByText('Controlați accesul la internet').filter({ visible: true });
    // No press lies between these two checks, so the message has to go away through the app's own
    // retry.
    await expect(reason).toBeVisible();
    await expect(reason).toBeHidden();
    await readTo(list.rows);

    // a refresh doesn't wait for a page that never comes
    await refresh(page);
    // `readTo` had left no page to ask for. The refresh above starts the list anew, so that the
    // next reading requests a page, which then hangs.
    await sandbox.quiet();
    await sandbox.fault({ operation: list.request, hang: true });
    await countRows(page);
    await refresh(page);
    await readTo(list.rows);
    await sandbox.clearFaults();
  });

test('a list that is refreshed on return keeps its position', async ({ page, phone, signIn, sandbox }) => {
  await signIn('vlad');
  await phone.open('history-ads');
  // Gives the text of the row that covers the height `y`. The lower edge is excluded, so only one
  // of two touching rows matches; without a row there the evaluation throws.
  const rowAt = (y: number) =>
    page.evaluate(`{
      ${findList}
      [...holder.children].find((row) => {
        const { top, bottom } = row.getBoundingClientRect();
        return top <= ${y} && bottom > ${y};
      }).innerText;
    }`);
  await expect(async () => expect(await countRows(page)).toBeGreaterThan(30)).toPass();
  await page.mouse.move(200, 400);
  // Counting has left the list at its end; the wheel goes back by 1500 pixels, so the position to
  // keep isn't simply the end.
  await page.mouse.wheel(0, -1500);
  await sandbox.quiet();
  const above = await rowAt(300);
  // Opens a row further down than the one remembered at 300. When it moves to the top, the
  // remembered row gets one more row above it, so an unchanged scroll offset would show another
  // text at 300.
  await page.mouse.click(200, 600);
  await phone.arrivesAt('subcategory-ad');
  await sandbox.quiet();
  await page.goBack();
  await phone.arrivesAt('history-ads');
  // the list is refreshed, and the opened advert moves to its top
  await sandbox.quiet();
  expect(await rowAt(300)).toBe(above);
});

test('every paged list of the app is tested above', () => {
  const rooms = join(import.meta.dirname, '..', 'src');
  // A call counts at the start of a line, after `const x =` or `return`, so the definitions of the
  // hooks don't match.
  const loadsPages = /^ *(const \w+ = |return )use(Cached|Advert)Pages\b/m;
  // For example, `screens/home/infinity/useInfinityList.ts` becomes
  // `home/infinity/useInfinityList`.
  const sources = readdirSync(rooms, { recursive: true, encoding: 'utf8' })
    .filter((name) => /(?<!\.test|\.gallery)\.tsx?$/.test(name))
    .filter((name) => loadsPages.test(readFileSync(join(rooms, name), 'utf8')))
    .map((name) => name.replace(/^screens\/|\.tsx?$/g, ''));
  // Both sides are sorted, as the order of files and entries doesn't matter, but a missing,
  // outdated or doubled entry fails.
  expect(sources.sort()).toEqual(
    Object.values(lists)
      .flat()
      .map(({ source }) => source)
      .sort(),
  );
});
