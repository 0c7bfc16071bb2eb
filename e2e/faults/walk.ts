import { readdirSync, readFileSync } from 'node:fs';
import type { Page, Request } from '@playwright/test';
import { expect, test } from '../fixtures.ts';
import { walletOf } from '../wallet.ts';
import { type FailureName, failureNames, failureOf, PAYMENT_LIMIT, REQUEST_LIMIT } from './failures.ts';
import { pressRetry, type Screen, type Walker } from './screens/screen.ts';
import { screens } from './screens.ts';

test.use({
  appSettings: { REQUEST_LIMIT: String(REQUEST_LIMIT), PAYMENT_LIMIT: String(PAYMENT_LIMIT) },
  // development builds complain of answers that lack what was asked for, and the map's library of each missing tile
  expectedErrors: /go\.apollo\.dev|^console: (\w{1,2}|Error)$/,
});

// an upload may pause for three times as long as other requests
const patience = { timeout: 3 * REQUEST_LIMIT + 10_000 };

const isPath = (request: string) => request.includes('/');

/** The names of all operations that change something. */
const mutations = new Set(
  ['src/graphql/operations', 'src/api/rest'].flatMap((folder) =>
    readdirSync(folder).flatMap((file) =>
      [...readFileSync(`${folder}/${file}`, 'utf8').matchAll(/^\s*mutation (\w+)/gm)].map(([, name]) => name),
    ),
  ),
);

const changesSomething = ({ requests, once, changes }: Screen, request: string) =>
  isPath(request) ? requests.includes(request) && !!(once || changes) : mutations.has(request);

/** The page's requests of this name: how many there were, and how many still wait. */
function watch(page: Page, name: string) {
  const fits = (request: Request) =>
    isPath(name) ? request.url().includes(name) : !!request.postData()?.includes(`"operationName":"${name}"`);
  const waiting = new Set<Request>();
  let sent = 0;
  page.on('request', (request) => {
    if (!fits(request)) return;
    sent += 1;
    waiting.add(request);
  });
  for (const end of ['requestfinished', 'requestfailed'] as const)
    page.on(end as 'requestfinished', (request) => waiting.delete(request));
  return { sent: () => sent, waiting: () => waiting.size };
}

/** How often the services have done it. What is saved again stays one. */
const timesDone = async ({ sandbox }: Walker, request: string) =>
  (await sandbox.log()).filter(({ operation, variables, method, path, isDone }) => {
    if (!isDone || (operation?.startsWith('Upsert') && variables.input.id)) return false;
    return isPath(request) ? method !== 'GET' && path.includes(request) : operation === request;
  }).length;

const busy = (page: Page) =>
  page.locator('[role=progressbar]:visible, [aria-busy=true]:visible, [data-testid^=skeleton-]:visible');

const typedOn = (page: Page) =>
  page
    .locator('input:not([type=checkbox]):visible, textarea:visible')
    .evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value).filter(Boolean));

/** What somebody does who has been told of a failure: reads it, and tries again where that is offered. */
async function tryAgain(walker: Walker, screen: Screen) {
  const { page } = walker;
  const told = page.getByRole('button', { name: /^(OK|Ok|Continuați)$/ }).filter({ visible: true });
  if (await told.count()) {
    await told.last().click();
    // a window that fades away keeps the focus
    await page.waitForTimeout(500);
  }
  if (screen.again) return screen.again(walker);
  if (!(await pressRetry(page))) await screen.act(walker);
}

function walk(screen: Screen, request: string, failure: FailureName, isShort: boolean) {
  const { person, arrive, act, success, requests, once, isQueued, known } = screen;
  const { fault, restFault = fault, success: hope = 'none' } = failureOf(failure);
  const isNeeded = requests.includes(request);
  const chance = isNeeded ? hope : 'certain';
  const isOnce = once && isNeeded;
  const reason = known?.[`${request} ${failure}`];
  const details = {
    tag: isShort ? '@short' : [],
    annotation: reason ? { type: 'known', description: reason } : [],
  };

  (reason ? test.skip : test)(
    `${screen.name}: ${request} ${failure}`,
    details,
    async ({ page, sandbox, phone, signIn, picture }) => {
      const walker = { page, sandbox, phone, signIn, picture };
      if (person) await signIn(person);
      else await phone.start();
      await arrive?.(walker);
      await expect(busy(page), 'what still loads').toHaveCount(0);
      // on a busy machine a screen may take longer to be drawn than requests pause
      await page.evaluate('new Promise((resolve) => requestIdleCallback(() => resolve()))');
      await sandbox.quiet();
      const typed = await typedOn(page);
      await sandbox.clearLog();
      const asked = watch(page, request);
      await sandbox.fault(
        isPath(request)
          ? // the same address tells the outcome
            { path: request, method: isQueued && isNeeded ? 'POST' : undefined, ...restFault, times: 1000 }
          : { operation: request, ...fault, times: 1000 },
      );
      await act(walker);

      await expect.poll(asked.sent, `requests for ${request}`).toBeGreaterThan(0);
      await expect.poll(asked.waiting, { message: 'requests without an end', ...patience }).toBe(0);
      if (chance === 'certain') await expect(success(page)).toBeVisible();
      else await expect(busy(page), 'what still says that it loads').toHaveCount(0, patience);
      if (chance === 'none') {
        await sandbox.quiet();
        await expect(success(page), 'a false success').toBeHidden();
        expect(await typedOn(page), 'what was typed').toEqual(expect.arrayContaining(typed));
      }
      await expect(page.locator('#root')).toHaveText(/\S/);

      await sandbox.clearFaults();
      // the app may find out by itself that it has worked
      if (chance === 'possible')
        await success(page)
          .waitFor({ timeout: 2000 })
          .catch(() => {});
      if (chance !== 'certain' && !(await success(page).isVisible())) {
        await tryAgain(walker, screen);
        await expect(success(page), 'the way on').toBeVisible();
      }
      if (isOnce) expect(await timesDone(walker, request), 'times done for one press').toBe(1);
      if (person) {
        await phone.open('general-settings');
        await phone.arrivesAt('general-settings');
      }
    },
  );
}

/** Who doesn't wait for a slow service opens the same again, and presses what is still there. */
function queueTwice(screen: Screen, request: string, isShort: boolean) {
  const { name, person = '', arrive, act, success } = screen;
  const details = { tag: isShort ? '@short' : [] };

  test(
    `${name}: opened again while ${request} works slowly`,
    details,
    async ({ page, sandbox, phone, signIn, picture }) => {
      const walker = { page, sandbox, phone, signIn, picture };
      await signIn(person);
      await arrive?.(walker);
      await sandbox.clearLog();
      // longer than any other request may take
      const fault = { delayMs: (REQUEST_LIMIT + PAYMENT_LIMIT) / 2 };
      await sandbox.fault(
        isPath(request) ? { path: request, method: 'POST', ...fault } : { operation: request, ...fault },
      );
      await act(walker);
      await page.getByTestId('header.back_button').filter({ visible: true }).last().click();
      page.setDefaultTimeout(2000);
      await arrive?.(walker).catch(() => {});
      await act(walker).catch(() => {});
      const told = page.getByRole('alertdialog').or(success(page));
      await expect(told.first()).toBeVisible({ timeout: 2 * PAYMENT_LIMIT });
      await sandbox.quiet();
      expect(await timesDone(walker, request), 'times done for one press').toBe(1);
    },
  );
}

/** A request that changes something for nothing may buy it anew once that is over. */
function changeEnded({ name, person = '', arrive, act, end }: Screen, isShort: boolean) {
  test(`${name}: it has ended meanwhile`, { tag: isShort ? '@short' : [] }, async ({
    page,
    sandbox,
    phone,
    signIn,
    picture,
  }) => {
    const walker = { page, sandbox, phone, signIn, picture };
    await signIn(person);
    await arrive?.(walker);
    await end?.(walker);
    const { balance } = await walletOf(sandbox);
    await act(walker);
    await sandbox.quiet();
    expect((await walletOf(sandbox)).balance, 'money that no screen has named').toBe(balance);
  });
}

// the short form takes each request once, and the failures in turn
let turn = 0;
for (const screen of screens) {
  const [request = ''] = screen.requests;
  // what they share is proven once
  if (screen.isQueued) queueTwice(screen, request, request === 'PublishAd');
  if (screen.end) changeEnded(screen, false);
  for (const request of [...screen.requests, ...(screen.extras ?? [])]) {
    const isChange = changesSomething(screen, request);
    const failures = failureNames.filter((name) => isChange || !failureOf(name).needsChange);
    const chosen = failures[turn % failures.length];
    turn += 1;
    for (const failure of failures) walk(screen, request, failure, failure === chosen && !screen.isLongOnly);
  }
}
