import { readdirSync, readFileSync } from 'node:fs';
import type { Page, Request } from '@playwright/test';
import { expect, type Fixtures, test } from '../fixtures.ts';
import { walletOf } from '../wallet.ts';
import { type FailureName, failureNames, failureOf, PAYMENT_LIMIT, REQUEST_LIMIT } from './failures.ts';
import { pressRetry, type Screen } from './screens/screen.ts';
import { screens } from './screens.ts';

test.use({
  appSettings: { REQUEST_LIMIT: String(REQUEST_LIMIT), PAYMENT_LIMIT: String(PAYMENT_LIMIT) },
  // development builds report fields that an answer lacks, and the map's library reports missing tiles
  expectedErrors: /go\.apollo\.dev|^console: (\w{1,2}|Error)$/,
});

// the time-out of uploads is three times as long as that of other requests
const untilTimeOut = { timeout: 3 * REQUEST_LIMIT + 10_000 };

const isPath = (request: string) => request.includes('/');

/** The names of all operations that change data. */
const mutations = new Set(
  ['src/graphql/operations', 'src/api/rest'].flatMap((folder) =>
    readdirSync(folder).flatMap((file) =>
      [...readFileSync(`${folder}/${file}`, 'utf8').matchAll(/^\s*mutation (\w+)/gm)].map(([, name]) => name),
    ),
  ),
);

const changesData = ({ requests, once, changes }: Screen, request: string) =>
  isPath(request) ? requests.includes(request) && !!(once || changes) : mutations.has(request);

/** Counts the page's requests with this name: all of them, and those without an answer so far. */
function countRequests(page: Page, name: string) {
  const matches = (request: Request) =>
    isPath(name) ? request.url().includes(name) : !!request.postData()?.includes(`"operationName":"${name}"`);
  const pending = new Set<Request>();
  let sent = 0;
  page.on('request', (request) => {
    if (!matches(request)) return;
    sent += 1;
    pending.add(request);
  });
  for (const event of ['requestfinished', 'requestfailed'] as const)
    page.on(event as 'requestfinished', (request) => pending.delete(request));
  return { sent: () => sent, pending: () => pending.size };
}

/** How often the services have carried out the request. Saving the same item again doesn't count. */
const timesCarriedOut = async ({ sandbox }: Fixtures, request: string) =>
  (await sandbox.log()).filter(({ operation, variables, method, path, isDone }) => {
    if (!isDone || (operation?.startsWith('Upsert') && variables.input.id)) return false;
    return isPath(request) ? method !== 'GET' && path.includes(request) : operation === request;
  }).length;

const loadingIndicators = (page: Page) =>
  page.locator('[role=progressbar]:visible, [aria-busy=true]:visible, [data-testid^=skeleton-]:visible');

const typedTexts = (page: Page) =>
  page
    .locator('input:not([type=checkbox]):visible, textarea:visible')
    .evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value).filter(Boolean));

/** Closes the alert about the failure, if there is one, and tries again. */
async function retryAfterFailure(fixtures: Fixtures, screen: Screen) {
  const { page } = fixtures;
  const closeButton = page.getByRole('button', { name: /^(OK|Ok|Continuați)$/ }).filter({ visible: true });
  if (await closeButton.count()) {
    await closeButton.last().click();
    // a window keeps the focus while it fades out
    await page.waitForTimeout(500);
  }
  if (screen.retry) return screen.retry(fixtures);
  if (!(await pressRetry(page))) await screen.act(fixtures);
}

/**
 * Lets all such requests fail during the main action. The app must stop loading, must not show a false success, and must
 * keep what the user has typed. Once the service works again, a second try succeeds.
 */
function testFailure(screen: Screen, request: string, failure: FailureName, isInNpmTest: boolean) {
  const { user, prepare, act, success, requests, once, isQueued, skipped } = screen;
  const { fault, restFault = fault, success: successOfAction = 'none' } = failureOf(failure);
  const isNeeded = requests.includes(request);
  const expectedSuccess = isNeeded ? successOfAction : 'certain';
  const isOnce = once && isNeeded;
  const reason = skipped?.[`${request} ${failure}`];
  const details = {
    tag: isInNpmTest ? '@short' : [],
    annotation: reason ? { type: 'skipped', description: reason } : [],
  };

  (reason ? test.skip : test)(
    `${screen.name}: ${request} ${failure}`,
    details,
    async ({ page, sandbox, phone, signIn, picture }) => {
      const fixtures = { page, sandbox, phone, signIn, picture };
      if (user) await signIn(user);
      else await phone.start();
      await prepare?.(fixtures);
      await expect(loadingIndicators(page), 'loading indicators').toHaveCount(0);
      // on a busy machine the screen may not be drawn yet, and send requests later
      await page.evaluate('new Promise((resolve) => requestIdleCallback(() => resolve()))');
      await sandbox.quiet();
      const typed = await typedTexts(page);
      await sandbox.clearLog();
      const counter = countRequests(page, request);
      await sandbox.fault(
        isPath(request)
          ? // after a payment the app looks for its result by a GET of the same path, which has to work
            { path: request, method: isQueued && isNeeded ? 'POST' : undefined, ...restFault, times: 1000 }
          : { operation: request, ...fault, times: 1000 },
      );
      await act(fixtures);

      await expect.poll(counter.sent, `requests for ${request}`).toBeGreaterThan(0);
      await expect.poll(counter.pending, { message: 'pending requests', ...untilTimeOut }).toBe(0);
      if (expectedSuccess === 'certain') await expect(success(page)).toBeVisible();
      else await expect(loadingIndicators(page), 'loading indicators').toHaveCount(0, untilTimeOut);
      if (expectedSuccess === 'none') {
        await sandbox.quiet();
        await expect(success(page), 'a false success').toBeHidden();
        expect(await typedTexts(page), 'typed texts').toEqual(expect.arrayContaining(typed));
      }
      await expect(page.locator('#root')).toHaveText(/\S/);

      await sandbox.clearFaults();
      // the app may find out by itself that the action has succeeded
      if (expectedSuccess === 'possible')
        await success(page)
          .waitFor({ timeout: 2000 })
          .catch(() => {});
      if (expectedSuccess !== 'certain' && !(await success(page).isVisible())) {
        await retryAfterFailure(fixtures, screen);
        await expect(success(page), 'success of the second try').toBeVisible();
      }
      if (isOnce) expect(await timesCarriedOut(fixtures, request), 'times carried out').toBe(1);
      if (user) {
        await phone.open('general-settings');
        await phone.arrivesAt('general-settings');
      }
    },
  );
}

/** The user leaves the screen while the service is slow, opens it again and repeats the action: it may happen only once. */
function testReopened(screen: Screen, request: string, isInNpmTest: boolean) {
  const { name, user = '', prepare, act, success } = screen;
  const details = { tag: isInNpmTest ? '@short' : [] };

  test(
    `${name}: happens once, even if repeated during a slow ${request}`,
    details,
    async ({ page, sandbox, phone, signIn, picture }) => {
      const fixtures = { page, sandbox, phone, signIn, picture };
      await signIn(user);
      await prepare?.(fixtures);
      await sandbox.clearLog();
      // longer than the time-out of other requests, shorter than that of payments
      const fault = { delayMs: (REQUEST_LIMIT + PAYMENT_LIMIT) / 2 };
      await sandbox.fault(
        isPath(request) ? { path: request, method: 'POST', ...fault } : { operation: request, ...fault },
      );
      await act(fixtures);
      await page.getByTestId('header.back_button').filter({ visible: true }).last().click();
      page.setDefaultTimeout(2000);
      await prepare?.(fixtures).catch(() => {});
      await act(fixtures).catch(() => {});
      const result = page.getByRole('alertdialog').or(success(page));
      await expect(result.first()).toBeVisible({ timeout: 2 * PAYMENT_LIMIT });
      await sandbox.quiet();
      expect(await timesCarriedOut(fixtures, request), 'times carried out').toBe(1);
    },
  );
}

/** The user changes a paid service for free. If it has just ended, the same request would buy it again. */
function testEndedElsewhere({ name, user = '', prepare, act, endElsewhere }: Screen, isInNpmTest: boolean) {
  test(`${name}: costs nothing if the service has just ended`, { tag: isInNpmTest ? '@short' : [] }, async ({
    page,
    sandbox,
    phone,
    signIn,
    picture,
  }) => {
    const fixtures = { page, sandbox, phone, signIn, picture };
    await signIn(user);
    await prepare?.(fixtures);
    await endElsewhere?.(fixtures);
    const { balance } = await walletOf(sandbox);
    await act(fixtures);
    await sandbox.quiet();
    expect((await walletOf(sandbox)).balance, 'balance').toBe(balance);
  });
}

// `npm test` lets each request fail once, with another failure each time
let turn = 0;
for (const screen of screens) {
  const [request = ''] = screen.requests;
  // all of them use the same action queue, so one in `npm test` is enough
  if (screen.isQueued) testReopened(screen, request, request === 'PublishAd');
  if (screen.endElsewhere) testEndedElsewhere(screen, false);
  for (const request of [...screen.requests, ...(screen.optionalRequests ?? [])]) {
    const kind = changesData(screen, request) ? 'changes' : 'reads';
    const failures = failureNames.filter((name) => (failureOf(name).only ?? kind) === kind);
    const chosen = failures[turn % failures.length];
    turn += 1;
    for (const failure of failures)
      testFailure(screen, request, failure, failure === chosen && !screen.onlyInFullRun);
  }
}
