import { expect } from '@playwright/test';
import { chooseInMenu, ownId } from '../../ownAdvert.ts';
import type { Sandbox } from '../../sandboxClient.ts';
import { walletOf } from '../../wallet.ts';
import { button, type Screen, type Walker } from './screen.ts';

/** Ana's: one without any service, one with a highlight, one with a label. */
const plainId = '90100097';
const highlightedId = '90100134';
const labelledId = '90100196';

/** Ana's subscription without advertising, cancelled, with so many days left. */
async function cancelAdFree(sandbox: Sandbox, days: number) {
  const { id } = await walletOf(sandbox);
  const now = Math.round(Date.now() / 1000);
  await sandbox.state({
    adFree: { [id]: { from: now - 86_400, until: now + days * 86_400, canceled: true } },
  });
}

const press =
  (testId: string) =>
  ({ page }: Walker) =>
    page.getByTestId(testId).last().click();

export const promotionScreens: Screen[] = [
  {
    name: 'offer of a booster',
    person: 'ana',
    act: ({ phone }) => phone.open('booster-preview', { adId: plainId }),
    success: (page) => page.getByTestId('booster-set-booster-preview'),
    requests: ['GetSmallAdsByIds'],
  },
  {
    name: 'booster settings',
    person: 'ana',
    act: (walker) => chooseInMenu(walker, 'booster'),
    success: (page) => page.getByTestId('booster-stop-booster'),
    requests: ['GetBoostersSettings', 'ProductInfo'],
  },
  {
    name: 'confirmation of a booster',
    person: 'ana',
    act: ({ phone }) =>
      phone.open('my-ad-booster-confirm', { adIds: [plainId], dailyLimit: 10, clickPrice: 1, period: 7 }),
    success: (page) => page.getByTestId('booster-confirm-button'),
    requests: ['GetSmallAdsByIds', 'GetUserWalletBalance'],
  },
  {
    name: 'confirmed booster',
    person: 'ana',
    arrive: async (walker) => {
      await chooseInMenu(walker, 'booster', plainId);
      await press('booster-save-booster-settings')(walker);
    },
    act: press('booster-confirm-button'),
    success: (page) => page.getByText('Boosterul a fost activat'),
    requests: ['UpsertBoosters'],
    once: true,
    isQueued: true,
  },
  {
    name: 'end of a booster',
    person: 'ana',
    arrive: (walker) => chooseInMenu(walker, 'booster'),
    act: press('booster-stop-booster'),
    success: (page) => page.getByText('Boosterul a fost oprit'),
    requests: ['StopBoosters'],
  },
  {
    name: 'highlight',
    person: 'ana',
    act: (walker) => chooseInMenu(walker, 'highlight', plainId),
    success: (page) => page.getByTestId('highlight-activate-button'),
    requests: ['GetAdProductSettings'],
  },
  {
    name: 'confirmation of a highlight',
    person: 'ana',
    act: ({ phone }) => phone.open('product-confirm', { adIds: [plainId], productId: 'any', duration: 3 }),
    success: (page) => page.getByTestId('confirm-product-activate-button'),
    requests: ['GetSmallAdsByIds', 'GetAdProductSettings'],
  },
  {
    name: 'confirmed highlight',
    person: 'ana',
    arrive: async (walker) => {
      await chooseInMenu(walker, 'highlight', plainId);
      await press('highlight-activate-button')(walker);
    },
    act: press('confirm-product-activate-button'),
    success: (page) => page.getByText('Evidențierea a fost activată'),
    requests: ['BuyAdProduct'],
    once: true,
    isQueued: true,
  },
  {
    name: 'end of a highlight',
    person: 'ana',
    arrive: async (walker) => {
      await chooseInMenu(walker, 'highlight', highlightedId);
      await press('highlight-deactivate-button')(walker);
    },
    act: press('highlight-deactivate-button'),
    success: (page) => page.getByText('Evidențierea a fost dezactivată'),
    requests: ['StopAdProduct'],
  },
  {
    name: 'labels',
    person: 'ana',
    act: (walker) => chooseInMenu(walker, 'label', plainId),
    success: (page) => page.getByTestId('label-activate-button'),
    requests: ['GetAdProductSettings'],
  },
  {
    name: 'another label',
    person: 'ana',
    arrive: async (walker) => {
      await chooseInMenu(walker, 'label', labelledId);
      await press('label-label-radio-button-0')(walker);
    },
    act: press('label-change-button'),
    success: (page) => page.getByText('Eticheta a fost schimbată'),
    requests: ['BuyAdProduct'],
    once: true,
    isQueued: true,
    end: ({ sandbox }) => sandbox.state({ adverts: { [labelledId]: { label: null } } }),
  },
  {
    name: 'wide card',
    person: 'ana',
    act: ({ phone }) => phone.open('wide-card', { id: ownId }),
    success: (page) => page.getByText('20 lei'),
    requests: [`/user/ads/${ownId}/product`],
  },
  {
    name: 'bought wide card',
    person: 'ana',
    arrive: ({ phone }) => phone.open('wide-card', { id: ownId }),
    act: ({ page }) => button(page, 'Activează').click(),
    success: (page) => page.getByText('Cardul extins a fost activat'),
    requests: [`/user/ads/${ownId}/product`],
    once: true,
    isQueued: true,
    isLongOnly: true,
  },
  {
    name: 'subscription without advertising',
    person: 'ana',
    act: ({ phone }) => phone.open('block-ads'),
    success: (page) => button(page, 'Activați'),
    requests: ['/user/third-party-adv'],
  },
  {
    name: 'bought subscription without advertising',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('block-ads');
      await button(page, 'Activați').click();
      await page.getByRole('checkbox').click();
    },
    act: ({ page }) => button(page, 'Achită').click(),
    success: (page) => page.getByText('Abonamentul „Fără publicitate” a fost actualizat'),
    requests: ['/user/third-party-adv'],
    once: true,
    isQueued: true,
    isLongOnly: true,
  },
  {
    name: 'resumed subscription without advertising',
    person: 'ana',
    arrive: async ({ page, phone, sandbox }) => {
      await cancelAdFree(sandbox, 10);
      await phone.open('block-ads');
      await expect(button(page, 'Reia')).toBeVisible();
    },
    act: ({ page }) => button(page, 'Reia').click(),
    success: (page) => page.getByText('Abonamentul „Fără publicitate” a fost actualizat'),
    // the purchase walks them
    requests: [],
    end: ({ sandbox }) => cancelAdFree(sandbox, -1),
  },
];
