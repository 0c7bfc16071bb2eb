/*
 * Checks searches and their results: loading by pages, going back, failures and saved searches.
 * Adverts are found by their position in the list, counted from 0, so the same test id stands for
 * another advert after a new search. What was loaded is read from the sandbox's log. Screens that
 * were left can stay in the page, which is why some locators take the visible or the last match.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import type { Sandbox } from './sandboxClient.ts';

const advert = (position: number) => `search-ad-item-${position}`;

const searchFor = async (page: Page, query: string) => {
  await page.getByTestId('search-bar').click();
  await page.getByTestId('autocomplete-query').fill(query);
  await page.keyboard.press('Enter');
};

/**
 * Hovering waits until the results screen is ready. Then the pointer moves over the list, since
 * the wheel scrolls what lies below it. Rows far down may not exist yet, so it scrolls in steps of
 * 600 pixels until the row is there.
 */
const scrollTo = async (page: Page, testId: string) => {
  await page.getByTestId('search-sort').hover();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(page.getByTestId(testId)).toBeVisible({ timeout: 100 });
  }).toPass();
  // An element can count as visible while it is still outside the viewport.
  await page.getByTestId(testId).scrollIntoViewIfNeeded();
  // the list notices the scrolling only in the next frame
  await page.evaluate('new Promise((next) => requestAnimationFrame(() => requestAnimationFrame(next)))');
};

const pages = async (sandbox: Sandbox) =>
  (await sandbox.log('GetAds')).map(({ variables }) => variables.input.pagination.skip);

test('results load page by page, and keep their position after an advert was opened', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  await phone.start();
  await phone.open('search-results');
  await expect(page.getByTestId(advert(0))).toBeVisible();
  await picture('search results');

  await scrollTo(page, advert(70));
  const place = await page.getByTestId(advert(70)).boundingBox();
  const asked = await pages(sandbox);
  // With 30 adverts to a page, advert 70 is on the third, so at least 0, 30 and 60 are expected. A
  // repeated or skipped page fails here, while a page loaded ahead, at 90, does not.
  expect(asked).toEqual(asked.map((_, i) => i * 30));
  const promoted = (await sandbox.log('GetBoostersChunks')).filter(
    ({ variables }) => variables.input.placement === 'SEARCH_INLINE',
  );
  expect(promoted, 'requests for promoted adverts, one for each full page').toHaveLength(2);

  await page.getByTestId(advert(70)).click({ position: { x: 60, y: 60 } });
  await phone.arrivesAt('subcategory-ad');
  await page.goBack();
  await expect(page.getByTestId(advert(70))).toBeInViewport();
  // Equal boxes mean that the list has not moved, and the unchanged log that it was not loaded
  // again.
  expect(await page.getByTestId(advert(70)).boundingBox()).toEqual(place);
  expect(await pages(sandbox), 'pages after going back').toEqual(asked);
});

test('a double press opens only one screen', async ({ page, sandbox, phone }) => {
  const pressTwice = async (target: Locator, route: string) => {
    await expect(target).toBeVisible();
    const before = await phone.openScreens();
    // slow enough for another screen to appear below the finger
    await target.dblclick({ delay: 100 });
    await phone.arrivesAt(route);
    expect(await phone.openScreens()).toBe(before + 1);
  };

  await phone.start();
  await sandbox.quiet();
  await pressTwice(page.getByText('Transport', { exact: true }), 'filters-select-subcategory');
  await pressTwice(page.getByTestId('category-item-659'), 'filters');
  await pressTwice(page.getByTestId('filter-show-ads-button'), 'search-results');
  await pressTwice(page.getByTestId(advert(1)), 'subcategory-ad');
});

test('a failed search shows an error, and the next one replaces all results', async ({
  page,
  sandbox,
  phone,
}) => {
  await phone.start();
  await phone.open('search-results');
  // Starts further down, so that advert 0 in the viewport later proves the list's return to its
  // top.
  await scrollTo(page, advert(20));

  await sandbox.fault({ operation: 'GetAds', drop: true });
  await searchFor(page, 'bmw');
  await expect(page.getByText('Nu există conexiune')).toBeVisible();

  await searchFor(page, 'bmw seria');
  await expect(page.getByTestId(advert(0))).toContainText('BMW');
  await expect(page.getByTestId(advert(0))).toBeInViewport();
  await expect(page.getByText('3 anunțuri')).toBeVisible();
  // Three results take the positions 0 to 2, so a row at 3 would be left from an earlier search.
  await expect(page.getByTestId(advert(3))).toHaveCount(0);

  await searchFor(page, 'nimic de acest fel');
  await expect(page.getByText('Nu sunt găsite anunțuri')).toBeVisible();
});

test('back returns to earlier searches at their positions', async ({ page, phone, signIn }) => {
  const back = page.getByRole('button', { name: 'Înapoi' }).filter({ visible: true });
  const search = page.getByTestId('search-bar').filter({ visible: true });

  await signIn('ana');
  await phone.open('home');
  await page.getByText('Transport', { exact: true }).click();
  await page.getByTestId('category-item-659').click();
  await page.getByTestId('filter-show-ads-button').click();
  await scrollTo(page, advert(35));

  // The link puts the results for dacia above the first ones, with a filters screen in between, as
  // the way back below shows.
  await phone.link('https://tavlo.example/ro/list/cars?o_16_1=776&query=dacia');
  await expect(search).toHaveText(/^dacia/);
  await page
    .getByTestId(advert(0))
    .filter({ visible: true })
    .click({ position: { x: 60, y: 60 } });
  await phone.arrivesAt('subcategory-ad');
  await phone.link('https://tavlo.example/ro/category/dogs');
  await phone.arrivesAt('filters');
  await expect(search).toContainText('Câini');

  await back.click();
  await phone.arrivesAt('subcategory-ad');
  // The browser's way back and the button on the screen are mixed, and both have to follow the
  // same order.
  await page.goBack();
  await expect(search).toHaveText(/^dacia/);
  await back.click();
  await phone.arrivesAt('filters');
  await back.click();
  await phone.arrivesAt('search-results');
  await expect(search).toHaveText('Transport/Automobile');
  await expect(page.getByTestId(advert(35))).toBeInViewport();

  // opens a saved search in another tab
  await phone.link('https://tavlo.example/ro/cabinet/subscriptions');
  await page.getByTestId('subscriptions.item').click();
  await phone.arrivesAt('search-results');
  await expect(page.getByTestId('search-bar').last()).toContainText('octavia');
  // The home tab has to keep its own screens and scroll position while the other tab is in use.
  await page.getByTestId('bottom_nav.home_button').click();
  await expect(page.getByRole('button', { name: 'Căutare: Transport/Automobile' })).toBeInViewport();
  await expect(page.getByTestId(advert(35))).toBeInViewport();
});

test('a search is saved under a name, and removed again', async ({ page, phone, signIn, picture }) => {
  await signIn('ana');
  await phone.open('search-results');
  await searchFor(page, 'bmw');
  await page.getByTestId('search-filters').click();
  await page.getByTestId('subcategory-search-item').first().click();
  await expect(page.getByTestId('search-bar')).toContainText('bmw în Transport/Automobile');

  await page.getByTestId('search-subscribe_false').click();
  // The proposed name is compared only up to the first digit after the dash.
  await expect(page.getByRole('textbox')).toHaveValue(/^bmw în Automobile - \d/);
  await picture('saving a search');
  await page.getByRole('button', { name: 'Salvează', exact: true }).click();
  // The test id carries the state, so this press also waits for the saving, and after the removal
  // the id ends with false again.
  await page.getByTestId('search-subscribe_true').click();
  await expect(page.getByTestId('search-subscribe_false')).toBeVisible();
});
