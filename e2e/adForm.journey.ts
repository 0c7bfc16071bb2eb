/*
 * Takes the advert form through whole journeys: publishing with photos and payment, surviving
 * restarts and refusals, and editing an existing advert. Fields are filled through formOf, while
 * faults, the log and the revoked sign-in come from the sandbox. The long second test carries one
 * draft through all its steps, so each step relies on the data left by the one before it. What was
 * saved is read from the logged UpsertAd input, not from the screen.
 */
import { formOf } from './adForm.ts';
import { expect, test } from './fixtures.ts';
import { button, field, fillSignIn } from './phone.ts';

const photo = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

test('a seller publishes a car with eight photos, and pays for its package', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const form = formOf(page);
  await signIn('ana');
  // adverts that are still selected must not become part of the payment
  await phone.open('my-ads');
  // Leaves one advert selected in the list on purpose, then goes on to create another.
  await page.getByTestId('settings_button').click();
  await page.getByTestId('select_item_button').first().click();
  await page.goBack();
  await form.begin('658', '659');
  await form.fill('Titlu în română', 'Dacia Logan, un proprietar');
  await form.choose('Marca', 'Dacia');
  await form.choose('Modelul', 'Logan');
  await form.fill('Anul fabricației', '2015');
  await form.fill('Rulaj', '123000');
  await page.getByText('Adaugă', { exact: true }).first().click();
  // The wait starts before the press, because the event could otherwise fire with nobody
  // listening. It is awaited after the press that causes it.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Alege din galerie').click();
  const names = Array.from({ length: 8 }, (_, index) => `foto-${index}.png`);
  await (await chooser).setFiles(names.map((name) => ({ name, mimeType: 'image/png', buffer: photo })));
  // the photos move the fields below them
  await sandbox.quiet();
  await form.fill('Preț', '5200');
  await form.chooseTown();
  await page.getByText('TURBO', { exact: true }).click();
  await sandbox.quiet();
  await picture('ad form, packages');

  // Without the agreement this press must stop at the message. The single save counted further
  // down also proves that nothing was sent here.
  await form.send();
  await expect(page.getByText('Acceptați regulile pentru a continua')).toBeInViewport();
  await form.agree();
  // Holds the first save open for 800 ms, so that the second press falls into the time when it is
  // still pending.
  await sandbox.fault({ operation: 'UpsertAd', delayMs: 800 });
  await page.getByTestId('adForm-next-button').dblclick();
  await phone.arrivesAt('pay_ad');
  const saves = await sandbox.log('UpsertAd');
  expect(saves, 'adverts from a double press').toHaveLength(1);
  const { features, package: bought } = saves[0]?.variables.input ?? {};
  // The renewal was not switched on in this test, so the package goes out with false.
  expect(bought).toEqual({ id: '5103', autoRenew: false });
  expect(features.find(({ id }: { id: number }) => id === 14).value).toHaveLength(8);
  await button(page, 'Achită').click();
  // the next screen depends on the package
  await phone.leaves('pay_ad');
  await phone.open('my-ads');
  await expect(page.getByText('Dacia Logan, un proprietar'), 'the new advert in the list').toBeVisible();
});

test('the form keeps its data after a restart, without network, after refusals and after an expired sign-in', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const form = formOf(page);
  // Reopens the form from the tab bar and accepts the offered draft. The description proves that
  // the draft is the one typed earlier, so this fails if the draft was lost or replaced.
  const comeBack = async () => {
    await page.getByTestId('bottom_nav.create_ad_button').click();
    await button(page, 'Da, revin').click();
    await expect(field(page, 'Descriere în română')).toHaveValue('Etaj bun, bloc nou');
  };
  await signIn('ana');
  await form.begin('270', '1404');
  await form.fill('Descriere în română', 'Etaj bun, bloc nou');
  await form.fill('Suprafața totală', '54.5');
  await form.fill('Preț', '61000');
  await form.chooseTown();

  await page.goBack();
  await expect(page.getByText('Părăsiți publicarea anunțului')).toBeVisible();
  await picture('leaving the ad form');
  // the second press must not open the tab that appears below the finger
  await button(page, 'Renunță').dblclick();
  await phone.arrivesAt('home');
  await phone.start();
  await comeBack();
  await page.getByText('Adaugă adresa').click();
  await expect(page.locator('canvas')).toBeVisible();
  await page.touchscreen.tap(220, 400);
  await sandbox.quiet();
  await button(page, 'Continuă').last().click();
  await expect(page.getByRole('button', { name: /^Strada: (str|bd)\./ })).toBeVisible();

  await form.agree();
  await page.context().setOffline(true);
  await form.send();
  await expect(page.getByRole('alert').getByText('Controlați accesul la internet')).toBeInViewport();
  await page.context().setOffline(false);
  // The field ties the refusal to feature 244, the same id under which the area is saved below.
  // The form must show the Romanian text and scroll to it, not the bare message.
  const refusal = { field: 'features.244', i18n: { ro: 'Prea mare pentru un bloc', ru: 'Слишком много' } };
  await sandbox.fault({ operation: 'UpsertAd', errors: [{ message: 'area', extensions: refusal }] });
  await form.send();
  await expect(page.getByText('Prea mare pentru un bloc')).toBeInViewport();

  // The session ends on the server while the app still believes that it is signed in, so the next
  // send has to lead to the sign-in.
  await sandbox.revoke('ana');
  await form.send();
  await button(page, 'Intră din nou').click();
  await fillSignIn(page, 'ana');
  await phone.leaves('login');
  await phone.open('home');
  await comeBack();
  // The address came from a point on the map, so either kind of street is accepted.
  await expect(page.getByRole('button', { name: /^Strada: (str|bd)\./ })).toBeVisible();
  await form.agree();
  // The server handles this save but its answer is lost. One press must still finish the journey,
  // so the app has to repeat the save by itself.
  await sandbox.fault({ operation: 'UpsertAd', lose: true });
  await form.send();
  await phone.leaves('ad-form-all-steps');
  // The log also holds the refused attempts, hence the last entry.
  const [saved] = (await sandbox.log('UpsertAd')).slice(-1);
  expect(saved?.variables.input.id, 'the second save updates the same advert').toBeTruthy();
  // The text "54.5" must arrive as a number with its unit.
  expect(saved?.variables.input.features).toContainEqual({
    id: 244,
    value: { value: 54.5, unit: 'UNIT_METER_SQUARE' },
  });
  await phone.open('home');
  await page.getByTestId('bottom_nav.create_ad_button').click();
  // Arriving at the categories, with no offer to return, shows that publishing has removed the
  // draft.
  await phone.arrivesAt('ad-creation-select-category');
});

test('an edited advert shows its new price on its page and in the results', async ({
  page,
  phone,
  signIn,
}) => {
  const form = formOf(page);
  await signIn('ana');
  await phone.open('search-results');
  await page.getByTestId('search-bar').click();
  await page.getByTestId('autocomplete-query').fill('anvelope 205/55');
  await page.keyboard.press('Enter');
  const inList = page.getByTestId('search-ad-item-0');
  await expect(inList).toContainText('Anvelope de iarnă');
  await inList.click();
  await button(page, 'Setări').last().click();
  await page.getByTestId('multiaction-edit').click();
  await form.fill('Preț', '777');
  await form.send();
  await phone.leaves('ad-form-all-steps');
  await page.goBack();
  await phone.arrivesAt('subcategory-ad');
  await expect(page.getByTestId('ad-price').getByText('777 MDL')).toBeVisible();
  await page.goBack();
  // The list is reached by going back, without a new search, so the row loaded earlier must have
  // taken over the new price.
  await expect(inList).toContainText('777 MDL');
});
