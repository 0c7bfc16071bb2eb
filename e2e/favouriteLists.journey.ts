/*
 * Drives the lists of favourite adverts, saved searches and followed sellers through a real page,
 * and checks that a change on one screen reaches the others. The helpers find rows by the label of
 * their removal button, compare them by position and confirm removals in the dialog. The steps of
 * a test build on each other: a later count or top row follows from what was added or removed
 * before. Delayed answers and emptied logs of the sandbox show whether late or needless requests
 * disturb the lists.
 */
import type { Page } from '@playwright/test';
import { expect, test, toursSeen } from './fixtures.ts';
import { type Phone, phoneOf, swipeLeft } from './phone.ts';

const site = 'https://tavlo.example';

/** The row's button, which exists even before a swipe shows it. */
const removeButton = (page: Page, title: string) => page.getByRole('button', { name: `Șterge: ${title}` });

/** Compares positions, since the order of elements in a list may differ from that on the screen. */
const expectOnTop = (page: Page, title: string) =>
  expect(async () => {
    // The whole reading is repeated until it passes, because rows may move or vanish between
    // finding a button and measuring it.
    const buttons = await page.getByRole('button', { name: 'Șterge: ' }).all();
    const rows = await Promise.all(
      buttons.map(async (button) => ({
        y: (await button.boundingBox())?.y ?? Infinity,
        name: await button.getAttribute('aria-label'),
      })),
    );
    // A button without a box gets Infinity and sorts last, so it can't pass for the top row. With
    // y values of 310, 120 and Infinity, the label at 120 is compared.
    expect(rows.sort((a, b) => a.y - b.y)[0]?.name).toContain(title);
  }).toPass();
/**
 * Takes the last match, since the same title may also stand on a screen that is still in the
 * document below.
 */
const rowOf = (page: Page, title: string) => page.getByText(title).last();
const confirmRemoval = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: 'Șterge' }).click();

/**
 * Expects an advert that isn't a favourite yet: the press toggles the heart, so on a marked one
 * the final check would fail. Waiting for the pressed state keeps callers from leaving the advert
 * before the heart has changed.
 */
async function pressHeart(page: Page, phone: Phone, id: string) {
  await phone.open('subcategory-ad', { id });
  await page.getByTestId('ad-favorite-btn').click();
  await expect(page.getByTestId('ad-favorite-btn')).toHaveAttribute('aria-pressed', 'true');
}

test('new favourites come first in the list, and removed ones do not come back', async ({
  page,
  context,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await phone.link(`${site}/ro/cabinet/favorites`);
  await phone.arrivesAt('favorite-ads');
  await expectOnTop(page, 'Apple iPhone 12, 64 GB');
  await picture('favourites');
  await pressHeart(page, phone, '90100027');
  await page.goBack();
  await expectOnTop(page, 'Xiaomi Poco F5, 64 GB');

  // A page of the same context shares its storage, so it acts for the same user as the first page.
  // Its favourite reaches the list without a press on the first page.
  const otherPage = await context.newPage();
  // Has to be added before the start, because init scripts run when a page loads.
  await otherPage.addInitScript(toursSeen);
  const otherPhone = phoneOf(otherPage);
  await otherPhone.start();
  await pressHeart(otherPage, otherPhone, '90100029');
  await otherPage.close();
  await page.getByTestId('header.back_button').last().click();
  await phone.open('favorite-ads');
  await expectOnTop(page, 'Lenovo ThinkPad T14');
  // The log is emptied after the list has settled, so whatever appears in the next two seconds was
  // asked for without a reason, such as by a list that keeps reloading itself.
  await sandbox.quiet();
  await sandbox.clearLog();
  await page.waitForTimeout(2000);
  expect(await sandbox.log('Favorites'), 'requests without a change').toHaveLength(0);

  // the pending answer still contains the favourite
  await sandbox.fault({ operation: 'Favorites', delayMs: 3000 });
  await page.getByTestId('favorites.search_input').fill('Lenovo');
  await swipeLeft(page, rowOf(page, 'Lenovo ThinkPad'));
  await removeButton(page, 'Lenovo').click();
  await confirmRemoval(page);
  // Checked before and after the delayed answer. The first check shows that the row goes at once,
  // the second that the old answer doesn't bring it back.
  await expect(page.getByTestId('empty-page-component')).toBeVisible();
  await sandbox.quiet();
  await expect(page.getByTestId('empty-page-component')).toBeVisible();
  await page.getByTestId('favorites.search_input').fill('');
  // The ThinkPad was on top before, so with the search emptied the advert added before it leads
  // again.
  await expectOnTop(page, 'Xiaomi Poco F5, 64 GB');

  // A press held for 700 ms starts the selection with this row; a short one would be an ordinary
  // click.
  await rowOf(page, 'Xiaomi Poco').click({ delay: 700 });
  await page.getByRole('checkbox', { name: 'Apple iPhone 12, 64 GB' }).click();
  // The held row and the ticked one make two chosen out of thirteen favourites.
  await expect(page.getByText('2/13')).toBeVisible();
  await picture('favourites chosen');
  await page.getByTestId('bottom-bar').click();
  await confirmRemoval(page);
  await expect(removeButton(page, 'Xiaomi Poco')).toHaveCount(0);
  await expectOnTop(page, 'BMW Seria 3');
  // This is the advert whose heart was pressed at the start. Its own screen must know of the
  // removal made in the list.
  await phone.open('subcategory-ad', { id: '90100027' });
  await expect(page.getByTestId('ad-favorite-btn')).toHaveAttribute('aria-pressed', 'false');
});

// Follows one saved search through the list, the results and the home screen. The counts go from
// one to two on saving and back to one on removal, so the test depends on ana starting with
// exactly one.
test('a saved search is run, renamed and removed from all screens', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  const searches = page.getByTestId('subscriptions.item');
  await phone.link(`${site}/ro/cabinet/subscriptions`);
  await phone.arrivesAt('subscriptions-search');
  await expect(searches).toHaveCount(1);

  await phone.link(`${site}/ro/list/cars?o_16_1=776&query=bmw`);
  await page.getByTestId('search-subscribe_false').click();
  await page.getByRole('button', { name: 'Salvează', exact: true }).click();
  await expect(page.getByTestId('search-subscribe_true')).toBeVisible();
  await phone.link(`${site}/ro/cabinet/subscriptions`);
  await expect(searches).toHaveCount(2);
  await expectOnTop(page, 'bmw');
  await picture('saved searches');

  await page.getByRole('button', { name: 'Setări: bmw' }).click();
  await page.getByRole('button', { name: 'Editează abonarea' }).click();
  const title = page.getByRole('textbox', { name: 'Salvați în favorite' });
  const save = page.getByRole('button', { name: 'Salvează', exact: true });
  await title.fill(' ');
  await expect(save).toBeDisabled();
  // A forced click skips Playwright's wait for an enabled button, which would otherwise run into
  // the timeout here. The press must bring up the alert instead of saving a title of one space.
  await save.click({ force: true });
  await expect(page.getByRole('alert')).toBeVisible();
  await title.fill('BMW pentru tata');
  await picture('saved search renamed');
  await save.click();
  await expectOnTop(page, 'BMW pentru tata');

  // The locator is evaluated anew at each use, so it still finds the row after the other screens
  // have been visited.
  const renamed = searches.filter({ hasText: 'BMW pentru tata' });
  await renamed.click();
  await phone.arrivesAt('search-results');
  await expect(page.getByTestId('search-bar').last()).toContainText('bmw');
  await expect(page.getByTestId('search-subscribe_true').last()).toBeVisible();

  // opening another category doesn't change this search
  await phone.open('home');
  await page.getByText('Imobiliare', { exact: true }).click();
  await phone.arrivesAt('filters-select-subcategory');
  await page.goBack();
  await page.getByTestId('bottom_nav.profile_button').click();
  // The search keeps its query and category, although Imobiliare was opened in between.
  await expect(page.getByTestId('search-bar').last()).toHaveText('bmw în Transport/Automobile');
  await page.getByRole('button', { name: 'Înapoi', exact: true }).click();
  await swipeLeft(page, renamed);
  await removeButton(page, 'BMW pentru tata').click();
  await page.getByTestId('modal-activate-button').click();
  await expect(searches).toHaveCount(1);
  await sandbox.quiet();
  await phone.open('home');
  // No star on any screen still in the document may show the removed search as saved.
  await expect(page.getByTestId('search-subscribe_true')).toHaveCount(0);
});

test('at the limit of subscriptions the user is led to them, and a drag switches their tabs', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('vlad');
  await phone.open('seller-profile', { userLogin: 'casa-noua' });
  await page.getByTestId('seller-star').click();
  await phone.arrivesAt('limit-favourites');
  await picture('limit of subscriptions');
  await page.getByRole('button', { name: 'Spre abonări' }).click();
  await phone.arrivesAt('subscriptions-search');

  const isOpen = (tab: string) =>
    expect(page.getByTestId(tab)).toHaveAttribute('aria-selected', 'true', { timeout: 2000 });
  // Moves in eight equal steps with 16 ms between them. From 340 to 60 that is 35 pixels a step
  // and about 130 ms in all, whereas a single jump would have no measurable speed.
  const drag = async (y: number, from: number, to: number) => {
    await page.mouse.move(from, y);
    await page.mouse.down();
    // with pauses, since the speed of a drag counts
    for (let step = 1; step <= 8; step += 1) {
      await page.mouse.move(from + ((to - from) * step) / 8, y);
      await page.waitForTimeout(16);
    }
    await page.mouse.up();
  };
  // repeats the drag until the sheet has closed
  await expect(async () => {
    await drag(700, 340, 60);
    await isOpen('favorites.users_tab');
  }).toPass();
  // Both conditions must hold for the same element, which leaves out items that aren't buttons.
  const sellers = page.getByRole('button').and(page.getByTestId('subscriptions.item'));
  await expect(sellers.first()).toContainText('motors');
  // Drags to the right, 200 pixels below the top of the first row. The box exists because the
  // row's text has just been checked. The sellers' tab must still be selected afterwards.
  await drag((await sellers.first().boundingBox())!.y + 200, 60, 340);
  await sandbox.quiet();
  await isOpen('favorites.users_tab');
  await picture('followed sellers');

  await page.getByTestId('settings_button').click();
  await page.getByRole('checkbox', { name: 'motors' }).click();
  await page.getByRole('button', { name: 'Șterge', exact: true }).click();
  await confirmRemoval(page);
  // With motors unfollowed, ion moves up to the first place.
  await expect(sellers.first()).toContainText('ion');
  await phone.open('seller-profile', { userLogin: 'motors' });
  await expect(page.getByTestId('seller-star').last()).toHaveAttribute('aria-pressed', 'false');
});

test('an unfollowed seller is no longer selected, and a confirmation closes with its screen', async ({
  page,
  phone,
  signIn,
}) => {
  await signIn('vlad');
  await phone.open('subscriptions-sellers');
  await page.getByTestId('settings_button').click();
  await page.getByRole('checkbox', { name: 'motors' }).click();
  await page.getByRole('checkbox', { name: 'ion' }).click();
  await expect(page.getByText('2/3')).toBeVisible();
  await page.getByTestId('subscriptions.item').filter({ hasText: 'motors' }).click();
  await page.getByTestId('seller-star').last().click();
  await expect(page.getByTestId('seller-star').last()).toHaveAttribute('aria-pressed', 'false');
  await page.goBack();
  // Unfollowing motors lowers both numbers, from 2/3 to 1/2. A selection that kept the lost seller
  // would show 2/2.
  await expect(page.getByText('1/2')).toBeVisible();

  await phone.open('subscriptions-search');
  await page.getByTestId('settings_button').click();
  await page.getByRole('checkbox').first().click();
  // a row that is dragged and returned neither opens nor switches the tab
  await page.getByTestId('subscriptions.item').first().hover();
  await page.mouse.down();
  // The path ends at the x where it began, and the steps give three move events for each leg, so
  // the row sees a drag and not a jump.
  for (const x of [200, 140, 100, 140, 200]) await page.mouse.move(x, 160, { steps: 3 });
  await page.mouse.up();
  await page.getByTestId('bottom-bar').first().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // The dialog is left unanswered on purpose: going to another screen has to take it away.
  await phone.open('history');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
