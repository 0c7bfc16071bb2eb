/*
 * Checks the signed-in user's cabinet: its screens, its tour, the statistics and history of an
 * advert, and spending. Much of it compares figures that the app obtains in different ways, such
 * as a total by hours with one by days, or the spending screen with the sandbox's own wallets. The
 * helpers turn cells of the page and amounts in cents into comparable values, and count days in
 * one time zone.
 */
import type { Locator, Page } from '@playwright/test';
import { createAccounts } from '../sandbox/seed/accounts.ts';
import { expect, test } from './fixtures.ts';

const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * The id indexes the wallets of the running sandbox below, so the seed has to give an account the
 * same id here as there. An unknown login throws.
 */
const idOf = (login: string) => createAccounts(0).find((account) => account.login === login)!.id;
const money = (cents: number) => `${(cents / 100).toFixed(2)} MDL`;
/**
 * Dates are formatted in this zone, so that the expected days don't depend on the zone of the
 * machine that runs the tests.
 */
const inChisinau = { timeZone: 'Europe/Chisinau' };
const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 3600 * 1000);

/**
 * The name of a button and a part of the route that it opens.
 */
const rows = [
  ['Anunțurile mele', 'my-ads'],
  ['Favorite', 'favorite'],
  ['Istoric', 'history'],
  ['Statistică', 'statistic'],
  ['Tavlo Business', 'business-tariffs'],
  ['Setări', 'settings'],
  ['Blog', 'blog'],
  ['Asistență', 'support'],
] as const;

test('the cabinet opens its screens, and requests the balance only when it is shown', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const balances = async () =>
    (await sandbox.log()).filter(({ path }) => path.includes('/wallet/cash')).length;
  await signIn('ana');
  // Lets late requests of the sign-in reach the log, since a count of zero proves nothing while
  // some are still on their way.
  await sandbox.quiet();
  expect(await balances(), 'requests before the cabinet is shown').toBe(0);

  await page.getByTestId('bottom_nav.profile_button').click();
  const wallet = page.getByRole('button', { name: /^Portofel/ });
  await expect(wallet).toContainText('350,00 MDL');
  await picture('cabinet');
  await row(page, 'Blog').click();
  await phone.arrivesAt('blog');
  await page.goBack();
  await sandbox.quiet();
  expect(await balances(), 'one request when it is shown, one after going back').toBe(2);

  for (const [name, route] of rows) {
    await row(page, name).click();
    // The string is evaluated inside the page, where phone is a global, not the fixture of this
    // test.
    await expect.poll(() => page.evaluate('phone.route()')).toContain(route);
    await page.goBack();
    await phone.arrivesAt('profile');
  }
  await wallet.click();
  await phone.leaves('profile');
  await page.goBack();

  await row(page, 'Adaugă un anunț').click();
  await phone.arrivesAt('ad-creation-select-category');
});

test.describe('for the first time', () => {
  test.use({ withTours: true });

  test('a tour explains the cabinet, once to visitors and once to signed-in users', async ({
    page,
    phone,
    signIn,
  }) => {
    // Marks the tour of the home screen as seen, so that it doesn't come before the one of the
    // cabinet.
    await page.addInitScript(`localStorage.setItem('onboarding_home', '{"isViewed":true}')`);
    await phone.start();
    await phone.open('profile');
    await expect(page.getByText('Astfel puteți trimite mesaje')).toBeVisible();
    await page.getByRole('button', { name: 'Închide' }).click();

    await signIn('ana');
    await phone.open('profile');
    await row(page, 'Vezi posibilitățile').click();
    for (const text of ['Gestionați anunțurile', 'Abonările dvs.', 'Vedeți în detaliu cât cheltuiți']) {
      await expect(page.getByText(text)).toBeVisible();
      await row(page, 'Mai departe').click();
    }
    await expect(row(page, 'Mai departe')).toBeHidden();
    await row(page, 'Blog').click();
    await page.goBack();
    // The cabinet has to be visible first: on a screen that isn't drawn yet, the tour would count
    // as hidden too.
    await expect(row(page, 'Blog')).toBeVisible();
    await expect(page.getByTestId('onboarding-start')).toBeHidden();
  });
});

/**
 * Takes the last line of a cell, so 'Total\n12' gives 12. The text is read once without waiting
 * for a value, so the caller has to make sure that the figures have loaded.
 */
const figure = async (cell: Locator) => Number((await cell.innerText()).trim().split('\n').at(-1));

test('the views of an advert have the same total by hours, by days and overall', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await phone.open('subcategory-ad', { id: '90100059' });
  await page.getByRole('button', { name: 'Setări' }).click();
  await page.getByTestId('multiaction-statistics').click();
  // The parent element holds both the label and its number. A locator is resolved at each use, so
  // the same one serves for the new period and for the screen of a single day.
  const total = page.getByText('Total', { exact: true }).last().locator('..');
  // An hourly row shows that the statistics have loaded, and the figure can be read.
  await expect(page.getByText('00:00', { exact: true })).toBeVisible();
  expect(await figure(total)).toBe(Number(await page.getByTestId('counter-number-1').innerText()));
  await picture('statistics of an advert');

  await page.getByRole('button', { name: /^Perioada/ }).click();
  // Both ends count: from nine to five days ago there are 9 - 5 + 1 = 5 days, the number of rows
  // expected below.
  for (const date of [daysAgo(5), daysAgo(9)]) {
    const text = date.toLocaleDateString('ro', {
      ...inChisinau,
      day: 'numeric',
      month: 'long',
      year: 'numeric',
    });
    // Labels are matched by a part of their text. The leading comma keeps '5 mai' from also
    // matching '15 mai'.
    const day = page.getByLabel(`, ${text}`);
    // Nine days reach back one month at most, so a single press is enough. If the first date has
    // already turned the page, the second finds its day there.
    if (!(await day.isVisible())) await row(page, 'Luna precedentă').click();
    await day.click();
  }
  await row(page, 'Gata').click();
  const days = page.getByRole('link', { name: /^(lu|ma|mi|jo|vi|sâ|du), / });
  // Waits for the rows, which the call of all() below does not do.
  await expect(days).toHaveCount(5);
  const views = await Promise.all((await days.all()).map((day) => figure(day.locator('..'))));
  expect(views.reduce((sum, count) => sum + count)).toBe(await figure(total));

  const name = await days.nth(1).innerText();
  await days.nth(1).click();
  await phone.arrivesAt('ad-statistic-day');
  await expect(page.getByText(name).last()).toBeVisible();
  expect(await figure(total)).toBe(views[1]);
  await page.goBack();

  await page.getByRole('tab', { name: 'Booster' }).click();
  await expect(page.getByText('0.00%').first()).toBeVisible();
  // Cleared once the statistics are shown, so that the check below proves that another metric is
  // drawn from data already loaded.
  await sandbox.clearLog();
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'Cheltuieli' }).click();
  await row(page, 'Gata').click();
  await expect(page.getByText('MDL', { exact: true })).toBeVisible();
  expect(await sandbox.log('BoosterStatViews'), 'requests for another metric').toHaveLength(0);
});

test('the history of an advert includes the latest change', async ({ page, phone, signIn }) => {
  const id = '90100097';
  const first = page.getByText(/^Anunțul /).first();
  await signIn('ana');
  await phone.open('ad-event-history', { id });
  await expect(first).toHaveText('Anunțul a fost republicat automat');
  await page.mouse.move(200, 500);
  // The wheel is turned until the oldest event comes into view, as the length of the list isn't
  // known in advance.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(page.getByText('Ați creat un anunț nou')).toBeInViewport({ timeout: 50 });
  }).toPass({ intervals: [50] });

  await phone.open('subcategory-ad', { id });
  await page.getByRole('button', { name: 'Setări' }).click();
  await page.getByTestId('multiaction-hide-ad').click();
  await page.getByTestId('modal-activate-button').click();
  await expect(page.getByText('Anunțul este ascuns de către utilizator.')).toBeVisible();
  await page.getByRole('button', { name: 'Setări' }).click();
  await page.getByTestId('multiaction-history').click();
  // The history was already opened once above, so this fails if the app shows the list that it
  // loaded then.
  await expect(page.getByText('Anunțul a fost ascuns')).toBeVisible();
});

test('the spending statistics match the wallet, for each account of a business', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const { wallets } = await sandbox.state({});
  // The Swedish format is year-month-day, which makes days comparable as plain strings. Moments in
  // the wallets are in seconds, hence the factor.
  const dayOf = (moment: number) => new Date(moment * 1000).toLocaleDateString('sv', inChisinau);
  // The seven days before today; today itself is not among them.
  const week = [1, 2, 3, 4, 5, 6, 7].map((days) => dayOf(daysAgo(days).getTime() / 1000));
  type Wallet = { balance: number; transactions: { amount: number; date: number }[] };
  const figuresOf = (login: string) => {
    const { balance, transactions } = wallets[idOf(login)] as Wallet;
    // Negative amounts are spending. Subtracting them gives a positive sum: -1500 and -500 become
    // 2000 cents, shown as '20.00 MDL'. Without any spending the screen has '0 MDL', with no
    // decimals.
    const spent = transactions.filter(({ amount, date }) => amount < 0 && week.includes(dayOf(date)));
    const cents = spent.reduce((sum, { amount }) => sum - amount, 0);
    return [cents ? money(cents) : '0 MDL', money(balance)];
  };
  const shown = () =>
    Promise.all(
      ['Total', 'Sold în portofel'].map(async (name) => {
        const block = page.getByText(name, { exact: true }).locator('..');
        return (await block.innerText()).split('\n').at(-1);
      }),
    );

  await signIn('motors');
  await phone.open('statistic');
  // Polled, because the figures appear after the screen does. Both sides list the spending first
  // and the balance second.
  await expect.poll(shown).toEqual(figuresOf('motors'));
  await picture('spending');

  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'ion' }).click();
  await row(page, 'Gata').click();
  await expect.poll(shown).toEqual(figuresOf('ion'));
});
