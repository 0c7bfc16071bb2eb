/*
 * Buys services for adverts and checks that lost answers, failed requests, repeated presses and
 * changed prices don't lead to a wrong charge. The tests prepare the sandbox with a balance,
 * prices or faults, act through the app's screens, and then mostly compare the wallet or the log
 * of received operations. The sandbox counts in hundredths of a leu while the screens show lei, so
 * 130 is 1.3 lei. A fault has to be set before the press that sends its request.
 */
import type { Locator, Page } from '@playwright/test';
import { formOf } from './adForm.ts';
import { expect, test } from './fixtures.ts';
import { chooseForSeveral, chooseInMenu, chooseSeveral, ownId } from './ownAdvert.ts';
import { frontButton } from './phone.ts';
import { setBalance, walletOf } from './wallet.ts';

/** An advert of ana that waits for its payment. */
const unpaidId = '90100076';
/** Public adverts of ana. */
const flatId = '90100179';
const otherFlatId = '90100055';

/**
 * The bank's page is in an iframe, which the page's ordinary locators don't enter.
 */
const payByCard = (page: Page) => page.frameLocator('iframe').getByRole('button', { name: 'Plătește' });

test('a seller without money tops up the wallet by card, and then pays for an advert', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const form = formOf(page);
  await signIn('ana');
  // With 1.3 lei for a price of 49 lei, 47.7 lei are missing, as the notice says below.
  await setBalance(sandbox, 130);
  await form.begin('270', '1404');
  await form.fill('Suprafața totală', '54');
  await form.fill('Preț', '85000');
  await form.chooseTown();
  await page.getByTestId('package-lite').click();
  await form.agree();
  await form.send();

  await expect(page.getByTestId('notification-card-not-enough-money')).toContainText('47.7 lei');
  await picture('payment without money');
  await frontButton(page, 'Alimentează portofelul').click();
  await page.getByRole('checkbox', { name: /7720$/ }).click();
  await frontButton(page, 'Alimentează portofelul').click();
  await page.getByTestId('amount-text-50').click();
  await picture('top-up');
  await page.getByTestId('button-replinish').click();
  await frontButton(page, 'Confirm').click();
  await payByCard(page).click();
  // the address of the bank's page contains that of the success page, which must not count as a success
  await page.frameLocator('iframe').getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('cu 50 Lei')).toBeVisible();
  await frontButton(page, 'Portofel').click();

  await phone.arrivesAt('pay_ad');
  await expect(page.getByText('51.3 lei')).toBeVisible();
  // The payment is made but its answer is lost, and the button is pressed twice. Still, one
  // request may be sent and 49 lei taken once: 5130 - 4900 = 230.
  await sandbox.fault({ operation: 'PayPackage', lose: true });
  await frontButton(page, 'Achită').dblclick();
  await phone.leaves('pay_ad');
  await expect.poll(async () => (await walletOf(sandbox)).balance).toBe(230);
  expect(await sandbox.log('PayPackage')).toHaveLength(1);
});

test('after a lost answer the app checks whether the payment was made before it can be repeated', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  const openPayment = async () => {
    await chooseInMenu({ page, phone }, 'publish', unpaidId);
    await expect(page.getByText('25 lei').last()).toBeVisible();
  };
  await signIn('ana');
  await openPayment();
  // the user has spent the money on another phone
  await setBalance(sandbox, 130);
  await frontButton(page, 'Achită').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(frontButton(page, 'Alimentează portofelul')).toBeVisible();
  await setBalance(sandbox, 35_000);
  // Without the entries of the refused attempt, the count of `PublishAd` below concerns the second
  // attempt alone.
  await sandbox.clearLog();
  await openPayment();

  // the check before the payment works; then the payment's answer and the first check of its result are lost
  await sandbox.fault({ operation: 'GetSmallAdsByIds', delayMs: 1 });
  // Faults of one operation are used up in the order in which they were set. The delay of 1 ms
  // above takes the turn of the check before the payment, so that the drop below meets the check
  // after it.
  await sandbox.fault({ operation: 'PublishAd', lose: true });
  await sandbox.fault({ operation: 'GetSmallAdsByIds', drop: true });
  await frontButton(page, 'Achită').click();
  await expect(page.getByTestId('loading-indicator').last()).toBeVisible();
  await phone.leaves('pay_ad');
  // 35,000 less one payment of 2,500; a repeated payment would leave 30,000.
  expect((await walletOf(sandbox)).balance).toBe(32_500);
  expect(await sandbox.log('PublishAd')).toHaveLength(1);
});

test('the payment of a package shows its current price', async ({ page, sandbox, phone, signIn }) => {
  await signIn('ana');
  await chooseInMenu({ page, phone }, 'packages', flatId);
  await page.getByRole('radio', { name: /^LITE, .*Chenar în liste, 49 lei$/ }).click();
  // The price doubles after the package was shown for 49 lei, so the payment must not take over
  // the price from the previous screen.
  await sandbox.setPrices({ factor: 2 });
  await page.getByTestId('simple-button').last().click();
  await expect(page.getByText('98 lei')).toBeVisible();
});

test('automatic republication is priced, edited, started and stopped', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  // Without an id this opens the menu of `ownId`, as the sent ids confirm below.
  const openSettings = () => chooseInMenu({ page, phone }, 'autorepublish');
  await openSettings();
  await expect(page.getByText('28 lei')).toBeVisible();
  await page.getByTestId('autorepublish-interval-select').click();
  await page.getByTestId('option-0').click();
  await page.getByTestId('select-option-accept-button').click();
  await page.getByTestId('autorepublish-time-picker').click();
  await page.locator('input[type=time]').fill('09:15');
  await frontButton(page, 'Gata').click();
  await page.getByTestId('autorepublish-all-days-button').click();
  // Four times on seven days make 28 publications, which is 4 lei for each.
  await expect(page.getByText('112 lei')).toBeVisible();
  await picture('week of publications');
  await page.getByTestId('autorepublish-continue-button').click();
  await expect(page.getByText('112 lei/săptămână')).toBeVisible();
  await picture('confirmed week');
  await page.getByTestId('autorepublish-pay-button').click();
  await expect(page.getByText('Republicarea automată a fost activată')).toBeVisible();

  const [sent] = await sandbox.log('StartAutoRepublishAds');
  expect(sent?.variables.input.ids).toEqual([ownId]);
  // The time that was typed in comes last, behind `20:00`: the times aren't sorted, and this
  // comparison depends on their order.
  expect(sent?.variables.input.autoRepublishSchedule.sunday).toEqual({
    enabled: true,
    times: ['08:00', '14:00', '20:00', '09:15'],
  });

  await frontButton(page, 'Vezi anunțul').click();
  await openSettings();
  await page.getByTestId('autorepublish-deactivate-button').click();
  await expect(page.getByText('Republicarea automată a fost dezactivată')).toBeVisible();
});

test('repeated quick presses buy nothing on the next screen', async ({ page, sandbox, phone, signIn }) => {
  // Presses a fixed point, like a finger that stays where it is while the next screen appears.
  // `target.click()` with its checks would be tied to the button.
  const pressOn = async (target: Locator) => {
    await expect(target).toBeEnabled();
    // A mouse click by coordinates doesn't wait for anything, so the button and the guard are
    // awaited here.
    await expect(page.getByTestId('press-guard').filter({ visible: true })).toHaveCount(0);
    const { x, y, width, height } = (await target.boundingBox())!;
    // Five presses of 100 ms take at least half a second, so the later ones can fall on the next
    // screen.
    await page.mouse.click(x + width / 2, y + height / 2, { clickCount: 5, delay: 100 });
  };
  await signIn('ana');
  await chooseInMenu({ page, phone }, 'autorepublish');
  await pressOn(page.getByTestId('autorepublish-continue-button'));
  await phone.arrivesAt('auto-republication-list');
  await chooseInMenu({ page, phone }, 'highlight', '90100097');
  await pressOn(page.getByTestId('highlight-activate-button'));
  await phone.arrivesAt('product-confirm');
  await sandbox.quiet();
  // The flows stop before their purchases, so neither operation may be in the log. Entries without
  // an operation get an empty name below and are passed over.
  const bought = ['StartAutoRepublishAds', 'BuyAdProduct'];
  expect((await sandbox.log()).filter(({ operation = '' }) => bought.includes(operation))).toEqual([]);
});

test('several adverts are republished with one payment, without the one that was removed', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await phone.open('my-ads-active');
  await chooseSeveral(page, 3);
  await chooseForSeveral(page, 'republish');
  await page.getByTestId('modal-close-button').last().click();
  // Each republication costs 5 lei: three make 15 here, and two make 10 after the removal.
  await expect(page.getByText('15 lei')).toBeVisible();
  await picture('republication of several adverts');
  // on a phone in landscape the button is below the screen
  await page.setViewportSize({ width: 667, height: 375 });
  await expect(page.getByTestId('republish-confirm-button')).not.toBeInViewport();
  // Sends the event straight to the button, which needn't be in view for that, whereas `click()`
  // would first check that it can be pressed.
  await page.getByTestId('adcard-delete').first().dispatchEvent('click');
  await expect(page.getByText('10 lei')).toBeVisible();

  await sandbox.fault({ operation: 'RepublishAds', lose: true });
  // This click scrolls to the button first, so it fails if the button can't be reached in
  // landscape.
  await page.getByTestId('republish-confirm-button').click();
  await expect(page.getByText('Anunțul a fost republicat')).toBeVisible();
  // 35,000 less twice 500, taken once although the answer was lost.
  expect((await walletOf(sandbox)).balance).toBe(34_000);
  const [sent] = await sandbox.log('RepublishAds');
  expect(sent?.variables.input.ids).toHaveLength(2);
});

test('a card stays in the list if deleting it fails', async ({ page, sandbox, phone, signIn }) => {
  const cards = page.getByRole('checkbox', { name: /\*{4}/ });
  // Both calls aim at the first card, which is also the selected one, as the failed deletion
  // leaves the order as it was.
  const remove = async () => {
    await page.getByRole('button', { name: 'Șterge' }).first().dispatchEvent('click');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
  };
  await signIn('ana');
  await phone.open('my-credit-cards');
  await cards.first().click();
  // The status is 200 and there are no errors: only the null result tells that nothing was
  // deleted, and the app must not take it for a success.
  await sandbox.fault({
    operation: 'deleteCardToken',
    status: 200,
    body: { data: { deleteCardToken: null } },
  });
  await remove();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(cards).toHaveCount(2);

  // Now the card is deleted and just the answer is lost, so the app has to show one card and no
  // error.
  await sandbox.fault({ operation: 'deleteCardToken', lose: true });
  await remove();
  await expect(cards).toHaveCount(1);
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // the selected card was deleted
  await expect(frontButton(page, 'Alimentează portofelul')).toBeDisabled();
});

test('automatic republication starts only for the adverts that its price includes', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  // lost and found things can't be republished automatically; this advert would otherwise have expired
  const now = Math.round(Date.now() / 1000);
  // Both times are in seconds, so the advert stays public for one more day.
  await sandbox.state({ adverts: { 90100142: { reseted: now, expire: now + 86_400 } } });
  await signIn('ana');
  await phone.open('my-ads-active');
  await page.getByTestId('settings_button').click();
  for (const name of [/Huawei P30/, /Găsit chei/, /HP Pavilion/])
    await page.getByRole('checkbox', { name }).filter({ visible: true }).click();
  await page.getByTestId('my-ads-multiaction-button').click();
  await page.getByTestId('multiaction-autorepublish').click();
  await page.getByTestId('autorepublish-interval-select').click();
  await page.getByTestId('option-0').click();
  await page.getByTestId('select-option-accept-button').click();
  // Three adverts are chosen, but 72 lei is the price of two, at 36 lei each.
  await expect(page.getByText('72 lei')).toBeVisible();
  await page.getByTestId('autorepublish-continue-button').click();
  await expect(
    page.getByText('Republicarea automată nu este disponibilă în această categorie'),
  ).toBeVisible();
  await picture('week of several adverts');

  // removes the first advert, from which the schedule was taken: the edited schedule stays
  await page
    .getByTestId('adcard-swipe-card-wrapper')
    .filter({ hasText: 'Huawei P30' })
    .getByTestId('adcard-delete')
    .dispatchEvent('click');
  await page.getByTestId('header.back_button').filter({ visible: true }).click();
  await expect(page.getByText('36 lei')).toBeVisible();
  await page.getByTestId('autorepublish-continue-button').click();
  await page.getByTestId('autorepublish-pay-button').click();
  await expect(page.getByText('Republicarea automată a fost activată')).toBeVisible();
  const [sent] = await sandbox.log('StartAutoRepublishAds');
  // One of the three adverts was removed and one isn't allowed in its category, which leaves one
  // to send.
  expect(sent?.variables.input.ids).toHaveLength(1);
});

test('a paid cadastral report can be downloaded after failed requests', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  // A locator searches anew at each use, so this one stands for whichever dialog is open at the
  // time.
  const dialog = page.getByRole('alertdialog');
  await signIn('ana');
  await phone.open('cadastral-buy', { id: flatId });
  // Creating the report fails once, yet the purchase has to end as paid.
  await sandbox.fault({ path: '/cadastr_create/', status: 500 });
  await frontButton(page, 'Cumpără raportul').click();
  await expect(page.getByText('Raportul a fost achitat')).toBeVisible();

  // The body isn't JSON, so the dialog is expected to name the status. The report stays ready, and
  // the same button works at the next press.
  await sandbox.fault({ path: '/cadastr_download/', status: 502, body: 'Bad gateway' });
  await frontButton(page, 'Descarcă PDF').click();
  await expect(dialog).toContainText('502');
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Raportul este gata')).toBeVisible();

  // Listens before the press, as a quick download would be missed otherwise.
  const download = page.waitForEvent('download');
  await frontButton(page, 'Descarcă PDF').click();
  expect((await download).suggestedFilename()).toMatch(/^report-\w+\.pdf$/);
  await expect(dialog).toContainText('Fișierul a fost salvat în');
  await dialog.getByRole('button', { name: 'Închide' }).click();

  // buys the report of another advert, and returns to the first one before the answer
  await sandbox.fault({ path: '/cadastr_payment', method: 'POST', delayMs: 3000 });
  await phone.open('cadastral-buy', { id: otherFlatId });
  await frontButton(page, 'Cumpără raportul').click();
  // Leaves while the second payment is held up for three seconds. Its late answer must not disturb
  // the first advert's screen; a dialog offers to open the other report instead.
  await page.getByTestId('header.back_button').last().click();
  await expect(page.getByText('Raportul a fost achitat'), 'the report of the first advert').toBeVisible();
  await dialog.getByRole('button', { name: 'Deschide' }).click();
  // The URL shows whose report is fetched: after `Deschide` it must be the second advert's.
  const otherDownload = page.waitForRequest(/cadastr_download/);
  await frontButton(page, 'Descarcă PDF').click();
  expect((await otherDownload).url()).toContain(`/ads/${otherFlatId}/`);
  // The two reports took 7,000 of 35,000, so the failed requests caused no further payment.
  expect((await walletOf(sandbox)).balance).toBe(28_000);
});
