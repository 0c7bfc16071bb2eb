/*
 * Walks through the app by keyboard and checks where the focus lands after each change: an error
 * in a form, a closed dialog, a deleted row, a new screen. Two helpers carry the journeys: one
 * presses a key until the target has the focus and fails after a limit of stops, the other then
 * presses Enter on it. The focus carries over from step to step, so a step begins where the last
 * one left it, and a changed order changes the number of stops. Clicks and direct focus calls
 * shorten ways that aren't being tested.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { cardOf } from './ownAdvert.ts';

const MAX_STOPS = 80;

/** Moves the focus by keyboard until it reaches the target. */
async function reach(page: Page, target: Locator, key = 'Tab', maxStops = MAX_STOPS) {
  // The key is pressed before the first check, so a limit of 1 means that the target is the very
  // next stop, and a target that already has the focus isn't noticed at the start.
  for (let stops = 0; stops < maxStops; stops += 1) {
    await page.keyboard.press(key);
    // Doesn't wait: a target that isn't drawn yet counts as not reached. If several elements
    // match, the focus on any of them is enough.
    if (await target.evaluateAll((found) => found.includes(document.activeElement as HTMLElement))) return;
  }
  throw new Error(`The Tab key doesn't come to ${target}`);
}

async function press(page: Page, target: Locator) {
  // Without this wait the stops could be used up before the target exists.
  await target.first().waitFor();
  await reach(page, target);
  await page.keyboard.press('Enter');
}

test('an advert is published by keyboard, and the focus moves to each field with an error', async ({
  page,
  sandbox,
  signIn,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const goOn = () => press(page, page.getByTestId('adForm-next-button'));
  const isLedTo = async (field: Locator, reason: string | RegExp) => {
    await expect(field).toBeFocused();
    await expect(field).toHaveAccessibleDescription(reason);
  };
  // Presses the form's button while the field is still empty, so that the form itself leads to the
  // field. Enter then opens its options, and after the choice the focus is back on the same
  // button, whose name now contains the chosen option.
  const choose = async (name: string, option: string) => {
    await goOn();
    await isLedTo(button(new RegExp(`^${name}`)), `Completați câmpul "${name}"`);
    await page.keyboard.press('Enter');
    await press(page, page.getByRole('button', { name: option, exact: true }));
    await expect(button(new RegExp(`^${name}.*${option}`))).toBeFocused();
  };

  await signIn('ana');
  await press(page, button('Publică'));
  await press(page, page.getByTestId('category-item-2580'));
  await press(page, page.getByTestId('category-item-6615'));

  await press(page, button('Adaugă: Foto'));
  // Listening starts before the press that opens the chooser; afterwards the event could already
  // be over.
  const chooser = page.waitForEvent('filechooser');
  await press(page, button('Alege din galerie'));
  // Slows the upload down, so that its progress bar is there long enough to be checked.
  await sandbox.fault({ path: 'upload', delayMs: 1000 });
  await (await chooser).setFiles(['assets/icon.png', 'assets/splash.png']);
  await expect(page.getByRole('progressbar', { name: 'Se încarcă' })).toBeFocused();
  await button('Foto 2').first().waitFor();
  await button('Foto 1').first().focus();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('button', { name: 'Foto 2', exact: true })).toBeFocused();

  await goOn();
  await isLedTo(page.getByRole('textbox', { name: 'Titlu în română' }), /^Completați câmpul/);
  await page.keyboard.type('Artificii de Revelion');
  await goOn();
  await isLedTo(page.getByRole('textbox', { name: 'Preț' }), 'Completați câmpul "Preț"');
  await page.keyboard.type('350');
  await choose('Municipiu, raion', 'Chișinău mun.');
  await choose('Localitate', 'Chișinău');
  await press(page, button('Strada'));
  await expect(page.getByRole('dialog', { name: 'Introduceți strada' })).toBeFocused();
  // a sheet can't be closed while it opens
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(button('Strada')).toBeFocused({ timeout: 1000 });
  }).toPass();
  await press(page, button('Adaugă adresa'));
  await reach(page, page.getByRole('region', { name: 'Hartă' }));
  await expect(async () => {
    await page.keyboard.press('Enter');
    const asked = (await sandbox.log()).filter(({ path }) => path.includes('near_address'));
    expect(asked, 'requests for the address in the middle of the map').not.toEqual([]);
  }).toPass();
  await press(page, page.getByRole('button', { name: 'Continuă' }));
  await expect(button(/^Chișinău, /)).toBeFocused();
  await goOn();
  await isLedTo(page.getByRole('checkbox'), 'Acceptați regulile pentru a continua');
  await page.keyboard.press('Space');
  // Makes the sending fail once. The button keeps the focus, so a mere Enter below sends the
  // advert again.
  await sandbox.fault({ operation: 'UpsertAd', status: 500 });
  await goOn();
  await expect(page.getByRole('alert')).toHaveText('Ceva nu a mers bine');
  await expect(page.getByTestId('adForm-next-button')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByText('Anunțul așteaptă verificarea')).toBeVisible();
});

test('buttons behind a swipe can be reached by keyboard, and get the focus back from their window', async ({
  page,
  phone,
  sandbox,
  signIn,
}) => {
  await signIn('ana');
  await phone.open('favorite-ads');
  const deletion = page.getByRole('button', { name: 'Șterge: BMW Seria 3' });
  await press(page, deletion);
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Anulare' })).toBeFocused();
  await sandbox.fault({ operation: 'DeleteFavorites', status: 500 });
  await press(page, page.getByRole('dialog').getByRole('button', { name: 'Șterge' }));
  await expect(page.getByRole('status').filter({ hasText: 'Ceva nu a mers bine' })).toBeAttached();
  // The failed deletion leaves the dialog open; closing it has to bring the focus back to the
  // button that opened it.
  await page.keyboard.press('Escape');
  await expect(deletion).toBeFocused();
  // the window has closed, and nothing covers the button
  await deletion.click({ trial: true });

  await press(page, cardOf(page, 'BMW Seria 3'));
  await phone.arrivesAt('subcategory-ad');
});

test('the Tab key goes through all results in order, and Enter opens the focused one after scrolling', async ({
  page,
  phone,
}) => {
  const focused = () => page.locator(':focus');
  // Returns the row's position from its test id, such as 12 for search-ad-item-12, or undefined
  // when the focus is outside the results.
  const placeOf = () =>
    focused().evaluate((element) => {
      const row = element.closest<HTMLElement>('[data-testid^=search-ad-item-]');
      return row ? Number(row.dataset.testid!.split('-').at(-1)) : undefined;
    });
  // Collects the rows that the focus passes. Several stops in one row count once, and after 160
  // presses it gives up, so a failure shows the rows reached so far.
  const placesBy = async (key: string, last: number) => {
    const places: number[] = [];
    for (let stops = 0; stops < 2 * MAX_STOPS && places.at(-1) !== last; stops += 1) {
      await page.keyboard.press(key);
      const place = await placeOf();
      if (place !== undefined && place !== places.at(-1)) places.push(place);
    }
    return places;
  };
  // a page has 30 results, followed by a banner and promoted adverts
  const results = Array.from({ length: 36 }, (_, place) => place).filter(
    (place) => place !== 30 && place !== 31,
  );

  await phone.start();
  await phone.open('search-results');
  await page.getByTestId('search-ad-item-0').waitFor();
  // Starts on the last button of row 5, so that the next Tab already leaves the row.
  await page.getByTestId('search-ad-item-5').getByRole('button').last().focus();
  // Only 30 and 31 are left out, so index 6 is still position 6: this expects 6 to 29 and then 32
  // to 35.
  expect(await placesBy('Tab', 35)).toEqual(results.slice(6));
  // The way back starts at 35, which is therefore left out: 34 to 32, then 29 to 25.
  expect(await placesBy('Shift+Tab', 25)).toEqual(results.slice(25, -1).reverse());

  for (let turn = 0; turn < 4; turn += 1) {
    await page.keyboard.press('PageDown');
    await page.waitForTimeout(300);
  }
  // after scrolling, Enter is ignored until the user can have seen the focus
  await page.waitForTimeout(300);
  // The focus has moved along with the scrolling, past the first 30 results.
  expect(await placeOf()).toBeGreaterThan(30);
  const name = await focused().textContent();
  await page.keyboard.press('Enter');
  await phone.arrivesAt('subcategory-ad');
  const title = await page.getByTestId('ad-title').textContent();
  expect(name).toContain(title);
  await page.goBack();
  await expect(focused()).toHaveText(name!);
});

test('screen readers are told which screen is open, what a dialog asks, and whether an action has worked', async ({
  page,
  phone,
  signIn,
}) => {
  const cards = page.getByRole('button', { name: /^Șterge: \*/ });
  await signIn('ana');
  await phone.open('my-credit-cards');
  await expect(page.getByRole('heading', { name: 'Cardurile mele' })).toBeFocused();
  await expect(page).toHaveTitle('Cardurile mele, Tavlo');
  await expect(cards).toHaveCount(2);

  // a key that is held down must not answer the dialog that it has opened
  await reach(page, cards.first());
  // A repeated down without an up in between is sent as the auto-repeat of a held key.
  for (let repeats = 0; repeats < 5; repeats += 1) await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  const question = page.getByRole('alertdialog', { name: 'Atenție' });
  await expect(question).toHaveAccessibleDescription(/card/);
  await expect(question.getByRole('button', { name: 'Anulare' })).toBeFocused();

  await press(page, question.getByRole('button', { name: 'Ok' }));
  await expect(page.getByRole('status').filter({ hasText: 'Șters' })).toBeAttached();
  await expect(cards).toHaveCount(1);
  // The deleted card's button is gone, so the focus has to move to the card that is left.
  await expect(page.getByRole('checkbox', { name: /^MasterCard/ })).toBeFocused();

  // the list reuses the deleted row's cell for another row below the screen, which must not get the focus
  await phone.open('my-ads');
  await press(page, page.getByRole('button', { name: 'Șterge: Ford Focus' }));
  await press(
    page,
    page.getByRole('alertdialog').or(page.getByRole('dialog')).getByRole('button', { name: 'Șterge' }),
  );
  await expect(page.getByRole('button', { name: /^Ascuns.*Renault Kangoo/ })).toBeFocused();

  // a page that failed to load is named after its error
  await page.context().setOffline(true);
  await phone.open('subcategory-ad', { id: '90100006' });
  await expect(page.getByRole('heading', { name: 'Nu există conexiune' })).toBeFocused();
  await expect(page).toHaveTitle('Nu există conexiune, Tavlo');
  // The page loads by itself once the network is back, without a press on a retry.
  await page.context().setOffline(false);
  await expect(page.getByRole('heading', { name: 'BMW Seria 3' })).toBeFocused();
});

test('the Tab key reaches bars before long lists, and the focus stays in a list after rows were deleted', async ({
  page,
  phone,
  signIn,
}) => {
  const focused = page.locator(':focus');
  const question = page.getByRole('dialog', { name: 'Doriți să ștergeți anunțul?' });

  await signIn('ana');
  await phone.open('subcategory-ad', { id: '90100006' });
  await expect(page.getByRole('heading', { name: 'BMW Seria 3' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Apelează-ne' })).toBeFocused();
  await phone.open('search-results');
  await page.getByTestId('search-ad-item-0').waitFor();
  // Ten stops backwards must be enough, which they wouldn't be if the way led through all the
  // results.
  await reach(page, page.getByTestId('bottom_nav.profile_button'), 'Shift+Tab', 10);
  await phone.open('home');
  await page.getByText('Imobiliare', { exact: true }).first().click();
  await page.getByTestId('category-item-1404').click();
  await page.getByTestId('filter-expand-button').focus();
  await reach(page, page.getByTestId('filter-show-ads-button'), 'Tab', 1);
  for (const list of ['my-ads', 'favorite-ads']) {
    await phone.open(list);
    await press(page, page.getByRole('button', { name: 'Alege mai multe' }).filter({ visible: true }));
    const boxes = page.getByRole('checkbox').filter({ visible: true });
    await press(page, boxes.first());
    await page.keyboard.press('PageDown');
    await page.waitForTimeout(300);
    // The two lists have different buttons for the chosen rows; only the visible one counts.
    const action = page.getByTestId(/^(my-ads-multiaction-button|bottom-bar)$/).filter({ visible: true });
    await action.waitFor();
    await reach(page, action, 'Shift+Tab');
    await page.keyboard.press('Enter');
    // This list offers a choice of actions first, while the favourites ask for confirmation at
    // once.
    if (list === 'my-ads') await press(page, page.getByTestId('multiaction-delete'));
    await press(page, question.getByRole('button', { name: 'Șterge' }));
    await expect(question).toHaveCount(0);
    await expect(boxes).toHaveCount(0);
    await expect(focused).toBeInViewport();
    // A price in the name shows that the focus is on an advert, not on a bar or the bare page.
    await expect(focused).toHaveAccessibleName(/\d (MDL|€|\$)/);
  }
});

test('a message is written and sent by keyboard alone, although an iPhone hides the header meanwhile', async ({
  page,
  phone,
  signIn,
}) => {
  await signIn('ana');
  await phone.start('os=ios');
  await page.getByTestId('bottom_nav.chat_button').click();
  // a long conversation: the field comes before its messages
  await press(page, page.getByTestId('chat-irina_b'));
  await expect(page.getByRole('heading', { name: 'irina_b' })).toBeFocused();
  // With at most two stops to the field and one to the button, a long row of messages can't lie in
  // between.
  await reach(page, page.getByRole('textbox', { name: 'Scrieți un mesaj' }), 'Tab', 2);
  await page.keyboard.type('Mai e valabil?');
  await reach(page, page.getByTestId('chat-send'), 'Tab', 1);
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('conversation')).toContainText('Mai e valabil?');
});
