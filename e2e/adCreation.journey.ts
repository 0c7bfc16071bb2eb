/*
 * Drives the form of a new advert and the package screens with the presses a user would make,
 * while the sandbox server delays or refuses chosen requests. Where a failure matters, the test
 * sets the fault just before the press that should run into it, since a fault set later could miss
 * the request. Screens are then compared with the operations in the sandbox's log, which is read
 * after the screen or a poll shows that the app has got that far. The helpers of formOf fill in
 * the form, and fillFireworks brings two of the tests straight to a complete one.
 */
import { fillFireworks, formOf } from './adForm.ts';
import { expect, test } from './fixtures.ts';

/** An advert of ana with an active package. */
const packageId = '90100012';

test('a new flat gets its town and its place on the map, despite double presses and failed requests', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const form = formOf(page);
  const region = page.getByRole('button', { name: /^Municipiu, raion/ });
  // Locators are looked up again at every use, so this one serves both the press that fails and
  // its repeat.
  const town = page.getByTestId(/^option-item/).filter({ hasText: 'Chișinău' });
  await signIn('ana');
  await form.begin('270', '1404');
  await form.fill('Suprafața totală', '54');
  await form.fill('Preț', '85000');

  // the second press must not reach an option or the screen below
  await region.dblclick();
  await phone.arrivesAt('creation-drop-down-page');
  await form.fill('Căutare', 'chiș');
  await page.getByTestId('option-item-popular').dblclick();
  await phone.arrivesAt('ad-form-all-steps');
  await expect(region).toContainText('Chișinău mun.');

  await page.getByRole('button', { name: /^Localitate/ }).click();
  // Set with the list of towns already open, so the fault meets the request made by the choice of
  // a town. The first press ends in an alert over the list, and the same press then goes through
  // because the fault is used up.
  await sandbox.fault({ path: '/list_cities', status: 500 });
  await town.click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await town.click();
  await phone.arrivesAt('ad-form-all-steps');

  await page.getByRole('button', { name: 'Adaugă adresa' }).click();
  await page.locator('canvas').waitFor();
  // A canvas in the page doesn't mean that the map is drawn. The picture and the press at a fixed
  // point both need it to be at rest.
  await sandbox.quiet();
  await picture('place of a new advert');
  await page.mouse.click(200, 380);
  await page.getByRole('button', { name: 'Continuă' }).last().click();
  const street = page.getByTestId('Strada-input');
  // The street depends on the point pressed on the map, so any text will do; the check repeats
  // until the field is filled.
  await expect(street).not.toHaveValue('');

  await page.getByRole('button', { name: 'Dotări' }).click();
  await page.getByRole('switch', { name: 'Balcon' }).click();
  await page.getByTestId('header.back_button').last().click();

  await page.getByTestId('package-lite').click();
  await page.getByTestId('switcher').click();
  await form.agree();
  await form.send();
  await phone.arrivesAt('pay_ad');

  const [saved] = await sandbox.log('UpsertAd');
  // With an empty log both names are undefined, and the comparison of the package fails before
  // featureOf could search a missing list.
  const { features, package: chosen } = saved?.variables.input ?? {};
  const featureOf = (id: number) => features.find((feature: { id: number }) => feature.id === id)?.value;
  expect(chosen).toEqual({ id: '5101', autoRenew: true });
  expect(featureOf(7)).toBe(12900);
  expect(featureOf(10)).toEqual(expect.any(String));
  expect(featureOf(3)).toMatchObject({ lat: expect.any(Number), lon: expect.any(Number), zoom: 11 });
});

test('an unfinished edit does not affect a new advert', async ({ page, sandbox, phone, signIn }) => {
  await signIn('ana');
  await phone.open('subcategory-ad', { id: packageId });
  await page.getByRole('button', { name: 'Setări' }).last().click();
  await page.getByTestId('multiaction-edit').click();
  await page.getByTestId('package-turbo').click();
  await page.getByTestId('packages-confirm-modal').getByRole('button', { name: 'Anulare' }).click();

  await phone.quickAction('ADD_AD');
  await page.getByTestId('creation-search-bar').click();
  await page.getByTestId('creation-search-input').fill('apartamente');
  await page.getByTestId('search-autocomplete-subcategories').click();
  // Two forms have been opened in this test, so the id alone could match a card in each of them;
  // the one in view counts.
  const card = page.getByTestId('package-turbo').filter({ visible: true });
  await card.click();
  // The card is selected at once, whereas the same card asked for a confirmation while the advert
  // with a package was being edited.
  await expect(card).toBeChecked();
  expect(await sandbox.log('StopPackage')).toHaveLength(0);
});

test('a package is stopped and replaced only after the server has confirmed it', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await phone.open('subcategory-ad', { id: packageId });
  await page.getByTestId('promote-ad-click-btn').last().click();
  await page.getByTestId('multiaction-packages').click();
  await expect(page.getByTestId('package-plus')).toBeChecked();
  await picture('packages of an advert');

  const renewal = page.getByRole('switch');
  // Refuses the change of the renewal, so the switch has to end up on again after the alert is
  // closed.
  await sandbox.fault({ operation: 'StartPackage', status: 500 });
  await renewal.click();
  await page.getByRole('alertdialog', { name: 'Ceva nu a mers bine' }).getByRole('button').click();
  await expect(renewal, 'the renewal is still on').toBeChecked();

  const give = page.getByTestId('packages-confirm-modal').getByRole('button', { name: 'Dezactivează' });
  await sandbox.fault({ operation: 'StopPackage', status: 500 });
  await page.getByTestId('package-lite').click();
  await give.click();
  await page.getByRole('alertdialog', { name: 'Ceva nu a mers bine' }).getByRole('button').click();
  await expect(page.getByTestId('package-plus'), 'the package is still active').toBeChecked();

  // Pressed without choosing the package again: the confirmation must still be open after the
  // refused attempt.
  await give.dblclick();
  await expect(page.getByTestId('package-basic')).toBeChecked();
  // One refused request and one from the double press make two; a third would mean that both
  // presses were sent.
  expect(await sandbox.log('StopPackage')).toHaveLength(2);
  await page.getByTestId('package-lite').click();
  await page.getByTestId('simple-button').click();
  await phone.arrivesAt('pay_ad');
});

test('an advert whose form was left during a slow save is not published twice', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  const form = formOf(page);
  await signIn('ion');
  await fillFireworks(page, phone);
  // Four seconds keep the first save pending while the seller leaves the form and returns to it.
  await sandbox.fault({ operation: 'UpsertAd', delayMs: 4000 });
  await form.send();
  await page.goBack();
  await page.getByRole('button', { name: 'Renunță' }).click();
  await phone.arrivesAt('home');
  await page.getByTestId('bottom_nav.create_ad_button').click();
  await page.getByRole('button', { name: 'Da, revin' }).click();
  // The restored form comes back without the agreement, so it has to be given again before
  // sending.
  await form.agree();
  // Waits until the slow save has succeeded; the id that the next save must carry exists from then
  // on.
  await expect(async () => expect((await sandbox.log('UpsertAd'))[0]?.status).toBe(200)).toPass();

  await form.send();
  await phone.arrivesAt('ad-premoderate');
  const saves = await sandbox.log('UpsertAd');
  // The first save has no id and creates the advert, the second has one and updates it. Publishing
  // twice would give two times false.
  expect(saves.map(({ variables }) => !!variables.input.id)).toEqual([false, true]);
});

test('a draft stays on the phone if the server fails to save it after the seller has left the form', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  await signIn('ion');
  await fillFireworks(page, phone);
  await sandbox.fault({ operation: 'UpsertDraftAd', delayMs: 3000, status: 500 });
  await page.goBack();
  await page.getByRole('button', { name: 'Continuă mai târziu' }).click();
  await page.getByRole('button', { name: 'Renunță' }).click();
  await phone.arrivesAt('home');
  // The form may be reopened only after the refusal has been logged, or the test would say nothing
  // about a draft that failed to save.
  await expect(async () => expect((await sandbox.log('UpsertDraftAd'))[0]?.status).toBe(500)).toPass();

  await page.getByTestId('bottom_nav.create_ad_button').click();
  await page.getByRole('button', { name: 'Da, revin' }).click();
  await expect(page.getByRole('textbox', { name: 'Titlu în română' })).toHaveValue('Artificii de Revelion');
});
