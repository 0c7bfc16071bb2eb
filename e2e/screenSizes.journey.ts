/*
 * Checks the layout in tablet and phone sizes by measuring the boxes of elements. Widths are
 * compared with a neighbouring row where there is one, so the checks hold for other margins too.
 * The last journey holds requests back to measure the screen while it is still loading, and again
 * when the answers are there.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { button } from './phone.ts';

const unpaidId = '90100076';
const foreignId = '90100006';

test('on a tablet a button is as wide as the rows above it', async ({ page, phone, signIn, picture }) => {
  // The box is null for an element that isn't shown, so wait for its visibility first. Rounding
  // hides differences of a fraction of a pixel.
  const widthOf = async (place: Locator) => Math.round((await place.boundingBox())!.width);
  await page.setViewportSize({ width: 768, height: 1024 });
  await signIn('ana');
  await page.getByTestId('bottom_nav.profile_button').click();
  const row = button(page, 'Blog');
  await expect(row).toBeVisible();
  expect(await widthOf(button(page, 'Adaugă un anunț').last())).toBe(await widthOf(row));

  await phone.open('my-ads');
  const promote = page
    .getByRole('button', { name: /^Promovează anunțul/ })
    .filter({ visible: true })
    .first();
  await expect(promote).toBeVisible();
  // The viewport is 768 pixels wide, so less than 68 are left for the margins.
  expect(await widthOf(promote)).toBeGreaterThan(700);
  await picture('own adverts on a tablet');

  await phone.open('subcategory-ad', { id: foreignId });
  const author = page.getByTestId('ad-author');
  await expect(author).toBeVisible();
  expect(await widthOf(button(page, 'Depune o reclamație'))).toBe(await widthOf(author));
});

test('on a phone on its side a payment begins with its sum, not with a picture', async ({
  page,
  phone,
  signIn,
  picture,
}) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await signIn('ana');
  await phone.open('pay_ad', { adIds: [unpaidId] });
  await expect(button(page, 'Achită')).toBeInViewport({ ratio: 1 });
  await picture('payment on its side');
});

test('the row for a new card stays where it is when the saved cards arrive', async ({
  page,
  phone,
  signIn,
  sandbox,
}) => {
  const newCard = button(page, 'Adaugă un card');
  await signIn('ana');
  await phone.open('my-credit-cards');
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  await page.goBack();
  await sandbox.quiet();

  // The promise runs its function at once, so `answer` already releases the requests before the
  // first one is held.
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(
    (url) => url.pathname.includes('graphql'),
    async (route) => {
      await isAnswered;
      await route.continue();
    },
  );
  await phone.open('my-credit-cards');
  await expect(page.getByTestId('loading-indicator').filter({ visible: true })).toBeVisible();
  // The box includes the position, so a row pushed down by the arriving cards would fail the
  // comparison below.
  const place = await newCard.boundingBox();
  answer();
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  expect(await newCard.boundingBox()).toEqual(place);
});
