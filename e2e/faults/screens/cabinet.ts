/*
 * Opens pages that only read data, such as the cabinet, the blog, statistics, spending and
 * reviews, and waits for a text that stands for their loaded content. Opening the page is the
 * whole action, so the entries need no preparation. They differ in the user, in the parameters of
 * the page and in which requests it can't do without.
 */
import type { Screen } from './screen.ts';

/**
 * Shared as the page parameters of the statistics and the history, so a change of the id affects
 * all of them. The advert has to belong to ana, who opens these pages.
 */
const advert = { id: '90100059' };

export const cabinetScreens: Screen[] = [
  {
    name: 'cabinet',
    user: 'ana',
    act: ({ phone }) => phone.open('profile'),
    success: (page) => page.getByText('Anunțurile mele'),
    requests: [],
    optionalRequests: ['/wallet/cash'],
  },
  {
    name: 'blog',
    act: ({ phone }) => phone.open('blog'),
    success: (page) => page.getByText('Cum verifici o mașină înainte de cumpărare'),
    requests: ['getBlogList'],
  },
  {
    name: 'views of an advert',
    user: 'ana',
    act: ({ phone }) => phone.open('ad-statistic', advert),
    // The exact match keeps out longer texts that merely contain this time, such as a date
    // followed by it.
    success: (page) => page.getByText('00:00', { exact: true }),
    requests: ['AdStatViews'],
    optionalRequests: ['AdStatViewsCounters'],
  },
  {
    name: "statistics of an advert's booster",
    user: 'ana',
    act: ({ phone }) => phone.open('ad-statistics-booster', advert),
    success: (page) => page.getByText('00:00', { exact: true }),
    requests: ['BoosterStatViews'],
    optionalRequests: ['AdBoosterStatCounters'],
  },
  {
    name: 'views of an advert in one day',
    user: 'ana',
    // The spread makes a new object with the date added, so the shared one stays as it is for the
    // other entries.
    act: ({ phone }) => phone.open('ad-statistic-day', { ...advert, date: '2026-01-15' }),
    success: (page) => page.getByText('00:00', { exact: true }),
    requests: ['AdStatViews'],
  },
  {
    name: 'history of an advert',
    user: 'ana',
    act: ({ phone }) => phone.open('ad-event-history', advert),
    success: (page) => page.getByText('Ați creat un anunț nou'),
    requests: ['OwnEvents'],
  },
  {
    name: 'spending',
    user: 'ana',
    act: ({ phone }) => phone.open('statistic'),
    success: (page) => page.getByText('Republicări'),
    requests: ['spendingStats'],
    optionalRequests: ['/wallet/cash'],
  },
  {
    name: 'spending of a business account',
    user: 'motors',
    // Same page and same success as above, but for this account no request is required, so the
    // text has to appear even if the optional one fails.
    act: ({ phone }) => phone.open('statistic'),
    success: (page) => page.getByText('Republicări'),
    requests: [],
    optionalRequests: ['BusinessAccounts'],
  },
  {
    name: 'reviews about the user',
    user: 'ion',
    act: ({ phone }) => phone.open('my-reviews'),
    success: (page) => page.getByText('fermierul'),
    requests: ['ReviewsList'],
    optionalRequests: ['ReviewsTopic'],
  },
];
