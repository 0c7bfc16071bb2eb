/*
 * Describes, as data, how tests reach, trigger and recognise requests on blocked-user, business,
 * account-deletion, chat-bot and wallet screens. Nothing runs when the list is loaded: its
 * callbacks get the page and phone when a test calls them. In the request names, one with a slash
 * is part of an address, while one without is the name of a GraphQL operation.
 */
import type { Page } from '@playwright/test';
import { button, swipeLeft } from '../../phone.ts';
import { pressRetry, type Screen } from './screen.ts';

/**
 * The same label is pressed on the settings screen and on the deletion request, so the last match
 * in the document is taken.
 */
const deleteAccount = (page: Page) => button(page, 'Șterge contul').last();

export const settingsScreens: Screen[] = [
  {
    name: 'blocked users',
    user: 'ana',
    act: ({ phone }) => phone.open('blocked-users'),
    success: (page) => page.getByTestId('blocked-user-maxim_s'),
    requests: ['/chat/ajax/blacklist'],
  },
  {
    name: 'unblocking a user',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('blocked-users');
      await swipeLeft(page, page.getByTestId('blocked-user-maxim_s'));
    },
    act: ({ page }) => button(page, 'Șterge: maxim_s').click(),
    retry: async ({ page }) => {
      if (await pressRetry(page)) return;
      // Without a retry button, the last "Închide" is pressed first. The row isn't swiped again,
      // so its removal button must still be within reach.
      await button(page, 'Închide').last().click();
      await button(page, 'Șterge: maxim_s').click();
    },
    // This text needs an empty list, so maxim_s has to be the one user whom ana blocks.
    success: (page) => page.getByText('Nu aveți utilizatori blocați'),
    requests: ['/chat/ajax/blacklist/'],
    changes: true,
    optionalRequests: ['/chat/ajax/blacklist?'],
  },
  {
    name: 'members of a business account',
    user: 'ion',
    act: ({ phone }) => phone.open('business-account'),
    success: (page) => page.getByTestId('user-card-motors'),
    requests: ['accountSubscriptionInfo'],
  },
  {
    name: 'opening the deletion of the account',
    user: 'nou',
    act: async ({ page, phone }) => {
      await phone.open('settings');
      await deleteAccount(page).click();
    },
    success: (page) => page.getByText('Puteți cere ștergerea contului'),
    requests: [],
    optionalRequests: ['/wallet/cash', 'deletionAccountRequest'],
  },
  {
    name: 'deleting the account',
    user: 'nou',
    prepare: async ({ page, phone }) => {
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
    name: 'connecting the chat bot',
    user: 'ana',
    prepare: ({ phone }) => phone.link('https://tavlo.example/chatbot/activate/token'),
    act: ({ page }) => button(page, 'Conectează').click(),
    success: (page) => page.getByText('Chatbotul Viber a fost conectat'),
    requests: ['/chatbot/api/activate'],
    changes: true,
  },
  {
    name: 'payments in the wallet',
    user: 'ana',
    act: ({ phone }) => phone.open('wallet'),
    // Several payments may carry this text, and a locator with more than one match would fail the
    // visibility check.
    success: (page) => page.getByText('Alimentarea contului').first(),
    requests: ['/wallet/get_transactions'],
  },
  {
    name: "the wallet's balance",
    user: 'ana',
    act: ({ phone }) => phone.open('wallet'),
    // The balance is asked for anew by leaving the wallet and coming back, not by pressing a
    // button.
    retry: async ({ phone }) => {
      await phone.open('home');
      await phone.open('wallet');
    },
    success: (page) => page.getByTestId('wallet-balance').getByText('350,00'),
    requests: ['/wallet/cash'],
  },
];
