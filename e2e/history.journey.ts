/*
 * Checks what a signed-in person can look back on: viewed adverts, past searches, notifications
 * and events. The journeys act in the app and compare the screen with the sandbox's log of
 * requests, which shows whether and how often a list was fetched. Delayed, empty or failing
 * answers are set up before the action that causes the request, and the log is cleared before its
 * entries are counted.
 */
import { expect, test } from './fixtures.ts';

test('viewed adverts and past searches are listed page by page, newest first, and can be cleared', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('vlad');
  await phone.open('subcategory-ad', { id: '90100145' });
  await expect(page.getByText('Descriere')).toBeVisible();

  await sandbox.clearLog();
  await phone.open('history');
  await expect(page.getByText('Huawei P30 Pro, 128 GB', { exact: true }).last()).toBeVisible();
  await picture('viewed adverts');
  await sandbox.quiet();
  expect((await sandbox.log('UserViews')).length, 'pages without scrolling').toBe(1);
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(200, 500);
  for (let i = 0; i < 6; i += 1) await page.mouse.wheel(0, 1500);
  await expect.poll(async () => (await sandbox.log('UserViews')).length).toBeGreaterThan(1);

  // a page that was requested before clearing doesn't bring adverts back
  await sandbox.fault({ operation: 'UserViews', delayMs: 2000 });
  // This scrolling asks for a further page, whose answer is held back for two seconds and so is
  // still on its way when the list is cleared.
  for (let i = 0; i < 6; i += 1) await page.mouse.wheel(0, 3000);
  await page.getByTestId('history.ads.delete_button').click();
  // the second press must not reach the tab bar below the window
  await page.getByRole('button', { name: 'Șterge', exact: true }).last().dblclick({ delay: 50 });
  await expect(page.getByText('Istoricul este gol')).toBeVisible();
  await sandbox.quiet();
  expect(await sandbox.log('deleteViews')).toHaveLength(1);
  // Checked again, since the late page has had time to arrive by now.
  await expect(page.getByText('Istoricul este gol')).toBeVisible();

  await page.getByTestId('history.searches_tab').click();
  await expect(page.getByTestId('history.searches.item_0')).toHaveText(/apartament/);
  await expect(page.getByTestId('history.events.item_0').first()).toHaveText(/apartament/);
  await picture('past searches');
  await page.getByText('tractor 2', { exact: true }).click();
  await phone.arrivesAt('search-results');
  await expect(page.getByText('tractor 2').filter({ visible: true }).first()).toBeVisible();
});

test('a page of past searches without texts does not hide the next ones', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  await signIn('vlad');
  // Ten rows without a text, while the count of 24 says that more follow.
  const searchQueries = Array.from({ length: 10 }, (_, date) => ({ accountId: '1', searchQuery: '', date }));
  const withoutTexts = { data: { ownSearchQueries: { count: 24, searchQueries } } };
  await sandbox.fault({ operation: 'OwnSearchQueries', status: 200, body: withoutTexts });
  // Meant for the request after the empty page: the error shows that the list went on by itself
  // when it had nothing to draw.
  await sandbox.fault({ operation: 'OwnSearchQueries', status: 500 });
  await phone.open('history-search');
  await expect(page.getByTestId('error-component')).toBeVisible();

  // The retry gets an empty page once more, and the rows after it must still appear.
  await sandbox.fault({ operation: 'OwnSearchQueries', status: 200, body: withoutTexts });
  await page.getByRole('button', { name: 'Încearcă din nou' }).click();
  await expect(page.getByText('tractor 9', { exact: true })).toBeVisible();
});

test('the badge disappears with the unread notifications, and each link opens one screen', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const bell = page.getByTestId('bottom_nav.notifications_button');
  await signIn('ana');
  const hasAskedFor = async (list: string) => (await sandbox.log()).some(({ path }) => path.includes(list));
  // by now the other tabs have been drawn in the background
  await expect.poll(() => hasAskedFor('/contacts?')).toBe(true);
  // Means something only after the wait above: earlier, no tab might have asked for anything yet.
  expect(await hasAskedFor('/apps/notifications?')).toBe(false);
  await expect(bell, 'unread notifications').toContainText('3');
  await bell.click();
  await expect(bell, 'read notifications').not.toContainText(/\d/);

  // The page has already left about:blank, so this sign-in goes through the form.
  await signIn('vlad');
  await bell.click();
  await expect(page.getByText('Motors Grup are anunțuri noi')).toBeVisible();
  await picture('notifications');
  await page.getByText('pe scurt').click();
  await phone.arrivesAt('blog-element');
  await page.goBack();
  await phone.arrivesAt('notifications-list');
  await page.getByText('Motors Grup are anunțuri noi').click();
  await phone.arrivesAt('seller-profile');
  await page.goBack();
  await phone.arrivesAt('notifications-list');
  // This notification leads nowhere, so the list stays open.
  await page.getByText('Contul dumneavoastră a fost verificat').click();
  await phone.arrivesAt('notifications-list');
});

test('an event shows its advert and its IP address', async ({ page, phone, signIn, picture }) => {
  await signIn('vlad');
  await phone.open('history-events');
  await page.getByTestId('history.events.item_1').click();
  await phone.arrivesAt('history-event-details');
  await expect(page.getByText('Adresa IP')).toBeVisible();
  await page.goBack();
  await page.getByText('Ați creat un anunț nou').first().click();
  await expect(page.getByText('Palton din lână, mărimea M')).toBeVisible();
  await picture('event of an advert');
});
