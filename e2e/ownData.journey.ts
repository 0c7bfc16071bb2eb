/*
 * Checks that changes to a user's own data reach the places that show them, and that typed data
 * stays with the user who typed it. The first test changes one thing after another on one phone,
 * then compares its screens with those of a second phone. The second switches between two accounts
 * in the middle of forms, an upload and a confirmation. Its steps build on each other, since the
 * name typed at the start is saved only after the switches.
 */
import type { Page } from '@playwright/test';
import { expect, test, toursSeen } from './fixtures.ts';
import { button, field, fillSignIn, phoneOf, pickPhoto } from './phone.ts';

/**
 * An expectation on several matches fails, so the last one is taken in case an earlier message is
 * still in the page.
 */
const saved = (page: Page) => page.getByText('Datele au fost salvate').last();
const save = (page: Page) => button(page, 'Salvează').click();

test('changed names, login, password, contacts and photo appear on all screens and phones', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await phone.open('seller-profile', { userLogin: 'ana' });

  // A new context has its own cookies and storage, so it acts as a separate phone with its own
  // sign-in.
  const otherPage = await (
    await page.context().browser()!.newContext({ hasTouch: true, locale: 'ro-RO' })
  ).newPage();
  // Has to be added before the first page is opened, because such scripts run when a document
  // loads.
  await otherPage.addInitScript(toursSeen);
  const other = phoneOf(otherPage);
  await otherPage.goto(page.url());
  const signInOnOther = async (login: string, password: string) => {
    await other.open('login');
    await field(otherPage, 'Nume de utilizator').fill(login);
    await field(otherPage, 'Parolă').fill(password);
    await field(otherPage, 'Parolă').press('Enter');
    await other.leaves('login');
  };
  // This sign-in uses the old password, so the change below has a session to end.
  await signInOnOther('ana', 'parola123');
  // stops the other phone's app, which would otherwise notice the new password at any time
  await otherPage.goto('about:blank');

  await phone.open('settings');
  // the second press must not reach the new screen's back button
  await button(page, 'Date generale').dblclick();
  await field(page, 'Prenume').fill('Ana Maria');
  await save(page);
  await expect(saved(page)).toBeVisible();
  await picture('names');

  await phone.open('username-password');
  // This login belongs to another user, who signs in with it further down, so it must be refused
  // before a free one is accepted.
  await field(page, 'Nume de utilizator').fill('ion');
  await save(page);
  await expect(page.getByText('Acest nume este ocupat').first()).toBeVisible();
  await field(page, 'Nume de utilizator').fill('anamaria');
  await save(page);
  await expect(saved(page)).toBeVisible();

  await page.getByRole('tab', { name: 'Parolă' }).click();
  // The wrong current password comes first. The correct one, filled in below, replaces only this
  // field, and the new password typed here stays for the second attempt.
  await field(page, 'Parola actuală').fill('parola321');
  await field(page, 'Parolă nouă').fill('secret123');
  await save(page);
  await expect(page.getByText('Parola actuală nu este corectă').first()).toBeVisible();
  await picture('password');
  await field(page, 'Parola actuală').fill('parola123');
  await sandbox.fault({ path: '/user/password', lose: true });
  await save(page);
  // The form must empty itself despite the fault. That the password really changed is shown later,
  // when the second phone signs in with it.
  await expect(field(page, 'Parola actuală')).toHaveValue('');

  await phone.open('contacts');
  await button(page, 'Editează').click();
  await field(page, 'E-mail').fill('ana@posta.md');
  await save(page);
  await expect(saved(page)).toBeVisible();
  await page.getByRole('tab', { name: 'Telefon' }).click();
  await picture('phones');
  await page.getByText('Adaugă un număr de telefon').click();
  await field(page, 'Număr de telefon').fill('069 555 446');
  await button(page, 'Continuă').click();
  await expect(field(page, 'Codul din SMS')).toBeVisible();
  // the user leaves the screen and enters the code later
  await phone.open('phone-numbers');
  await page.getByText('Confirmă numărul').click();
  await field(page, 'Codul din SMS').fill('1234');
  await button(page, 'Continuă').click();
  await button(page, 'Șterge +373 69123401').click();
  await button(page, 'Șterge').click();
  await expect(page.getByText('+373 69123401')).toHaveCount(0);
  await expect(page.getByText('+373 69555446')).toBeVisible();

  await phone.open('user-photo');
  // The wait is set up before the press that opens the chooser, because the event could otherwise
  // be missed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Schimbă fotografia').click();
  await page.getByTestId('button-open-library-images').click();
  await (await chooser).setFiles('assets/icon.png');
  await expect(saved(page)).toBeVisible();
  await picture('photo');

  // The stored name of the photo is known only from the request that saved it. The image's address
  // is compared by its ending.
  const avatar = (await sandbox.log()).findLast(({ path }) => path.endsWith('/user/avatar'))?.body.avatar;
  // Takes the page as a parameter, so the same check serves both phones and the different screens.
  const showsNew = async (shown: Page) => {
    await expect(shown.getByText('anamaria').last()).toBeVisible();
    await expect(shown.locator(`img[src$="${avatar}"]`).last()).toBeVisible();
  };
  await phone.open('profile');
  await showsNew(page);
  // a profile that was already open shows the new login
  await page.getByTestId('bottom_nav.home_button').click();
  await phone.arrivesAt('seller-profile');
  await showsNew(page);
  // After a reload the app can't rely on what it held in memory, so the new login and photo must
  // come from storage or the server.
  await page.reload();
  await phone.open('seller-profile', { userLogin: 'anamaria' });
  await showsNew(page);

  // the new password has signed out the other phone
  await otherPage.goto(page.url());
  // The second phone still holds the session from before the password change and finds out only
  // when its app starts again.
  await other.arrivesAt('session-expired');
  await signInOnOther('anamaria', 'secret123');
  await other.open('profile');
  await showsNew(otherPage);
  // Signs in as the other user, whose message list must show the new login and photo too.
  await signInOnOther('ion', 'parola123');
  await other.open('messages-list');
  await showsNew(otherPage);
});

test('typed data is kept for its user after an expired sign-in and while another account is open', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  // A locator looks for its element at each use, so this one serves for every later visit to the
  // form.
  const firstName = field(page, 'Prenume');
  await signIn('ana');
  await phone.open('general-settings');
  await firstName.fill('Ana Maria');
  // saving has to be the first request that notices the expired sign-in
  await sandbox.quiet();
  await sandbox.revoke('ana');
  await save(page);
  await phone.arrivesAt('session-expired');
  await button(page, 'Intră din nou').click();
  await fillSignIn(page, 'ana');
  await phone.leaves('login');
  await phone.open('general-settings');
  // The name was never saved, as the request met the expired sign-in, yet it has to survive
  // signing in again.
  await expect(firstName).toHaveValue('Ana Maria');

  // another user signs in above the form, as after a link
  await phone.open('login');
  await fillSignIn(page, 'ion');
  await phone.arrivesAt('general-settings');
  // The form is the same, but it must show the data of the user who is now signed in, not the text
  // typed by the previous one.
  await expect(firstName).toHaveValue('Ion');
  await phone.open('login');
  await fillSignIn(page, 'ana');
  await phone.arrivesAt('general-settings');
  await expect(firstName).toHaveValue('Ana Maria');
  await save(page);
  await expect(saved(page)).toBeVisible();

  // a photo that is still uploading doesn't become the next user's
  await phone.open('user-photo');
  await button(page, 'Schimbă fotografia').click();
  // The delay keeps the upload running while the user signs out and another account is opened.
  await sandbox.fault({ path: '/media/upload/', delayMs: 4000 });
  const upload = page.waitForResponse((response) => response.url().includes('/media/upload/'));
  await pickPhoto(page);
  await phone.open('profile');
  await button(page, 'Ieși din cont').click();
  await button(page, 'Ieși').click();
  await button(page, 'ion').click();
  await phone.arrivesAt('profile');
  // The upload ends only now, under the other account. Once the traffic has settled, a request to
  // save the photo would be in the log, so an empty result shows that none was sent.
  await upload;
  await sandbox.quiet();
  expect((await sandbox.log()).filter(({ path }) => path.endsWith('/user/avatar'))).toEqual([]);
  await signIn('ana');
  await phone.open('user-photo');
  // No photo is picked again: the one uploaded earlier was kept for its owner and can be saved
  // now.
  await save(page);
  await expect(saved(page)).toBeVisible();

  // the confirmation of a number closes when another user signs in
  await phone.open('phone-confirmation', { step: 2, phone: { phoneNumber: '37369555447' } });
  await expect(field(page, 'Codul din SMS')).toBeVisible();
  // The change of user happens while the code is still being asked for.
  await signIn('ion');
  await phone.leaves('phone-confirmation');

  // passwords are never kept
  await signIn('ana');
  const password = field(page, 'Parola actuală');
  await phone.open('password-settings');
  await password.fill('parola123');
  await signIn('ion');
  // Switching away and back restored the first name above; the password field has to come back
  // empty.
  await signIn('ana');
  await phone.open('password-settings');
  await expect(password).toHaveValue('');
  const signInPassword = field(page, 'Parolă');
  await phone.open('login');
  await signInPassword.fill('parola123');
  await phone.open('multi-accounting-modal');
  // Here the account is changed from the dialog over the sign-in screen, which must drop the typed
  // password as well.
  await page.getByRole('radio', { name: 'ion' }).click();
  await phone.arrivesAt('login');
  await expect(signInPassword).toHaveValue('');
});
