/*
 * Drives the home screen: its feed of adverts, its recovery after failed requests, the
 * registration of presses, and its tour. For the feed, the titles are fetched straight from the
 * sandbox's gateway, turned into the rows that the screen should draw, and compared with the rows
 * gathered while scrolling. Other journeys let requests fail, remove the faults and check that a
 * retry brings the blocks back. The number after a test id's prefix is the row's position, with
 * promoted rows counted, and both the row reader and the journeys rely on that.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { pullToRefresh } from './phone.ts';
import type { Sandbox } from './sandboxClient.ts';

const newAdverts = 'home-infinit-ads-';
const recommended = 'home-recommended-ads-';

/** The titles of all adverts in the gateway's order, newest first. */
async function newestTitles({ url }: Sandbox): Promise<string[]> {
  // One request takes the whole feed, so the expected order doesn't depend on the paging that the
  // journey tests.
  const query = '{ infiniteScrollAds(input: { limit: 100000, skip: 0 }) { ads { title } } }';
  const response = await fetch(`${url}/gateway/graphql/`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', lang: 'ro' },
    body: JSON.stringify({ query }),
  });
  const { data } = await response.json();
  return data.infiniteScrollAds.ads.map(({ title }: { title: string }) => title);
}

/** Scrolls through the list and returns the texts of all rows by their position: only visible rows exist. */
const readRows = (page: Page) =>
  page.evaluate(`(async () => {
    const list = [...document.querySelectorAll('*')].find((node) =>
      node.scrollHeight > node.clientHeight + 100 && getComputedStyle(node).overflowY === 'auto');
    const rows = {};
    list.scrollTop = 0;
    for (let rest = 2; rest > 0; ) {
      await new Promise((resolve) => setTimeout(resolve, 50));
      for (const row of document.querySelectorAll('[data-testid^=${newAdverts}]'))
        rows[row.dataset.testid.slice('${newAdverts}'.length)] = row.innerText;
      const before = list.scrollTop;
      list.scrollTop += 500;
      if (list.scrollTop === before) rest -= 1;
    }
    return rows;
  })()`) as Promise<Record<number, string>>;

/**
 * Loads one more page. The log has to show a new request before the button is checked again,
 * because right after the press it may still look idle.
 */
async function showMore(page: Page, sandbox: Sandbox) {
  const idleButton = page.locator('[data-testid=home-show-more]:not([aria-busy=true])');
  const asked = async () => (await sandbox.log('GetInfinityScrollAds')).length;
  await expect(idleButton).toBeVisible();
  const before = await asked();
  await idleButton.click();
  await expect.poll(asked).toBeGreaterThan(before);
  await expect(idleButton).toBeVisible();
}

/** Each full page of eight adverts begins with two promoted ones. */
function expectedRows(titles: string[]) {
  const pages = Array.from({ length: Math.ceil(titles.length / 8) }, (_, i) =>
    titles.slice(8 * i, 8 * i + 8),
  );
  // For 20 titles the pages hold 8, 8 and 4, which gives 10 + 10 + 4 = 24 rows; the short last
  // page gets no promoted ones.
  return pages.flatMap((page) => (page.length === 8 ? ['promoted', 'promoted', ...page] : page));
}

/** Repeats the reading, since a busy browser may draw a row too late. */
const expectRows = (page: Page, titles: string[], promotable = titles) =>
  expect(async () => {
    const expected = expectedRows(titles);
    // Object.values returns whole-number keys in ascending order, so the index equals the row's
    // position unless a row is missing; a gap shifts the rest and the comparison fails.
    const found = Object.values(await readRows(page)).map((text, position) => {
      const title = expected[position];
      const possible = title === 'promoted' ? promotable : [title ?? ''];
      // A match is replaced by the expected entry, and a mismatch keeps the row's own text for the
      // error message. A row beyond the expected ones becomes undefined, and the longer array
      // still fails.
      return possible.some((known) => text.includes(known)) ? title : text;
    });
    expect(found).toEqual(expected);
  }).toPass({ timeout: 30_000 });

test('the feed lists every advert once and in order, and starts again after a refresh', async ({
  page,
  sandbox,
  phone,
}) => {
  test.slow();
  const titles = await newestTitles(sandbox);
  await phone.start();
  await expect(page.getByTestId(`${newAdverts}9`)).toBeAttached();
  // The start has loaded eight adverts, so 20 titles need two more pages, at 8 and 16.
  for (let loaded = 8; loaded < titles.length; loaded += 8) await showMore(page, sandbox);
  await expectRows(page, titles);
  // one more request at the end of the feed changes nothing
  await showMore(page, sandbox);
  await expectRows(page, titles);

  await pullToRefresh(page);
  // The first page is back in order, but its promoted rows may show any advert of the feed.
  await expectRows(page, titles.slice(0, 8), titles);
});

test('after a start without network one retry loads the whole home screen', async ({
  page,
  sandbox,
  phone,
}) => {
  // twice, since the very first start has no tracking id yet
  for (let start = 0; start < 2; start += 1) {
    // The high number lets the outage outlast repeated requests, until the faults are cleared
    // below.
    await sandbox.fault({ path: '/gateway', drop: true, times: 1000 });
    await phone.start();
    await expect(page.getByText('Nu există conexiune')).toBeVisible();
    await sandbox.clearFaults();
    await page.getByTestId('error-page-repeat-button').click();
    for (const id of [`${recommended}0`, 'home-blog-0', 'home-categories-1', `${newAdverts}9`])
      await expect(page.getByTestId(id)).toBeAttached();
  }
});

test('a press on a promoted or recommended advert is registered once, and no other press', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  // Joins the names into one string, so a single comparison covers which registrations there were,
  // how many and in what order.
  const registrations = async () =>
    (await sandbox.log())
      .map(({ operation }) => operation ?? '')
      .filter((operation) => operation.startsWith('Register'))
      .join();
  const press = async (id: string) => {
    const card = page.getByTestId(id);
    await card.scrollIntoViewIfNeeded();
    // Measured after scrolling to the card, since the way back has to restore this very height.
    const place = (await card.boundingBox())?.y;
    await card.click({ position: { x: 60, y: 60 } });
    await phone.arrivesAt('subcategory-ad');
    await page.goBack();
    await phone.arrivesAt('home');
    await expect
      .poll(async () => (await card.boundingBox())?.y, `place of ${id} after the way back`)
      .toBe(place);
  };

  await phone.start();
  await press(`${recommended}1`);
  expect(await registrations(), 'signed out').toBe('');
  await press(`${recommended}0`);
  await press(`${newAdverts}0`);
  // The log still covers all three presses, so one entry means that two of them registered
  // nothing.
  await expect.poll(registrations, 'signed out').toBe('RegisterBoosterClick');

  await signIn('ana');
  // Drops the earlier registration, which would otherwise stay in the joined string.
  await sandbox.clearLog();
  await expect(page.getByTestId(`${recommended}1`)).toBeVisible();
  await press(`${recommended}1`);
  await expect.poll(registrations, 'signed in').toBe('RegisterRecommendationsClick');
});

test('blocks that failed at the start load with one retry', async ({ page, sandbox, phone }) => {
  await phone.start();
  await expect(page.getByTestId(`${recommended}0`)).toBeVisible();
  for (const operation of ['CategoryTree', 'GetInfinityScrollAds'])
    await sandbox.fault({ operation, status: 500, times: 9 });
  await page.reload();
  const repeat = page.getByTestId('block-failure').getByRole('link', { name: 'Încearcă din nou' });
  await expect(repeat).toHaveCount(2);
  await sandbox.clearFaults();
  await repeat.first().click();
  await expect(page.getByText('Transport', { exact: true })).toBeVisible();
  await expect(page.getByText('Anunțuri noi')).toBeAttached();
  await expect(repeat).toHaveCount(0);
});

test.describe('with tours', () => {
  test.use({ withTours: true });

  test('the tour of the home screen runs once, in the language that the user chooses in it', async ({
    page,
    phone,
    picture,
  }) => {
    await phone.start();
    await page.getByTestId('onboarding-change-language-button').click();
    await expect(page.getByText('Добро пожаловать')).toBeVisible();
    await expect(page.getByText('Транспорт')).toBeVisible();
    await page.getByTestId('onboarding-start-button').first().click();
    // The order in which the cards appear, which isn't the order of their numbers.
    for (const step of [1, 4, 3, 5, 6]) {
      const card = page.getByTestId(`home-onboarding-${step}`);
      await expect(card).toBeVisible();
      await picture(`home tour ${step}`);
      if (step === 4) {
        await card.getByText('Транспорт').click();
        await phone.arrivesAt('filters-select-subcategory');
        await expect(card).toHaveCount(0);
        await page.goBack();
        await expect(card).toBeVisible();
      }
      await card.getByRole('button', { name: 'Далее' }).click();
    }
    await expect(page.getByTestId('home-onboarding-6')).toHaveCount(0);
    await phone.start();
    await expect(page.getByText('Транспорт')).toBeVisible();
    await expect(page.getByTestId(`${recommended}0`)).toBeVisible();
    // Checked after the adverts have appeared, since a tour would be missing from an unfinished
    // screen, too.
    await expect(page.getByTestId('onboarding-start')).toHaveCount(0);
  });

  test('a press beside its card ends the tour, also if the explained block failed to load', async ({
    page,
    sandbox,
    phone,
  }) => {
    await sandbox.fault({ operation: 'CategoryTree', status: 500, times: 9 });
    await phone.start();
    await page.getByTestId('onboarding-start-button').first().click();
    const card = page.getByTestId('home-onboarding-1');
    await card.getByRole('button', { name: 'Mai departe' }).click();
    await expect(card).toHaveCount(0);
    await expect(page.getByRole('dialog').getByText('Categorii populare')).toBeVisible();
    // Lands outside the card, which ends the tour; the failed block can then still be retried.
    await page.mouse.click(200, 200);
    await expect(page.getByTestId('onboarding-item')).toHaveCount(0);
    await sandbox.clearFaults();
    await page.getByRole('link', { name: 'Încearcă din nou' }).click();
    await expect(page.getByText('Transport', { exact: true })).toBeVisible();
  });
});
