/*
 * Covers the way from the home screen to adverts: suggestions, results, saved searches,
 * categories, filters and the map. These entries need no signed-in user, except the one that saves
 * a search. Several start on the home screen without opening it, while others open a route or a
 * link. Deeper screens repeat the taps of the earlier ones in prepare, so each entry can run by
 * itself.
 */
import { button, field } from '../../phone.ts';
import { openSearchMap } from '../../searchMap.ts';
import type { Screen } from './screen.ts';

export const searchScreens: Screen[] = [
  {
    name: 'home',
    // The home screen is already open when an entry starts, as the entries that tap on it without
    // opening it show. Only a reload makes it ask for its adverts again.
    act: ({ page }) => page.reload(),
    success: (page) => page.getByTestId('home-recommended-ads-0'),
    requests: ['GetHomepageAds'],
    optionalRequests: [
      'GetBanners',
      'CategoryTree',
      'GetInfinityScrollAds',
      '/flags/api/features',
      '/remote-config',
    ],
  },
  {
    name: 'search suggestions',
    prepare: ({ page }) => page.getByTestId('home-search-bar').getByRole('button').first().click(),
    act: ({ page }) => page.getByTestId('autocomplete-query').fill('apart'),
    success: (page) => page.getByTestId('autocomplete-suggestion-apartament cu o cameră'),
    requests: ['Suggestions'],
    optionalRequests: ['GetBoostersChunks'],
  },
  {
    name: 'search results',
    act: ({ phone }) => phone.open('search-results'),
    success: (page) => page.getByTestId('search-ad-item-0'),
    requests: ['GetAds'],
    optionalRequests: ['GetBoostersChunks'],
  },
  {
    name: 'next page of search results',
    prepare: async ({ page, phone }) => {
      await phone.open('search-results');
      // The first page must be there before scrolling, or the same operation, GetAds, would still
      // be loading page one.
      await page.getByTestId('search-ad-item-0').waitFor();
    },
    act: async ({ page }) => {
      // Wheel events go to whatever is under the pointer, so it has to be above the list first.
      await page.mouse.move(200, 500);
      // Scrolls by 12,000 pixels in steps of 1000, which gives the list a chance to load more on
      // the way.
      for (let turn = 0; turn < 12; turn++) await page.mouse.wheel(0, 1000);
    },
    // Matches the indexes 33 to 39 and 40 to 99. Rows such as 0 or 32 don't match, so the first
    // page can't pass for the next one.
    success: (page) => page.getByTestId(/^search-ad-item-(3[3-9]|[4-9]\d)$/).first(),
    requests: ['GetAds'],
  },
  {
    name: 'saving a search',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('search-results');
      await page.getByTestId('search-bar').click();
      await field(page, 'Căutare').fill('bmw');
      await page.keyboard.press('Enter');
      // The test id carries the state: it ends in "false" while the search is not saved and in
      // "true" afterwards, which is what success looks for.
      await page.getByTestId('search-subscribe_false').click();
    },
    act: ({ page }) => button(page, 'Salvează').click(),
    success: (page) => page.getByTestId('search-subscribe_true'),
    requests: ['UpsertSubscription'],
    optionalRequests: ['SubscriptionExists'],
    once: true,
  },
  {
    name: 'subcategories with results of a search',
    // The query has to be submitted before the filters are opened, since the subcategories are
    // counted for its results.
    prepare: async ({ page, phone }) => {
      await phone.open('search-results');
      await page.getByTestId('search-bar').click();
      await field(page, 'Căutare').fill('bmw');
      await page.keyboard.press('Enter');
    },
    act: ({ page }) => page.getByTestId('search-filters').click(),
    success: (page) => page.getByTestId('subcategory-search-item').first(),
    requests: ['CategoriesWithCounters'],
  },
  {
    name: 'all categories',
    act: ({ phone }) => phone.open('all-categories'),
    success: (page) => page.getByTestId('all-categories'),
    requests: ['GetCategoryTree'],
  },
  {
    name: 'subcategories',
    act: ({ page }) => page.getByText('Transport', { exact: true }).click(),
    success: (page) => page.getByTestId('all-subcategories'),
    requests: ['GetCategoryTree'],
  },
  {
    name: 'filters',
    // Stops at the subcategories, one tap before the filters, so that choosing a category is the
    // main action.
    prepare: ({ page }) => page.getByText('Transport', { exact: true }).click(),
    act: ({ page }) => page.getByTestId('category-item-659').click(),
    success: (page) => page.getByTestId('filter-item-6'),
    requests: ['GetFilters'],
    optionalRequests: ['GetCategory', 'GetCounterAds', 'GetBoostersChunks'],
  },
  {
    name: 'options of a filter',
    prepare: async ({ page }) => {
      await page.getByText('Transport', { exact: true }).click();
      await page.getByTestId('category-item-659').click();
    },
    act: ({ page }) => button(page, 'Marca și modelul').click(),
    success: (page) => button(page, 'Dacia'),
    requests: ['GetFeature'],
  },
  {
    name: "the older search's subcategories",
    act: ({ phone }) => phone.open('select-subcategory', { categoryUrl: 'transport' }),
    success: (page) => page.getByTestId('category-item-659'),
    requests: ['/categories/transport'],
    skipped: { '/categories/transport has a bad row': 'nothing leads to this screen today' },
  },
  {
    name: 'link to a category',
    act: ({ phone }) => phone.link('https://tavlo.example/ro/category/cars'),
    success: (page) => page.getByTestId('filter-item-6'),
    requests: ['GetCategory', 'GetFilters'],
    optionalRequests: ['GetCounterAds'],
  },
  {
    name: 'search map',
    act: ({ page }) => openSearchMap(page),
    // The map itself is not required: its screen has to open, with the button back to the list,
    // even if the clusters or the style fail.
    success: (page) => button(page, 'Arată lista'),
    requests: [],
    optionalRequests: ['Clusters', '/style.json'],
  },
  {
    name: 'adverts on the map',
    // Opening the map is part of the main action, because the object that finds a house on it is
    // returned by that step. A repeated attempt therefore starts with the map again.
    act: async ({ page }) => {
      const map = await openSearchMap(page);
      await map.openHouse(page.getByRole('dialog'));
    },
    success: (page) => page.getByRole('dialog').getByText('Apartament').first(),
    requests: ['GetBuildingAds'],
  },
];
