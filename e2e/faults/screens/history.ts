/*
 * Covers viewed adverts, past searches, own events and notifications, all for vlad. The entries
 * that show a list open it in act, while those that clear one load it in prepare and confirm the
 * deletion in act. Both clearing entries end on the same text for an empty history, so they first
 * wait for a known row.
 */
import { button } from '../../phone.ts';
import type { Screen } from './screen.ts';

export const historyScreens: Screen[] = [
  {
    name: 'viewed adverts',
    user: 'vlad',
    act: ({ phone }) => phone.open('history'),
    success: (page) => page.getByText('Apple iPhone 12, 64 GB'),
    requests: ['UserViews'],
  },
  {
    name: 'clearing viewed adverts',
    user: 'vlad',
    prepare: async ({ page, phone }) => {
      await phone.open('history');
      // Without this wait the text for an empty history might come from a list that had not loaded
      // yet, and not from clearing it.
      await page.getByText('Apple iPhone 12, 64 GB').waitFor();
    },
    act: async ({ page }) => {
      await page.getByTestId('history.ads.delete_button').click();
      await button(page, 'Șterge').last().click();
    },
    success: (page) => page.getByText('Istoricul este gol'),
    requests: ['deleteViews'],
  },
  {
    name: 'past searches',
    user: 'vlad',
    act: ({ phone }) => phone.open('history-search'),
    // By default getByText also finds parts of a text, so "tractor 1" would match "tractor 10"
    // too; exact rules that out.
    success: (page) => page.getByText('tractor 1', { exact: true }),
    requests: ['OwnSearchQueries'],
  },
  {
    name: 'clearing past searches',
    user: 'vlad',
    prepare: async ({ page, phone }) => {
      await phone.open('history-search');
      await page.getByText('tractor 1', { exact: true }).waitFor();
    },
    act: async ({ page }) => {
      await page.getByTestId('history.searches.delete_button').click();
      await button(page, 'Șterge').last().click();
    },
    success: (page) => page.getByText('Istoricul este gol'),
    requests: ['clearOwnSearchQueries'],
  },
  {
    name: 'own events',
    user: 'vlad',
    act: ({ phone }) => phone.open('history-events'),
    success: (page) => page.getByText('Ați creat un anunț nou').first(),
    requests: ['OwnEvents'],
  },
  {
    name: 'details of an event',
    user: 'vlad',
    prepare: ({ phone }) => phone.open('history-events'),
    act: ({ page }) => page.getByText('Ați creat un anunț nou').first().click(),
    // No request is required here: the details have to appear even if HistoryAdvert fails.
    success: (page) => page.getByText('Adresa IP'),
    requests: [],
    optionalRequests: ['HistoryAdvert'],
  },
  {
    name: 'notifications',
    user: 'vlad',
    // restarts the app, since the tab loads its list at the start
    act: async ({ phone }) => {
      await phone.start();
      await phone.open('notifications-list');
    },
    success: (page) => page.getByText('Motors Grup are anunțuri noi'),
    requests: ['/api/apps/notifications?'],
    optionalRequests: ['/unread_counter'],
  },
];
