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
  /** What brings its pages: an operation of the gateway, or the other services' path. */
  request: string;
  /** How many rows it has, promoted ones and banners among them. */
  rows: number;
  /** The button that brings the next page, where scrolling doesn't. */
  more?: string;
};

const lists: PagedList[] = [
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
];

/** Other journeys scroll through these; this one can't pull them yet. */
const notPulled = [
  'search/results/useFoundAdverts',
  'seller/ads/useListAds',
  'company/useCompany',
  'myAds/useOwnAdverts',
  'history/useHistorySearchesProps',
  'favorites/searches/useSearchSubscriptions',
  'favorites/sellers/useSubscriptionsSellers',
  'messages/contacts/useMessagesListView',
];

/** The list in front: its rows stand at their places, and it scrolls. */
const openList = `
  const isInFront = (node) => {
    const { left, width, height } = node.getBoundingClientRect();
    return width && height && left >= 0 && left < innerWidth;
  };
  const holders = [...document.querySelectorAll('div')].filter((node) =>
    node.childElementCount && isInFront(node) &&
    [...node.children].every(({ style }) => style?.position === 'absolute' && style.top));
  const holder = holders.sort((one, other) => other.offsetHeight - one.offsetHeight)[0];
  let list = holder;
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  const nextFrame = () => new Promise(requestAnimationFrame);
`;

/** Counts the rows that come into sight on the way from the list's top to its end. */
const countRows = (page: Page): Promise<number> =>
  page.evaluate(`(async () => {
    ${openList}
    if (!list) return 0;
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
const pull = (page: Page) =>
  page.evaluate(`{
    ${openList}
    list.scrollTop = 0;
    const touch = (type, clientY) => {
      const touches = [new Touch({ identifier: 1, target: list, clientX: 200, clientY })];
      list.dispatchEvent(new TouchEvent(type, { bubbles: true, touches, changedTouches: touches }));
    };
    touch('touchstart', 300);
    touch('touchmove', 500);
    touch('touchend', 500);
  }`);

for (const { source, person, route, params, request, rows, more } of lists) {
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
    await phone.open(route, params);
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
  expect(sources.sort()).toEqual([...lists.map(({ source }) => source), ...notPulled].sort());
});
