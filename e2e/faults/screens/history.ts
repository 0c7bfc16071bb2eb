import { button, type Screen } from './screen.ts';

export const historyScreens: Screen[] = [
  {
    name: 'viewed adverts',
    person: 'vlad',
    act: ({ phone }) => phone.open('history'),
    success: (page) => page.getByText('Apple iPhone 12, 64 GB'),
    requests: ['UserViews'],
  },
  {
    name: 'clearing viewed adverts',
    person: 'vlad',
    arrive: async ({ page, phone }) => {
      await phone.open('history');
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
    person: 'vlad',
    act: ({ phone }) => phone.open('history-search'),
    success: (page) => page.getByText('tractor 1', { exact: true }),
    requests: ['OwnSearchQueries'],
  },
  {
    name: 'clearing past searches',
    person: 'vlad',
    arrive: async ({ page, phone }) => {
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
    person: 'vlad',
    act: ({ phone }) => phone.open('history-events'),
    success: (page) => page.getByText('Ați creat un anunț nou').first(),
    requests: ['OwnEvents'],
  },
  {
    name: 'event of an advert',
    person: 'vlad',
    arrive: ({ phone }) => phone.open('history-events'),
    act: ({ page }) => page.getByText('Ați creat un anunț nou').first().click(),
    success: (page) => page.getByText('Adresa IP'),
    requests: [],
    extras: ['HistoryAdvert'],
  },
  {
    name: 'notifications',
    person: 'vlad',
    // the tab is there from the start, with its list
    act: async ({ phone }) => {
      await phone.start();
      await phone.open('notifications-list');
    },
    success: (page) => page.getByText('Motors Grup are anunțuri noi'),
    requests: ['/api/apps/notifications?'],
    extras: ['/unread_counter'],
  },
];
