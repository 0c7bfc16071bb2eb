/*
 * Takes the filter screens through choosing, counting, searching, failing and opening by link. The
 * text of the button that shows the adverts and the counter of applied filters tell what is set,
 * while the sandbox's log tells what was really asked for. Many steps go back through the screens,
 * which also proves that no extra ones have piled up. Faults are set just before the step whose
 * request they should hit.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

const site = 'https://tavlo.example';
const showButton = (page: Page) => page.getByTestId('filter-show-ads-button');
/**
 * The exact match matters for plain names, where a part of a longer label would fit as well; for a
 * regular expression Playwright ignores it.
 */
const row = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/** Presses twice: the second press must not reach the button that clears the filters. */
const apply = (page: Page) => page.getByTestId('header-activate-button').dblclick();

/** Goes from the home screen to the filters of cars. */
async function openCars(page: Page) {
  await page.getByText('Transport', { exact: true }).click();
  await page.getByTestId('category-item-659').click();
  // Waits for a number, as in "25 anunțuri", so that callers don't read the button before the
  // count has come.
  await expect(showButton(page)).toHaveText(/^\d+ anunț/);
}

test('a buyer sets several filters, and finds them unchanged after another search', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  await phone.start();
  await openCars(page);
  // Kept as the measure for the whole test: it must differ once a filter is set, and return when
  // all are cleared.
  const all = await showButton(page).innerText();
  await picture('filters');

  // selects a brand without one of its models
  await row(page, 'Marca și modelul').click();
  await expect(row(page, 'Dacia')).toBeVisible();
  await sandbox.fault({ operation: 'GetFeature', status: 500 });
  await row(page, 'Dacia').click();
  await expect(page.getByTestId('block-failure')).toBeVisible();
  // Leaving the failed list and pressing the brand again must load its models.
  await page.getByTestId('header-back-button').click();
  await row(page, 'Dacia').click();
  // Selects all models first; the long press on Sandero then takes it out, which leaves Logan and
  // Duster.
  await page.getByRole('switch', { name: 'Selectați toate în Dacia' }).click();
  await row(page, 'Sandero').click({ delay: 700 });
  await picture('filter options');
  await apply(page);
  await expect(page.getByTestId('filter-item-1')).toContainText('Logan, Duster');
  await expect(showButton(page)).not.toHaveText(all);

  await page.getByTestId('filter-item-6').click();
  await page.getByRole('radio', { name: '€' }).click();
  await page.getByRole('textbox', { name: 'pîna la' }).fill('10 000 €');
  await picture('filter range');
  await page.getByTestId('modal-activate-button').click();
  await expect(page.getByTestId('filter-item-6')).toContainText('pîna la 10000 €');

  await page.getByTestId('filter-expand-button').click();
  // Skips the five filters that were there before and takes the sixth. The focus must move to it,
  // so that someone using a keyboard goes on where the new filters begin.
  const [, , , , , firstAdded] = await page.getByTestId(/^filter-item-/).all();
  await expect(firstAdded!.getByRole('button')).toBeFocused();
  await row(page, 'Regiunea').click();
  await row(page, 'Chișinău mun.').click({ delay: 700 });
  await apply(page);
  // the districts of the chosen region are selected, even if the list of places fails to load
  await sandbox.fault({ operation: 'GetFeature', status: 500 });
  await page.getByTestId('filter-item-32').getByRole('button').click();
  await expect(row(page, 'Centru')).toHaveAttribute('aria-pressed', 'true');
  await page.getByTestId('header-back-button').click();
  await row(page, 'Dotări').click();
  await row(page, 'Climatizare').click();
  await page.getByTestId('header-back-button').click();
  await expect(page.getByTestId('applied-counter')).toHaveText('4');

  // Takes the latest request for a count, since earlier ones hold fewer filters.
  const last = (await sandbox.log('GetCounterAds')).at(-1)?.variables.input;
  // Further properties of an object are allowed, but the lists must have the same length, so an
  // extra filter or option fails. The typed "10 000 €" has to arrive as the number 10000 with its
  // unit apart.
  expect(last).toMatchObject({
    subCategoryId: 659,
    filters: [
      { filterId: 1, features: [{ featureId: 21, optionIds: [31000, 31001] }] },
      { filterId: 6, features: [{ featureId: 2, range: { max: 10000 }, unit: 'UNIT_EUR' }] },
      { filterId: 32, features: [{ featureId: 7, optionIds: [12900] }] },
    ],
  });

  await showButton(page).click();
  await phone.arrivesAt('search-results');
  // another search on the results screen doesn't change the filters
  await page.getByTestId('search-bar').last().click();
  await page.getByTestId('autocomplete-query').fill('bicicletă');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('search-bar').last()).toHaveText(/^bicicletă/);
  // One step back reaches the filters, so the second search must not have added a screen of its
  // own.
  await page.goBack();
  await phone.arrivesAt('filters');
  await expect(page.getByTestId('applied-counter')).toHaveText('4');

  // an empty range removes the filter
  await page.getByTestId('filter-item-6').click();
  await page.getByRole('textbox', { name: 'pîna la' }).fill('');
  await page.getByTestId('modal-activate-button').click();
  await expect(page.getByTestId('applied-counter')).toHaveText('3');
  await page.getByTestId('filter-clear-filters').click();
  await expect(showButton(page)).toHaveText(all);
  await expect(page.getByTestId('applied-counter')).toHaveCount(0);
});

test('another subcategory brings its own filters and adverts, and no further screens to go back through', async ({
  page,
  sandbox,
  phone,
}) => {
  // Screens below the open one may hold the same category, so hidden matches are left out.
  const press = (category: string) =>
    page.getByTestId(`category-item-${category}`).filter({ visible: true }).click();

  await phone.start();
  await openCars(page);
  // Pressing the subcategory that is set leads to the choice of another, as the check further down
  // shows. The presses therefore open the choice from 659, take 660, open it again and return to
  // 659.
  await press('659');
  await press('660');
  await press('660');
  // Drops the earlier reports, so that the two counted below come from the return to 659.
  await sandbox.clearLog();
  await press('659');
  // the visible promoted adverts are reported as seen, although others were reported before
  await expect.poll(async () => (await sandbox.log('RegisterBoosterImpression')).length).toBe(2);

  await press('659');
  await phone.arrivesAt('filters-select-subcategory');
  // a redirect to a subcategory sets its filters
  await press('664');
  await phone.arrivesAt('filters');
  await expect(page.getByTestId('applied-counter')).toHaveText('1');
  await page.getByTestId('search-back-button').click();
  await phone.arrivesAt('filters-select-subcategory');
  // A single step from the choice leads home, although the subcategory has changed several times.
  await page.getByTestId('header.back_button').click();
  await phone.arrivesAt('home');
});

test('filters and a count that failed to load are loaded when the user returns', async ({
  page,
  phone,
  sandbox,
}) => {
  await phone.start();
  await page.getByText('Transport', { exact: true }).click();
  // Both requests fail together, so the screen has neither filters nor a number, and the button
  // falls back to a text without a count.
  for (const operation of ['GetFilters', 'GetCounterAds']) await sandbox.fault({ operation, status: 500 });
  await page.getByTestId('category-item-659').click();
  await expect(page.getByTestId('error-component')).toBeVisible();
  const showAds = showButton(page);
  await expect(showAds).toHaveText('Vezi toate');
  await showAds.click();
  await phone.arrivesAt('search-results');
  await page.goBack();
  await expect(page.getByTestId('filter-item-6')).toBeVisible();
  // The number may not begin with a zero: "0 anunțuri" would fail, "25 anunțuri" passes.
  await expect(showAds).toHaveText(/^[1-9]\d* anunțuri$/);
});

test('links to the site open their searches, and invalid ones change nothing', async ({
  page,
  sandbox,
  phone,
}) => {
  await phone.start();
  await phone.arrivesAt('home');
  // The parts of the address must show up in the filters: to_6_2=10000 with the unit eur becomes
  // "pîna la 10000 €" in filter 6, and the query stands before the category.
  await phone.link(`${site}/ro/list/transport/cars?o_1_20=30000&to_6_2=10000&unit_6_2=eur&query=dacia`);
  await phone.arrivesAt('search-results');
  await page.goBack();
  await phone.arrivesAt('filters');
  await expect(page.getByTestId('search-text')).toHaveText('dacia în Transport/Automobile');
  await expect(page.getByTestId('filter-item-1')).toContainText('Dacia');
  await expect(page.getByTestId('filter-item-6')).toContainText('pîna la 10000 €');

  // a link to a category, in which the user then chooses a subcategory
  await phone.link(`${site}/ro/list/transport?o_16_1=776`);
  await phone.arrivesAt('search-results');
  await page.goBack();
  await page.getByTestId('category-item-658').filter({ visible: true }).click();
  await page.getByTestId('category-item-659').filter({ visible: true }).click();
  // The pattern covers the whole text, so a query left over from the first link, as in "dacia în
  // Transport/Automobile", would fail.
  await expect(page.getByTestId('search-text').last()).toHaveText(/^\s*Transport\/Automobile$/);

  await phone.link(`${site}/ro/category/transport`);
  await phone.arrivesAt('filters-select-subcategory');
  await expect(page.getByTestId('category-item-659').filter({ visible: true })).toBeVisible();

  // The values of the filters can't be used and the parameter comes twice, yet the category still
  // opens, without a query.
  await phone.link(`${site}/ru/category/cars?filters=abc&filters=1`);
  await phone.arrivesAt('filters');
  await expect(page.getByTestId('search-text').last()).toHaveText(/^\s*Transport\/Automobile$/);

  for (const path of ['/ro/list/nowhere?o_1_20=1', '/ro/some/page', '/ro/list/']) {
    await phone.link(site + path);
    // The filters are open already, so the check below could pass too early. Waiting first gives a
    // wrong link the time to lead elsewhere.
    await sandbox.quiet();
    await phone.arrivesAt('filters');
  }

  // a failed request for the category can be retried, and its late answer doesn't change the open screen
  await sandbox.fault({ operation: 'GetCategory', status: 500, times: 1 });
  await phone.link(`${site}/ro/category/dogs`);
  // Set after the failure above, which holds for one request. The delay of 1.5 seconds leaves time
  // to open another screen before the answer to the retry.
  await sandbox.fault({ operation: 'GetCategory', delayMs: 1500, times: 1 });
  await page.getByTestId('error-page-repeat-button').click();
  await phone.open('all-categories');
  // A status of 200 shows that the late answer has come, and the open screen is checked after
  // that.
  await expect.poll(async () => (await sandbox.log('GetCategory')).at(-1)?.status).toBe(200);
  await phone.arrivesAt('all-categories');
  await page.goBack();
  // Going back shows that the answer wasn't dropped either: it filled the screen that had asked
  // for it.
  await phone.arrivesAt('filters');
  await expect(page.getByTestId('search-text').last()).toContainText('Câini');
});
