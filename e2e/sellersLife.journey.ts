/*
 * Takes one seller's account from sign-up to deletion: a car advert is paid for, promoted,
 * discussed with buyers, edited, republished and hidden on the way. The stages form one chain on
 * one page, and later ones need the account, advert and wallet left by earlier ones, so they can't
 * be reordered. Money ties them together: what the top-up adds has to be spent before the
 * deletion. The helpers below the test hold the longer stages and expect the app to be on the
 * right screen when they are called.
 */
import type { Page } from '@playwright/test';
import { formOf } from './adForm.ts';
import { chatPartner } from './chatPartner.ts';
import { expect, test } from './fixtures.ts';
import { cardOf } from './ownAdvert.ts';
import { PASSWORD } from './phone.ts';

const LOGIN = 'mihai.auto';
const TITLE = 'Dacia Duster 2018, un proprietar';

const buyers = [
  'ana',
  'ion',
  'motors',
  'irina_b',
  'sergiu77',
  'natalia.c',
  'andrei_auto',
  'elena',
  'fermierul',
  'maxim_s',
];

test('a seller signs up, sells a car and deletes the account', async ({ page, sandbox, phone, picture }) => {
  // Screens under the current one can stay in the page with the same test ids. The filter drops
  // hidden copies, and `last` settles on one of the rest, so a tap doesn't fail on several
  // matches.
  const visible = (testId: string) => page.getByTestId(testId).filter({ visible: true }).last();
  const button = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  const field = (label: string) => page.getByLabel(label, { exact: true });
  const tab = (name: string) => page.getByTestId(`bottom_nav.${name}_button`);
  const backToMyAds = () => button('Anunțurile mele').tap();
  // `last`, since the home screen below may also list the car
  const card = cardOf(page, TITLE).last();
  // The row is the end of a test id: 'edit' taps multiaction-edit. The advert's settings button
  // must be on the screen first.
  const chooseInMenu = async (row: string) => {
    await visible('item_settings_button').tap();
    await visible(`multiaction-${row}`).tap();
  };

  await phone.start();
  await tab('profile').tap();
  await button('Intră în cont / Înregistrează-te').tap();
  await page.getByRole('link', { name: 'Creează un cont nou' }).tap();
  await field('Nume de utilizator').fill(LOGIN);
  await field('Număr de telefon').fill('069 777 888');
  await field('Parolă').fill(PASSWORD);
  await button('Înregistrare').tap();
  await field('Codul din SMS').fill('1234');
  await button('Continuă').tap();

  await button('Adaugă un anunț').tap();
  await sellCar(page);
  // Payment is asked for before the advert is published. The top-up has to lead back to this same
  // screen, where the payment is then finished.
  await phone.arrivesAt('pay_ad');
  await topUp(page, button);
  await phone.arrivesAt('pay_ad');
  await button('Achită').tap();
  await backToMyAds();
  // The form was given 11500; the card groups the digits, hence the space.
  await expect(card).toContainText('11 500 MDL');

  await visible('promote-ad-click-btn').tap();
  await visible('multiaction-label').tap();
  await visible('label-select-day-button-1').tap();
  await visible('label-activate-button').tap();
  await visible('confirm-product-activate-button').tap();
  await backToMyAds();
  await expect(card).toContainText('Urgent');

  await answerAll(page, sandbox.url);

  // answerAll ends on the chat list, so the profile tab has to be opened before the advert's menu
  // can be reached.
  await tab('profile').tap();
  await chooseInMenu('edit');
  await formOf(page).fill('Preț', '10900');
  await formOf(page).send();
  await backToMyAds();
  await expect(card).toContainText('10 900 MDL');
  await chooseInMenu('republish');
  // The offer that comes first is declined, and the republishing itself is confirmed after it.
  await button('Nu acum').tap();
  await visible('republish-confirm-button').tap();
  await expect(page.getByText('Anunțul a fost republicat')).toBeVisible();
  await backToMyAds();
  await chooseInMenu('statistics');
  await expect(page.getByText('Acoperire')).toBeVisible();
  await picture("seller's statistics");
  await visible('header.back_button').tap();
  await chooseInMenu('hide-ad');
  await visible('modal-activate-button').tap();
  await expect(card).toContainText('Ascuns');

  await visible('header.back_button').tap();
  // The name is matched by its beginning only, because the button's text goes on with the balance.
  await expect(page.getByRole('button', { name: /^Portofel/ })).toContainText('0,00 MDL');
  await button('Setări').tap();
  await button('Șterge contul').tap();
  await phone.arrivesAt('account-deletion-info');
  await button('Șterge contul').tap();
  await page.getByRole('checkbox').tap();
  await button('Șterge contul').tap();
  await phone.arrivesAt('account-deletion-status');
  await picture('end of a seller’s account');
});

/**
 * Starts at the choice of a category and ends with the form sent; paying is left to the caller.
 * The title has to be TITLE, by which the caller finds the card.
 */
async function sellCar(page: Page) {
  const form = formOf(page);
  await page.getByTestId('category-item-658').tap();
  await page.getByTestId('category-item-659').tap();
  await form.fill('Titlu în română', TITLE);
  await form.choose('Marca', 'Dacia');
  await form.choose('Modelul', 'Duster');
  await form.fill('Anul fabricației', '2018');
  await form.fill('Rulaj', '98000');
  await form.fill('Preț', '11500');
  await form.chooseTown();
  await page.getByTestId('package-lite').tap();
  await form.agree();
  await form.send();
}

/** Adds exactly the money that this journey spends, since an account with money in its wallet can't be deleted. */
async function topUp(page: Page, button: (name: string) => ReturnType<Page['getByRole']>) {
  await button('Alimentează portofelul').tap();
  await page.getByText('Adaugă un card').tap();
  await page.getByRole('textbox').filter({ visible: true }).fill('60');
  await page.getByTestId('button-replinish').tap();
  await page.getByPlaceholder('Introduceți adresa de e-mail').fill('mihai@exemplu.md');
  await button('Confirm').tap();
  // The payment form is in an iframe, and locators of the page don't look inside frames.
  await page.frameLocator('iframe').getByRole('button', { name: 'Plătește' }).tap();
  await expect(page.getByText('cu 60 Lei')).toBeVisible();
  await button('Portofel').tap();
}

/** Ten buyers write at the same time, and the seller answers each. */
async function answerAll(page: Page, sandboxUrl: string) {
  // Buyers write to an id, not to a login, so the seller must have signed up before this lookup.
  const { id } = await chatPartner(sandboxUrl, LOGIN);
  // Waiting for all the writes means that ten chats exist before the list is opened, and that one
  // failed write ends the journey here.
  await Promise.all(
    buyers.map(async (login) => (await chatPartner(sandboxUrl, login)).write(id, 'Mai este mașina?')),
  );
  await page.getByTestId('bottom_nav.chat_button').tap();
  for (const login of buyers) {
    await page.getByTestId(`chat-${login}`).tap();
    await page.getByPlaceholder('Scrieți un mesaj').fill('Da, vă aștept mâine');
    await page.getByTestId('chat-send').tap();
    // The search is limited to the conversation, since the chat list may show the same words for a
    // buyer answered earlier.
    await expect(page.getByTestId('conversation').getByText('Da, vă aștept mâine')).toBeVisible();
    await page.getByTestId('header.back_button').filter({ visible: true }).last().tap();
  }
  await expect(page.getByTestId('chat-unread')).toHaveCount(0);
}
