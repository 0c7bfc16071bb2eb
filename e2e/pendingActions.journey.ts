/*
 * Checks that actions on one advert don't spoil each other when their requests overlap or their
 * answers are late or lost. The tests slow down an operation through a fault of the sandbox, start
 * another action while it is pending, and then compare the sandbox's advert, wallet or log. The
 * helpers that save and buy return right after their last press, which is what lets actions
 * overlap. Where a late answer could still undo a result, the test reads it after `quiet()`.
 */
import type { Page } from '@playwright/test';
import { productIds } from '../sandbox/catalogue/products.ts';
import { formOf } from './adForm.ts';
import { expect, test } from './fixtures.ts';
import { chooseInMenu, ownId } from './ownAdvert.ts';
import type { Phone } from './phone.ts';
import { frontButton } from './phone.ts';
import type { Sandbox } from './sandboxClient.ts';
import { setBalance, walletOf } from './wallet.ts';

/** Delay of slow services in ms. */
const LATE = 3000;

/** A public advert of ana without a package. */
const flatId = '90100179';

/**
 * In hundredths of a leu. `spent` subtracts from it, so a test has to set this balance before it
 * asks for the amount.
 */
const BALANCE = 35_000;

/**
 * An empty change reads the sandbox's state without altering it.
 */
const advertOf = async (sandbox: Sandbox, id = ownId) => (await sandbox.state({})).adverts[id];

const spent = async (sandbox: Sandbox) => BALANCE - (await walletOf(sandbox)).balance;

/** Fills in the form of a new flat and chooses LITE. */
async function beginWithLite(page: Page) {
  const form = formOf(page);
  await form.begin('270', '1404');
  await form.fill('Suprafața totală', '54');
  await form.fill('Preț', '85000');
  await form.chooseTown();
  await page.getByTestId('package-lite').click();
  await form.agree();
}

/** Saves the flat, up to its payment. Resolves to its id. */
async function createWithLite(page: Page, phone: Phone, sandbox: Sandbox) {
  await beginWithLite(page);
  await formOf(page).send();
  await phone.arrivesAt('pay_ad');
  await expect(frontButton(page, 'Achită')).toBeVisible();
  const { adverts } = await sandbox.state({});
  // Takes the highest id for the newest advert. The sort compares text, which agrees with the
  // numerical order while the ids have the same length.
  return Object.keys(adverts).sort().at(-1)!;
}

/**
 * Doesn't wait for the answer; a caller that needs the save finished has to check that itself.
 */
async function savePrice(page: Page, phone: Phone, id: string, price: string) {
  await chooseInMenu({ page, phone }, 'edit', id);
  await formOf(page).fill('Preț', price);
  await formOf(page).send();
}

async function buyPackage(page: Page, phone: Phone, id: string, name: string) {
  await chooseInMenu({ page, phone }, 'packages', id);
  await page.getByTestId(`package-${name}`).filter({ visible: true }).click();
  await page.getByTestId('simple-button').last().click();
  await phone.arrivesAt('pay_ad');
  await frontButton(page, 'Achită').click();
}

/** Checks that the package is paid once, and still there when all requests are answered. */
async function buyPlusForFlat(page: Page, phone: Phone, sandbox: Sandbox) {
  await buyPackage(page, phone, flatId, 'plus');
  await expect.poll(() => spent(sandbox)).toBe(9900);
  // The money is taken before a delayed save or stop has taken effect, so the package is checked
  // again when nothing is pending.
  await sandbox.quiet();
  expect((await advertOf(sandbox, flatId)).package).toMatchObject({
    alias: 'PACKAGE_ALIAS_PLUS',
    state: 'AD_PRODUCT_STATE_ACTIVE',
  });
}

test('saving an advert during the payment of its package keeps the package', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  await signIn('ana');
  await setBalance(sandbox, BALANCE);
  const id = await createWithLite(page, phone, sandbox);
  // The save falls into the three seconds of the payment. A `StopPackage` sent for the package
  // that still looks unpaid could end it after it was paid, so none may be in the log.
  await sandbox.fault({ operation: 'PayPackage', delayMs: LATE });
  await sandbox.fault({ operation: 'StopPackage', delayMs: LATE });
  await frontButton(page, 'Achită').click();
  await savePrice(page, phone, id, '84000');
  await phone.leaves('ad-form-all-steps');
  await sandbox.quiet();
  expect(await advertOf(sandbox, id)).toMatchObject({
    features: { 2: { value: 84000 } },
    package: { alias: 'PACKAGE_ALIAS_LITE', state: 'AD_PRODUCT_STATE_ACTIVE' },
  });
  expect(await spent(sandbox)).toBe(4900);
  expect(await sandbox.log('StopPackage')).toHaveLength(0);
});

test('the purchase of a package waits until an earlier save has removed the unpaid one', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  await signIn('ana');
  await setBalance(sandbox, BALANCE);
  const unpaid = { alias: 'PACKAGE_ALIAS_LITE', state: 'AD_PRODUCT_STATE_UNPAID', startedAt: 1 };
  // Puts the unpaid package on the advert directly, so that the save has one to remove.
  await sandbox.state({ adverts: { [flatId]: { package: unpaid } } });
  await sandbox.fault({ operation: 'StopPackage', delayMs: LATE });
  await savePrice(page, phone, flatId, '84000');
  // Goes on once the stop has reached the sandbox, where it is still delayed. A purchase that
  // didn't wait could be paid first and then ended by this stop.
  await expect.poll(() => sandbox.log('StopPackage')).toHaveLength(1);
  await buyPlusForFlat(page, phone, sandbox);
});

test('a slow save does not replace a paid package by an unpaid one', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  await signIn('ana');
  await setBalance(sandbox, BALANCE);
  await chooseInMenu({ page, phone }, 'edit', flatId);
  await page.getByTestId('package-lite').click();
  await sandbox.fault({ operation: 'UpsertAd', delayMs: LATE });
  await formOf(page).send();
  // The save with LITE is under way but delayed. PLUS is bought meanwhile and must survive when
  // the save takes effect.
  await expect.poll(() => sandbox.log('UpsertAd')).toHaveLength(1);
  await buyPlusForFlat(page, phone, sandbox);
});

test('a package that goes off sale while its form is open is named, and nothing is paid', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await setBalance(sandbox, BALANCE);
  await beginWithLite(page);
  // LITE was on sale when it was chosen, so the open form still contains it when it is sent.
  await sandbox.setPrices({ offSale: ['PACKAGE_ALIAS_LITE'] });
  await formOf(page).send();
  await expect(page.getByRole('alertdialog')).toContainText('Anunțul a fost salvat fără el');
  await picture('package off sale');
  await page.getByRole('alertdialog').getByRole('button').click();
  await phone.leaves('ad-form-all-steps');
  expect(await spent(sandbox)).toBe(0);
});

test('a restarted app tells that an advert was not hidden, as its turn had not come', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  await signIn('ana');
  await phone.open('product-confirm', {
    adIds: [ownId],
    duration: 3,
    productType: 'AD_PRODUCT_TYPE_LABEL',
    productId: productIds.label,
    labelId: 2,
  });
  // The purchase stays pending for six seconds, so the hiding has to wait behind it and isn't sent
  // before the restart.
  await sandbox.fault({ operation: 'BuyAdProduct', delayMs: 2 * LATE });
  await page.getByTestId('confirm-product-activate-button').click();
  await chooseInMenu({ page, phone }, 'hide-ad');
  await page.getByTestId('modal-activate-button').click();
  await phone.start();
  await expect(page.getByRole('alertdialog', { name: 'Nu s-a putut ascunde' })).toBeVisible();
  expect(await sandbox.log('HideAds')).toEqual([]);
});

test('an advert that is hidden during its republication stays hidden', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  await signIn('ana');
  await setBalance(sandbox, BALANCE);
  await chooseInMenu({ page, phone }, 'republish');
  await page.getByTestId('modal-close-button').last().click();
  await sandbox.fault({ operation: 'RepublishAd', delayMs: LATE });
  await page.getByTestId('republish-confirm-button').click();
  await chooseInMenu({ page, phone }, 'hide-ad');
  await page.getByTestId('modal-activate-button').click();
  // Being hidden once isn't enough: a republication that takes effect later could make the advert
  // public again, hence the second look after `quiet()`.
  await expect.poll(async () => (await advertOf(sandbox)).state).toBe('AD_STATE_HIDDEN');
  await sandbox.quiet();
  expect((await advertOf(sandbox)).state).toBe('AD_STATE_HIDDEN');
  expect(await spent(sandbox)).toBe(500);
});

test('nothing is sold for an advert that is being deleted', async ({ page, sandbox, phone, signIn }) => {
  await signIn('ana');
  await setBalance(sandbox, BALANCE);
  await sandbox.fault({ operation: 'DeleteAds', delayMs: 2 * LATE });
  await chooseInMenu({ page, phone }, 'delete');
  await page.getByTestId('modal-activate-button').click();
  await expect.poll(() => sandbox.log('DeleteAds')).toHaveLength(1);
  await phone.open('labels', { id: ownId });
  await page.getByTestId('label-label-radio-button-1').click();
  await expect(page.getByTestId('label-activate-button')).toBeDisabled();
  // `click()` waits until the button is enabled, so the press comes after the disabled state seen
  // above. It has to end in a message and not in a sale.
  await page.getByTestId('label-activate-button').click();
  await expect(page.getByRole('alert').last()).toContainText('Un astfel de anunț nu există');
  expect((await advertOf(sandbox)).state).toBe('AD_STATE_REMOVED');
  expect(await spent(sandbox)).toBe(0);
});

test.describe('with a short time-out', () => {
  // The delay of 6000 ms below is longer than this limit, so that answer comes too late for the
  // app.
  test.use({ appSettings: { REQUEST_LIMIT: '5000' } });

  test('a saved advert is reported as saved, even if the answer is lost or later than the time-out', async ({
    page,
    sandbox,
    phone,
    signIn,
  }) => {
    const saved = page.getByText('Anunțul a fost modificat').filter({ visible: true });
    await signIn('ana');
    // Keys that look like integers are visited in ascending order, so 83000 with the late answer
    // comes first and 84000 with the lost one second.
    for (const [price, fault] of Object.entries({ 84000: { lose: true }, 83000: { delayMs: 6000 } })) {
      await sandbox.fault({ operation: 'UpsertAd', ...fault });
      await savePrice(page, phone, flatId, price);
      await expect(saved.last()).toBeVisible();
      expect((await advertOf(sandbox, flatId)).features[2].value).toBe(Number(price));
    }
    // One request for each save: after a missing answer the app must not send the advert again.
    expect(await sandbox.log('UpsertAd')).toHaveLength(2);

    // This request fails without saving, so an error is right here. The form stays open, and the
    // next save is sent from it.
    await sandbox.fault({ operation: 'UpsertAd', drop: true });
    await savePrice(page, phone, flatId, '82000');
    await expect(page.getByText('Controlați accesul la internet')).toBeVisible();

    await page.getByTestId('package-lite').click();
    await sandbox.setPrices({ offSale: ['PACKAGE_ALIAS_LITE'] });
    // Two troubles at once: the package is off sale and the answer is lost. The message must still
    // say that the advert was saved without it.
    await sandbox.fault({ operation: 'UpsertAd', lose: true });
    await formOf(page).send();
    await expect(page.getByRole('alertdialog')).toContainText('Anunțul a fost salvat fără el');
  });
});
