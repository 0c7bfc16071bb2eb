import { openSearchMap } from '../../searchMap.ts';
import { button, field, type Screen } from './screen.ts';

export const searchScreens: Screen[] = [
  {
    name: 'home',
    act: ({ page }) => page.reload(),
    success: (page) => page.getByTestId('home-recommended-ads-0'),
    requests: ['GetHomepageAds'],
    extras: ['GetBanners', 'CategoryTree', 'GetInfinityScrollAds', '/flags/api/features', '/remote-config'],
  },
  {
    name: 'search suggestions',
    arrive: ({ page }) => page.getByTestId('home-search-bar').getByRole('button').first().click(),
    act: ({ page }) => page.getByTestId('autocomplete-query').fill('apart'),
    success: (page) => page.getByTestId('autocomplete-suggestion-apartament cu o cameră'),
    requests: ['Suggestions'],
    extras: ['GetBoostersChunks'],
  },
  {
    name: 'search results',
    act: ({ phone }) => phone.open('search-results'),
    success: (page) => page.getByTestId('search-ad-item-0'),
    requests: ['GetAds'],
    extras: ['GetBoostersChunks'],
  },
  {
    name: 'further search results',
    arrive: async ({ page, phone }) => {
      await phone.open('search-results');
      await page.getByTestId('search-ad-item-0').waitFor();
    },
    act: async ({ page }) => {
      await page.mouse.move(200, 500);
      for (let turn = 0; turn < 12; turn++) await page.mouse.wheel(0, 1000);
    },
    success: (page) => page.getByTestId(/^search-ad-item-(3[3-9]|[4-9]\d)$/).first(),
    requests: ['GetAds'],
  },
  {
    name: 'saved search',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('search-results');
      await page.getByTestId('search-bar').click();
      await field(page, 'Căutare').fill('bmw');
      await page.keyboard.press('Enter');
      await page.getByTestId('search-subscribe_false').click();
    },
    act: ({ page }) => button(page, 'Salvează').click(),
    success: (page) => page.getByTestId('search-subscribe_true'),
    requests: ['UpsertSubscription'],
    extras: ['SubscriptionExists'],
    once: true,
  },
  {
    name: 'subcategories in which a search finds something',
    arrive: async ({ page, phone }) => {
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
    arrive: ({ page }) => page.getByText('Transport', { exact: true }).click(),
    act: ({ page }) => page.getByTestId('category-item-659').click(),
    success: (page) => page.getByTestId('filter-item-6'),
    requests: ['GetFilters'],
    extras: ['GetCategory', 'GetCounterAds', 'GetBoostersChunks'],
  },
  {
    name: 'options of a filter',
    arrive: async ({ page }) => {
      await page.getByText('Transport', { exact: true }).click();
      await page.getByTestId('category-item-659').click();
    },
    act: ({ page }) => button(page, 'Marca și modelul').click(),
    success: (page) => button(page, 'Dacia'),
    requests: ['GetFeature'],
  },
  {
    name: 'older choice of a subcategory',
    act: ({ phone }) => phone.open('select-subcategory', { categoryUrl: 'transport' }),
    success: (page) => page.getByTestId('category-item-659'),
    requests: ['/categories/transport'],
  },
  {
    name: 'link to a category',
    act: ({ phone }) => phone.link('https://tavlo.example/ro/category/cars'),
    success: (page) => page.getByTestId('filter-item-6'),
    requests: ['GetCategory', 'GetFilters'],
    extras: ['GetCounterAds'],
  },
  {
    name: 'search map',
    act: ({ page }) => openSearchMap(page),
    success: (page) => button(page, 'Arată lista'),
    requests: [],
    extras: ['Clusters', '/style.json'],
  },
  {
    name: 'adverts on the map',
    act: async ({ page }) => {
      const map = await openSearchMap(page);
      await map.openHouse(page.getByRole('dialog'));
    },
    success: (page) => page.getByRole('dialog').getByText('Apartament').first(),
    requests: ['GetBuildingAds'],
  },
];
