import type { Page } from '@playwright/test';
import type { Phone } from './phone.ts';

/** A public advert of ana. */
export const ownId = '90100145';

/**
 * An advert's card in a list. Find rows by their names, not by `first()`: lists keep unused cells far off the screen. The
 * card's buttons also have the title in their names, but after a colon.
 */
export const cardOf = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`(?<!: )${title}`) }).filter({ visible: true });

/** Opens the page of the user's own advert and chooses an entry of its menu. */
export async function chooseInMenu({ page, phone }: { page: Page; phone: Phone }, row: string, id = ownId) {
  await phone.open('subcategory-ad', { id });
  await page.getByRole('button', { name: 'Setări', exact: true }).last().click();
  await page.getByTestId(`multiaction-${row}`).last().click();
}

/** Selects the first adverts in the open list of the user's own ones. */
export async function chooseSeveral(page: Page, count: number) {
  const boxes = page.getByTestId('select_item_button').and(page.getByRole('checkbox', { checked: false }));
  await page.getByTestId('settings_button').click();
  // the first rows are above the screen, and a list that is scrolled to them would reuse their cells for other rows
  for (let row = 0; row < count; row += 1) await boxes.first().dispatchEvent('click');
}

/** Chooses an entry of the menu for the selected adverts. */
export async function chooseForSeveral(page: Page, row: string) {
  await page.getByTestId('my-ads-multiaction-button').click();
  await page.getByTestId(`multiaction-${row}`).click();
}
