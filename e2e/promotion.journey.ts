/*
 * Plays a seller who buys, changes and stops boosters, labels, highlights, a wide card and the
 * subscription without advertising. Each test sets up the sandbox, goes through the screens as a
 * user would, and then compares what the app shows with the sandbox's log, wallet and adverts.
 * Faults delay, lose or refuse single requests, to show that a payment is neither repeated nor
 * forgotten. A fault has to be set just before the step that it should hit, since an earlier
 * request of the same operation would use it up.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { chooseForSeveral, chooseInMenu, chooseSeveral, ownId } from './ownAdvert.ts';
import { frontButton } from './phone.ts';
import type { Sandbox } from './sandboxClient.ts';
import { setBalance, walletOf } from './wallet.ts';

/** A public advert of ana without paid services. */
const plainId = '90100097';

const backToAdvert = (page: Page) => frontButton(page, 'Vezi anunțul').click();
/**
 * Passes no changes, so it only reads the advert as the sandbox has it now.
 */
const advertOf = async (sandbox: Sandbox, id: string) => (await sandbox.state({})).adverts[id];

test('a booster is started, changed and stopped', async ({ page, sandbox, phone, signIn, picture }) => {
  const budget = page.getByTestId('booster-daily-limit-input');
  const goOn = page.getByTestId('booster-save-booster-settings');
  const confirm = page.getByTestId('booster-confirm-button');
  await signIn('ana');
  // One cent less than the daily budget of 30 lei chosen below: 3000 − 2999 = 1, which the card
  // shows as 0.01 lei.
  await setBalance(sandbox, 2_999);

  await chooseInMenu({ page, phone }, 'booster', plainId);
  await budget.fill('5');
  await goOn.click();
  // A budget of 5 lei is refused on the settings screen itself; only the 30 lei typed next lead on
  // to the confirmation.
  await expect(budget).toHaveAttribute('aria-invalid', 'true');
  await budget.fill('30');
  await page.getByTestId('booster-range-picker_30').click();
  await page.getByTestId('booster-increase-click-price').click();
  await picture('booster settings');
  await goOn.click();
  await expect(page.getByTestId('notification-card-not-enough-money')).toContainText('0.01 lei');
  await picture('booster without money');

  // the wallet is filled while the screen with the cards is open
  await confirm.click();
  // While money is missing, the same button leads to the cards instead of starting the booster.
  await phone.arrivesAt('my-credit-cards');
  await setBalance(sandbox, 3_000);
  await page.getByTestId('header.back_button').last().click();
  // Back on the confirmation, the button has to offer the start again, which shows that the app
  // has read the new balance of exactly one day's budget.
  await expect(confirm).toHaveText('Activează');
  // The booster starts but its answer gets lost, and the button is pressed twice on top of that.
  // The app still has to report success, and the log may hold only one request.
  await sandbox.fault({ operation: 'UpsertBoosters', lose: true });
  await confirm.dblclick();
  await expect(page.getByText('Boosterul a fost activat')).toBeVisible();
  const [sent, ...others] = await sandbox.log('UpsertBoosters');
  expect(others).toEqual([]);
  expect(sent?.variables.input).toEqual({
    ids: [plainId],
    period: 30,
    republish: false,
    dailyLimit: 3_000,
    clickPrice: 80,
  });

  await backToAdvert(page);
  await chooseInMenu({ page, phone }, 'booster', plainId);
  await expect(page.getByRole('slider')).toHaveAttribute('aria-valuetext', '30 zile');
  // With the running booster's settings unchanged there is nothing to save. One step of the slider
  // is a change and enables the button.
  await expect(goOn).toBeDisabled();
  await page.getByRole('slider').press('ArrowRight');
  await expect(goOn).toBeEnabled();
  await page.getByTestId('booster-stop-booster').click();
  await expect(page.getByText('Boosterul a fost oprit')).toBeVisible();
  expect((await advertOf(sandbox, plainId)).booster.state).toBe('STOPPED');
});

test('boosters of several adverts are started and stopped together', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const cards = page.getByTestId('adcard-swipe-card-wrapper');
  const packagedId = '90100169';
  const startedAt = Math.floor(Date.now() / 1000);
  const turbo = { alias: 'PACKAGE_ALIAS_TURBO', state: 'AD_PRODUCT_STATE_ACTIVE', startedAt };
  // Set before the sign-in, so the app loads the advert with its package from the start.
  await sandbox.state({ adverts: { [packagedId]: { package: turbo } } });
  await signIn('ana');
  await phone.open('my-ads-active');
  await chooseSeveral(page, 4);
  await chooseForSeveral(page, 'booster');
  await page.getByTestId('booster-daily-limit-input').fill('20');
  await page.getByTestId('booster-save-booster-settings').click();
  await expect(cards).toHaveCount(4);
  // Four cards but only three budgets: 3 × 20 = 60 lei, because the advert with the package
  // already has its booster from there and isn't charged.
  await expect(page.getByText('60.00 lei/zilnic')).toBeVisible();
  await picture('several boosters');
  await page.getByTestId('adcard-delete').first().press('Enter');
  await expect(cards).toHaveCount(3);

  // the settings keep the typed budget
  await page.getByTestId('header.back_button').last().click();
  await expect(page.getByTestId('booster-daily-limit-input')).toHaveValue('20');
  await page.getByTestId('booster-save-booster-settings').click();
  // in landscape the button stays visible below the error
  const confirm = page.getByTestId('booster-confirm-button');
  // The size of a phone held sideways, where the error takes up much of the little height; the
  // upright size comes back before the second press.
  await page.setViewportSize({ width: 667, height: 375 });
  await sandbox.fault({ operation: 'UpsertBoosters', status: 500 });
  await confirm.click();
  await expect(page.getByText('Ceva nu a mers bine')).toBeVisible();
  await expect(confirm).toBeInViewport();
  await page.setViewportSize({ width: 390, height: 844 });
  // The fault has hit one request only, so pressing the same button again succeeds.
  await confirm.click();
  await expect(page.getByText('Boosterul a fost activat')).toBeVisible();
  const [sent] = await sandbox.log('UpsertBoosters');
  // Of the four adverts, one card was deleted and the one with the package is left out, so two ids
  // remain. The budget is for each advert: 20 lei are 2000 cents, not the sum of them all.
  expect(sent?.variables.input).toMatchObject({
    ids: ['90100145', '90100179'],
    dailyLimit: 2_000,
  });

  // stops the boosters, except for the one that belongs to a package
  await frontButton(page, 'Anunțurile mele').click();
  await phone.arrivesAt('my-ads-active');
  await chooseSeveral(page, 4);
  await chooseForSeveral(page, 'booster');
  // The first request to stop fails and ends in a dialog. After it is closed, the same button has
  // to work again.
  await sandbox.fault({ operation: 'StopBoosters', drop: true });
  await page.getByTestId('booster-stop-booster').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await page.getByTestId('booster-stop-booster').click();
  await phone.arrivesAt('success-page');
  await expect(page.getByText('Boosterul a fost oprit')).toBeVisible();
  // Takes the last request, since the log may also hold the one that failed.
  const stopped = (await sandbox.log('StopBoosters')).at(-1);
  expect(stopped?.variables.input.ids).not.toContain(packagedId);
});

// Boosters and automatic republication go through the same steps, and differ only in the buttons
// and the request. `as const` keeps the names as literal types instead of plain strings.
for (const [row, goOn, pay, operation] of [
  ['booster', 'booster-save-booster-settings', 'booster-confirm-button', 'UpsertBoosters'],
  ['autorepublish', 'autorepublish-continue-button', 'autorepublish-pay-button', 'StartAutoRepublishAds'],
] as const)
  test(`several adverts get their ${row} after one of them was deleted on another phone`, async ({
    page,
    sandbox,
    phone,
    signIn,
  }) => {
    await signIn('ana');
    await phone.open('my-ads-active');
    await chooseSeveral(page, 3);
    await chooseForSeveral(page, row);
    await page.getByTestId(goOn).click();
    // The advert may be deleted only after the confirmation has loaded with all three, or the app
    // would leave it out from the beginning.
    await expect(page.getByTestId(pay)).toBeEnabled();
    await sandbox.state({ adverts: { [ownId]: { state: 'AD_STATE_REMOVED' } } });
    await page.getByTestId(pay).click();
    await expect(page.getByRole('alert')).toContainText('Un astfel de anunț nu există');
    await page.getByTestId(pay).click();
    await phone.arrivesAt('success-page');
    const [sent] = await sandbox.log(operation);
    // The first press ends in the error, the second goes on with the two adverts that are left.
    // The first logged request already has just these two, so none was sent for the deleted one.
    expect(sent?.variables.input.ids).toEqual(['90100196', '90100179']);
  });

test('the offer of a booster leads to its start and to the last page', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await phone.open('booster-preview', { adId: plainId });
  await picture('booster offer');
  await page.getByTestId('booster-set-booster-preview').click();
  await page.getByTestId('booster-save-booster-settings').click();
  await page.getByTestId('booster-confirm-button').click();
  // Started from an offer, the booster ends on the last page of the offers, while the tests above
  // end on `success-page`.
  await phone.arrivesAt('preview_final');
  await expect(page.getByText('Boosterul a fost activat')).toBeVisible();
  await picture('end of the offers');
  await frontButton(page, 'Anunțurile mele').click();
  await phone.arrivesAt('my-ads-all');
  expect((await advertOf(sandbox, plainId)).booster.state).toBe('RUNNING');
});

test('a highlight is paid once, even if the answer is lost', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const activate = page.getByTestId('confirm-product-activate-button');
  await signIn('ana');
  await chooseInMenu({ page, phone }, 'highlight', plainId);
  await page.getByTestId('highlight-animate-switcher').click();
  await picture('highlight');
  await page.getByTestId('highlight-activate-button').dblclick();
  await expect(page.getByText('Total pentru 3 zile')).toBeVisible();

  // the check of the price works; then the payment's answer and the first check of its result are lost
  await sandbox.fault({ operation: 'GetAdProductSettings', delayMs: 1 });
  await sandbox.fault({ operation: 'BuyAdProduct', lose: true });
  await sandbox.fault({ operation: 'GetAdProductSettings', drop: true });
  await activate.click();
  await expect(page.getByText('Evidențierea a fost activată')).toBeVisible();
  // The app has to find out by asking whether the payment went through. Sending it again would
  // show here as a second request, and in the balance.
  expect(await sandbox.log('BuyAdProduct')).toHaveLength(1);
  expect((await walletOf(sandbox)).balance).toBe(33_500);

  await backToAdvert(page);
  await chooseInMenu({ page, phone }, 'highlight', plainId);
  await expect(page.getByRole('switch', { name: 'Chenar' })).toBeDisabled();
  await page.getByTestId('highlight-deactivate-button').click();
  // Stopping has to be confirmed, and the confirming button has the same test id, so the last one
  // is pressed.
  await page.getByTestId('highlight-deactivate-button').last().click();
  await expect(page.getByText('Evidențierea a fost dezactivată')).toBeVisible();
  expect((await advertOf(sandbox, plainId)).highlighting).toBeNull();
});

test('a label is bought, changed for free once an hour, and stopped', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const openLabels = () => chooseInMenu({ page, phone }, 'label', plainId);
  await signIn('ana');
  // Exactly the price of the label chosen below for seven days: 3500 − 3500 leaves 0. The label
  // that is selected at first costs more, so the card about missing money appears.
  await setBalance(sandbox, 3_500);
  await openLabels();
  await page.getByTestId('label-select-day-button-7').click();
  await expect(page.getByTestId('notification-card-not-enough-money')).toContainText('7 lei');
  await page.getByTestId('label-label-radio-button-1').click();
  await picture('label');
  await page.getByTestId('label-activate-button').click();
  await page.getByTestId('confirm-product-activate-button').click();
  await expect(page.getByText('Eticheta a fost activată')).toBeVisible();
  expect((await walletOf(sandbox)).balance).toBe(0);

  await backToAdvert(page);
  await openLabels();
  await page.getByTestId('label-label-radio-button-2').click();
  await page.getByTestId('label-change-button').dblclick();
  await expect(page.getByText('Eticheta a fost schimbată')).toBeVisible();
  // A change is sent with the same operation as a purchase: one request bought the label and one
  // changed it, although the button was pressed twice. The wallet was already at 0, so the change
  // had no money to draw on.
  expect(await sandbox.log('BuyAdProduct')).toHaveLength(2);

  await backToAdvert(page);
  await openLabels();
  await expect(page.getByText('Eticheta poate fi schimbată doar o dată pe oră')).toBeVisible();
  // The hourly limit holds only for changes; the label can still be stopped.
  await page.getByTestId('label-disable-button').click();
  await page.getByTestId('label-disable-button').last().click();
  await expect(page.getByText('Eticheta a fost dezactivată')).toBeVisible();
  expect((await advertOf(sandbox, plainId)).label).toBeNull();
});

test('changing a label that has just expired does not buy it again', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  const labelledId = '90100196';
  await signIn('ana');
  // Leaves at least eight seconds to open the screen and choose another label while the old one
  // runs. The wait below then takes nine seconds at most, within the 15 that `expect` allows.
  const activeUntil = Math.ceil(Date.now() / 1000) + 8;
  await sandbox.state({ adverts: { [labelledId]: { label: { activeUntil } } } });
  await chooseInMenu({ page, phone }, 'label', labelledId);
  await page.getByTestId('label-label-radio-button-0').click();
  await expect(page.getByTestId('label-change-button')).toBeEnabled();
  await expect.poll(() => Date.now() / 1000 > activeUntil).toBe(true);
  await page.getByTestId('label-change-button').click();
  // Instead of paying without being asked, the app goes back to offering a purchase, which the
  // seller would have to start.
  await expect(page.getByTestId('label-activate-button')).toBeVisible();
  expect(await sandbox.log('BuyAdProduct')).toEqual([]);
});

test('the result of a payment is shown after the seller has left its screen', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  await signIn('ana');
  await chooseInMenu({ page, phone }, 'highlight', plainId);
  await page.getByTestId('highlight-activate-button').click();
  // Holds the answer back long enough for the seller to leave the confirmation before the payment
  // is done.
  await sandbox.fault({ operation: 'BuyAdProduct', delayMs: 1500 });
  await page.getByTestId('confirm-product-activate-button').click();
  await page.getByTestId('header.back_button').last().click();
  await phone.arrivesAt('highlight-ad');
  await expect(page.getByRole('alertdialog')).toContainText('Evidențierea a fost activată');
  // Checked again once the dialog is there: the result must come as a message over the current
  // screen, and not take the seller to another one.
  await phone.arrivesAt('highlight-ad');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByTestId('highlight-deactivate-button')).toBeVisible();
});

test('a slow start of a booster keeps the adverts that were selected meanwhile', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  // `and` keeps only the elements that fit both locators, here the selection buttons that are
  // ticked.
  const chosen = page.getByTestId('select_item_button').and(page.getByRole('checkbox', { checked: true }));
  await signIn('ana');
  await phone.open('my-ads-active');
  await chooseSeveral(page, 2);
  await chooseForSeveral(page, 'booster');
  await page.getByTestId('booster-save-booster-settings').click();
  // Has to last longer than the two steps back and the new selection, so that the booster starts
  // only after them.
  await sandbox.fault({ operation: 'UpsertBoosters', delayMs: 2500 });
  await page.getByTestId('booster-confirm-button').click();
  await page.goBack();
  await phone.arrivesAt('my-ad-booster-main');
  await page.goBack();
  await phone.arrivesAt('my-ads-active');
  await chooseSeveral(page, 3);
  await page.getByRole('alertdialog', { name: 'Boosterul a fost activat' }).getByRole('button').click();
  // A finished booster must not clear the selection, because these adverts were chosen for
  // something else after it was sent.
  await expect(chosen).toHaveCount(3);
});

test('a wide card and the subscription without advertising are paid from the wallet', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await phone.open('wide-card', { id: ownId });
  await page.getByTestId('label-select-day-button-3').click();
  await picture('wide card');
  // This payment is matched by path and method, not by an operation name. It goes through, but its
  // answer is lost, and the app still has to report success.
  await sandbox.fault({ path: `/user/ads/${ownId}/product`, method: 'POST', lose: true });
  await frontButton(page, 'Activează').click();
  await expect(page.getByText('Cardul extins a fost activat')).toBeVisible();
  expect((await walletOf(sandbox)).balance).toBe(29_000);
  await frontButton(page, 'Anunțurile mele').click();

  await phone.open('block-ads');
  await picture('without advertising');
  await frontButton(page, 'Activați').click();
  await page.getByRole('checkbox').click();
  await frontButton(page, 'Achită').dblclick();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  // The subscription costs 49 lei: 29 000 − 4900 = 24 100 cents. A second payment from the double
  // click would have left 19 200.
  expect((await walletOf(sandbox)).balance).toBe(24_100);
  await frontButton(page, 'Dezactivează').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await frontButton(page, 'Reia').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(frontButton(page, 'Dezactivează')).toBeVisible();
  // Stopping the subscription and resuming it costs nothing, so the balance is the same as after
  // the first payment.
  expect((await walletOf(sandbox)).balance).toBe(24_100);
});
