import type { Screen } from './screen.ts';

const advert = { id: '90100059' };

export const cabinetScreens: Screen[] = [
  {
    name: 'cabinet',
    person: 'ana',
    act: ({ phone }) => phone.open('profile'),
    success: (page) => page.getByText('Anunțurile mele'),
    requests: [],
    extras: ['/wallet/cash'],
  },
  {
    name: 'blog',
    act: ({ phone }) => phone.open('blog'),
    success: (page) => page.getByText('Cum verifici o mașină înainte de cumpărare'),
    requests: ['getBlogList'],
  },
  {
    name: 'views of an advert',
    person: 'ana',
    act: ({ phone }) => phone.open('ad-statistic', advert),
    success: (page) => page.getByText('00:00', { exact: true }),
    requests: ['AdStatViews'],
    extras: ['AdStatViewsCounters'],
  },
  {
    name: 'booster of an advert',
    person: 'ana',
    act: ({ phone }) => phone.open('ad-statistics-booster', advert),
    success: (page) => page.getByText('00:00', { exact: true }),
    requests: ['BoosterStatViews'],
    extras: ['AdBoosterStatCounters'],
  },
  {
    name: 'a day of an advert',
    person: 'ana',
    act: ({ phone }) => phone.open('ad-statistic-day', { ...advert, date: '2026-01-15' }),
    success: (page) => page.getByText('00:00', { exact: true }),
    requests: ['AdStatViews'],
  },
  {
    name: 'history of an advert',
    person: 'ana',
    act: ({ phone }) => phone.open('ad-event-history', advert),
    success: (page) => page.getByText('Ați creat un anunț nou'),
    requests: ['OwnEvents'],
  },
  {
    name: 'spending',
    person: 'ana',
    act: ({ phone }) => phone.open('statistic'),
    success: (page) => page.getByText('Republicări'),
    requests: ['spendingStats'],
    extras: ['/wallet/cash'],
  },
  {
    name: 'spending of a business',
    person: 'motors',
    act: ({ phone }) => phone.open('statistic'),
    success: (page) => page.getByText('Republicări'),
    requests: [],
    extras: ['BusinessAccounts'],
  },
  {
    name: 'reviews about oneself',
    person: 'ion',
    act: ({ phone }) => phone.open('my-reviews'),
    success: (page) => page.getByText('fermierul'),
    requests: ['ReviewsList'],
    extras: ['ReviewsTopic'],
  },
];
