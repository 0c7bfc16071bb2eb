import type { Page } from 'playwright-core';
import { type JourneyTools, journey, type Sandbox } from './journey.ts';
import { pullToRefresh, signIn, waitForRoute } from './phone.ts';

const newAdverts = 'home-infinit-ads-';
const recommended = 'home-recommended-ads-';

/** What the gateway lists as newest, from the first advert to the last. */
async function newestTitles({ url }: Sandbox): Promise<string[]> {
  const query = '{ infiniteScrollAds(input: { limit: 100000, skip: 0 }) { ads { title } } }';
  const response = await fetch(`${url}/gateway/graphql/`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', lang: 'ro' },
    body: JSON.stringify({ query }),
  });
  const { data } = await response.json();
  return data.infiniteScrollAds.ads.map(({ title }: { title: string }) => title);
}

/** Scrolls down to the last row and notes the text of every row on the way: only those in sight exist. */
const readRows = (page: Page, rows: Map<number, string>) =>
  page
    .evaluate(`(async () => {
      const list = [...document.querySelectorAll('*')].find((node) =>
        node.scrollHeight > node.clientHeight + 100 && getComputedStyle(node).overflowY === 'auto');
      const rows = {};
      for (let rest = 2; rest > 0; ) {
        for (const row of document.querySelectorAll('[data-testid^=${newAdverts}]'))
          rows[row.dataset.testid.slice('${newAdverts}'.length)] = row.innerText;
        const before = list.scrollTop;
        list.scrollTop += 500;
        await new Promise((resolve) => setTimeout(resolve, 50));
        if (list.scrollTop === before) rest -= 1;
      }
      return rows;
    })()`)
    .then((seen) => {
      for (const [position, text] of Object.entries(seen as Record<string, string>))
        rows.set(Number(position), text);
    });

async function showMore({ page, sandbox }: JourneyTools) {
  const isIdle = () => page.locator('[data-testid=home-show-more]:not([aria-busy=true])').waitFor();
  const count = (await sandbox.log('GetInfinityScrollAds')).length;
  await isIdle();
  await page.getByTestId('home-show-more').click();
  while ((await sandbox.log('GetInfinityScrollAds')).length === count) await page.waitForTimeout(20);
  await isIdle();
}

/** Two promoted adverts stand before each full page of eight. */
function expectedRows(titles: string[]) {
  const pages = Array.from({ length: Math.ceil(titles.length / 8) }, (_, i) =>
    titles.slice(8 * i, 8 * i + 8),
  );
  return pages.flatMap((page) => (page.length === 8 ? ['promoted', 'promoted', ...page] : page));
}

function check(condition: unknown, message: string) {
  if (!condition) throw new Error(message);
}

function checkRows(rows: Map<number, string>, titles: string[], promotable = titles) {
  const expected = expectedRows(titles);
  check(rows.size === expected.length, `${rows.size} rows instead of ${expected.length}`);
  expected.forEach((title, position) => {
    const text = rows.get(position) ?? '';
    const fits =
      title === 'promoted' ? promotable.some((known) => text.includes(known)) : text.includes(title);
    check(fits, `row ${position}: "${text}" instead of "${title}"`);
  });
}

export default [
  journey('the feed holds every advert once and in order, and starts anew after a refresh', async (tools) => {
    const { page, sandbox, open } = tools;
    const titles = await newestTitles(sandbox);
    const rows = new Map<number, string>();
    await open();
    await page.getByTestId(`${newAdverts}9`).waitFor({ state: 'attached' });
    await readRows(page, rows);
    for (let loaded = 8; loaded < titles.length; loaded += 8) {
      await showMore(tools);
      await readRows(page, rows);
    }
    checkRows(rows, titles);
    // nothing is left, and nothing is lost by asking
    await showMore(tools);
    await readRows(page, rows);
    checkRows(rows, titles);

    await pullToRefresh(page);
    await page.waitForTimeout(1500);
    const refreshed = new Map<number, string>();
    await readRows(page, refreshed);
    checkRows(refreshed, titles.slice(0, 8), titles);
  }),

  journey(
    'a start without network says so, and one press brings everything',
    async ({ page, sandbox, open }) => {
      // the very first start has no tracking id yet
      for (let start = 0; start < 2; start += 1) {
        await sandbox.fault({ path: '/gateway', drop: true, times: 1000 });
        await open();
        await page.getByText('Nu există conexiune').waitFor();
        await sandbox.clearFaults();
        await page.getByTestId('error-page-repeat-button').click();
        for (const id of [`${recommended}0`, 'home-blog-0', 'home-categories-1', `${newAdverts}9`])
          await page.getByTestId(id).waitFor({ state: 'attached' });
      }
    },
  ),

  journey(
    'a press on an advert is registered once, and only where it counts',
    async ({ page, sandbox, open }) => {
      const registrations = async () =>
        (await sandbox.log())
          .map(({ operation }) => operation ?? '')
          .filter((operation) => operation.startsWith('Register'))
          .join();
      const press = async (id: string) => {
        const card = page.getByTestId(id);
        await card.scrollIntoViewIfNeeded();
        const place = (await card.boundingBox())?.y;
        await card.click({ position: { x: 60, y: 60 } });
        await waitForRoute(page, 'subcategory-ad');
        await page.goBack();
        await waitForRoute(page, 'home');
        await page.waitForTimeout(300);
        check((await card.boundingBox())?.y === place, `${id} stands elsewhere after the way back`);
      };

      await open();
      await press(`${recommended}1`);
      check((await registrations()) === '', `signed out: ${await registrations()}`);
      await press(`${recommended}0`);
      await press(`${newAdverts}0`);
      check((await registrations()) === 'RegisterBoosterClick', `signed out: ${await registrations()}`);

      await signIn(page, 'ana');
      await sandbox.clearLog();
      await page.getByTestId(`${recommended}1`).waitFor();
      await press(`${recommended}1`);
      check(
        (await registrations()) === 'RegisterRecommendationsClick',
        `signed in: ${await registrations()}`,
      );
    },
  ),

  journey(
    'the tour leads once through the home screen, in the language that is chosen on it',
    async ({ page, open, picture }) => {
      await open();
      await page.getByTestId('onboarding-change-language-button').click();
      await page.getByText('Добро пожаловать').waitFor();
      await page.getByText('Транспорт').waitFor();
      await page.getByTestId('onboarding-start-button').first().click();
      for (const step of [1, 4, 3, 5, 6]) {
        await page.getByTestId(`home-onboarding-${step}`).waitFor();
        await page.waitForTimeout(1000);
        await picture(`home tour ${step}`);
        if (step === 4) {
          await page.getByTestId('home-onboarding-4').getByText('Транспорт').click();
          await waitForRoute(page, 'filters-select-subcategory');
          await page.waitForTimeout(1000);
          check(
            (await page.getByTestId('home-onboarding-4').count()) === 0,
            'the tour lies over another screen',
          );
          await page.goBack();
          await page.getByTestId('home-onboarding-4').waitFor();
          await page.waitForTimeout(1000);
        }
        await page.getByRole('button', { name: 'Далее' }).last().click();
      }
      await page.getByTestId('home-onboarding-6').waitFor({ state: 'detached' });
      await open();
      await page.getByText('Транспорт').waitFor();
      await page.getByTestId(`${recommended}0`).waitFor();
      check((await page.getByTestId('onboarding-start').count()) === 0, 'the tour came back');
    },
    { withTours: true },
  ),
];
