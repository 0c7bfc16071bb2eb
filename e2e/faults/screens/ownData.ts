import type { Page } from '@playwright/test';
import { button, field, pickPhoto, pressRetry, type Screen } from './screen.ts';

const saved = (page: Page) => page.getByText('Datele au fost salvate').last();

/** A form that was filled in, of which the last press saves. */
const form = (name: string, route: string, part: string, fill: (page: Page) => Promise<unknown>): Screen => ({
  name,
  person: 'ana',
  arrive: async ({ page, phone }) => {
    await phone.open(route);
    await fill(page);
  },
  act: ({ page }) => button(page, 'Salvează').last().click(),
  success: saved,
  requests: [`/account/api/user/${part}`],
  changes: true,
});

export const ownDataScreens: Screen[] = [
  form('names', 'general-settings', 'names', (page) => field(page, 'Prenume').fill('Ana Maria')),
  form('login', 'username-settings', 'login', (page) => field(page, 'Nume de utilizator').fill('anamaria')),
  form('password', 'password-settings', 'password', async (page) => {
    await field(page, 'Parola actuală').fill('parola123');
    await field(page, 'Parolă nouă').fill('secret123');
  }),
  form('e-mail', 'email', 'email', async (page) => {
    await button(page, 'Editează').click();
    await field(page, 'E-mail').fill('ana@posta.md');
  }),
  {
    name: 'new phone',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('phone-confirmation');
      await field(page, 'Număr de telefon').fill('069555446');
    },
    act: ({ page }) => button(page, 'Continuă').click(),
    success: (page) => field(page, 'Codul din SMS'),
    requests: ['/account/api/phones'],
    changes: true,
  },
  {
    name: 'code of a new phone',
    person: 'vlad',
    arrive: async ({ page, phone }) => {
      await phone.open('phone-numbers');
      await page.getByText('Confirmă numărul').click();
      await field(page, 'Codul din SMS').fill('1234');
    },
    act: ({ page }) => button(page, 'Continuă').click(),
    success: (page) => page.getByText('Număr confirmat'),
    requests: ['/account/api/phones/confirm'],
    changes: true,
  },
  {
    name: 'removal of a phone',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('phone-numbers');
      await button(page, 'Editează').click();
      await button(page, 'Șterge +373 69123401').click();
    },
    act: ({ page }) => button(page, 'Șterge').click(),
    again: async ({ page }) => {
      await button(page, 'Șterge +373 69123401').click();
      await button(page, 'Șterge').click();
    },
    success: saved,
    requests: ['/account/api/phones/'],
    changes: true,
  },
  {
    name: 'picture of a person',
    person: 'ana',
    arrive: ({ phone }) => phone.open('user-photo'),
    act: async ({ page }) => {
      await button(page, 'Schimbă fotografia').click();
      await pickPhoto(page);
    },
    again: async ({ page }) => {
      if (!(await pressRetry(page))) await button(page, 'Schimbă fotografia').click();
      await pickPhoto(page);
    },
    success: saved,
    requests: ['/account/api/user/avatar', '/media/upload/'],
    changes: true,
  },
];
