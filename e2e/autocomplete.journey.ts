import type { Page } from 'playwright-core';
import { type JourneyTools, journey } from './journey.ts';
import { signIn, waitForRoute } from './phone.ts';

const field = 'autocomplete-query';
const row = (name: string) => `autocomplete-suggestion-${name}`;

async function openSearch(page: Page) {
  await page.getByTestId('home-search-bar').getByRole('button').first().click();
  await page.getByTestId(field).click();
}

const closed = (page: Page) => page.getByTestId(field).waitFor({ state: 'detached' });

const backHome = async (page: Page) => {
  await closed(page);
  await page.goBack();
  await waitForRoute(page, 'home');
};

function check(actual: unknown, expected: unknown, what: string) {
  const [is, should] = [JSON.stringify(actual), JSON.stringify(expected)];
  if (is !== should) throw new Error(`${what}: ${is} instead of ${should}`);
}

const searches = async ({ sandbox }: JourneyTools) =>
  (await sandbox.log())
    .filter(({ service, body }) => service === 'analytics' && body?.name === 'search')
    .map(({ body }) => body.params.location);

const prefixes = async ({ sandbox }: JourneyTools) =>
  (await sandbox.log('Suggestions')).map(({ variables }) => variables.input.prefix);

export default [
  journey('a typed text or a former one becomes a search', async (tools) => {
    const { page, sandbox, open, picture } = tools;
    await open();
    await signIn(page, 'ana');
    await openSearch(page);
    await page.getByTestId(row('octavia')).waitFor();
    await picture('search history');

    await page.keyboard.type('apart', { delay: 50 });
    await page.getByTestId('autocomplete-suggestion-booster-2').waitFor();
    await picture('search suggestions');
    check(await prefixes(tools), ['', 'apart'], 'suggestions were asked for');
    const promoted = (await sandbox.log('GetBoostersChunks')).filter(
      ({ variables }) => variables.input.placement === 'SEARCH_SUGGESTIONS',
    );
    check(promoted.length, 1, 'requests for promoted adverts');
    check((await sandbox.log('RegisterBoosterImpression')).length, 1, 'impressions');

    await page.getByRole('button', { name: 'Apart în Imobiliare/Apartamente și camere' }).click();
    await waitForRoute(page, 'search-results');
    await backHome(page);

    // every opening starts afresh, with the last searches
    await openSearch(page);
    await page.getByTestId(row('octavia')).click();
    await waitForRoute(page, 'search-results');
    await backHome(page);

    await openSearch(page);
    await page.keyboard.type('canapea');
    await page.keyboard.press('Enter');
    await waitForRoute(page, 'search-results');
    await closed(page);
    check(await searches(tools), ['query_in_category', 'history', 'main'], 'reported searches');
  }),

  journey('a slow search says so, and a lost connection keeps the last suggestions', async (tools) => {
    const { page, sandbox, open } = tools;
    const suggestion = page.getByTestId(row('apartament cu o cameră'));
    await open();
    await openSearch(page);
    await sandbox.fault({ operation: 'GetBoostersChunks', delayMs: 60_000, times: 1 });
    await sandbox.fault({ operation: 'Suggestions', delayMs: 1000, times: 1 });
    await page.keyboard.type('apart');
    await page.getByTestId('loading-indicator').last().waitFor();
    // promoted adverts that don't come hold nothing back
    await suggestion.waitFor();

    await sandbox.fault({ path: '/gateway', drop: true, times: 1000 });
    await page.keyboard.type('a');
    while (!(await prefixes(tools)).includes('aparta')) await page.waitForTimeout(50);
    await page.waitForTimeout(500);
    await suggestion.waitFor();

    await sandbox.clearFaults();
    await page.getByTestId('autocomplete-clear-query').click();
    await page.keyboard.type('zzqqx');
    await page.getByText('Nimic nu a fost găsit').waitFor();
  }),

  journey('other ways out of the search leave nothing lying over the app', async (tools) => {
    const { page, sandbox, open } = tools;
    const promoted = page.getByTestId('autocomplete-suggestion-booster-0');
    await open();
    await openSearch(page);
    await page.getByRole('button', { name: 'Căutați în categorii' }).click();
    await waitForRoute(page, 'all-categories');
    await backHome(page);

    await openSearch(page);
    await page.keyboard.type('apart');
    await promoted.click({ position: { x: 60, y: 60 } });
    await waitForRoute(page, 'subcategory-ad');
    await backHome(page);
    check((await sandbox.log('RegisterBoosterClick')).length, 1, 'clicks');
    check(await searches(tools), ['booster_search_recommend'], 'reported searches');

    // the heart of somebody who isn't signed in opens the accounts
    await openSearch(page);
    await page.keyboard.type('apart');
    await promoted.getByTestId('ad-list-item-icon-favorite inactive').click();
    await waitForRoute(page, 'multi-accounting');
    await closed(page);
  }),
];
