/*
 * Checks that a payment goes through only at the price on the screen, and only while the advert
 * and the service can still be bought. The `sales` table tells how the screen of each kind is
 * opened, which button pays and what it costs. The tests open a screen from it, change the sandbox
 * behind the app's back and press the button. The order matters: a screen that opened after the
 * change would load the new state and have nothing to notice. Whether money has moved is read from
 * the sandbox's wallet and request log.
 */
import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';
import { productIds } from '../sandbox/catalogue/products.ts';
import { expect, type Fixtures, test } from './fixtures.ts';
import { chooseInMenu, ownId } from './ownAdvert.ts';
import { frontButton, leaveAndReturn } from './phone.ts';
import { walletOf } from './wallet.ts';

// `require`, since Playwright doesn't see the exports of the app's files when it imports them
const { paidKinds } = createRequire(import.meta.url)(
  '../src/paidServices/actionQueue/kindNames.ts',
) as typeof import('../src/paidServices/actionQueue/kindNames.ts');

/**
 * Comes from the app's own list, so a kind that is added there makes the `sales` record fail to
 * compile until it has an entry here.
 */
type PaidKind = (typeof paidKinds)[number];

/** Adverts of ana: one without paid services, a flat, and one that waits for its payment. */
const [plainId, flatId, unpaidId] = ['90100097', '90100179', '90100076'];

type Sale = {
  /** Opens the screen with the payment button. */
  open: (fixtures: Fixtures) => Promise<void>;
  /**
   * A locator rather than a click, since the tests also wait until the button is enabled, and
   * press it a second time after a price change.
   */
  pay: (page: Page) => ReturnType<Page['getByRole']>;
  /** The sum on the screen, and the sum after all prices have doubled. */
  sums: [string, string];
  /** The cents that the doubled payment takes from the wallet. */
  taken: number;
  /** For services that take money only later: the request that starts them. */
  begins?: { operation: string; input: Record<string, unknown> };
};

/**
 * Stands outside the table because two later tests open the same package screen directly.
 */
const openPackage = ({ phone }: Fixtures) =>
  phone.open('pay_ad', {
    adIds: [flatId],
    from: 'edit-packages',
    selectedPackage: { id: '5101', alias: 'PACKAGE_ALIAS_LITE' },
  });

/**
 * Takes the product first and returns the `open` function of a sale, so the table can keep one
 * function for each product. `product` is spread last, so its fields win over the ones before it.
 */
const openProduct =
  (productType: string, product: object) =>
  ({ phone }: Fixtures) =>
    phone.open('product-confirm', { adIds: [plainId], duration: 3, productType, ...product });

const payButton = (page: Page) => frontButton(page, 'Achită');
const confirmButton = (page: Page) => page.getByTestId('confirm-product-activate-button');

/** Every kind of payment. */
const sales: Record<PaidKind, Sale> = {
  publication: {
    open: ({ phone }) => phone.open('pay_ad', { adIds: [unpaidId] }),
    pay: payButton,
    sums: ['25 lei', '50 lei'],
    taken: 5000,
  },
  package: { open: openPackage, pay: payButton, sums: ['49 lei', '98 lei'], taken: 9800 },
  republication: {
    // The offer comes up over the confirmation screen and has to be closed before the payment
    // button can be pressed.
    open: async (fixtures) => {
      await chooseInMenu(fixtures, 'republish', plainId);
      // closes the offer of an automatic republication
      await fixtures.page.getByTestId('modal-close-button').last().click();
    },
    pay: (page) => page.getByTestId('republish-confirm-button'),
    sums: ['5 lei', '10 lei'],
    taken: 1000,
  },
  report: {
    open: ({ phone }) => phone.open('cadastral-buy', { id: flatId }),
    pay: (page) => frontButton(page, 'Cumpără raportul'),
    sums: ['35 MDL', '70 MDL'],
    taken: 7000,
  },
  booster: {
    // The screen takes lei but the request has cents: after the prices double, 10 lei become 10 ×
    // 2 × 100 = 2000 and 0.6 lei become 120. Starting a booster takes nothing from the wallet at
    // once, hence `taken: 0` and the check of the request instead.
    open: ({ phone }) =>
      phone.open('my-ad-booster-confirm', { adIds: [plainId], dailyLimit: 10, clickPrice: 0.6, period: 7 }),
    pay: (page) => page.getByTestId('booster-confirm-button'),
    sums: ['10.00 lei', '20.00 lei'],
    taken: 0,
    begins: { operation: 'UpsertBoosters', input: { dailyLimit: 2000, clickPrice: 120 } },
  },
  schedule: {
    open: ({ phone }) => phone.open('auto-republication-list', { business: true, adIds: [ownId] }),
    pay: (page) => page.getByTestId('autorepublish-pay-button'),
    sums: ['140 lei', '280 lei'],
    taken: 0,
    begins: { operation: 'StartAutoRepublishAds', input: { ids: [ownId] } },
  },
  label: {
    open: openProduct('AD_PRODUCT_TYPE_LABEL', { productId: productIds.label, labelId: 2 }),
    pay: confirmButton,
    sums: ['15 lei', '30 lei'],
    taken: 3000,
  },
  highlight: {
    open: openProduct('AD_PRODUCT_TYPE_LIST_HIGHLIGHTING', {
      productId: productIds.animationAndFrame,
      selectedProductAlias: 'animation_and_frame',
    }),
    pay: confirmButton,
    sums: ['30 lei', '60 lei'],
    taken: 6000,
  },
  wideCard: {
    open: ({ phone }) => phone.open('wide-card', { id: ownId }),
    pay: (page) => frontButton(page, 'Activează'),
    sums: ['20 lei', '40 lei'],
    taken: 4000,
  },
  adFree: {
    open: async ({ page, phone }) => {
      await phone.open('block-ads');
      await frontButton(page, 'Activați').click();
      await page.getByRole('checkbox').click();
    },
    pay: payButton,
    sums: ['49 MDL', '98 MDL'],
    taken: 9800,
  },
};

for (const kind of paidKinds)
  test(`a changed price is shown before the payment: ${kind}`, async ({
    page,
    sandbox,
    phone,
    signIn,
    picture,
  }) => {
    const { open, pay, sums, taken, begins } = sales[kind];
    // Locators search anew at each use, so the doubled sum can be prepared before it is on the
    // screen. `map` turns the pair into a plain array, which is why both need `!` below.
    const [shown, doubled] = sums.map((sum) => page.getByText(sum).filter({ visible: true }).last());
    await signIn('ana');
    const { balance } = await walletOf(sandbox);
    await open({ page, sandbox, phone, signIn, picture });
    await expect(shown!).toBeVisible();

    // Comes after the old sum has been seen, so the app holds the old price when the button is
    // pressed.
    await sandbox.setPrices({ factor: 2 });
    await pay(page).click();
    await expect(page.getByText('Prețul s-a schimbat')).toBeVisible();
    await picture(`new price ${kind}`);
    const dialog = page.getByRole('alertdialog');
    // The message comes in a dialog for some kinds and on the screen itself for others.
    // `isVisible` answers at once without waiting, so it may be asked only after the message has
    // appeared.
    if (await dialog.isVisible()) await dialog.getByRole('button').click();
    await expect(doubled!).toBeVisible();
    // The first press must only report the new price: no money is gone, and for the kinds with
    // `begins` no request was sent.
    expect((await walletOf(sandbox)).balance).toBe(balance);
    if (begins) expect(await sandbox.log(begins.operation)).toEqual([]);

    await pay(page).click();
    if (begins) {
      // The log is empty until the request arrives, hence the `?.` and the polling.
      await expect.poll(async () => (await sandbox.log(begins.operation))[0]?.isDone).toBe(true);
      expect((await sandbox.log(begins.operation))[0]?.variables.input).toMatchObject(begins.input);
    }
    // For example, a publication of 25 lei doubles to 50 lei, so the balance falls by 5000 cents.
    // With `taken: 0` it has to stay as it was.
    await expect.poll(async () => (await walletOf(sandbox)).balance).toBe(balance - taken);
  });

test('nothing begins for an advert that was hidden on another phone', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  const { balance } = await walletOf(sandbox);
  // Which advert each kind's screen is opened for in `sales`; the two have to agree, or the wrong
  // advert would be hidden.
  const hidden = {
    package: flatId,
    booster: plainId,
    schedule: ownId,
    republication: plainId,
    label: plainId,
    highlight: plainId,
  };
  for (const [kind, id] of Object.entries(hidden)) {
    const { open, pay } = sales[kind as PaidKind];
    await open({ page, sandbox, phone, signIn, picture });
    // An enabled button shows that the screen has loaded the advert while it was still public, so
    // the refusal can come only from the press.
    await expect(pay(page)).toBeEnabled();
    await sandbox.state({ adverts: { [id]: { state: 'AD_STATE_HIDDEN' } } });
    await pay(page).click();
    const refusal = page.getByText('Un anunț a fost ascuns între timp').filter({ visible: true });
    await expect(refusal).toBeVisible();
    const dialog = page.getByRole('alertdialog');
    if (await dialog.isVisible()) await dialog.getByRole('button').click();
    // Four of the six kinds use the same advert, so it has to be public again before the next
    // screen opens.
    await sandbox.state({ adverts: { [id]: { state: 'AD_STATE_PUBLIC' } } });
  }

  // a change of a running label is free, and refused for the same reason
  const label = { productId: productIds.label, labelId: 2, duration: 3, price: 1500 };
  // In seconds, and more than a day ahead, so the label can't run out during the test.
  const activeUntil = Math.round(Date.now() / 1000) + 100_000;
  await sandbox.state({ adverts: { [plainId]: { label: { ...label, activeUntil } } } });
  // the app still has the advert as hidden
  await phone.start();
  await chooseInMenu({ page, phone }, 'label', plainId);
  await page.getByTestId('label-label-radio-button-0').click();
  await sandbox.state({ adverts: { [plainId]: { state: 'AD_STATE_HIDDEN' } } });
  await page.getByTestId('label-change-button').click();
  await expect(page.getByRole('alert')).toContainText('Un anunț a fost ascuns între timp');
  // The hourly limit also stops a change of a label, so its message must not appear in place of
  // the real reason.
  await expect(page.getByText('doar o dată pe oră')).toBeHidden();

  // Covers all the refusals above at once: nothing was paid and none of these requests was sent.
  expect((await walletOf(sandbox)).balance).toBe(balance);
  for (const operation of ['UpsertBoosters', 'StartAutoRepublishAds', 'BuyAdProduct'])
    expect(await sandbox.log(operation)).toEqual([]);
});

test('a payment screen that is opened again for another advert pays for that one', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const fixtures = { page, sandbox, phone, signIn, picture };
  await signIn('ana');
  await sales.publication.open(fixtures);
  await expect(page.getByText('25 lei')).toBeVisible();
  // Opens the route `pay_ad` a second time, now with another advert and a package. The sum has to
  // go from 25 to 49 lei, and the request must name the second advert.
  await openPackage(fixtures);
  await expect(page.getByText('49 lei')).toBeVisible();
  await payButton(page).click();
  await expect.poll(async () => (await sandbox.log('StartPackage'))[0]?.isDone).toBe(true);
  expect((await sandbox.log('StartPackage'))[0]?.variables.input.adId).toBe(flatId);
});

test('a payment stops if the service is no longer sold or was bought on another phone', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const fixtures = { page, sandbox, phone, signIn, picture };
  const dialog = page.getByRole('alertdialog');
  const running = { state: 'AD_PRODUCT_STATE_ACTIVE', startedAt: Math.round(Date.now() / 1000) };
  await signIn('ana');
  const { balance } = await walletOf(sandbox);

  const turbo = { alias: 'PACKAGE_ALIAS_TURBO', renewAutomatically: false, ...running };
  // The app has to notice the foreign purchase both when the seller pays and when they merely come
  // back to the app. Each round removes the package again, so that the next one starts with a
  // screen that can pay.
  for (const goOn of [() => payButton(page).click(), () => leaveAndReturn(page)]) {
    await openPackage(fixtures);
    await expect(payButton(page)).toBeEnabled();
    await sandbox.state({ adverts: { [flatId]: { package: turbo } } });
    await goOn();
    await expect(dialog).toContainText('Pachetul de promovare Turbo este activ');
    await dialog.getByRole('button').click();
    await phone.leaves('pay_ad');
    await sandbox.state({ adverts: { [flatId]: { package: null } } });
  }

  await openPackage(fixtures);
  await expect(payButton(page)).toBeEnabled();
  await sandbox.setPrices({ offSale: ['PACKAGE_ALIAS_LITE'] });
  await payButton(page).click();
  await expect(dialog).toContainText('Serviciu indisponibil');
  await dialog.getByRole('button').click();
  // Unlike after a package bought elsewhere, the screen stays open here, but its button can't be
  // pressed any more.
  await expect(payButton(page)).toBeDisabled();

  await sales.highlight.open(fixtures);
  await expect(confirmButton(page)).toBeEnabled();
  // A running Turbo package already counts as highlighting, so the separate highlight is refused
  // although the advert has none of its own.
  await sandbox.state({ adverts: { [plainId]: { package: turbo } } });
  await confirmButton(page).click();
  await expect(page.getByText('Pentru anunț este deja activată evidențierea')).toBeVisible();
  expect((await walletOf(sandbox)).balance).toBe(balance);
});
