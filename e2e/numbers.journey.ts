/*
 * Types numbers as people do, with separators, currency signs and corrections, and checks both
 * what the fields show and what is sent. A shared helper leaves 150 in a field that held a decimal
 * before. The later checks then look for 150 in the draft, the filter, the offer, the booster and
 * the top-up.
 */
import type { Locator } from '@playwright/test';
import { formOf } from './adForm.ts';
import { expect, test } from './fixtures.ts';
import { chooseInMenu } from './ownAdvert.ts';
import { button, field } from './phone.ts';

/** Types a decimal number, and then replaces it by a whole one. */
async function correct(input: Locator) {
  await input.press('ControlOrMeta+a');
  // Goes key by key, so the field handles the unfinished states "1" and "1." as well, which `fill`
  // would skip.
  await input.pressSequentially('1.5');
  await input.press('ControlOrMeta+a');
  await input.pressSequentially('150');
  await expect(input).toHaveValue('150');
}

test('the form saves the numbers that its fields show, however they were typed', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const form = formOf(page);
  const price = field(page, 'Preț');
  await signIn('ana');
  await form.begin('658', '659');
  // A dot or comma before three digits groups thousands, so 5.000 becomes 5000. Decimals are cut
  // and not rounded: 99.99 becomes 99.
  for (const [typed, stands] of [
    ['5.000', '5000'],
    ['1 250 000 lei', '1250000'],
    ['€ 12,500.50', '12500'],
    ['99.99', '99'],
  ] as const) {
    await price.fill('');
    await price.pressSequentially(typed);
    // Leaves the field, so the value is checked after any tidying that happens then.
    await price.press('Tab');
    await expect(price, typed).toHaveValue(stands);
  }

  // the first digit is put right, with the zeros behind it
  await price.fill('');
  await price.pressSequentially('10000');
  // After Delete the field holds only 0000. If it were shortened to 0 at that moment, the 2 would
  // give 20 and not 20000.
  for (const key of ['Home', 'Delete', '2']) await price.press(key);
  await expect(price).toHaveValue('20000');

  const names = ['Preț', 'Rulaj', 'Capacitatea motorului', 'Puterea'];
  for (const name of names) await correct(field(page, name));
  await form.fill('Anul fabricației', '2015');
  await form.fill('Titlu în română', 'Dacia Logan');
  await expect(page.getByText('cm3', { exact: true })).toBeVisible();
  await picture('numbers in the ad form');
  await page.goBack();
  await button(page, 'Continuă mai târziu').click();
  await phone.leaves('ad-form-all-steps');
  const [draft] = await sandbox.log('UpsertDraftAd');
  const features: { value?: { value?: unknown } }[] = draft?.variables.input.features ?? [];
  // The strict comparison wants the number 150; the text "150" would not count. Each of the four
  // corrected fields must supply one such value.
  const saved = features.filter(({ value }) => value?.value === 150);
  expect(saved, names.join()).toHaveLength(names.length);
});

test('filters, a price offer, a booster and a top-up use a corrected number', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  await signIn('ana');
  await page.getByText('Transport', { exact: true }).click();
  await page.getByTestId('category-item-659').click();
  await page.getByTestId('filter-item-6').click();
  await correct(page.getByRole('textbox', { name: 'pîna la' }));
  await page.getByTestId('modal-activate-button').click();
  await expect(page.getByTestId('filter-item-6')).toContainText('pîna la 150 ');

  await phone.open('subcategory-ad', { id: '90100004' });
  await page.getByTestId('ad-bargain').click();
  await correct(page.getByPlaceholder('Propuneți prețul'));
  await button(page, 'Trimiteți propunerea').click();
  // The offer is sent as text, unlike the booster's limit below.
  await expect
    .poll(async () => (await sandbox.log()).find(({ path }) => path.includes('/start_bid'))?.body.bid_price)
    .toBe('150');

  await chooseInMenu({ page, phone }, 'booster');
  await correct(page.getByTestId('booster-daily-limit-input'));
  await page.getByTestId('booster-save-booster-settings').click();
  await page.getByTestId('booster-confirm-button').click();
  // The limit is sent in hundredths: 150 times 100 is 15 000. The replaced 1.5 would have given
  // 150.
  await expect
    .poll(async () => (await sandbox.log('UpsertBoosters'))[0]?.variables.input.dailyLimit)
    .toBe(15_000);

  await phone.open('credit-card-replenishment');
  await correct(page.getByRole('textbox'));
  await expect(page.getByTestId('button-replinish')).toContainText('150 ');
});
