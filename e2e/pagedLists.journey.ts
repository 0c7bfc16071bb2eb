import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

type PagedList = {
  /** The file whose hook asks for the pages. */
  source: string;
  /** Without one, a guest looks at it. */
  person?: string;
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
};

const lists: PagedList[] = [
  {
    source: 'search/results/useFoundAdverts',
    route: 'search-results',
    link: 'https://tavlo.example/ro/list/cars?o_16_1=776',
    request: 'GetAds',
    rows: 48,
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
    source: 'statistics/events/AdEventsHistory',
    person: 'ana',
    route: 'ad-event-history',
    params: { id: '90100097' },
    request: 'OwnEvents',
    rows: 45,
  },
  {
    source: 'history/events/useEventsProps',
    person: 'ana',
    route: 'history-events',
    request: 'OwnEvents',
    rows: 84,
  },
  {
    source: 'history/useHistoryAdsProps',
    person: 'vlad',
    route: 'history-ads',
    request: 'UserViews',
    rows: 60,
  },
  {
    source: 'favorites/ads/useFavoritesProps',
    person: 'vlad',
    route: 'favorite-ads',
    request: 'Favorites',
    rows: 30,
  },
  {
    source: 'notifications/useNotifications',
    person: 'ana',
    route: 'notifications-list',
    request: '/notifications?',
    rows: 23,
  },
  {
    source: 'settings/wallet/useTransactions',
    person: 'motors',
    route: 'outgoing-transactions',
    request: '/get_transactions?',
    rows: 64,
  },
  {
    source: 'settings/blockedUsers/useBlockedUsers',
    person: 'casa-noua',
    route: 'blocked-users',
    request: '/blacklist?',
    rows: 45,
  },
  {
    source: 'seller/ads/useListAds',
    route: 'seller-profile',
    params: { userLogin: 'casa-noua' },
    request: 'getAccountByLogin',
    rows: 19,
  },
  {
    source: 'company/useCompany',
    route: 'company-page',
    params: { companyId: 'c0a70000-0000-4000-8000-000000000003' },
    request: '/company',
    rows: 25,
  },
  {
    source: 'myAds/useOwnAdverts',
    person: 'motors',
    route: 'my-ads',
    request: 'CabinetAds',
    rows: 30,
  },
  {
    source: 'history/useHistorySearchesProps',
    person: 'vlad',
    route: 'history-search',
    request: 'OwnSearchQueries',
    rows: 23,
  },
  {
    source: 'favorites/searches/useSearchSubscriptions',
    person: 'vlad',
    route: 'subscriptions-search',
    request: 'GetSearchSubscriptions',
    rows: 3,
  },
  {
    source: 'favorites/sellers/useSubscriptionsSellers',
    person: 'vlad',
    route: 'subscriptions-sellers',
    request: 'GetUserSubscriptions',
    rows: 3,
  },
  {
    source: 'messages/contacts/useMessagesListView',
    person: 'ana',
    route: 'messages-list',
    request: '/contacts?',
    rows: 7,
  },
];

/** The list under the finger: covered screens have theirs at the same place. */
const openList = `
  let list = document.elementFromPoint(200, 600);
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  const holders = [...(list?.querySelectorAll('div') ?? [])].filter((node) =>
    node.childElementCount &&
    [...node.children].every(({ style }) => style?.position === 'absolute' && style.top));
  const holder = holders.sort((one, other) => other.offsetHeight - one.offsetHeight)[0];
  const nextFrame = () => new Promise(requestAnimationFrame);
`;

/** Counts the rows that come into sight on the way from the list's top to its end. */
const countRows = (page: Page): Promise<number> =>
  page.evaluate(`(async () => {
    ${openList}
    if (!holder) return 0;
    const places = new Set();
    list.scrollTop = 0;
    for (let last = -1; last !== list.scrollTop; list.scrollTop += 400) {
      last = list.scrollTop;
      await nextFrame();
      await nextFrame();
      const { top, bottom } = list.getBoundingClientRect();
      for (const row of holder.children) {
        const place = row.getBoundingClientRect();
        if (place.height && place.bottom > top && place.top < bottom)
          places.add(Math.round(row.offsetTop) + ' ' + Math.round(row.offsetLeft));
      }
      if (list.scrollTop + list.clientHeight >= list.scrollHeight - 1) break;
    }
    return places.size;
  })()`);

/** By a finger, from the list's top. */
async function pull(page: Page) {
  const top = (await page.evaluate(`{
    ${openList}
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

for (const { source, person, route, params, link, request, rows, more } of lists) {
  test(`every row of ${source} comes once, also after a pull`, async ({ page, sandbox, phone, signIn }) => {
    const isPath = request.startsWith('/');
    const countAnswers = async () =>
      (await sandbox.log()).filter(
        ({ operation, path, isDone }) => isDone && (isPath ? path.includes(request) : operation === request),
      ).length;
    const expectAllRows = async () => {
      await expect(async () => {
        const count = await countRows(page);
        if (more && count < rows) await page.getByTestId(more).click();
        expect(count).toBe(rows);
      }).toPass({ timeout: 30_000 });
    };

    if (person) await signIn(person);
    else await phone.start();
    if (link) await phone.link(link);
    else await phone.open(route, params);
    await expect(async () => expect(await countRows(page)).toBeGreaterThan(0)).toPass();

    await sandbox.quiet();
    const before = await countAnswers();
    await pull(page);
    await expect(async () => expect(await countAnswers()).toBeGreaterThan(before)).toPass();
    await expectAllRows();

    // the end is reached before the answer
    await sandbox.fault({ ...(isPath ? { path: request } : { operation: request }), delayMs: 3000 });
    await pull(page);
    await countRows(page);
    await sandbox.quiet();
    await expectAllRows();
  });
}

test('no paged list is missing above', () => {
  const rooms = join(import.meta.dirname, '..', 'src');
  const asksForPages = /^ *(const \w+ = |return )use(Held|Advert)Pages\b|^ *const \w+: Pages</m;
  const sources = readdirSync(rooms, { recursive: true, encoding: 'utf8' })
    .filter((name) => /(?<!\.test|\.gallery)\.tsx?$/.test(name))
    .filter((name) => asksForPages.test(readFileSync(join(rooms, name), 'utf8')))
    .map((name) => name.replace(/^screens\/|\.tsx?$/g, ''));
  expect(sources.sort()).toEqual(lists.map(({ source }) => source).sort());
});
