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

/** An empty answer reads as an empty wallet, which only another opening asks about. */
async function openAnew({ page, phone }: Walker, route: string) {
  await page.goBack();
  await phone.leaves(route);
  await phone.open(route);
}

export const paymentsScreens: Screen[] = [
  {
    name: 'payment',
    person: 'ana',
    act: (walker) => chooseInMenu(walker, 'publish', unpaidId),
    success: (page) => page.getByRole('button', { name: 'Achită', exact: true, disabled: false }),
    requests: ['ProductInfo', 'GetUserWalletBalance'],
  },
  {
    name: 'payment of an advert',
    person: 'ana',
    arrive: (walker) => chooseInMenu(walker, 'publish', unpaidId),
    act: ({ page }) => button(page, 'Achită').click(),
    success: (page) => page.getByText('Anunțul a fost publicat pe Tavlo'),
    requests: ['PublishAd'],
  },
  {
    name: 'republication',
    person: 'ana',
    arrive: openRepublication,
    act: ({ page }) => page.getByTestId('republish-confirm-button').click(),
    success: (page) => page.getByText('Anunțul a fost republicat'),
    requests: ['RepublishAd'],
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
    again: (walker) => openAnew(walker, 'my-credit-cards'),
    success: (page) => page.getByRole('checkbox', { name: /1881$/ }),
    requests: ['getPaymentTokens'],
  },
  {
    name: 'top-up',
    person: 'ana',
    act: ({ phone }) => phone.open('credit-card-replenishment'),
    again: (walker) => openAnew(walker, 'credit-card-replenishment'),
    success: (page) => page.getByText('350,00 MDL'),
    requests: ['/wallet/cash'],
  },
  {
    name: 'cadastral report',
    person: 'ana',
    arrive: ({ phone }) => phone.open('cadastral-buy', { id: flatId }),
    act: ({ page }) => button(page, 'Cumpără raportul').click(),
    success: (page) => page.getByText('Raportul a fost achitat'),
    requests: ['/cadastr_payment'],
    extras: ['/cadastr_create/'],
  },
];
