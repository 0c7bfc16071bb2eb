import type { Page } from '@playwright/test';
import { swipeLeft } from '../../phone.ts';
import { button, pressRetry, type Screen } from './screen.ts';

const deleteAccount = (page: Page) => button(page, 'Șterge contul').last();

export const settingsScreens: Screen[] = [
  {
    name: 'blocked people',
    person: 'ana',
    act: ({ phone }) => phone.open('blocked-users'),
    success: (page) => page.getByTestId('blocked-user-maxim_s'),
    requests: ['/chat/ajax/blacklist'],
  },
  {
    name: 'unblocking',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('blocked-users');
      await swipeLeft(page, page.getByTestId('blocked-user-maxim_s'));
    },
    act: ({ page }) => button(page, 'Șterge: maxim_s').click(),
    again: async ({ page }) => {
      if (await pressRetry(page)) return;
      await button(page, 'Închide').last().click();
      await button(page, 'Șterge: maxim_s').click();
    },
    success: (page) => page.getByText('Nu aveți utilizatori blocați'),
    requests: ['/chat/ajax/blacklist/'],
    changes: true,
    extras: ['/chat/ajax/blacklist?'],
  },
  {
    name: 'business account',
    person: 'ion',
    act: ({ phone }) => phone.open('business-account'),
    success: (page) => page.getByTestId('user-card-motors'),
    requests: ['accountSubscriptionInfo'],
  },
  {
    name: 'way to the deletion',
    person: 'nou',
    act: async ({ page, phone }) => {
      await phone.open('settings');
      await deleteAccount(page).click();
    },
    success: (page) => page.getByText('Puteți cere ștergerea contului'),
    requests: [],
    extras: ['/wallet/cash', 'deletionAccountRequest'],
  },
  {
    name: 'deletion',
    person: 'nou',
    arrive: async ({ page, phone }) => {
      await phone.open('settings');
      await phone.open('account-deletion-request');
      await page.getByRole('checkbox').click();
    },
    act: ({ page }) => deleteAccount(page).click(),
    success: (page) => page.getByText('Cererea dvs. a fost primită'),
    requests: ['deleteAccount'],
    once: true,
  },
  {
    name: 'chat bot',
    person: 'ana',
    arrive: ({ phone }) => phone.link('https://tavlo.example/chatbot/activate/token'),
    act: ({ page }) => button(page, 'Conectează').click(),
    success: (page) => page.getByText('Chatbotul Viber a fost conectat'),
    requests: ['/chatbot/api/activate'],
    changes: true,
  },
  {
    name: 'payments',
    person: 'ana',
    act: ({ phone }) => phone.open('wallet'),
    success: (page) => page.getByText('Alimentarea contului').first(),
    requests: ['/wallet/get_transactions'],
  },
  {
    name: 'balance',
    person: 'ana',
    act: ({ phone }) => phone.open('wallet'),
    again: async ({ phone }) => {
      await phone.open('home');
      await phone.open('wallet');
    },
    success: (page) => page.getByTestId('wallet-balance').getByText('350,00'),
    requests: ['/wallet/cash'],
  },
];
