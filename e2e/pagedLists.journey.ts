import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page, Request, Route } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { PASSWORD, type Phone } from './phone.ts';
import type { Sandbox } from './sandboxClient.ts';

type PagedList = {
  /** The file whose hook asks for the pages. */
  source: string;
  route: string;
  params?: object;
  /** Opens it, where its route alone doesn't say what is listed. */
  link?: string;
  /** What a pull asks for: an operation of the gateway, or the other services' path. */
  request: string;
  /** How many rows it has, promoted ones and banners among them. */
  rows: number;
  /** The button that brings the next page, where scrolling doesn't. */
  more?: string;
  /** How another phone removes rows, for lists that can lose some. */
  removal?: Removal;
};

type Removal = {
  /** The answer that brings the rows, where it isn't `request`. */
  request?: string;
  // biome-ignore lint/suspicious/noExplicitAny: the services' answers
  idsIn: (answer: any) => string[];
  remove: (sandbox: Sandbox, ids: string[], person: string) => Promise<unknown>;
  /** Others' adverts stay in sight until the list is refreshed. */
  staysInSight?: boolean;
};

const idsOf = (rows: { id: string }[]) => rows.map(({ id }) => id);

const removeAdverts: Removal['remove'] = (sandbox, ids) =>
  sandbox.state({ adverts: Object.fromEntries(ids.map((id) => [id, { state: 'AD_STATE_REMOVED' }])) });

const removeFavourites: Removal['remove'] = async ({ signIn, url }, adIds, person) => {
  const { token } = await signIn(person, PASSWORD);
  const query = `mutation { deleteFavorites(input: { adIds: ${JSON.stringify(adIds)} }) }`;
  const headers = { 'content-type': 'application/json', auth: token, token };
  const response = await fetch(`${url}/gateway/graphql/`, {
    method: 'POST',
    headers,
    body: JSON.stringify({ query }),
  });
  expect((await response.json()).errors).toBeUndefined();
};

const unblock: Removal['remove'] = async ({ signIn, url }, ids, person) => {
  const { token } = await signIn(person, PASSWORD);
  for (const id of ids) {
    const path = `${url}/account/chat/ajax/blacklist/${id}`;
    expect((await fetch(path, { method: 'DELETE', headers: { auth: token, token } })).status).toBe(200);
  }
};

/** By who looks at them, since a sign-in takes longer than a list. */
const lists: Record<string, PagedList[]> = {
  guest: [
    {
      source: 'search/results/useFoundAdverts',
      route: 'search-results',
      link: 'https://tavlo.example/ro/list/cars?o_16_1=776',
      request: 'GetAds',
      rows: 48,
      removal: {
        idsIn: ({ data }) => idsOf(data.searchAds.ads),
        remove: removeAdverts,
        staysInSight: true,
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
        idsIn: ({ data }) => idsOf(data.profileAds.ads),
        remove: removeAdverts,
        staysInSight: true,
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
        staysInSight: true,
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
        // one advert is gone, and not drawn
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

/** The list under the finger: covered screens have theirs at the same place, and a page that still slides in is none. */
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
 * The texts of the rows that come into sight on the way from the list's top to its end; none while it is refreshed. The Tab key
 * goes by the document, so the rows have to stand there as they are seen, and none may be out of reach.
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
      // new rows are measured first
      for (let frames = 0; !isInOrder(); frames += 1) {
        if (frames > 60) throw new Error('The Tab key loses its way among the rows at ' + list.scrollTop);
        await nextFrame();
      }
      for (const row of rowsInSight())
        rows.set(Math.round(row.offsetTop) + ' ' + Math.round(row.offsetLeft), row.innerText);
      if (last + list.clientHeight >= list.scrollHeight - 1) break;
    }
    return isRefreshing() ? [] : [...rows.values()];
  })()`);

const countRows = async (page: Page) => (await readRows(page)).length;

/** By a finger, from the list's top. */
async function pull(page: Page) {
  const top = (await page.evaluate(`{
    ${findList}
    list.scrollTop = 0;
    Math.max(0, list.getBoundingClientRect().top);
  }`)) as number;
  const finger = await page.context().newCDPSession(page);
  const touch = (type: string, y?: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type: type as 'touchMove',
      touchPoints: y === undefined ? [] : [{ x: 200, y }],
    });
  await touch('touchStart', top + 100);
  for (let way = 20; way <= 240; way += 20) await touch('touchMove', top + 100 + way);
  await touch('touchEnd');
  await finger.detach();
}

const reachEnd = (page: Page) =>
  page.evaluate(`(async () => {
    ${findList}
    for (let frames = 0; frames < 5; frames += 1) {
      list.scrollTop = list.scrollHeight;
      await nextFrame();
    }
  })()`);

/** Keeps the next such request back. Returns what waits until it has been sent. */
async function holdNext(page: Page, isMeant: (request: Request) => boolean) {
  let hold: ((route: Route) => void) | undefined;
  const held = new Promise<Route>((resolve) => {
    hold = resolve;
  });
  await page.route('**', (route) => {
    if (!hold || !isMeant(route.request())) return route.continue();
    hold(route);
    hold = undefined;
  });
  return () => held;
}

const isRequestOf = (name: string) => (sent: Request) =>
  name.startsWith('/') ? sent.url().includes(name) : !!sent.postData()?.includes(`"operationName":"${name}"`);

const openList = async (phone: Phone, { route, params, link }: PagedList) => {
  if (link) await phone.link(link);
  else await phone.open(route, params);
  await phone.arrivesAt(route);
};

for (const [person, theirs] of Object.entries(lists)) {
  test(`every row of the lists of ${person} comes once, also after a pull`, async ({
    page,
    phone,
    signIn,
  }) => {
    if (person === 'guest') await phone.start();
    else await signIn(person);

    for (const list of theirs) {
      const { source, request, rows, more } = list;
      const isMeant = isRequestOf(request);
      const expectAllRows = () =>
        expect(async () => {
          const count = await countRows(page);
          if (more && count < rows) await page.getByTestId(more).click();
          expect(count).toBe(rows);
        }).toPass({ timeout: 30_000 });

      await test.step(source, async () => {
        await openList(phone, list);
        await expect(async () => expect(await countRows(page)).toBeGreaterThan(0)).toPass();

        const asked = page.waitForRequest(isMeant);
        await pull(page);
        await asked;
        await expectAllRows();

        // the end is reached before the answer
        const untilHeld = await holdNext(page, isMeant);
        await pull(page);
        const first = await untilHeld();
        await reachEnd(page);
        await first.continue();
        await page.unroute('**');
        await expectAllRows();
      });
    }
  });
}

const shrinking = Object.entries(lists).flatMap(([person, theirs]) =>
  theirs.flatMap((list) => (list.removal ? [{ person, list, removal: list.removal }] : [])),
);

for (const { person, list, removal } of shrinking)
  test(`no row hides behind what another phone has removed: ${list.source}`, async ({
    page,
    phone,
    signIn,
    sandbox,
  }) => {
    if (person === 'guest') await phone.start();
    else await signIn(person);
    const isMeant = isRequestOf(removal.request ?? list.request);
    const answered = page.waitForResponse((response) => isMeant(response.request()));
    await openList(phone, list);
    const ids = removal.idsIn(await (await answered).json());
    await removal.remove(sandbox, ids.slice(2, 5), person);

    const readAll = async (count: number) => {
      let rows: string[] = [];
      await expect(async () => {
        rows = await readRows(page);
        expect(rows).toHaveLength(count);
        // they may have changed above while those below were read
        expect(await readRows(page)).toEqual(rows);
      }).toPass({ timeout: 30_000 });
      return rows;
    };
    const rows = await readAll(list.rows - (removal.staysInSight ? 0 : 3));
    if (removal.staysInSight) return;
    await pull(page);
    expect(await readAll(list.rows - 3)).toEqual(rows);
  });

/** One list of each source. */
const longLists = [lists.guest![0]!, lists.vlad!.find(({ route }) => route === 'favorite-ads')!];

for (const list of longLists)
  test(`a page that got lost tells why, and comes by itself: ${list.source}`, async ({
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

    // the phone believes that it is connected
    await sandbox.fault({ operation: list.request, drop: true });
    await countRows(page);
    const reason = page.getByText('Controlați accesul la internet').filter({ visible: true });
    await expect(reason).toBeVisible();
    await expect(reason).toBeHidden();
    await readTo(list.rows);

    // a page that hangs isn't waited for after a pull
    await pull(page);
    await sandbox.quiet();
    await sandbox.fault({ operation: list.request, hang: true });
    await countRows(page);
    await pull(page);
    await readTo(list.rows);
    await sandbox.clearFaults();
  });

test('a list that is renewed on a return leaves its rows under the finger', async ({
  page,
  phone,
  signIn,
  sandbox,
}) => {
  await signIn('vlad');
  await phone.open('history-ads');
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
  await page.mouse.wheel(0, -1500);
  await sandbox.quiet();
  const above = await rowAt(300);
  await page.mouse.click(200, 600);
  await phone.arrivesAt('subcategory-ad');
  await sandbox.quiet();
  await page.goBack();
  await phone.arrivesAt('history-ads');
  // the advert has moved to the list's top
  await sandbox.quiet();
  expect(await rowAt(300)).toBe(above);
});

test('no paged list is missing above', () => {
  const rooms = join(import.meta.dirname, '..', 'src');
  const asksForPages = /^ *(const \w+ = |return )use(Cached|Advert)Pages\b/m;
  const sources = readdirSync(rooms, { recursive: true, encoding: 'utf8' })
    .filter((name) => /(?<!\.test|\.gallery)\.tsx?$/.test(name))
    .filter((name) => asksForPages.test(readFileSync(join(rooms, name), 'utf8')))
    .map((name) => name.replace(/^screens\/|\.tsx?$/g, ''));
  expect(sources.sort()).toEqual(
    Object.values(lists)
      .flat()
      .map(({ source }) => source)
      .sort(),
  );
});
