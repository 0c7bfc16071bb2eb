/*
 * Follows one buyer through a whole visit: search, sign-in, map, chat, price offer, call, and a
 * review of the seller. The first phone then goes offline, and a second one with its own storage
 * signs in as the same user. Whatever it shows must therefore have come from the server. Steps
 * build on each other, so a change early in the test affects the checks at its end.
 */
import type { Page } from '@playwright/test';
import { chatPartner } from './chatPartner.ts';
import { expect, test, toursSeen } from './fixtures.ts';
import { button, fillSignIn, phoneOf } from './phone.ts';
import { watchSearchMap } from './searchMap.ts';

// a flat with three rooms whose price is negotiable
const newFlat = '90100179';

const back = (page: Page) => button(page, 'Înapoi').click();
const conversation = (page: Page) => page.getByTestId('conversation');

/**
 * Expects the home screen and leaves the page on the results for two to three rooms. The saved
 * search at the end of the test is the one made from these filters.
 */
async function searchFlats(page: Page) {
  await page.getByText('Imobiliare', { exact: true }).click();
  await page.getByTestId('category-item-1404').click();
  await button(page, 'Numărul de camere').click();
  await page.getByPlaceholder('de la').fill('2');
  await page.getByPlaceholder('pîna la').fill('3');
  await page.getByTestId('modal-activate-button').click();
  await page.getByTestId('filter-show-ads-button').click();
}

test('a buyer finds a flat, offers a price for it, and finds everything again on another phone', async ({
  page,
  browser,
  baseURL,
  phone,
  sandbox,
  picture,
}) => {
  await phone.start();
  const map = watchSearchMap(page);
  await searchFlats(page);
  // This press merely leads a visitor to the sign-in. The search is saved by the second press,
  // after the sign-in has returned to the results.
  await page.getByTestId('search-subscribe_false').click();
  await phone.arrivesAt('multi-accounting');
  await fillSignIn(page, 'elena');
  await phone.arrivesAt('search-results');
  await page.getByTestId('search-subscribe_false').click();
  await page.getByRole('switch', { name: 'Primește notificări' }).click();
  await button(page, 'Salvează').click();
  await expect(page.getByTestId('search-subscribe_true')).toBeVisible();

  await page.getByTestId('on-map-button').click();
  const found = page.getByRole('dialog', { name: 'Anunțuri' });
  await map.openAdvert(found);
  await picture('buyer on the map');
  await found.getByRole('button', { name: 'Favorite' }).first().click();
  // The count is exact, so that one press marks one advert. The second phone later finds the same
  // single favourite.
  await expect(found.getByTestId('ad-list-item-icon-favorite active')).toHaveCount(1);

  await phone.push({ category: 'notification', ad_id: newFlat });
  const title = page.getByTestId('ad-title');
  await expect(title).toContainText('Apartament cu 3 camere');
  await button(page, 'Trimite mesaj').click();
  await page.getByRole('textbox', { name: 'Scrieți un mesaj' }).fill('Mai e valabil?');
  await page.getByTestId('chat-send').click();
  await expect(conversation(page)).toContainText('Mai e valabil?');
  await back(page);

  await page.getByTestId('ad-bargain').click();
  await page.getByPlaceholder('Propuneți prețul').fill('125000');
  await button(page, 'Trimiteți propunerea').click();
  await button(page, 'Apelează-ne').click();
  await page.getByTestId('phone-item-wrapper').click();
  // The list holds what the app asked the phone to open, so this also shows that nothing else was
  // opened before the call.
  expect(await phone.openedUrls()).toEqual(['tel:+37369123401']);
  await button(page, 'Anulare').click();

  await page.getByRole('link', { name: 'ana', exact: true }).click();
  await page.getByTestId('seller-star').click();
  await expect(page.getByTestId('seller-star')).toHaveAttribute('aria-pressed', 'true');
  await page.getByTestId('seller-tab-reviews').click();
  await page.getByTestId('review-star-5').click();
  await page.getByTestId('review-text').fill('Totul ca în poze');
  await page.getByTestId('review-send').click();
  await page.getByTestId('review-result-continue').click();
  // Requests may still be on their way after the last press, and going offline would cut them off.
  await sandbox.quiet();
  // everything has to be on the server by now
  await page.context().setOffline(true);

  const elena = await chatPartner(sandbox.url, 'elena');
  const ana = await chatPartner(sandbox.url, 'ana');
  // Written while the first phone is offline, so the second one has to load it from the server.
  await ana.write(elena.id, 'Veniți mâine la șase');

  // A page made by the browser gets a context of its own, without the storage or session of the
  // first. It also lacks the settings of the page fixture, so they are repeated here.
  const next = await browser.newPage({ baseURL, viewport: { width: 320, height: 568 }, locale: 'ro-RO' });
  await next.addInitScript(toursSeen);
  const nextPhone = phoneOf(next);
  await nextPhone.start();
  await next.getByTestId('bottom_nav.chat_button').click();
  await fillSignIn(next, 'elena');
  await next.getByTestId('chat-ana').click();
  await expect(conversation(next)).toContainText('Veniți mâine la șase');
  await expect(conversation(next)).toContainText('125000');
  await back(next);

  await next.getByTestId('bottom_nav.profile_button').click();
  await next.getByText('Favorite', { exact: true }).click();
  await expect(next.getByRole('button', { name: /^Șterge: Apartament cu/ })).toHaveCount(1);
  await next.getByTestId('favorites.users_tab').click();
  await expect(next.getByTestId('subscriptions.item')).toContainText('ana');
  await next.getByTestId('favorites.searches_tab').click();
  await next.getByRole('button', { name: /^Apartamente și camere/ }).click();
  await nextPhone.arrivesAt('search-results');
  // The active button shows that the opened results are recognised as the saved search, with the
  // same filters.
  await expect(next.getByTestId('search-subscribe_true')).toBeVisible();
  await next.close();
});
