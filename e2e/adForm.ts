import type { Page } from '@playwright/test';
import type { Phone } from './phone.ts';

/** Fills in the advert's form by the names of its fields. */
export const formOf = (page: Page) => {
  const choose = async (name: string, option: string) => {
    await page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
    await page.getByRole('heading', { name }).waitFor();
    await page.getByText(option, { exact: true }).last().click();
    await page.getByRole('heading', { name }).waitFor({ state: 'hidden' });
  };

  return {
    /** Opens the form of a new advert with the button in the tab bar. */
    begin: async (category: string, subcategory: string) => {
      await page.getByTestId('bottom_nav.create_ad_button').click();
      await page.getByTestId(`category-item-${category}`).click();
      await page.getByTestId(`category-item-${subcategory}`).click();
    },
    fill: (name: string, text: string) => page.getByRole('textbox', { name, exact: true }).fill(text),
    choose,
    chooseTown: async () => {
      await choose('Municipiu, raion', 'Chișinău mun.');
      await choose('Localitate', 'Chișinău');
    },
    agree: () => page.getByRole('checkbox', { name: 'Acceptați regulile pentru a continua' }).click(),
    send: () => page.getByTestId('adForm-next-button').click(),
  };
};

/** Fills in the shortest form. Adverts of its category are moderated before they are published. */
export async function fillFireworks(page: Page, phone: Phone) {
  const form = formOf(page);
  await phone.open('home');
  await form.begin('2580', '6615');
  await form.fill('Titlu în română', 'Artificii de Revelion');
  await form.fill('Preț', '350');
  await form.chooseTown();
  await form.agree();
}
