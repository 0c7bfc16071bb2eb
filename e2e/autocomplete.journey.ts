/*
 * Drives the search window in a browser: the ways from it to results, suggestions that load slowly
 * or fail, and its closing when another screen opens. The tests act through the page, delay or
 * break requests with the sandbox's faults, and read its log to see what the app has sent.
 * openSearch expects the home screen; backHome returns there from the screen that has replaced the
 * window, so the two can alternate within a test.
 */
import { expect, test as journey } from './fixtures.ts';
import type { Sandbox } from './sandboxClient.ts';

const field = 'autocomplete-query';
const row = (name: string) => `autocomplete-suggestion-${name}`;

/**
 * Both fixtures hand over a function instead of acting during setup, so a test decides when and
 * how often the window opens.
 */
const test = journey.extend<{ openSearch: () => Promise<void>; backHome: () => Promise<void> }>({
  openSearch: ({ page }, use) =>
    use(async () => {
      await page.getByTestId('home-search-bar').getByRole('button').first().click();
      // a window takes the focus when it has opened, which may be just after this press
      await expect(async () => {
        // The click is repeated together with the check, because a click made before the window
        // took the focus would be undone. The short timeout makes a failed attempt repeat soon.
        await page.getByTestId(field).click();
        await expect(page.getByTestId(field)).toBeFocused({ timeout: 100 });
      }).toPass();
    }),
  backHome: ({ page, phone }, use) =>
    use(async () => {
      // Checked before going back: the window must have been closed by the other screen, not by
      // goBack.
      await expect(page.getByTestId(field)).toHaveCount(0);
      await page.goBack();
      await phone.arrivesAt('home');
    }),
});

/**
 * Keeps the order of the log, so comparing the whole list also reveals a search that was reported
 * twice or out of turn.
 */
const searches = async (sandbox: Sandbox) =>
  (await sandbox.log())
    .filter(({ service, body }) => service === 'analytics' && body?.name === 'search')
    .map(({ body }) => body.params.location);

const prefixes = async (sandbox: Sandbox) =>
  (await sandbox.log('Suggestions')).map(({ variables }) => variables.input.prefix);

test('a typed text, a suggestion or an earlier search leads to results', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
  openSearch,
  backHome,
}) => {
  await signIn('ana');
  await openSearch();
  await expect(page.getByTestId(row('octavia'))).toBeVisible();
  await picture('search history');

  await page.keyboard.type('apart', { delay: 50 });
  await expect(page.getByTestId('autocomplete-suggestion-booster-2')).toBeVisible();
  await picture('search suggestions');
  // Five keys at 50 ms apart lead to one request. The empty prefix comes from opening the window,
  // and 'a', 'ap' and so on must not appear.
  expect(await prefixes(sandbox), 'requested suggestions').toEqual(['', 'apart']);
  const promoted = (await sandbox.log('GetBoostersChunks')).filter(
    ({ variables }) => variables.input.placement === 'SEARCH_SUGGESTIONS',
  );
  expect(promoted, 'requests for promoted adverts').toHaveLength(1);
  expect(await sandbox.log('RegisterBoosterImpression'), 'impressions').toHaveLength(1);

  await page.getByRole('button', { name: 'Apart în Imobiliare/Apartamente și camere' }).click();
  await phone.arrivesAt('search-results');
  await backHome();

  // the window always opens with the last searches
  await openSearch();
  await page.getByTestId(row('octavia')).click();
  await phone.arrivesAt('search-results');
  await backHome();

  await openSearch();
  await page.keyboard.type('canapea');
  await page.keyboard.press('Enter');
  await phone.arrivesAt('search-results');
  await expect(page.getByTestId(field)).toHaveCount(0);
  // Polled, since the report may reach the log after the results are shown. The order is that of
  // the three searches above: suggestion, earlier search, typed text.
  await expect.poll(() => searches(sandbox)).toEqual(['query_in_category', 'history', 'main']);
});

test('suggestions show that they are loading, and can be retried after a failure', async ({
  page,
  sandbox,
  phone,
  openSearch,
}) => {
  const suggestion = page.getByTestId(row('apartament cu o cameră'));
  await phone.start();
  await openSearch();
  // Set after the window has opened: a fault for one request could otherwise be spent on those
  // that opening sends. The adverts take a minute and the suggestions one second, so the row shows
  // up in time only if the two are independent.
  await sandbox.fault({ operation: 'GetBoostersChunks', delayMs: 60_000, times: 1 });
  await sandbox.fault({ operation: 'Suggestions', delayMs: 1000, times: 1 });
  await page.keyboard.type('apart');
  await expect(page.getByTestId('loading-indicator').last()).toBeVisible();
  // the suggestions don't wait for the promoted adverts
  await expect(suggestion).toBeVisible();

  // The high count keeps repeated requests failing until clearFaults. The suggestion for 'apart'
  // has to stay beside the retry link meanwhile.
  await sandbox.fault({ path: '/gateway', drop: true, times: 1000 });
  await page.keyboard.type('a');
  const repeat = page.getByRole('link', { name: 'Încearcă din nou' }).last();
  await expect(repeat).toBeVisible();
  await expect(suggestion).toBeVisible();
  await sandbox.clearFaults();
  await repeat.click();
  await expect(repeat).toHaveCount(0);
  await expect(suggestion).toBeVisible();

  await page.getByTestId('autocomplete-clear-query').click();
  await page.keyboard.type('zzqqx');
  await expect(page.getByText('Nimic nu a fost găsit')).toBeVisible();
});

test('the search window closes when another screen opens', async ({
  page,
  sandbox,
  phone,
  openSearch,
  backHome,
}) => {
  const promoted = page.getByTestId('autocomplete-suggestion-booster-0');
  await phone.start();
  await openSearch();
  await page.getByRole('button', { name: 'Căutați în categorii' }).click();
  await phone.arrivesAt('all-categories');
  await backHome();

  await openSearch();
  await page.keyboard.type('apart');
  await promoted.click({ position: { x: 60, y: 60 } });
  await phone.arrivesAt('subcategory-ad');
  await backHome();
  expect(await sandbox.log('RegisterBoosterClick'), 'clicks').toHaveLength(1);
  // The exact list also shows that opening the categories was not reported as a search.
  await expect.poll(() => searches(sandbox)).toEqual(['booster_search_recommend']);

  await openSearch();
  await phone.link('https://tavlo.example/info/rules');
  await phone.arrivesAt('project-policy-page');
  await backHome();

  // for a visitor the heart opens the sign-in
  await openSearch();
  await page.keyboard.type('apart');
  await promoted.getByTestId('ad-list-item-icon-favorite inactive').click();
  await phone.arrivesAt('multi-accounting');
  await expect(page.getByTestId(field)).toHaveCount(0);
});
