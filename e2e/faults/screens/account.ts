/*
 * Describes how a user signs in, signs up, switches between accounts and changes the language, as
 * entries that pair an action with the requests it sends. In each entry the preparation brings the
 * app to the point just before the action, and a locator tells afterwards whether the action has
 * worked. The entries share no state, so confirming a sign-up fills in the whole form again
 * instead of building on the entry before it.
 */
import type { Page } from '@playwright/test';
import { button, field, PASSWORD } from '../../phone.ts';
import type { Screen } from './screen.ts';

/**
 * The label contains the login, so this button tells which account is active, not just that
 * somebody is signed in. After a switch from ion to ana, the button of ion is no success.
 */
const cabinetOf = (page: Page, login: string) => button(page, `${login}: Alege alt cont`);

export const accountScreens: Screen[] = [
  {
    name: 'signing in',
    prepare: async ({ page, phone }) => {
      await phone.open('profile');
      await phone.open('login');
      await field(page, 'Nume de utilizator').fill('ana');
      await field(page, 'Parolă').fill(PASSWORD);
    },
    act: ({ page }) => button(page, 'Intră în cont').click(),
    success: (page) => cabinetOf(page, 'ana'),
    requests: ['/account/api/sign-in'],
    optionalRequests: ['/apps/devices', 'GetOwnFavorites'],
  },
  {
    name: 'signing up',
    prepare: async ({ page, phone }) => {
      await phone.open('login', { registration: true });
      await field(page, 'Nume de utilizator').fill('mihai');
      await field(page, 'Număr de telefon').fill('069555444');
      await field(page, 'Parolă').fill('secret123');
    },
    act: ({ page }) => button(page, 'Înregistrare').click(),
    success: (page) => field(page, 'Codul din SMS'),
    requests: ['/account/api/registration'],
    changes: true,
  },
  {
    name: 'confirming a sign-up',
    // The code can be entered only after the form has been sent, so the first registration request
    // belongs to the preparation and the action sends just the confirmation.
    prepare: async ({ page, phone }) => {
      await phone.open('profile');
      await phone.open('login', { registration: true });
      await field(page, 'Nume de utilizator').fill('mihai');
      await field(page, 'Număr de telefon').fill('069555444');
      await field(page, 'Parolă').fill('secret123');
      await button(page, 'Înregistrare').click();
      await field(page, 'Codul din SMS').fill('1234');
    },
    act: ({ page }) => button(page, 'Continuă').click(),
    success: (page) => cabinetOf(page, 'mihai'),
    requests: ['/account/api/registration/confirm'],
    changes: true,
  },
  {
    name: 'switching the account',
    user: 'ana',
    // Signing in as ion on top of ana gives the app two accounts with ion as the active one.
    // Pressing ion's button then opens the list in which the action picks ana.
    prepare: async ({ page, phone, signIn }) => {
      await signIn('ion');
      await phone.open('profile');
      await cabinetOf(page, 'ion').click();
    },
    act: ({ page }) => page.getByRole('radio', { name: 'ana' }).click(),
    success: (page) => cabinetOf(page, 'ana'),
    requests: ['/account/api/user'],
    skipped: { '/account/api/user answers null': 'means an expired sign-in, so the account leaves the list' },
  },
  {
    name: 'changing the language',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('profile');
      await page.getByText('Limba', { exact: true }).click();
    },
    act: ({ page }) => page.getByText('Русский', { exact: true }).click(),
    // Looks for a translated label, so the check needs the interface itself to change, not just
    // the chosen setting.
    success: (page) => page.getByRole('tab', { name: 'Главная' }),
    requests: [],
    optionalRequests: ['GetHomepageAds'],
  },
];
