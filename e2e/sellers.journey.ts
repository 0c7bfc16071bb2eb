/*
 * Follows visitors, signed-in users and sellers through profiles and company pages: adverts,
 * following, reviews and answers. Account ids are computed here from the sandbox's seed, so they
 * have to match those of the running sandbox. Faults are set before the press that meets them, and
 * `quiet` comes before most counts of requests, since a count could pass while another request is
 * still on its way. Some journeys change the user halfway, to check that a text or a right belongs
 * to one account.
 */
import type { Page } from '@playwright/test';
import { createAccounts } from '../sandbox/seed/accounts.ts';
import { expect, test } from './fixtures.ts';
import { fillSignIn } from './phone.ts';

const idOf = (login: string) => createAccounts(0).find((account) => account.login === login)!.id;
/**
 * Throws for an unknown login, and also for an account without a business.
 */
const businessOf = (login: string) =>
  createAccounts(0).find((account) => account.login === login)!.business!.id;

/**
 * The test id holds the author's account id, so the same locator finds ana's review whoever is
 * signed in.
 */
const reviewBy = (page: Page, login: string) => page.getByTestId(`review-${idOf(login)}`);
const field = (page: Page) => page.getByTestId('review-text');
const continueAfterResult = (page: Page) => page.getByTestId('review-result-continue').click();

/**
 * The pointer has to be over the list for the wheel to scroll it. Short checks and pauses of 50 ms
 * keep the scrolling going while further pages load.
 */
async function scrollToEnd(page: Page, row: string) {
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(page.getByTestId(row)).toBeVisible({ timeout: 50 });
  }).toPass({ intervals: [50] });
}

test("the profile of an advert's seller doesn't request the account again", async ({
  page,
  phone,
  sandbox,
}) => {
  await phone.start();
  await phone.open('subcategory-ad', { id: '90100004' });
  await page.getByTestId('ad-author').getByRole('link').click();
  await expect(page.getByTestId('seller-ad-0')).toBeVisible();
  expect(await sandbox.log('getAccountByLogin')).toHaveLength(0);
});

test('a visitor reads the profile of a seller, signs in and follows the seller', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  await phone.start();
  await phone.open('seller-profile', { userLogin: 'motors' });
  await expect(page.getByTestId('seller-ad-0')).toBeVisible();
  await picture('seller');
  await scrollToEnd(page, 'seller-ad-22');
  await sandbox.quiet();
  const asked = (await sandbox.log('GetProfileAds')).map(({ variables }) => variables.input.pagination.skip);
  // Row 22 is on the third page of ten. A page asked for twice, or one more at 30, would fail
  // here.
  expect(asked, 'pages of adverts').toEqual([0, 10, 20]);
  expect(await sandbox.log('RegisterBoosterImpression'), 'reported promoted adverts').toHaveLength(1);
  expect(await sandbox.log('SubscriptionExists'), 'requests for a visitor').toHaveLength(0);

  await page.getByTestId('seller-tab-contacts').click();
  await page.getByText('+373 221 23 403').click();
  expect(await phone.openedUrls()).toEqual(['tel:+37322123403']);

  // The reviews fail when the tab opens, so it shows an error page, and its repeat button has to
  // bring them.
  await sandbox.fault({ operation: 'ReviewsList', status: 500 });
  await page.getByTestId('seller-tab-reviews').click();
  await page.getByTestId('error-page-repeat-button').filter({ visible: true }).click();
  await expect(reviewBy(page, 'ana')).toBeVisible();

  const star = page.getByTestId('seller-star');
  const bell = page.getByRole('switch', { name: 'Notificări despre anunțuri noi' });
  await star.click();
  await phone.arrivesAt('multi-accounting');
  await fillSignIn(page, 'ion');
  await phone.arrivesAt('seller-profile');
  // The press before the sign-in only led there; it isn't carried out afterwards.
  await expect(star).toHaveAttribute('aria-pressed', 'false');
  await sandbox.quiet();
  // Two quick presses have to send a single subscription, or the second could undo the first.
  await star.dblclick();
  await expect(star).toHaveAttribute('aria-pressed', 'true');
  await expect(bell).toBeChecked();
  expect(await sandbox.log('UpsertSubscription'), 'sent subscriptions').toHaveLength(1);

  await sandbox.fault({ operation: 'UpsertSubscription', status: 500 });
  await bell.click();
  await page.getByRole('alertdialog', { name: 'Ceva nu a mers bine' }).getByRole('button').click();
  await expect(bell, 'the notifications are still on').toBeChecked();
});

test('the adverts of a seller are still there after switching tabs without network', async ({
  page,
  phone,
}) => {
  await phone.start();
  await phone.open('seller-profile', { userLogin: 'motors' });
  await expect(page.getByTestId('seller-ad-1')).toBeVisible();
  const first = await page.getByTestId('seller-ad-0').textContent();
  await page.getByTestId('seller-tab-contacts').click();
  // The list is gone from the page here, so what appears without network comes from kept data, not
  // from rows that were merely hidden.
  await expect(page.getByTestId('seller-ad-0')).toHaveCount(0);
  await page.context().setOffline(true);
  await page.getByTestId('seller-tab-ads').click();
  await expect(page.getByTestId('seller-ad-0')).toHaveText(first!);
  await expect(page.getByTestId('seller-ad-5')).toBeAttached();
});

test('a review is written, edited and answered, and an unsent one is kept for its author and seller', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  // The first request for the topic fails, and the link in the failed block asks again, so the
  // form can be filled in only after that press.
  await sandbox.fault({ operation: 'ReviewsTopic', status: 500 });
  await phone.open('seller-profile', { userLogin: 'casa-noua', screen: 'reviews' });
  await page.getByTestId('block-failure').getByRole('link').click();
  await page.getByTestId('review-star-4').click();
  await field(page).fill('Agent punctual');

  // another profile opens on the same screen and doesn't show the text
  await phone.open('seller-profile', { userLogin: 'gadget-md', screen: 'reviews' });
  await expect(page.getByRole('heading', { name: 'gadget-md' })).toBeVisible();
  await expect(field(page)).toHaveValue('');
  await phone.open('seller-profile', { userLogin: 'casa-noua' });
  await expect(page.getByRole('tab', { name: 'Anunțuri' })).toHaveAttribute('aria-selected', 'true');

  // another user on this phone doesn't see the text
  await signIn('ion');
  await page.getByRole('tab', { name: 'Recenzii' }).click();
  await expect(field(page)).toHaveValue('');
  await signIn('ana');
  await expect(field(page)).toHaveValue('Agent punctual');
  await sandbox.fault({ operation: 'UpsertReview', drop: true });
  await page.getByTestId('review-send').click();
  await expect(page.getByText('Ceva nu a mers bine')).toBeVisible();
  await continueAfterResult(page);
  await expect(field(page)).toHaveValue('Agent punctual');
  // This time the sending succeeds, while a request for ReviewsTopic fails. The form has to
  // disappear all the same, as checked below.
  await sandbox.fault({ operation: 'ReviewsTopic', status: 500 });
  await page.getByTestId('review-send').click();
  await expect(page.getByText('Recenzia a fost adăugată')).toBeVisible();
  await picture('review added');
  await continueAfterResult(page);
  await expect(page.getByTestId('review-form')).toHaveCount(0);

  const own = reviewBy(page, 'ana');
  await own.getByRole('button', { name: 'Editează' }).click();
  await field(page).fill('Agent punctual și amabil');
  await page.getByTestId('review-send').click();
  await continueAfterResult(page);
  await expect(own).toContainText('Agent punctual și amabil');
  await expect(page.getByTestId('review-form')).toHaveCount(0);

  await signIn('casa-noua');
  await phone.open('seller-profile', { userLogin: 'casa-noua', screen: 'reviews' });
  await own.getByRole('button', { name: 'Răspunde' }).click();
  const answer = page.getByTestId('review-answer-text');
  await answer.fill('Vă așteptăm din nou');
  // As with the review, the unsent answer has to be in its field again after the dialog was closed
  // and reopened, and the second sending succeeds.
  await sandbox.fault({ operation: 'UpsertResponse', drop: true });
  await page.getByTestId('review-answer-send').click();
  await expect(page.getByRole('alert')).toContainText('internet');
  await picture('answer without network');
  await page.getByRole('dialog').getByText('Închide').click();
  await own.getByRole('button', { name: 'Răspunde' }).click();
  await expect(answer).toHaveValue('Vă așteptăm din nou');
  await page.getByTestId('review-answer-send').click();
  await expect(answer).toHaveCount(0);
  // The text of neighbouring elements is joined without spaces: the name, a day of two digits, a
  // month as one word, a year of four digits, then the answer.
  await expect(own).toContainText(/casa-noua\d\d \S+ \d{4}Vă așteptăm din nou/);
  await expect(own.getByRole('button', { name: 'Șterge' })).toBeVisible();

  await signIn('ana');
  await phone.open('seller-profile', { userLogin: 'casa-noua', screen: 'reviews' });
  await expect(own).toContainText('Vă așteptăm din nou');
  await expect(own.getByRole('button', { name: 'Editează' })).toHaveCount(0);
});

test('a user with reviews switched off cannot write any', async ({ page, sandbox, phone, signIn }) => {
  await signIn('ana');
  await phone.open('seller-profile', { userLogin: 'ana', screen: 'reviews' });
  const off = page.getByTestId('reviews-switch');
  // The first press fails, so the reviews must still be shown as on after the message; the second
  // press switches them off.
  await sandbox.fault({ operation: 'UpdateUserPolicy', status: 500 });
  await off.click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByText('Recenziile sunt activate')).toBeVisible();
  await off.click();
  await expect(page.getByText('Recenziile sunt dezactivate')).toBeVisible();

  await phone.open('seller-profile', { userLogin: 'casa-noua', screen: 'reviews' });
  // The heading comes first, since a page that is still loading has no form either, and the next
  // check would pass too early.
  await expect(page.getByRole('heading', { name: 'casa-noua' })).toBeVisible();
  await expect(page.getByTestId('review-form')).toHaveCount(0);
  await page.getByRole('link', { name: 'activați recenziile' }).click();
  await expect(page.getByRole('heading', { name: 'ana' })).toBeVisible();
  await expect(off).toBeVisible();
});

test('a visitor signs in to follow a company, and the switch always shows the saved state', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  await phone.start();
  await phone.open('company-page', { companyId: businessOf('motors') });
  await expect(page.getByTestId('company-ad-0')).toBeVisible();
  await picture('company');
  const star = page.getByTestId('company-star');
  const bell = page.getByRole('switch', { name: 'Primește notificări' });
  await star.click();
  await phone.arrivesAt('multi-accounting');
  await fillSignIn(page, 'ion');
  await phone.arrivesAt('company-page');
  await sandbox.quiet();

  // the company is reloaded after each change; the first answer arrives after the second change and is outdated
  await page.route(
    /\/company\?/,
    async (route) => {
      // The answer is fetched at once, so it holds the state before the bell is pressed, and is
      // then kept back for two seconds.
      const response = await route.fetch();
      await page.waitForTimeout(2000);
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  await star.click();
  await expect(star).toHaveAttribute('aria-pressed', 'true');
  await expect(bell).toBeChecked();
  await bell.click();
  // Longer than the 2000 ms of the held answer, so that one has arrived by now; if the app took it
  // over, the bell would be on again.
  await page.waitForTimeout(2500);
  await expect(bell).not.toBeChecked();
  await bell.click();
  await sandbox.quiet();
  await expect(bell).toBeChecked();
  // After a failed change the switch has to return to the saved state, which is on. The next press
  // succeeds and leaves it off.
  await sandbox.fault({ path: '/user/subscriptions/', status: 500 });
  await bell.click();
  await sandbox.quiet();
  await expect(bell).toBeChecked();
  await bell.click();
  await sandbox.quiet();
  await expect(bell).not.toBeChecked();

  await sandbox.clearLog();
  await scrollToEnd(page, 'company-ad-24');
  await sandbox.quiet();
  // Paths that don't match give an empty list, which `flatMap` drops. The first page was loaded
  // before the log was cleared, so the numbers begin with 2.
  const pages = (await sandbox.log()).flatMap(({ path }) => /\/company\?.*page=(\d+)$/.exec(path)?.[1] ?? []);
  expect(pages, 'further pages').toEqual(['2', '3']);
});
