/*
 * Proves that a list answer which was fetched before a change and arrives after it does not bring
 * the old data back. A table describes the cases, and the loop below turns each entry into a test.
 * The list is loaded first and the traffic settles. Then a pull down asks for the list again, its
 * answer is held back, and the change is made in the meantime.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { pullDown } from './phone.ts';

/**
 * Serves both as the time for which the old answer is held and as the wait after the change. The
 * second wait starts later, so it also ends later.
 */
const LATE_MS = 2500;

const bell = (page: Page) => page.getByRole('switch', { name: /motors/ });
const cards = (page: Page) => page.getByRole('checkbox', { name: /\*{4}/ });
const searches = (page: Page) => page.getByTestId('subscriptions.item');

const changes = [
  {
    name: 'a switched notification',
    login: 'vlad',
    route: 'subscriptions-sellers',
    list: 'GetUserSubscriptions',
    before: (page: Page) => expect(bell(page)).not.toBeChecked(),
    change: (page: Page) => bell(page).click(),
    after: (page: Page) => expect(bell(page)).toBeChecked(),
  },
  {
    name: 'a renamed search',
    login: 'ana',
    route: 'subscriptions-search',
    list: 'GetSearchSubscriptions',
    before: (page: Page) => expect(searches(page)).toContainText('Skoda Octavia'),
    change: async (page: Page) => {
      await page.getByRole('button', { name: 'Setări: ' }).click();
      await page.getByRole('button', { name: 'Editează abonarea' }).click();
      await page.getByRole('textbox', { name: 'Salvați în favorite' }).fill('Pentru tata');
      await page.getByRole('button', { name: 'Salvează', exact: true }).click();
    },
    after: (page: Page) => expect(searches(page)).toContainText('Pentru tata'),
  },
  {
    name: 'a deleted card',
    login: 'ana',
    route: 'my-credit-cards',
    list: 'getPaymentTokens',
    before: (page: Page) => expect(cards(page)).toHaveCount(2),
    change: async (page: Page) => {
      // Sends the event straight to the element, without the scrolling and visibility checks of a
      // normal click.
      await page.getByRole('button', { name: 'Șterge' }).first().dispatchEvent('click');
      await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
    },
    after: (page: Page) => expect(cards(page)).toHaveCount(1),
  },
];

for (const { name, login, route, list, before, change, after } of changes)
  test(`an outdated list does not undo ${name}`, async ({ page, phone, signIn, sandbox }) => {
    await signIn(login);
    await phone.open(route);
    await before(page);
    await sandbox.quiet();

    let isDelayed = false;
    let isAnswered = false;
    await page.route('**/*', async (request) => {
      const isList = request.request().postData()?.includes(`"operationName":"${list}"`);
      // Only the first matching request is held. A repeated one, for example after the change,
      // passes with its current answer.
      if (isDelayed || !isList) return request.fallback();
      isDelayed = true;
      // The answer is taken from the server now, so its content predates the change. The flag goes
      // up before the pause, which lets the test go on while the answer is held.
      const response = await request.fetch();
      isAnswered = true;
      await page.waitForTimeout(LATE_MS);
      // fails if the app has cancelled the request
      await request.fulfill({ response }).catch(() => {});
    });
    await pullDown(page, 200);
    await expect.poll(() => isAnswered).toBe(true);
    await change(page);
    // If the change takes 800 ms, the old answer arrives about 1700 ms into this wait, which
    // leaves some 800 ms for it to do harm. Without the wait the check could pass too early.
    await page.waitForTimeout(LATE_MS);
    await after(page);
  });
