import type { Page } from '@playwright/test';
import type { Phone } from './phone.ts';

/** Ana's, public. */
export const ownId = '90100145';

/** The card itself: the buttons of its advert have the title after a colon. */
export const cardOf = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`(?<!: )${title}`) }).filter({ visible: true });

/** Chooses a row of the menu on the page of one's own advert. */
export async function chooseInMenu({ page, phone }: { page: Page; phone: Phone }, row: string, id = ownId) {
  await phone.open('subcategory-ad', { id });
  await page.getByRole('button', { name: 'Setări', exact: true }).last().click();
  await page.getByTestId(`multiaction-${row}`).last().click();
}

/** So many of the open list of one's own adverts. */
export async function chooseSeveral(page: Page, count: number) {
  const boxes = page.getByTestId('select_item_button').and(page.getByRole('checkbox', { checked: false }));
  await page.getByTestId('settings_button').click();
  // the first ones lie above the screen: scrolled there, the list would use their cells for other rows
  for (let row = 0; row < count; row += 1) await boxes.first().dispatchEvent('click');
}

/** What the menu offers for the chosen adverts. */
export async function chooseForSeveral(page: Page, row: string) {
  await page.getByTestId('my-ads-multiaction-button').click();
  await page.getByTestId(`multiaction-${row}`).click();
}
