import type { Page } from '@playwright/test';
import { chooseInMenu } from '../../ownAdvert.ts';
import { button, type Screen, type Walker } from './screen.ts';

/** Ana's: one that waits for its payment, one that is republished by itself, a flat. */
const unpaidId = '90100076';
const scheduledId = '90100097';
const flatId = '90100179';

async function openRepublication(walker: Walker) {
  await chooseInMenu(walker, 'republish');
  // automatic republication is offered first
  await walker.page.getByTestId('modal-close-button').last().click();
}

async function choosePackage(walker: Walker) {
  await chooseInMenu(walker, 'packages', flatId);
  await walker.page.getByTestId('package-plus').last().click();
}

const openPackagePayment = ({ page }: Walker) => page.getByTestId('simple-button').last().click();

const card = (page: Page) => page.getByRole('checkbox', { name: /1881$/ });

/** Of two own adverts that were chosen in their list. */
async function republishSeveral({ page, phone }: Walker) {
  await phone.open('my-ads-active');
  await page.getByTestId('settings_button').click();
  const boxes = page.getByTestId('select_item_button').filter({ visible: true });
  for (const row of [0, 1]) await boxes.nth(row).click();
  await page.getByTestId('my-ads-multiaction-button').click();
  await page.getByTestId('multiaction-republish').click();
  await page.getByTestId('modal-close-button').last().click();
}

export const paymentsScreens: Screen[] = [
  {
    name: 'payment',
    person: 'ana',
    act: (walker) => chooseInMenu(walker, 'publish', unpaidId),
    success: (page) => page.getByRole('button', { name: 'Achită', exact: true, disabled: false }),
    requests: ['ProductInfo', 'GetUserWalletBalance'],
    extras: ['OwnProfile'],
  },
  {
    name: 'payment of an advert',
    person: 'ana',
    arrive: (walker) => chooseInMenu(walker, 'publish', unpaidId),
    act: ({ page }) => button(page, 'Achită').click(),
    success: (page) => page.getByText('Anunțul a fost publicat pe Tavlo'),
    requests: ['PublishAd'],
    once: true,
    isQueued: true,
    extras: ['Advert', 'CabinetAds'],
  },
  {
    name: 'republication',
    person: 'ana',
    arrive: openRepublication,
    act: ({ page }) => page.getByTestId('republish-confirm-button').click(),
    success: (page) => page.getByText('Anunțul a fost republicat'),
    requests: ['RepublishAd'],
    once: true,
    isQueued: true,
  },
  {
    name: 'price of a package',
    person: 'ana',
    arrive: choosePackage,
    act: openPackagePayment,
    success: (page) => page.getByRole('button', { name: 'Achită', exact: true, disabled: false }),
    requests: ['GetPackages'],
  },
  {
    name: 'package',
    person: 'ana',
    arrive: async (walker) => {
      await choosePackage(walker);
      await openPackagePayment(walker);
      await button(walker.page, 'Achită').last().waitFor();
    },
    act: ({ page }) => button(page, 'Achită').last().click(),
    success: (page) => page.getByText(/Pachetul de promovare a fost activat/),
    requests: ['StartPackage'],
    once: true,
    isQueued: true,
  },
  {
    name: 'prices of several republications',
    person: 'ana',
    act: republishSeveral,
    success: (page) => page.getByText('10 lei'),
    requests: ['MultiProductsInfo'],
  },
  {
    name: 'several republications',
    person: 'ana',
    arrive: republishSeveral,
    act: ({ page }) => page.getByTestId('republish-confirm-button').click(),
    success: (page) => page.getByText('Anunțul a fost republicat'),
    requests: ['RepublishAds'],
    once: true,
    isQueued: true,
  },
  {
    name: 'week of republications',
    person: 'ana',
    arrive: async (walker) => {
      await chooseInMenu(walker, 'autorepublish');
      await walker.page.getByTestId('autorepublish-continue-button').click();
    },
    act: ({ page }) => page.getByTestId('autorepublish-pay-button').click(),
    success: (page) => page.getByText('Republicarea automată a fost activată'),
    requests: ['StartAutoRepublishAds'],
    once: true,
    isQueued: true,
  },
  {
    name: 'end of automatic republication',
    person: 'ana',
    arrive: (walker) => chooseInMenu(walker, 'autorepublish', scheduledId),
    act: ({ page }) => page.getByTestId('autorepublish-deactivate-button').click(),
    success: (page) => page.getByText('Republicarea automată a fost dezactivată'),
    requests: ['StopAutoRepublishAds'],
  },
  {
    name: 'saved cards',
    person: 'ana',
    act: ({ phone }) => phone.open('my-credit-cards'),
    success: card,
    requests: ['getPaymentTokens'],
  },
  {
    name: 'deletion of a card',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('my-credit-cards');
      await card(page).waitFor();
    },
    act: async ({ page }) => {
      await page.getByRole('button', { name: /^Șterge: .* 1881$/ }).dispatchEvent('click');
      await button(page, 'Ok').click();
    },
    success: (page) => page.locator('#root', { hasNot: card(page) }),
    requests: ['deleteCardToken'],
    extras: ['getPaymentTokens'],
  },
  {
    name: 'top-up',
    person: 'ana',
    act: ({ phone }) => phone.open('credit-card-replenishment'),
    success: (page) => page.getByText('350,00 MDL'),
    requests: ['/wallet/cash'],
  },
  {
    name: 'cadastral report',
    person: 'ana',
    arrive: ({ phone }) => phone.open('cadastral-buy', { id: flatId }),
    act: ({ page }) => button(page, 'Cumpără raportul').click(),
    // without an answer nobody knows which report it was
    success: (page) => page.getByText(/Raportul a fost achitat|nu plătiți încă o dată/).first(),
    requests: ['/cadastr_payment'],
    once: true,
    isQueued: true,
    extras: ['/cadastr_create/'],
  },
];
