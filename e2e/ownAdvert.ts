import type { Page } from '@playwright/test';
import type { Phone } from './phone.ts';

/** Ana's, public. */
export const ownId = '90100145';

/** Chooses a row of the menu on the page of one's own advert. */
export async function chooseInMenu({ page, phone }: { page: Page; phone: Phone }, row: string, id = ownId) {
  await phone.open('subcategory-ad', { id });
  await page.getByRole('button', { name: 'Setări', exact: true }).last().click();
  await page.getByTestId(`multiaction-${row}`).last().click();
}
