/*
 * Follows a buyer and a seller around the page of an advert: views and clicks that are counted,
 * calls, complaints, price offers, links, and the seller's own menu. Opened screens can stay in
 * the page beneath the current one, so many locators are narrowed to what is visible. Tests that
 * count requests first let the sandbox go quiet or poll its log, because a request sent too often
 * may come late. Faults are consumed by the requests they hit, so a repeated press normally gets a
 * real answer.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { fillSignIn } from './phone.ts';
import type { Sandbox } from './sandboxClient.ts';

const car = '90100006';
const dealersCar = '90100004';

/**
 * Reads the analytics events out of the app's log lines, in the order they were sent. The space
 * after the name keeps a longer name with the same beginning from matching, and the text from the
 * first brace on must be valid JSON.
 */
const eventsIn = async (sandbox: Sandbox, name: string) =>
  (await sandbox.log())
    .filter(({ path, body }) => path === '/native-log/lines' && body.text.includes(`eventName: ${name} `))
    .map(({ body }) => JSON.parse(body.text.slice(body.text.indexOf('{'))));

const titleOf = (page: Page) => page.getByTestId('ad-title').filter({ visible: true });

/**
 * The wheel turns whatever lies under the pointer, so the pointer is moved over the page first.
 */
async function scrollTo(page: Page, y: number) {
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, y);
}

test('each opened advert counts one view, and back returns to the previous one at the same position', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  await phone.start();
  const card = page.getByTestId('home-recommended-ads-0');
  await expect(card).toBeVisible();
  await sandbox.quiet();
  await card.click();
  await expect(titleOf(page)).toBeVisible();
  await sandbox.quiet();
  await picture('advert');
  expect(await sandbox.log('UpsertView')).toHaveLength(1);
  expect(await sandbox.log('ViewedAd')).toHaveLength(1);
  // An array must match in length too, so this also says that the view was reported once.
  expect(await eventsIn(sandbox, 'view_ad_page')).toMatchObject([{ index: 1, location: 'recommended_home' }]);

  // this advert has similar promoted ones
  await page.goBack();
  await phone.open('subcategory-ad', { id: car });
  const first = 'BMW Seria 3';
  await expect(titleOf(page)).toHaveText(first);
  await sandbox.quiet();

  // the lower part loads only when the user scrolls
  expect((await sandbox.log('GetBoostersChunks')).filter(isFooter)).toHaveLength(0);
  await scrollTo(page, 2000);
  const promoted = page.getByTestId('carousel-item-0').filter({ visible: true }).first();
  await expect(promoted).toBeVisible();
  await scrollTo(page, 2000);
  await sandbox.quiet();
  // Measured after everything has loaded, since content arriving above the card would move it.
  const place = (await promoted.boundingBox())?.y;
  await picture('advert recommendations');

  const clicks = async () => (await sandbox.log('RegisterBoosterClick')).length;
  // Earlier steps may have registered clicks of their own, so the press is measured as a
  // difference of one.
  const earlierClicks = await clicks();
  await promoted.click();
  await expect(titleOf(page)).not.toHaveText(first);
  await sandbox.quiet();
  // Three views: the card on the home screen, the BMW and the promoted advert. The number must
  // stay the same after going back.
  expect(await sandbox.log('UpsertView')).toHaveLength(3);
  expect(await clicks()).toBe(earlierClicks + 1);
  await page.getByTestId('header.back_button').filter({ visible: true }).last().click();
  await expect(titleOf(page)).toHaveText(first);
  await sandbox.quiet();
  expect((await promoted.boundingBox())?.y, 'position on the first advert').toBe(place);
  expect(await sandbox.log('UpsertView'), 'views after going back').toHaveLength(3);

  // a short page loads its lower part without scrolling
  await phone.open('subcategory-ad', { id: '90100213' });
  await expect(page.getByTestId('advertising-banner').filter({ visible: true })).toBeVisible();
});

/**
 * Entries without variables or a placement don't count. The constant stands below the test that
 * uses it, which works because test bodies run after the module has been loaded.
 */
const isFooter = ({ variables }: { variables?: { input?: { placement?: string } } }) =>
  variables?.input?.placement === 'AD_FOOTER';

test('a buyer chooses which phone number of the seller to call', async ({
  page,
  phone,
  sandbox,
  picture,
}) => {
  await phone.start();
  await phone.open('subcategory-ad', { id: '90100004' });
  await page.getByRole('button', { name: 'Apelează-ne' }).click();
  // Checks the number and order of the rows as well. The patterns are tied to the end, so a row
  // may have other text before its phone number.
  await expect(page.getByTestId('phone-item-wrapper')).toHaveText([/\+37322123403$/, /\+37369123433$/]);
  await picture('phone numbers');
  await page.getByTestId('phone-item-wrapper').last().click();
  await expect.poll(phone.openedUrls).toEqual(['tel:+37369123433']);
  await page.getByText('Anulare').click();
  await phone.arrivesAt('subcategory-ad');

  const about = {
    location: 'ad_page',
    ad_id: '90100004',
    category: 658,
    subcategory: 659,
    type: 'by_number',
  };
  // The lines reach the log some time after the press, hence the poll. A start without a success,
  // or the two in reverse order, would not match.
  await expect
    .poll(() => eventsIn(sandbox, 'phone_call_click'))
    .toMatchObject([
      { ...about, action: 'start' },
      { ...about, action: 'success' },
    ]);
});

test('a complaint that could not be sent stays filled in', async ({
  page,
  phone,
  sandbox,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await phone.open('subcategory-ad', { id: car });
  const button = page.getByTestId('ad-complain');
  await button.click();
  const form = page.getByTestId('complaint-modal-list');
  await form.getByText('Alt motiv').click();
  await form.getByRole('textbox').fill('  Cere bani înainte ');
  // Refuses the first attempt. The second press on the same button sends the kept text without
  // typing it again.
  await sandbox.fault({ operation: 'AddComplaint', errors: [{ message: 'Încercați mai târziu' }] });
  await form.getByRole('button', { name: 'Trimite' }).click();
  await expect(form.getByRole('alert')).toHaveText('Încercați mai târziu');
  await picture('advert complaint failed');
  await form.getByRole('button', { name: 'Trimite' }).click();
  await expect(form.getByText('Reclamația a fost trimisă')).toBeVisible();
  await form.getByRole('button', { name: 'Ok' }).click();
  await expect(button).toBeHidden();
  // Skips the refused first request. The description has lost the spaces that were typed around
  // it.
  const [, sent] = await sandbox.log('AddComplaint');
  expect(sent?.variables.input).toEqual({
    adId: car,
    reasonId: '5',
    description: 'Cere bani înainte',
    files: [],
  });
});

test('an unavailable advert leads to the home screen, and opens once it is available again', async ({
  page,
  phone,
  sandbox,
  picture,
}) => {
  await phone.start();
  // Puts another screen beneath the advert, so arriving at home proves that the link leads there
  // and doesn't just go one step back.
  await phone.open('notifications-list');
  await phone.arrivesAt('notifications-list');
  await phone.open('subcategory-ad', { id: '1' });
  await expect(page.getByText('Anunțul nu este disponibil')).toBeVisible();
  await picture('advert unavailable');
  await page.getByRole('link', { name: 'pagina principală' }).click();
  await phone.arrivesAt('home');

  // A successful answer that holds no advert. It applies to one request, so the second opening of
  // the same id shows that the app asks again instead of remembering the empty answer.
  await sandbox.fault({ operation: 'Advert', status: 200, body: { data: { advert: null } } });
  await phone.open('subcategory-ad', { id: car });
  await expect(page.getByText('Anunțul nu este disponibil').last()).toBeVisible();
  await page.goBack();
  await phone.arrivesAt('home');
  await phone.open('subcategory-ad', { id: car });
  await expect(titleOf(page)).toBeVisible();

  // a row of a list that was loaded before its seller deleted the advert
  const answer = page.waitForResponse(
    (response) => response.request().postData()?.includes('"operationName":"GetProfileAds"') ?? false,
  );
  await phone.open('seller-profile', { userLogin: 'casa-noua' });
  // The titles come from the answer that the app itself received, so the test doesn't depend on
  // which adverts this seller has.
  const { ads } = (await (await answer).json()).data.profileAds;
  const row = page.getByText(ads[1].title, { exact: true }).filter({ visible: true });
  // The title must be unique in the list, or its disappearance at the end would prove nothing.
  await expect(row).toHaveCount(1);
  // Removed on the server after the list was loaded: the row is still on the screen and can be
  // pressed.
  await sandbox.state({ adverts: { [ads[1].id]: { state: 'AD_STATE_REMOVED' } } });
  await row.click();
  await expect(page.getByText('Anunțul nu este disponibil').last()).toBeVisible();
  await page.goBack();
  await phone.arrivesAt('seller-profile');
  // Checked before the missing row, because a list that is still empty would pass that check too.
  await expect(page.getByText(ads[0].title, { exact: true }).filter({ visible: true })).toBeVisible();
  await expect(row).toHaveCount(0);
});

test('links and pushes open adverts above the current one, and back returns through all of them', async ({
  page,
  phone,
}) => {
  await phone.start();
  await phone.open('subcategory-ad', { id: car });
  await expect(titleOf(page)).toHaveText('BMW Seria 3');
  // The number in the link has leading zeros and must still open advert 90100004.
  await phone.link(`https://tavlo.example/ru/0090100004`);
  await expect(titleOf(page)).toHaveText('Toyota Corolla');

  await page
    .getByTestId('ad-author')
    .filter({ visible: true })
    .click({ position: { x: 30, y: 30 } });
  await phone.arrivesAt('seller-profile');
  await phone.push({ category: 'notification', ad_id: '90100012' });
  await phone.arrivesAt('subcategory-ad');
  // From the bottom, the screens are now the BMW, the Toyota, the seller and the pushed advert.
  // Every step back has to uncover the next one in that order.
  await page.goBack();
  await phone.arrivesAt('seller-profile');
  await page.goBack();
  await expect(titleOf(page)).toHaveText('Toyota Corolla');
  await page.goBack();
  await expect(titleOf(page)).toHaveText('BMW Seria 3');
});

test('the page of an advert keeps its position after a sign-in, without network and with a failing server', async ({
  page,
  phone,
  sandbox,
}) => {
  await phone.start();
  await phone.open('subcategory-ad', { id: car });
  await expect(titleOf(page)).toBeVisible();
  const complain = page.getByTestId('ad-complain');
  // A guest is sent to the sign-in by this press. Afterwards the same button must still be in
  // view, so the page can't have been rebuilt from the top.
  await complain.click();
  await fillSignIn(page, 'ana');
  await phone.arrivesAt('subcategory-ad');
  await expect(complain).toBeInViewport();

  const author = page.getByTestId('ad-author');
  const press = { position: { x: 30, y: 30 } };
  // A trial scrolls to the element and checks that it can be pressed, without pressing. The
  // position is therefore measured after any scrolling that the real press would cause.
  await author.click({ ...press, trial: true });
  const place = (await author.boundingBox())?.y;
  await author.click(press);
  await phone.arrivesAt('seller-profile');
  await page.context().setOffline(true);
  // Cleared while the phone is offline, so the single Advert request expected below must come from
  // the moment the network returns.
  await sandbox.clearLog();
  await page.goBack();
  await expect.poll(async () => (await author.boundingBox())?.y).toBe(place);
  // Without network the page must remain usable: nothing may cover the author.
  await author.click({ ...press, trial: true });
  await page.context().setOffline(false);
  await expect.poll(async () => (await sandbox.log('Advert')).length).toBe(1);
  await expect.poll(async () => (await author.boundingBox())?.y).toBe(place);

  // the server is busy
  await author.click(press);
  await phone.arrivesAt('seller-profile');
  // Nine refusals outlast the app's first repeats. The page has to stay in place while the
  // requests keep failing.
  await sandbox.fault({ operation: 'Advert', status: 503, times: 9 });
  await page.goBack();
  // More than one request shows that the app has tried again after a refusal.
  await expect.poll(async () => (await sandbox.log('Advert')).length).toBeGreaterThan(1);
  await author.click({ ...press, trial: true });
  expect((await author.boundingBox())?.y).toBe(place);
});

test('what an advert lacks after a lost request or without network still loads', async ({
  page,
  phone,
  sandbox,
}) => {
  await phone.start();
  // while the phone believes that it is online
  await sandbox.fault({ operation: 'GetMainCurrenciesRates', drop: true });
  await phone.open('subcategory-ad', { id: dealersCar });
  await expect(titleOf(page)).toBeVisible();
  await expect(page.getByTestId('ad-complain')).toBeVisible();
  // The converted price needs the rates whose request was dropped, so it can appear only if they
  // are asked for again.
  await expect(page.getByText(/^≈/).first()).toBeVisible();
  // Offline before scrolling, because the lower part is loaded by the scroll and has to start
  // without network here.
  await page.context().setOffline(true);
  await scrollTo(page, 4000);
  const banner = page.getByTestId('advertising-banner').filter({ visible: true });
  await expect(banner).toBeVisible();
  // The place of the banner is there but without its content, which must arrive by itself after
  // the network returns.
  await expect(banner.locator('iframe')).toHaveCount(0);
  await page.context().setOffline(false);
  await expect(banner.locator('iframe')).toBeVisible();
  // recommended adverts, and further ones of the seller
  await expect(page.getByTestId('carousel').filter({ visible: true })).toHaveCount(2);
  // Both carousels need a first card, as an empty one would satisfy the check above.
  await expect(page.getByTestId('carousel-item-0').filter({ visible: true })).toHaveCount(2);
});

test('a refused price offer says why and keeps its price, and an offer with a lost answer is not sent twice', async ({
  page,
  phone,
  sandbox,
  signIn,
}) => {
  await signIn('ana');
  await phone.open('subcategory-ad', { id: '90100004' });
  await page.getByTestId('ad-bargain').click();
  const field = page.getByPlaceholder('Propuneți prețul');
  const send = page.getByRole('button', { name: 'Trimiteți propunerea' });
  await field.fill('5000');
  // Refuses one offer with a text for the buyer. The dialog must be named by it, and the price
  // must still be there when the offer is opened again.
  await sandbox.fault({
    path: '/chat/ajax/start_bid',
    status: 400,
    body: { error_message: { ro: 'Prea multe oferte' } },
  });
  await send.click();
  await page.getByRole('alertdialog', { name: 'Prea multe oferte' }).getByRole('button').click();
  await page.getByTestId('ad-bargain').click();
  await expect(field).toHaveValue('5000');

  // the answer is lost, but the offer has arrived: without an error the buyer doesn't send it again
  await sandbox.fault({ path: '/chat/ajax/start_bid', lose: true });
  await send.click();
  // Index 1 is the second offer, as the refused one comes first in the log.
  await expect
    .poll(async () => (await sandbox.log()).filter(({ path }) => path.includes('/start_bid'))[1])
    .toMatchObject({ body: { bid_price: '5000', bid_currency: 'eur', bid_id: '90100004' } });
  await expect(page.getByText('Ați propus să cumpărați cu 5 000 €')).toBeVisible();
  await sandbox.quiet();
  await page.getByTestId('ad-bargain').click();
  // An empty field means that the app regards the offer as sent; after a failure the price would
  // still be there.
  await expect(field).toHaveValue('');

  // if the app can't check whether the offer has arrived, it does so at the next press
  await field.fill('5200');
  await sandbox.fault({ path: '/chat/ajax/start_bid', lose: true });
  // Also drops the request for the messages, by which the app could find out whether the offer has
  // arrived. It must then admit that it doesn't know, and keep the price.
  await sandbox.fault({ path: '/chat/ajax/messages?', drop: true });
  await send.click();
  await page.getByRole('alertdialog', { name: 'Nu știm dacă' }).getByRole('button').click();
  await page.getByTestId('ad-bargain').click();
  await expect(field).toHaveValue('5200');
  await send.click();
  await sandbox.quiet();
  await page.getByTestId('ad-bargain').click();
  await expect(field).toHaveValue('');

  // the buyer repeats the offer while the first request is still pending
  await sandbox.fault({ path: '/chat/ajax/start_bid', delayMs: 1500 });
  // Both rounds offer the same price within the delay of the first request. The name of the round
  // shows in the message if one of them fails.
  for (const press of ['first', 'second']) {
    await field.fill('5300');
    await send.click();
    await expect(field, press).toBeHidden();
    await page.getByTestId('ad-bargain').click();
  }
  await sandbox.quiet();
  const offers = (await sandbox.log()).filter(({ path }) => path.includes('/start_bid'));
  // Six presses make four requests: 5000 refused, 5000 with a lost answer, then 5200 and 5300 once
  // each. A further 5200 or 5300 would be a repeated offer.
  expect(offers.map(({ body }) => body.bid_price)).toEqual(['5000', '5000', '5200', '5300']);
});

test('a seller promotes, hides and deletes an advert on its page, and a double press deletes nothing', async ({
  page,
  phone,
  sandbox,
  signIn,
  picture,
}) => {
  const settings = page.getByRole('button', { name: 'Setări' });
  const confirm = page.getByTestId('modal-activate-button');
  await signIn('ana');
  await phone.open('subcategory-ad', { id: '90100145' });
  await expect(titleOf(page)).toBeVisible();
  // Playwright repeats a press that the guard has stopped, and scrolls the header away for it
  await expect(page.locator('[data-testid=press-guard]:visible')).toHaveCount(0);
  await page.getByRole('button', { name: 'Promovează anunțul' }).click();
  await expect(page.getByTestId('multiaction-label')).toBeVisible();
  // The button for promoting opens a shorter menu than the settings do, without the deletion.
  await expect(page.getByTestId('multiaction-delete')).toBeHidden();
  await page.getByTestId('multiaction-label').click();
  await phone.arrivesAt('labels');
  await page.goBack();

  await settings.click();
  await picture('advert menu');
  await page.getByTestId('multiaction-hide-ad').click();
  await confirm.click();
  await expect(page.getByText('Anunțul este ascuns de către utilizator.')).toBeVisible();
  await settings.click();
  await page.getByTestId('multiaction-show-ad').click();
  await expect(page.getByText('Anunțul este ascuns de către utilizator.')).toBeHidden();

  await settings.click();
  const row = page.getByTestId('multiaction-delete');
  // The press is placed at 80% of the row, at 320 for a width of 400, to keep it over the
  // confirming button at other screen sizes.
  const { width } = (await row.boundingBox())!;
  // at this position the confirmation has its button
  await row.dblclick({ position: { x: width * 0.8, y: 20 } });
  await expect(confirm).toBeVisible();
  // A deletion caused by the second press could still be on its way, so the log is read after a
  // pause. The single press that follows shows that the button does work.
  await sandbox.quiet();
  expect(await sandbox.log('DeleteAds')).toHaveLength(0);
  await confirm.click();
  await expect(page.getByText('Anunțul nu este disponibil')).toBeVisible();
});

test.describe('the first opened advert', () => {
  // Applies to this group alone; the tests above run without the option and don't expect a tour.
  test.use({ withTours: true });

  test('the tour leads from the address to the map', async ({ page, phone, picture }) => {
    // The app is started by the link itself, so the advert is the first screen it shows.
    await phone.start('link=https://tavlo.example/ro/90100004');
    await page.getByTestId('ad-onboarding-1').getByText('Vizualizare pe hartă').waitFor();
    await picture('advert tour');
    // Looked up inside the step of the tour, so a button with the same name on the page beneath
    // can't be pressed by mistake.
    await page.getByTestId('ad-onboarding-1').getByRole('button', { name: 'Vizualizare pe hartă' }).click();
    await phone.arrivesAt('map-ad-view');
  });
});
