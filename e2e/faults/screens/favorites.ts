/*
 * Describes the favourites, saved searches and followed sellers as entries that pair a user's
 * action with the request it depends on. In each entry prepare, if there is one, brings the app to
 * the state just before the action, act performs it, and success gives a locator for the changed
 * page. The entries sign in as ana or vlad and rely on what those accounts already hold, such as a
 * single saved search of ana.
 */
import type { Page } from '@playwright/test';
import { button, field, swipeLeft } from '../../phone.ts';
import type { Screen } from './screen.ts';

/**
 * Serves both as proof that the list has loaded and as the button to press. With several
 * favourites the test id matches several elements, and Playwright refuses to click an ambiguous
 * locator, hence first().
 */
const removeButton = (page: Page) => page.getByTestId('favorites.item.delete').first();

export const favoritesScreens: Screen[] = [
  {
    name: 'favourites',
    user: 'ana',
    act: ({ phone }) => phone.open('favorite-ads'),
    success: removeButton,
    requests: ['Favorites'],
    optionalRequests: ['GetBoostersChunks', 'RegisterBoosterImpression'],
  },
  {
    name: 'removing a favourite',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('favorite-ads');
      // Narrows the list to the advert that is about to be removed, so that the empty page can
      // follow its removal.
      await page.getByTestId('favorites.search_input').fill('iPhone 12');
      await swipeLeft(page, page.getByText('Apple iPhone 12, 64 GB').last());
      await removeButton(page).click();
    },
    act: ({ page }) => button(page, 'Șterge').last().click(),
    success: (page) => page.getByTestId('empty-page-component'),
    requests: ['DeleteFavorites'],
    optionalRequests: ['Favorites'],
  },
  {
    name: 'saved searches',
    user: 'vlad',
    act: ({ phone }) => phone.open('subscriptions-search'),
    success: (page) => page.getByTestId('subscriptions.item').first(),
    requests: ['GetSearchSubscriptions'],
  },
  {
    name: 'renaming a saved search',
    user: 'vlad',
    prepare: async ({ page, phone }) => {
      await phone.open('subscriptions-search');
      await page.getByTestId('subscriptions.item.settings').first().click();
      await button(page, 'Editează abonarea').click();
      await field(page, 'Salvați în favorite').fill('Pentru părinți');
    },
    act: ({ page }) => button(page, 'Salvează').click(),
    // Looks inside the list rows, so it holds once the list itself shows the new name. Typing the
    // name in prepare is not enough.
    success: (page) => page.getByTestId('subscriptions.item').getByText('Pentru părinți', { exact: true }),
    requests: ['UpsertSubscription'],
  },
  {
    name: 'removing a saved search',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('subscriptions-search');
      // There is no first() here: ana must have exactly one saved search, and removing it has to
      // leave the empty page.
      await swipeLeft(page, page.getByTestId('subscriptions.item'));
    },
    act: async ({ page }) => {
      // Presses a key on the focused button, which needs no pointer position, unlike a click on a
      // row that has just been swiped.
      await button(page, 'Șterge: Skoda Octavia').press('Enter');
      await page.getByTestId('modal-activate-button').click();
    },
    success: (page) => page.getByTestId('empty-page-component'),
    requests: ['DeleteSubscription'],
  },
  {
    name: 'removing several saved searches',
    user: 'ana',
    prepare: ({ phone }) => phone.open('subscriptions-search'),
    act: async ({ page }) => {
      await page.getByTestId('settings_button').click();
      await page.getByRole('checkbox', { name: 'Skoda Octavia' }).click();
      await page.getByTestId('bottom-bar').last().click();
      await button(page, 'Șterge').last().click();
    },
    success: (page) => page.getByTestId('empty-page-component'),
    requests: ['DeleteSubscriptions'],
  },
  {
    name: 'followed sellers',
    user: 'vlad',
    act: ({ phone }) => phone.open('subscriptions-sellers'),
    success: (page) => page.getByTestId('subscriptions.item').first(),
    requests: ['GetUserSubscriptions'],
  },
  {
    name: 'muting a followed seller',
    user: 'ana',
    prepare: ({ phone }) => phone.open('subscriptions-sellers'),
    act: ({ page }) => page.getByRole('switch', { name: /motors$/ }).click(),
    // The state is part of the locator: act finds the switch in either position, while success
    // matches only after it is off.
    success: (page) => page.getByRole('switch', { name: /motors$/, checked: false }),
    requests: ['UpdateSubscriptions'],
  },
];
