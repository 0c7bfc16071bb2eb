import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { type Phone, phoneOf, swipeLeft } from './phone.ts';

const site = 'https://tavlo.example';

/** There for each row, uncovered or not; it names its row. */
const removeButtons = (page: Page) => page.getByTestId('favorites.item.delete');
const expectOnTop = (page: Page, title: string) =>
  expect(removeButtons(page).first()).toHaveAccessibleName(`Șterge: ${title}`);
const rowOf = (page: Page, title: string) =>
  page.getByRole('tabpanel', { includeHidden: true }).or(page.locator('body')).getByText(title).last();
const confirmRemoval = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: 'Șterge' }).click();

async function pressHeart(page: Page, phone: Phone, id: string) {
  await phone.open('subcategory-ad', { id });
  await page.getByTestId('ad-favorite-btn').click();
  await expect(page.getByTestId('ad-favorite-btn')).toHaveAttribute('aria-pressed', 'true');
}

test('a heart stands on top wherever it was pressed, and what was removed stays away', async ({
  page,
  context,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await phone.start();
  await signIn('ana');
  await phone.link(`${site}/ro/cabinet/favorites`);
  await phone.arrivesAt('favorite-ads');
  await expectOnTop(page, 'Apple iPhone 12, 64 GB');
  await picture('favourites');
  await pressHeart(page, phone, '90100037');
  await page.goBack();
  await expectOnTop(page, 'Google Pixel 7, 128 GB');

  const otherPage = await context.newPage();
  const otherPhone = phoneOf(otherPage);
  await otherPhone.start();
  await pressHeart(otherPage, otherPhone, '90100032');
  await otherPage.close();
  await page.getByTestId('header.back_button').last().click();
  await phone.open('favorite-ads');
  await expectOnTop(page, 'Motorola Moto G84, 128 GB');
  await sandbox.quiet();
  await sandbox.clearLog();
  await page.waitForTimeout(2000);
  expect(await sandbox.log('Favorites'), 'requests while nobody touches the list').toHaveLength(0);

  // the answer that is on its way still has it
  await sandbox.fault({ operation: 'Favorites', delayMs: 3000 });
  await page.getByTestId('favorites.search_input').fill('Motorola');
  await swipeLeft(page, rowOf(page, 'Motorola Moto G84'));
  await removeButtons(page).first().click();
  await confirmRemoval(page);
  await expect(page.getByTestId('empty-page-component')).toBeVisible();
  await sandbox.quiet();
  await expect(page.getByTestId('empty-page-component')).toBeVisible();
  await page.getByTestId('favorites.search_input').fill('');
  await expectOnTop(page, 'Google Pixel 7, 128 GB');

  await rowOf(page, 'Google Pixel 7').click({ delay: 700 });
  await page.getByRole('checkbox', { name: 'Apple iPhone 12, 64 GB' }).click();
  await expect(page.getByText('2/13')).toBeVisible();
  await picture('favourites chosen');
  await page.getByTestId('bottom-bar').click();
  await confirmRemoval(page);
  await expect(removeButtons(page).first()).not.toHaveAccessibleName(/Pixel|iPhone 12, 64/);
  await phone.open('subcategory-ad', { id: '90100037' });
  await expect(page.getByTestId('ad-favorite-btn')).toHaveAttribute('aria-pressed', 'false');
});

test('a saved search runs again, is renamed, and leaves every place at once', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await phone.start();
  await signIn('ana');
  const searches = page.getByTestId('subscriptions.item');
  await phone.link(`${site}/ro/cabinet/subscriptions`);
  await phone.arrivesAt('subscriptions-search');
  await expect(searches).toHaveCount(1);

  await phone.link(`${site}/ro/list/transport/cars?query=bmw`);
  await page.getByTestId('search-subscribe_false').click();
  await page.getByRole('button', { name: 'Salvează', exact: true }).click();
  await expect(page.getByTestId('search-subscribe_true')).toBeVisible();
  await phone.link(`${site}/ro/cabinet/subscriptions`);
  await expect(searches).toHaveCount(2);
  await expect(searches.first()).toContainText('bmw');
  await picture('saved searches');

  await page.getByTestId('subscriptions.item.settings').first().click();
  await page.getByRole('button', { name: 'Editează abonarea' }).click();
  const title = page.getByRole('textbox', { name: 'Salvați în favorite' });
  const save = page.getByRole('button', { name: 'Salvează', exact: true });
  await title.fill(' ');
  await expect(save).toBeDisabled();
  await save.click({ force: true });
  await expect(page.getByRole('alert')).toBeVisible();
  await title.fill('BMW pentru tata');
  await picture('saved search renamed');
  await save.click();
  await expect(searches.first()).toContainText('BMW pentru tata');

  await searches.first().click();
  await phone.arrivesAt('search-results');
  await expect(page.getByTestId('search-bar').last()).toContainText('bmw');
  await expect(page.getByTestId('search-subscribe_true').last()).toBeVisible();
  await page.goBack();
  await swipeLeft(page, searches.first());
  await page.getByTestId('subscriptions.item.delete').first().click();
  await page.getByTestId('modal-activate-button').click();
  await expect(searches).toHaveCount(1);
  await sandbox.quiet();
  await phone.open('home');
  await expect(page.getByTestId('search-subscribe_true')).toHaveCount(0);
});

test('who follows too many is led to what they follow, and a drag turns the pages', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await phone.start();
  await signIn('vlad');
  await phone.open('seller-profile', { userLogin: 'casa-noua' });
  await page.getByTestId('seller-star').click();
  await phone.arrivesAt('limit-favourites');
  await picture('limit of subscriptions');
  await page.getByRole('button', { name: 'Spre abonări' }).click();
  await phone.arrivesAt('subscriptions-search');

  const isOpen = (tab: string) => expect(page.getByTestId(tab)).toHaveAttribute('aria-selected', 'true');
  const drag = async (y: number, from: number, to: number) => {
    await page.mouse.move(from, y);
    await page.mouse.down();
    await page.mouse.move(to, y, { steps: 8 });
    await page.mouse.up();
  };
  await drag(700, 340, 60);
  await isOpen('favorites.users_tab');
  const sellers = page.getByTestId('subscriptions.item').locator('visible=true');
  await expect(sellers.first()).toContainText('motors');
  await drag((await sellers.first().boundingBox())!.y + 200, 60, 340);
  await sandbox.quiet();
  await isOpen('favorites.users_tab');
  await picture('followed sellers');

  await page.getByTestId('settings_button').click();
  await page.getByRole('checkbox', { name: 'motors' }).click();
  await page.getByRole('button', { name: 'Șterge', exact: true }).click();
  await confirmRemoval(page);
  await expect(sellers.first()).toContainText('ion');
  await phone.open('seller-profile', { userLogin: 'motors' });
  await expect(page.getByTestId('seller-star').last()).toHaveAttribute('aria-pressed', 'false');
});
