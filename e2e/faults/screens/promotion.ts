/*
 * Covers the paid promotion of ana's adverts (boosters, highlights, labels, wide cards) and the
 * subscription without advertising. Entries for prices open a page and wait for the button or the
 * sum that depends on the loaded data, while entries for purchases go through those pages in
 * prepare and press the last button in act. The adverts are chosen by their state: a plain one for
 * buying, and ones with a running service for stopping or changing it. Where a state can't be
 * reached by tapping, the sandbox sets it directly.
 */
import { expect } from '@playwright/test';
import type { Fixtures } from '../../fixtures.ts';
import { chooseInMenu, ownId } from '../../ownAdvert.ts';
import { button } from '../../phone.ts';
import type { Sandbox } from '../../sandboxClient.ts';
import { walletOf } from '../../wallet.ts';
import type { Screen } from './screen.ts';

/** Adverts of ana: one without paid services, one with a highlight, one with a label. */
const plainId = '90100097';
const highlightedId = '90100134';
const labelledId = '90100196';

/** Gives ana a cancelled subscription without advertising that has this many days left. */
async function cancelAdFree(sandbox: Sandbox, days: number) {
  // The state of the subscription is stored under the id that comes with the wallet, so that id
  // has to be fetched first.
  const { id } = await walletOf(sandbox);
  // Date.now() counts milliseconds and the state uses seconds. With 10 days, until is now +
  // 864,000. With -1 it is now - 86,400, the same moment as from, so the subscription has already
  // ended.
  const now = Math.round(Date.now() / 1000);
  await sandbox.state({
    adFree: { [id]: { from: now - 86_400, until: now + days * 86_400, canceled: true } },
  });
}

/**
 * Returns a function of the fixtures, so that press('...') can be given to act as it is. Inside a
 * prepare it has to be called a second time, with the fixtures, or nothing is pressed.
 */
const press =
  (testId: string) =>
  ({ page }: Fixtures) =>
    page.getByTestId(testId).last().click();

export const promotionScreens: Screen[] = [
  {
    name: 'offer of a booster',
    user: 'ana',
    act: ({ phone }) => phone.open('booster-preview', { adId: plainId }),
    success: (page) => page.getByTestId('booster-set-booster-preview'),
    requests: ['GetSmallAdsByIds'],
  },
  {
    name: 'booster settings',
    user: 'ana',
    act: (fixtures) => chooseInMenu(fixtures, 'booster'),
    // The button that stops a booster appears for an advert whose booster is running, so this
    // entry can't use the plain advert.
    success: (page) => page.getByTestId('booster-stop-booster'),
    requests: ['GetBoostersSettings', 'ProductInfo'],
  },
  {
    name: 'price of a booster',
    user: 'ana',
    // The choices that a user makes in the settings are passed as route parameters, which tests
    // this page without the settings screen before it.
    act: ({ phone }) =>
      phone.open('my-ad-booster-confirm', { adIds: [plainId], dailyLimit: 10, clickPrice: 1, period: 7 }),
    success: (page) => page.getByTestId('booster-confirm-button'),
    requests: ['GetSmallAdsByIds', 'GetUserWalletBalance'],
  },
  {
    name: 'starting a booster',
    user: 'ana',
    // Saving the settings leads to the confirmation but starts nothing yet; UpsertBoosters belongs
    // to the confirm button in act.
    prepare: async (fixtures) => {
      await chooseInMenu(fixtures, 'booster', plainId);
      await press('booster-save-booster-settings')(fixtures);
    },
    act: press('booster-confirm-button'),
    success: (page) => page.getByText('Boosterul a fost activat'),
    requests: ['UpsertBoosters'],
    once: true,
    isQueued: true,
  },
  {
    name: 'stopping a booster',
    user: 'ana',
    prepare: (fixtures) => chooseInMenu(fixtures, 'booster'),
    act: press('booster-stop-booster'),
    success: (page) => page.getByText('Boosterul a fost oprit'),
    requests: ['StopBoosters'],
  },
  {
    name: 'prices of highlights',
    user: 'ana',
    act: (fixtures) => chooseInMenu(fixtures, 'highlight', plainId),
    success: (page) => page.getByTestId('highlight-activate-button'),
    requests: ['GetAdProductSettings'],
  },
  {
    name: 'price of a highlight',
    user: 'ana',
    act: ({ phone }) => phone.open('product-confirm', { adIds: [plainId], productId: 'any', duration: 3 }),
    success: (page) => page.getByTestId('confirm-product-activate-button'),
    requests: ['GetSmallAdsByIds', 'GetAdProductSettings'],
  },
  {
    name: 'buying a highlight',
    user: 'ana',
    prepare: async (fixtures) => {
      await chooseInMenu(fixtures, 'highlight', plainId);
      await press('highlight-activate-button')(fixtures);
    },
    act: press('confirm-product-activate-button'),
    success: (page) => page.getByText('Evidențierea a fost activată'),
    requests: ['BuyAdProduct'],
    once: true,
    isQueued: true,
  },
  {
    name: 'stopping a highlight',
    user: 'ana',
    // The same test id is pressed twice. The press in prepare asks for the deactivation, and the
    // one in act confirms it; last() then picks the later of the matching buttons.
    prepare: async (fixtures) => {
      await chooseInMenu(fixtures, 'highlight', highlightedId);
      await press('highlight-deactivate-button')(fixtures);
    },
    act: press('highlight-deactivate-button'),
    success: (page) => page.getByText('Evidențierea a fost dezactivată'),
    requests: ['StopAdProduct'],
  },
  {
    name: 'prices of labels',
    user: 'ana',
    act: (fixtures) => chooseInMenu(fixtures, 'label', plainId),
    success: (page) => page.getByTestId('label-activate-button'),
    requests: ['GetAdProductSettings'],
  },
  {
    name: 'changing a label',
    user: 'ana',
    // The advert already has a label, and choosing another option comes before the change. The
    // change goes through BuyAdProduct like a purchase, so it too must not be sent twice.
    prepare: async (fixtures) => {
      await chooseInMenu(fixtures, 'label', labelledId);
      await press('label-label-radio-button-0')(fixtures);
    },
    act: press('label-change-button'),
    success: (page) => page.getByText('Eticheta a fost schimbată'),
    requests: ['BuyAdProduct'],
    once: true,
    isQueued: true,
    // Removes the label in the sandbox without the app's knowledge, as the app would find it if
    // the service had ended on another device.
    endElsewhere: ({ sandbox }) => sandbox.state({ adverts: { [labelledId]: { label: null } } }),
  },
  {
    name: 'price of a wide card',
    user: 'ana',
    act: ({ phone }) => phone.open('wide-card', { id: ownId }),
    success: (page) => page.getByText('20 lei'),
    requests: [`/user/ads/${ownId}/product`],
  },
  {
    name: 'buying a wide card',
    user: 'ana',
    // The price and the purchase share one path. Opening the page here leaves only the purchase to
    // the main action.
    prepare: ({ phone }) => phone.open('wide-card', { id: ownId }),
    act: ({ page }) => button(page, 'Activează').click(),
    success: (page) => page.getByText('Cardul extins a fost activat'),
    requests: [`/user/ads/${ownId}/product`],
    once: true,
    isQueued: true,
    onlyInFullRun: true,
  },
  {
    name: 'price of the subscription without advertising',
    user: 'ana',
    act: ({ phone }) => phone.open('block-ads'),
    success: (page) => button(page, 'Activați'),
    requests: ['/user/third-party-adv'],
  },
  {
    name: 'buying the subscription without advertising',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('block-ads');
      await button(page, 'Activați').click();
      await page.getByRole('checkbox').click();
    },
    act: ({ page }) => button(page, 'Achită').click(),
    success: (page) => page.getByText('Abonamentul „Fără publicitate” a fost actualizat'),
    requests: ['/user/third-party-adv'],
    once: true,
    isQueued: true,
    onlyInFullRun: true,
  },
  {
    name: 'resuming the subscription without advertising',
    user: 'ana',
    // The cancelled subscription must be in place before the page opens, because the page offers
    // "Reia" according to the state it loads. Ten days left make it one that can still be resumed.
    prepare: async ({ page, phone, sandbox }) => {
      await cancelAdFree(sandbox, 10);
      await phone.open('block-ads');
      await expect(button(page, 'Reia')).toBeVisible();
    },
    act: ({ page }) => button(page, 'Reia').click(),
    success: (page) => page.getByText('Abonamentul „Fără publicitate” a fost actualizat'),
    // tested with the purchase above
    requests: [],
    // With -1 day the subscription is over, so there is nothing left to resume.
    endElsewhere: ({ sandbox }) => cancelAdFree(sandbox, -1),
  },
];
