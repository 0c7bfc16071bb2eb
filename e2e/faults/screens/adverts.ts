import type { Page } from '@playwright/test';
import { chooseInMenu } from '../../ownAdvert.ts';
import { fetchStories, openStories } from '../../stories.ts';
import { button, type Screen } from './screen.ts';

/** Somebody else's. */
const carId = '90100006';

/** Ana's. */
const hiddenId = '90100017';

const confirm = (page: Page) => page.getByTestId('modal-activate-button').click();

const sendComplaint = (page: Page) =>
  page.getByTestId('complaint-modal-list').getByRole('button', { name: 'Trimite' }).click();

let stories: Awaited<ReturnType<typeof fetchStories>> = [];

export const advertsScreens: Screen[] = [
  {
    name: 'stories',
    // a fault closes the connections that this would use
    arrive: async ({ sandbox }) => {
      stories = (await fetchStories(sandbox.url)).slice(0, 2);
    },
    act: ({ phone }) => openStories(phone, stories),
    success: (page) => page.getByTestId('stories-list'),
    requests: [],
    extras: ['/booster/impressions', '/boosters?source=android&lang'],
  },
  {
    name: 'complaint about a story',
    // has none, as the stories go on by themselves, and nobody complains about their own
    person: 'nou',
    arrive: async ({ page, phone, sandbox }) => {
      await openStories(phone, (await fetchStories(sandbox.url)).slice(0, 1));
      await button(page, 'Acțiuni').first().click();
      await page.getByTestId('button-story-complaint').getByRole('button').click();
      await page.getByTestId('complaint-modal-list').getByText('Fraudă').click();
      await page.getByTestId('complaint-modal-list').getByRole('textbox').fill('Cere bani înainte');
    },
    act: ({ page }) => sendComplaint(page),
    success: (page) => page.getByText('Reclamația a fost trimisă'),
    requests: ['/complaints'],
    changes: true,
    known: {
      '/complaints answers null': 'the status alone says that a complaint has arrived',
      '/complaints answers nothing': 'the status alone says that a complaint has arrived',
    },
  },
  {
    name: 'advert',
    // a guest has a history only under the installation's number
    arrive: ({ page }) => page.waitForFunction('localStorage.getItem("UserTrackingId")'),
    act: ({ phone }) => phone.open('subcategory-ad', { id: carId }),
    again: async ({ phone }) => {
      await phone.open('home');
      await phone.open('subcategory-ad', { id: carId });
    },
    success: (page) => page.getByTestId('ad-price').getByText('22 550 €'),
    requests: ['Advert'],
    extras: ['GetMainCurrenciesRates', 'AdViews', 'UpsertView', 'ViewedAd'],
  },
  {
    name: 'complaint about an advert',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('subcategory-ad', { id: carId });
      await page.getByTestId('ad-complain').click();
      await page.getByTestId('complaint-modal-list').getByText('Alt motiv').click();
      await page.getByTestId('complaint-modal-list').getByRole('textbox').fill('Cere bani înainte');
    },
    act: ({ page }) => sendComplaint(page),
    success: (page) => page.getByText('Reclamația a fost trimisă'),
    requests: ['AddComplaint'],
  },
  {
    name: 'reasons of a complaint',
    person: 'ana',
    arrive: ({ phone }) => phone.open('subcategory-ad', { id: carId }),
    act: ({ page }) => page.getByTestId('ad-complain').click(),
    success: (page) => page.getByTestId('complaint-modal-list').getByText('Alt motiv'),
    requests: ['ComplaintReasonsList'],
    extras: ['GetBoostersChunks', '/ad-network/'],
  },
  {
    name: 'price offer for an advert',
    person: 'ana',
    arrive: ({ phone }) => phone.open('subcategory-ad', { id: '90100004' }),
    act: async ({ page }) => {
      await page.getByTestId('ad-bargain').click();
      await page.getByPlaceholder('Propuneți prețul').fill('5000');
      await button(page, 'Trimiteți propunerea').click();
    },
    success: (page) => page.getByText('Ați propus să cumpărați cu 5 000 €'),
    requests: ['/start_bid'],
    once: true,
  },
  {
    name: 'hiding an advert',
    person: 'ana',
    arrive: (walker) => chooseInMenu(walker, 'hide-ad'),
    act: ({ page }) => confirm(page),
    again: async (walker) => {
      await chooseInMenu(walker, 'hide-ad');
      await confirm(walker.page);
    },
    success: (page) => page.getByText('Anunțul este ascuns de către utilizator.'),
    requests: ['HideAds'],
  },
  {
    name: 'showing a hidden advert',
    person: 'ana',
    arrive: ({ page, phone }) =>
      phone.open('subcategory-ad', { id: hiddenId }).then(() => button(page, 'Setări').last().click()),
    act: ({ page }) => page.getByTestId('multiaction-show-ad').last().click(),
    again: (walker) => chooseInMenu(walker, 'show-ad', hiddenId),
    success: (page) => page.getByTestId('promote-ad-click-btn'),
    requests: ['ShowAds'],
  },
  {
    name: 'deleting an advert',
    person: 'ana',
    arrive: (walker) => chooseInMenu(walker, 'delete'),
    act: ({ page }) => confirm(page),
    success: (page) => page.getByText('Anunțul nu este disponibil'),
    requests: ['DeleteAds'],
  },
  {
    name: 'map of an advert',
    act: ({ phone }) =>
      phone.open('map-ad-view', {
        centerCoordinates: [28.841, 47.023],
        tooltipText: 'str. Mihai Eminescu 12',
      }),
    success: (page) => page.getByText('str. Mihai Eminescu 12'),
    requests: [],
    extras: ['/style.json', '/tiles/land/', '/tiles/fonts/'],
    known: {
      '/tiles/land/ never comes': "the map's library asks for these itself, with a patience of its own",
      '/tiles/fonts/ never comes': "the map's library asks for these itself, with a patience of its own",
    },
  },
  {
    name: 'favourites heart',
    // has no favourites, so that each heart is empty
    person: 'nou',
    arrive: ({ page }) => page.getByTestId('home-recommended-ads-1').scrollIntoViewIfNeeded(),
    act: ({ page }) =>
      page.getByTestId('home-recommended-ads-1').getByRole('button', { name: 'Favorite' }).click(),
    success: (page) =>
      page.getByTestId('home-recommended-ads-1').getByTestId('ad-list-item-icon-favorite active'),
    requests: ['UpsertFavorite'],
  },
];
