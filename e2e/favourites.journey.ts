/*
 * Checks the heart of an advert on the home screen, for a guest who signs in by pressing it and
 * for failing, lost and slow removals. One fixed row is scrolled into view, and its text and
 * position are compared before and after. The first test moves the same heart between its two
 * states, so each stage needs the state that the previous one left.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { fillSignIn } from './phone.ts';

// the first row that isn't a promoted advert, which would change each time
const row = (page: Page) => page.getByTestId('home-infinit-ads-2');
// icons are characters of a font
const withoutIcons = (text: string) => text.replace(/[\uE000-\uF8FF]/g, '');
/**
 * Without the icon characters, the text stays the same when a changed heart is drawn with another
 * character.
 */
const textOf = async (page: Page) => withoutIcons(await row(page).innerText());
const heart = (page: Page) => row(page).getByRole('button', { name: 'Favorite' });
const mark = (page: Page, state: 'active' | 'inactive') =>
  row(page).getByTestId(`ad-list-item-icon-favorite ${state}`);

/** Scrolls step by step, since the list draws only visible rows. */
async function scrollToRow(page: Page) {
  await expect(page.getByTestId('home-recommended-ads-0')).toBeVisible();
  // The wheel scrolls what lies under the pointer, so it is placed over the list first.
  await page.mouse.move(200, 400);
  await expect(async () => {
    // A row that isn't drawn has no position and counts as not reached. A row at 750 causes a
    // scroll by 200, the check fails on the old value, and the next round passes at 550.
    const y = (await row(page).isVisible()) ? (await row(page).boundingBox())?.y : undefined;
    if (y === undefined || y > 600) await page.mouse.wheel(0, 200);
    expect(y).toBeLessThanOrEqual(600);
  }).toPass({ intervals: [50] });
}

test('a favourite is saved after the sign-in, kept after a restart, and restored if its removal fails', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  await phone.start();
  await scrollToRow(page);
  // Place and text are taken before the sign-in, since the return to the home screen must neither
  // scroll the list nor put another advert in the row.
  const place = (await row(page).boundingBox())?.y;
  const text = await textOf(page);
  await heart(page).click();
  await phone.arrivesAt('multi-accounting');
  await fillSignIn(page, 'nou');

  await phone.arrivesAt('home');
  await expect(mark(page, 'active')).toBeVisible();
  await sandbox.quiet();
  await picture('favourite after sign-in');
  await expect(mark(page, 'active')).toBeVisible();
  expect(await textOf(page), 'the advert in the row').toBe(text);
  expect((await row(page).boundingBox())?.y, 'position of the row').toBe(place);
  // The press made as a guest is sent once after the sign-in, neither lost nor repeated.
  expect(await sandbox.log('UpsertFavorite'), 'sent favourites').toHaveLength(1);
  expect(await sandbox.log('GetOwnFavorites'), 'requests for all favourites').toHaveLength(1);

  await phone.start();
  await scrollToRow(page);
  await expect(mark(page, 'active')).toBeVisible();

  await sandbox.fault({ operation: 'DeleteFavorites', errors: [{ message: 'Încercați mai târziu' }] });
  await heart(page).click();
  const alert = page.getByRole('alertdialog', { name: 'Eroare la ștergerea anunțului din favorite' });
  await expect(alert.getByText('Încercați mai târziu')).toBeVisible();
  await picture('favourite refused');
  await alert.getByRole('button').click();
  await expect(mark(page, 'active')).toBeVisible();

  // Here the removal is carried out and its answer lost, so the heart must stay empty and no error
  // may show. The refused removal above had to restore it.
  await sandbox.fault({ operation: 'DeleteFavorites', lose: true });
  await heart(page).click();
  await sandbox.quiet();
  await expect(mark(page, 'inactive'), 'removed, although the answer was lost').toBeVisible();
  await expect(alert).toBeHidden();
  // Marks the advert again, because the next stage needs something to remove.
  await heart(page).click();
  await expect(mark(page, 'active')).toBeVisible();
  await sandbox.quiet();
  await sandbox.clearLog();

  await sandbox.fault({ operation: 'DeleteFavorites', delayMs: 3000 });
  await heart(page).click();
  // The limit of 2 seconds is shorter than the delay of 3, so the heart has to change before the
  // answer arrives.
  await expect(mark(page, 'inactive')).toBeVisible({ timeout: 2000 });
  // the heart ignores presses while its request is pending
  await heart(page).click();
  await expect(mark(page, 'inactive')).toBeVisible({ timeout: 2000 });
  // The log was emptied before this stage, so a single entry would mean that the second press got
  // through.
  expect(await sandbox.log('UpsertFavorite'), 'sent favourites').toHaveLength(0);
});

test('signing in to save a favourite does not change the home screen', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  await phone.start();
  await scrollToRow(page);
  await page.getByTestId('home-show-more').click();
  // Attached is enough here, since this row lies further down and is scrolled to at the end.
  await expect(page.getByTestId('home-infinit-ads-12')).toBeAttached();

  const card = page.getByTestId('home-recommended-ads-1');
  await page.getByTestId('bottom_nav.home_button').click();
  await card.scrollIntoViewIfNeeded();
  const recommended = async () =>
    withoutIcons((await page.getByTestId(/^home-recommended-ads-/).allInnerTexts()).join());
  const before = await recommended();
  await card.getByRole('button', { name: 'Favorite' }).click();
  await phone.arrivesAt('multi-accounting');
  await fillSignIn(page, 'nou');
  await phone.arrivesAt('home');
  await expect(card.getByTestId('ad-list-item-icon-favorite active')).toBeVisible();
  await sandbox.quiet();
  await picture('recommendations after sign-in');
  expect(await recommended(), 'the recommended adverts').toBe(before);

  // The added rows must have survived the sign-in: row 12 can be reached by scrolling, without
  // pressing the button for more again.
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(page.getByTestId('home-infinit-ads-12')).toBeVisible({ timeout: 50 });
  }).toPass({ intervals: [50] });
});
