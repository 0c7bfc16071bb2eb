/*
 * Covers the list of own adverts and the deletion of a draft from it. The deletion reveals the
 * row's button with a drag of the mouse in prepare, so that act is left with the confirmation
 * alone.
 */
import { cardOf } from '../../ownAdvert.ts';
import { pressRetry, type Screen } from './screen.ts';

export const myAdsScreens: Screen[] = [
  {
    name: 'own adverts',
    user: 'ana',
    act: ({ phone }) => phone.open('my-ads'),
    success: (page) => cardOf(page, 'Renault Kangoo'),
    requests: ['CabinetAds'],
    optionalRequests: ['AdsViews'],
  },
  {
    name: 'deleting an own advert from the list',
    user: 'vlad',
    prepare: async ({ page, phone }) => {
      // his only draft
      await phone.open('my-ads-drafts');
      // The drag starts from the settings button's top left corner: with x 300 and y 400 it runs
      // from (300, 450) to (100, 450). The ten steps send moves in between, as a real swipe does.
      const { x, y } = (await page.getByTestId('item_settings_button').boundingBox())!;
      await page.mouse.move(x, y + 50);
      await page.mouse.down();
      await page.mouse.move(x - 200, y + 50, { steps: 10 });
      await page.mouse.up();
      await page.getByTestId('item_delete_button').click();
    },
    act: ({ page }) => page.getByTestId('modal-activate-button').click(),
    // Repeating act alone would need an open dialog. If no retry button is offered, this opens the
    // dialog again from the row and then confirms.
    retry: async ({ page }) => {
      if (await pressRetry(page)) return;
      await page.getByTestId('item_delete_button').press('Enter');
      await page.getByTestId('modal-activate-button').click();
    },
    success: (page) => page.getByText('Încă nu sunt anunțuri'),
    requests: ['DeleteAds'],
  },
];
