/*
 * Plays through signing in, signing up, switching accounts and signing out in the browser, with a
 * sandbox in the place of the services. A test starts the app with `phone` or `signIn`, and
 * prepares failures and delays with `sandbox.fault` before the step that sends the request; set
 * later, they could miss it. Tests of late answers leave the screen while a request is under way,
 * wait for its end, and only then check which screen is open.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { button, fillSignIn, PASSWORD } from './phone.ts';

const tab = (page: Page, name: string) => page.getByTestId(`bottom_nav.${name}_button`);
const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });

test('the sign-in form shows each error, and then opens the screen that needed the sign-in', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  await phone.start();
  await tab(page, 'notifications').click();
  await phone.arrivesAt('multi-accounting');
  await picture('sign-in');
  await field(page, 'Nume de utilizator').fill('ana');
  await field(page, 'Parolă').fill('gresit');
  await field(page, 'Parolă').press('Enter');
  await expect(page.getByText('Numele de utilizator sau parola nu sunt corecte')).toBeVisible();
  // After the error the user can type the password anew at once, without looking for the field.
  await expect(field(page, 'Parolă')).toBeFocused();

  // The password is right from here on, so the next errors can come only from the connection and
  // the service.
  await field(page, 'Parolă').fill(PASSWORD);
  await page.context().setOffline(true);
  await button(page, 'Intră în cont').click();
  await expect(page.getByRole('alert').getByText('Controlați accesul la internet')).toBeVisible();
  await page.context().setOffline(false);
  await sandbox.fault({ path: '/account/api/sign-in', status: 503 });
  await button(page, 'Intră în cont').click();
  await expect(page.getByText('Serviciul nu răspunde acum')).toBeVisible();

  // Without the delay, the loading indicator could be gone before the check sees it.
  await sandbox.fault({ path: '/account/api/sign-in', delayMs: 500 });
  await button(page, 'Intră în cont').click();
  await expect(
    page.getByRole('button', { name: 'Intră în cont' }).getByTestId('loading-indicator'),
  ).toBeVisible();
  await phone.arrivesAt('notifications-list');

  // Searches whole log entries, so the password would be found in any part that the sandbox logs.
  // It was sent more than once; the set makes one receiver of these requests.
  const withPassword = (await sandbox.log()).filter((entry) => JSON.stringify(entry).includes(PASSWORD));
  const receivers = new Set(withPassword.map(({ service, path }) => `${service} ${path}`));
  expect([...receivers], 'receivers of the password').toEqual(['account /account/api/sign-in']);
});

test('a user switches between two accounts, and signs out of one or of both', async ({
  page,
  phone,
  signIn,
  picture,
}) => {
  const header = (login: string) => button(page, `${login}: Alege alt cont`);
  // Without `checked`, the account is found in either state; with `true`, only as the chosen one.
  const inSwitcher = (login: string, checked?: boolean) => page.getByRole('radio', { name: login, checked });

  await signIn('ana');
  await tab(page, 'profile').click();
  await header('ana').click();
  await button(page, 'Adaugă un cont').click();
  await fillSignIn(page, 'ion');

  await header('ion').click();
  await expect(inSwitcher('ion', true)).toBeVisible();
  await picture('account-switcher');
  await inSwitcher('ana').click();
  await expect(header('ana')).toBeVisible();
  await phone.arrivesAt('profile');
  // The choice of account has to outlast a new start of the app.
  await page.reload();
  await tab(page, 'profile').click();
  await expect(header('ana')).toBeVisible();

  await button(page, 'Ieși din cont').click();
  await button(page, 'Ieși').click();
  await phone.arrivesAt('multi-accounting');
  // Signing out of `ana` has left `ion` signed in, who needs no password here. Only after signing
  // out of both does the form ask for one.
  await button(page, 'ion').click();
  await header('ion').click();
  await button(page, 'Ieși din toate conturile').click();
  await button(page, 'Ieși').click();
  await phone.arrivesAt('multi-accounting');
  await expect(field(page, 'Parolă')).toBeVisible();
});

test('an expired sign-in is explained, and the user signs in again', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  // the app uses the stored sign-in without waiting for the service
  await sandbox.fault({ path: '/account/api/user', delayMs: 60_000 });
  await page.reload();
  await phone.open('general-settings');
  await phone.arrivesAt('general-settings');

  // The app still has its stored sign-in, so it learns of the end only from the service after the
  // reload.
  await sandbox.revoke('ana');
  await page.reload();
  await phone.arrivesAt('session-expired');
  await expect(page.getByText('Sesiunea contului ana a expirat')).toBeVisible();
  await picture('session-expired');
  // Leaving for the list of accounts and choosing `ana` again must lead back to the offer to sign
  // in.
  await button(page, 'Alege alt cont').click();
  await button(page, 'ana').click();
  await button(page, 'Intră din nou').click();
  await fillSignIn(page, 'ana');
  await phone.arrivesAt('home');
  await phone.open('general-settings');
  await phone.arrivesAt('general-settings');
});

test('a late answer to a sign-in does not change the screen that was opened since', async ({
  page,
  sandbox,
  phone,
}) => {
  /** The late answer doesn't change the open screen. */
  const staysAt = async (route: string, answer: Promise<unknown>) => {
    // The answer alone is not enough: what the app requests after it could still change the
    // screen, so the route is checked once the sandbox is quiet.
    await answer;
    await sandbox.quiet();
    await phone.arrivesAt(route);
  };
  // The promise is wrapped in an object on purpose. Returned bare, it would be awaited together
  // with `late`, and the test would wait for an answer to a form that it hasn't sent yet.
  const late = async (path: string) => {
    await sandbox.fault({ path, delayMs: 1500 });
    return { answer: page.waitForResponse((response) => response.url().includes(path)) };
  };

  await phone.start();
  await tab(page, 'notifications').click();
  const first = await late('/account/api/sign-in');
  await fillSignIn(page, 'ana');
  await page.goBack();
  await phone.open('settings');
  await expect(page.getByText(/^(ne)?verificat$/i)).toBeVisible();
  await staysAt('settings', first.answer);

  // a screen above the form stays open, too
  await phone.open('login');
  const second = await late('/account/api/sign-in');
  await fillSignIn(page, 'ion');
  await phone.open('project-policy-page');
  await staysAt('project-policy-page', second.answer);
  await page.goBack();
  await phone.arrivesAt('settings');

  await phone.open('multi-accounting');
  // Choosing a known account asks for the user instead of signing in, so here the other path is
  // delayed.
  const third = await late('/account/api/user');
  await button(page, 'ana').click();
  await page.goBack();
  await phone.open('blog');
  await staysAt('blog', third.answer);
});

test('a sign-in form that was opened again closes when the earlier, slow sign-in succeeds', async ({
  page,
  sandbox,
  phone,
}) => {
  await phone.start();
  // The profile is opened first so that it lies under the form, and shows when the form closes.
  await phone.open('profile');
  await phone.open('login');
  // The delay has to outlast going back and opening the form again, or no second form would be
  // there when the answer comes.
  await sandbox.fault({ path: '/account/api/sign-in', delayMs: 4000 });
  await fillSignIn(page, 'ana');
  await page.goBack();
  await phone.open('login');
  // The empty field proves that this is a new form and not the earlier one.
  await expect(field(page, 'Parolă')).toHaveValue('');
  await phone.arrivesAt('profile');
});

test('a new user signs up with a phone number, and adds another one', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  await phone.start();
  await tab(page, 'notifications').click();
  await page.getByRole('link', { name: 'Creează un cont nou' }).click();
  // Each of the three fields gets a wrong value, so one press of the button has to report them
  // all.
  await field(page, 'Nume de utilizator').fill('ană maria');
  await field(page, 'Număr de telefon').fill('069 55');
  await field(page, 'Parolă').fill('secret');
  await button(page, 'Înregistrare').click();
  // all errors are shown at once
  await expect(page.getByText('Introduceți un număr din Moldova').first()).toBeVisible();
  // The error must be tied to its field as a description, which screen readers read along with it;
  // `/./` accepts any text.
  for (const name of ['Nume de utilizator', 'Parolă'])
    await expect(field(page, name)).toHaveAccessibleDescription(/./);
  await field(page, 'Nume de utilizator').fill('ana');
  await field(page, 'Parolă').fill('secret123');
  await field(page, 'Număr de telefon').fill('+373 69 555 444');
  await button(page, 'Înregistrare').click();
  await expect(page.getByText('Acest nume este ocupat').first()).toBeVisible();
  await picture('sign-up');
  await field(page, 'Nume de utilizator').fill('mihai');
  await button(page, 'Înregistrare').click();

  await expect(field(page, 'Codul din SMS')).toBeVisible();
  // Going back keeps what was typed, and the same name can be sent again while its number isn't
  // confirmed.
  await page.goBack();
  await expect(field(page, 'Nume de utilizator')).toHaveValue('mihai');
  await expect(field(page, 'Parolă')).toHaveValue('secret123');
  await button(page, 'Înregistrare').click();

  const confirm = async (code: string) => {
    await field(page, 'Codul din SMS').fill(code);
    await button(page, 'Continuă').click();
  };
  await confirm('1111');
  await expect(page.getByText('Codul nu este corect').first()).toBeVisible();
  await picture('phone-code');
  await sandbox.fault({ path: '/registration/confirm', lose: true });
  // as it is copied from a message
  await confirm(' 1234 ');
  await expect(page.getByText('Controlați accesul la internet').first()).toBeVisible();
  // the first request has used up the code: the app signs in with the login and the password instead
  await sandbox.fault({ path: '/account/api/sign-in', drop: true });
  await confirm('1234');
  // The same message is still there from the try before, so without this wait the next check could
  // pass on the old one.
  await sandbox.quiet();
  await expect(page.getByText('Controlați accesul la internet').first()).toBeVisible();
  // the account already exists, so the form signs in
  await page.goBack();
  await button(page, 'Înregistrare').click();
  await phone.arrivesAt('notifications-list');

  await phone.open('phone-confirmation');
  const number = field(page, 'Număr de telefon');
  await number.fill('069555445');
  await button(page, 'Continuă').click();
  // The slow answer belongs to the first number. It arrives when another one has been typed, and
  // must neither clear the field nor close the screen.
  await sandbox.fault({ path: '/phones/confirm', delayMs: 1000 });
  await confirm('1234');
  await page.goBack();
  await number.fill('069555446');
  await sandbox.quiet();
  await expect(number, 'the number typed before the late answer').toHaveValue('069555446');
  await button(page, 'Continuă').click();
  await confirm('1234');
  await phone.leaves('phone-confirmation');
});
