/*
 * Covers what ana pays for, or sees a price for: publication, republication, packages, cards, the
 * wallet and a cadastral report. Many actions come in pairs, where one entry tests the loading of
 * a price and another the payment itself. The helpers hold the shared steps, so the same function
 * can be act in the first entry and prepare in the second. Payments carry once and isQueued, since
 * repeating them would charge again and the app remembers them while they are pending.
 */
import type { Page } from '@playwright/test';
import type { Fixtures } from '../../fixtures.ts';
import { chooseInMenu } from '../../ownAdvert.ts';
import { button } from '../../phone.ts';
import type { Screen } from './screen.ts';

/** Adverts of ana: one that waits for its payment, one that is republished automatically, and a flat. */
const unpaidId = '90100076';
const scheduledId = '90100097';
const flatId = '90100179';

async function openRepublication(fixtures: Fixtures) {
  await chooseInMenu(fixtures, 'republish');
  // closes the offer of an automatic republication
  await fixtures.page.getByTestId('modal-close-button').last().click();
}

/**
 * Stops with the package chosen and its payment not yet open. Opening the payment is a separate
 * step, because it is the main action of one entry and only preparation in the other.
 */
async function choosePackage(fixtures: Fixtures) {
  await chooseInMenu(fixtures, 'packages', flatId);
  await fixtures.page.getByTestId('package-plus').last().click();
}

const openPackagePayment = ({ page }: Fixtures) => page.getByTestId('simple-button').last().click();

/**
 * The name has to end in 1881. The role matters as well: the button that deletes this card has the
 * same ending, but it is not a checkbox.
 */
const card = (page: Page) => page.getByRole('checkbox', { name: /1881$/ });

/** Selects two adverts in the list and opens their republication. */
async function republishSeveral({ page, phone }: Fixtures) {
  await phone.open('my-ads-active');
  await page.getByTestId('settings_button').click();
  // Leaves out hidden copies of the boxes, so that rows 0 and 1 are the first two that the user
  // can see.
  const boxes = page.getByTestId('select_item_button').filter({ visible: true });
  // The clicks run one after the other, which a forEach with an async callback would not ensure.
  for (const row of [0, 1]) await boxes.nth(row).click();
  await page.getByTestId('my-ads-multiaction-button').click();
  await page.getByTestId('multiaction-republish').click();
  // Closes the modal that covers the confirmation, as is done for a single advert.
  await page.getByTestId('modal-close-button').last().click();
}

export const paymentsScreens: Screen[] = [
  {
    name: 'price of a publication',
    user: 'ana',
    act: (fixtures) => chooseInMenu(fixtures, 'publish', unpaidId),
    // A disabled button doesn't count as success: the user must be able to pay, which takes both
    // the price and the balance of the wallet.
    success: (page) => page.getByRole('button', { name: 'Achită', exact: true, disabled: false }),
    requests: ['ProductInfo', 'GetUserWalletBalance'],
    optionalRequests: ['OwnProfile'],
  },
  {
    name: 'paying for a publication',
    user: 'ana',
    prepare: (fixtures) => chooseInMenu(fixtures, 'publish', unpaidId),
    act: ({ page }) => button(page, 'Achită').click(),
    success: (page) => page.getByText('Anunțul a fost publicat pe Tavlo'),
    requests: ['PublishAd'],
    once: true,
    isQueued: true,
    optionalRequests: ['Advert', 'CabinetAds'],
  },
  {
    name: 'republishing an advert',
    user: 'ana',
    prepare: openRepublication,
    act: ({ page }) => page.getByTestId('republish-confirm-button').click(),
    success: (page) => page.getByText('Anunțul a fost republicat'),
    requests: ['RepublishAd'],
    once: true,
    isQueued: true,
  },
  {
    name: 'price of a package',
    user: 'ana',
    prepare: choosePackage,
    act: openPackagePayment,
    success: (page) => page.getByRole('button', { name: 'Achită', exact: true, disabled: false }),
    requests: ['GetPackages'],
  },
  {
    name: 'buying a package',
    user: 'ana',
    // Goes all the way to the payment, so that StartPackage is the only request the main action
    // needs.
    prepare: async (fixtures) => {
      await choosePackage(fixtures);
      await openPackagePayment(fixtures);
      // Waits until the price has loaded; otherwise act could begin while the page of the payment
      // is still being filled.
      await button(fixtures.page, 'Achită').last().waitFor();
    },
    act: ({ page }) => button(page, 'Achită').last().click(),
    success: (page) => page.getByText(/Pachetul de promovare a fost activat/),
    requests: ['StartPackage'],
    once: true,
    isQueued: true,
  },
  {
    name: 'price of republishing several adverts',
    user: 'ana',
    act: republishSeveral,
    // The price itself is the sign of success, as the page could open without one.
    success: (page) => page.getByText('10 lei'),
    requests: ['MultiProductsInfo'],
  },
  {
    name: 'republishing several adverts',
    user: 'ana',
    prepare: republishSeveral,
    act: ({ page }) => page.getByTestId('republish-confirm-button').click(),
    success: (page) => page.getByText('Anunțul a fost republicat'),
    requests: ['RepublishAds'],
    once: true,
    isQueued: true,
  },
  {
    name: 'starting automatic republication',
    user: 'ana',
    prepare: async (fixtures) => {
      await chooseInMenu(fixtures, 'autorepublish');
      await fixtures.page.getByTestId('autorepublish-continue-button').click();
    },
    act: ({ page }) => page.getByTestId('autorepublish-pay-button').click(),
    success: (page) => page.getByText('Republicarea automată a fost activată'),
    requests: ['StartAutoRepublishAds'],
    once: true,
    isQueued: true,
  },
  {
    name: 'stopping automatic republication',
    user: 'ana',
    // Needs an advert whose automatic republication already runs, because the button to deactivate
    // it is expected right after the menu.
    prepare: (fixtures) => chooseInMenu(fixtures, 'autorepublish', scheduledId),
    act: ({ page }) => page.getByTestId('autorepublish-deactivate-button').click(),
    success: (page) => page.getByText('Republicarea automată a fost dezactivată'),
    requests: ['StopAutoRepublishAds'],
  },
  {
    name: 'saved cards',
    user: 'ana',
    act: ({ phone }) => phone.open('my-credit-cards'),
    success: card,
    requests: ['getPaymentTokens'],
  },
  {
    name: 'deleting a card',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('my-credit-cards');
      // Success means that the card is absent, which is also true of a list that has not loaded.
      // The card must therefore be seen before it is deleted.
      await card(page).waitFor();
    },
    act: async ({ page }) => {
      // Sends the event straight to the element, without Playwright's checks that it is visible
      // and not covered. The pattern ties the button to the card ending in 1881.
      await page.getByRole('button', { name: /^Șterge: .* 1881$/ }).dispatchEvent('click');
      await button(page, 'Ok').click();
    },
    // Success has to be a locator of something visible, so the absence of the card is expressed as
    // a root element that doesn't contain it.
    success: (page) => page.locator('#root', { hasNot: card(page) }),
    requests: ['deleteCardToken'],
    optionalRequests: ['getPaymentTokens'],
  },
  {
    name: 'form to top up the wallet',
    user: 'ana',
    act: ({ phone }) => phone.open('credit-card-replenishment'),
    success: (page) => page.getByText('350,00 MDL'),
    requests: ['/wallet/cash'],
  },
  {
    name: 'buying a cadastral report',
    user: 'ana',
    prepare: ({ phone }) => phone.open('cadastral-buy', { id: flatId }),
    act: ({ page }) => button(page, 'Cumpără raportul').click(),
    // without an answer the app doesn't know the report's id
    success: (page) => page.getByText(/Raportul a fost achitat|nu plătiți încă o dată/).first(),
    requests: ['/cadastr_payment'],
    once: true,
    isQueued: true,
    optionalRequests: ['/cadastr_create/'],
  },
];
