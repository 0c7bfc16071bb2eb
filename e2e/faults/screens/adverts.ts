/*
 * Covers what visitors and users do with adverts and stories: looking at them, complaining,
 * offering a price, hiding, showing, deleting and adding to the favourites. Preparations go up to
 * the last step before the request, and the success locators look for the text or element that the
 * finished action leaves on the page. Hiding and deleting share a path, first the advert's menu
 * and then a confirmation. The entry for stories passes data from its preparation to its action
 * through a variable of the module, so the two must run in this order.
 */
import type { Page } from '@playwright/test';
import { chooseInMenu } from '../../ownAdvert.ts';
import { button } from '../../phone.ts';
import { fetchStories, openStories } from '../../stories.ts';
import type { Screen } from './screen.ts';

/** An advert of another user. */
const carId = '90100006';

/** A hidden advert of ana. */
const hiddenId = '90100017';

/**
 * Hiding and deleting use the same confirmation button, so what it does depends on the menu item
 * chosen before.
 */
const confirm = (page: Page) => page.getByTestId('modal-activate-button').click();

const sendComplaint = (page: Page) =>
  page.getByTestId('complaint-modal-list').getByRole('button', { name: 'Trimite' }).click();

/**
 * Filled by the preparation of the first entry and read when its action runs, not when the list
 * below is built. Until then it is empty, and each new preparation replaces it.
 */
let stories: Awaited<ReturnType<typeof fetchStories>> = [];

export const advertsScreens: Screen[] = [
  {
    name: 'stories',
    // loaded before the fault, which also breaks connections of this test
    prepare: async ({ sandbox }) => {
      // Two stories at most are kept; if the sandbox has fewer, slice returns those without an
      // error.
      stories = (await fetchStories(sandbox.url)).slice(0, 2);
    },
    act: ({ phone }) => openStories(phone, stories),
    success: (page) => page.getByTestId('stories-list'),
    requests: [],
    optionalRequests: ['/booster/impressions', '/boosters?source=android&lang'],
  },
  {
    name: 'sending a complaint about a story',
    // a user without adverts, since users can't complain about their own ones
    user: 'nou',
    // Fetches its own story instead of using the shared variable, which only the entry above
    // fills. This can happen right here because the action needs nothing but the open form of the
    // complaint.
    prepare: async ({ page, phone, sandbox }) => {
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
    skipped: {
      '/complaints answers null': 'the status alone says that a complaint has arrived',
      '/complaints answers nothing': 'the status alone says that a complaint has arrived',
    },
  },
  {
    name: 'advert',
    // without a tracking id the app doesn't send a visitor's views
    prepare: ({ page }) => page.waitForFunction('localStorage.getItem("UserTrackingId")'),
    act: ({ phone }) => phone.open('subcategory-ad', { id: carId }),
    // Goes to the home page first, so that the advert is opened anew instead of being the page
    // that is already shown.
    retry: async ({ phone }) => {
      await phone.open('home');
      await phone.open('subcategory-ad', { id: carId });
    },
    success: (page) => page.getByTestId('ad-price').getByText('22 550 €'),
    requests: ['Advert'],
    optionalRequests: ['GetMainCurrenciesRates', 'AdViews', 'UpsertView', 'ViewedAd'],
  },
  {
    name: 'sending a complaint about an advert',
    user: 'ana',
    prepare: async ({ page, phone }) => {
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
    user: 'ana',
    // Opens the advert beforehand, because the reasons are requested only when the complaint is
    // started.
    prepare: ({ phone }) => phone.open('subcategory-ad', { id: carId }),
    act: ({ page }) => page.getByTestId('ad-complain').click(),
    success: (page) => page.getByTestId('complaint-modal-list').getByText('Alt motiv'),
    requests: ['ComplaintReasonsList'],
    optionalRequests: ['GetBoostersChunks', '/ad-network/'],
  },
  {
    name: 'offering a price for an advert',
    user: 'ana',
    prepare: ({ phone }) => phone.open('subcategory-ad', { id: '90100004' }),
    // Opening the offer and typing the price belong to the action, but only the last press sends
    // the offer.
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
    user: 'ana',
    prepare: (fixtures) => chooseInMenu(fixtures, 'hide-ad'),
    act: ({ page }) => confirm(page),
    // Starts again from the menu, because the confirmation is no longer open after the first
    // attempt.
    retry: async (fixtures) => {
      await chooseInMenu(fixtures, 'hide-ad');
      await confirm(fixtures.page);
    },
    success: (page) => page.getByText('Anunțul este ascuns de către utilizator.'),
    requests: ['HideAds'],
  },
  {
    name: 'showing a hidden advert',
    user: 'ana',
    // Only opens the menu of the hidden advert and leaves the choice in it to the action.
    prepare: ({ page, phone }) =>
      phone.open('subcategory-ad', { id: hiddenId }).then(() => button(page, 'Setări').last().click()),
    act: ({ page }) => page.getByTestId('multiaction-show-ad').last().click(),
    // Here chooseInMenu does the whole way, including the choice, so no confirmation follows as it
    // does for hiding. The id is passed because the advert is not the one used by default.
    retry: (fixtures) => chooseInMenu(fixtures, 'show-ad', hiddenId),
    success: (page) => page.getByTestId('promote-ad-click-btn'),
    requests: ['ShowAds'],
  },
  {
    name: 'deleting an advert',
    user: 'ana',
    prepare: (fixtures) => chooseInMenu(fixtures, 'delete'),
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
    // The text comes from the parameters of the screen and not from a server, so it can appear
    // even when the style, tiles or fonts of the map fail. That is why these requests are all
    // optional.
    success: (page) => page.getByText('str. Mihai Eminescu 12'),
    requests: [],
    optionalRequests: ['/style.json', '/tiles/land/', '/tiles/fonts/'],
    skipped: {
      '/style.json has a bad row': "only the map's library reads its style",
      '/tiles/land/ never comes': "the map's library sends these requests itself and has no time-out",
      '/tiles/fonts/ never comes': "the map's library sends these requests itself and has no time-out",
    },
  },
  {
    name: 'adding a favourite',
    // a user without favourites
    user: 'nou',
    // Scrolling is done beforehand, so that pressing the heart is the only step of the action.
    prepare: ({ page }) => page.getByTestId('home-recommended-ads-1').scrollIntoViewIfNeeded(),
    act: ({ page }) =>
      page.getByTestId('home-recommended-ads-1').getByRole('button', { name: 'Favorite' }).click(),
    // The state is part of the test id, so this finds the icon only once it is active. The search
    // stays within the same card, as other cards have such icons, too.
    success: (page) =>
      page.getByTestId('home-recommended-ads-1').getByTestId('ad-list-item-icon-favorite active'),
    requests: ['UpsertFavorite'],
  },
];
