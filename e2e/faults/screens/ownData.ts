/*
 * Covers changes to the user's own data: names, login, password, e-mail address, phone numbers and
 * picture. The simple forms share one builder, which opens a route, fills in fields and leaves the
 * press on "Salvează" as the main action. The phone and picture entries are written out, because
 * their steps or their signs of success differ. All of them use REST paths and are therefore
 * marked as changing data.
 */
import type { Page } from '@playwright/test';
import { button, field, pickPhoto } from '../../phone.ts';
import type { Screen } from './screen.ts';

const saved = (page: Page) => page.getByText('Datele au fost salvate').last();

/** A form whose main action is the "Save" button. */
const form = (name: string, route: string, part: string, fill: (page: Page) => Promise<unknown>): Screen => ({
  name,
  user: 'ana',
  // The fields are filled only after the route has opened. A fill callback must not save, since
  // that is left to act and its request is the one under test.
  prepare: async ({ page, phone }) => {
    await phone.open(route);
    await fill(page);
  },
  act: ({ page }) => button(page, 'Salvează').last().click(),
  success: saved,
  requests: [`/account/api/user/${part}`],
  changes: true,
});

export const ownDataScreens: Screen[] = [
  form('changing the names', 'general-settings', 'names', (page) => field(page, 'Prenume').fill('Ana Maria')),
  form('changing the login', 'username-settings', 'login', (page) =>
    field(page, 'Nume de utilizator').fill('anamaria'),
  ),
  form('changing the password', 'password-settings', 'password', async (page) => {
    await field(page, 'Parola actuală').fill('parola123');
    await field(page, 'Parolă nouă').fill('secret123');
  }),
  form('changing the e-mail address', 'email', 'email', async (page) => {
    await button(page, 'Editează').click();
    await field(page, 'E-mail').fill('ana@posta.md');
  }),
  {
    name: 'adding a phone number',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('phone-confirmation');
      await field(page, 'Număr de telefon').fill('069555446');
    },
    act: ({ page }) => button(page, 'Continuă').click(),
    // Adding counts as done once the app asks for the code from the SMS; confirming the number is
    // a separate entry.
    success: (page) => field(page, 'Codul din SMS'),
    requests: ['/account/api/phones'],
    changes: true,
  },
  {
    name: 'confirming a phone number',
    user: 'vlad',
    // Uses vlad, whose list already offers a number to confirm, so this entry doesn't depend on
    // the one that adds a number.
    prepare: async ({ page, phone }) => {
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
    name: 'removing a phone number',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('phone-numbers');
      await button(page, 'Editează').click();
      await button(page, 'Șterge +373 69123401').click();
    },
    act: ({ page }) => button(page, 'Șterge').click(),
    // Act presses only the confirmation, so a new attempt has to start one step earlier, with the
    // button that belongs to the number. The list is still in editing mode from prepare.
    retry: async ({ page }) => {
      await button(page, 'Șterge +373 69123401').click();
      await button(page, 'Șterge').click();
    },
    success: saved,
    requests: ['/account/api/phones/'],
    changes: true,
  },
  {
    name: "changing the user's picture",
    user: 'ana',
    prepare: ({ phone }) => phone.open('user-photo'),
    // Choosing the file is part of the main action, because no save button follows: both the
    // upload and the change of the avatar come from these two steps.
    act: async ({ page }) => {
      await button(page, 'Schimbă fotografia').click();
      await pickPhoto(page);
    },
    success: saved,
    requests: ['/account/api/user/avatar', '/media/upload/'],
    changes: true,
  },
];
