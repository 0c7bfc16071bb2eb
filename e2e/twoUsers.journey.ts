import { expect, test } from './fixtures.ts';
import { button, field, fillSignIn } from './phone.ts';

test('an unfinished sign-up is kept while the user follows a link', async ({ page, phone }) => {
  const code = field(page, 'Codul din SMS');
  const password = page.getByLabel('Parolă', { exact: true });
  await phone.start();
  await phone.open('multi-accounting');
  await page.getByRole('link', { name: 'Creează un cont nou' }).click();
  await field(page, 'Nume de utilizator').fill('mihai');
  await field(page, 'Număr de telefon').fill('069555444');
  await password.fill('secret123');
  await button(page, 'Înregistrare').click();
  await expect(code).toBeVisible();

  await phone.link('https://tavlo.example/');
  await phone.arrivesAt('home');
  await phone.open('login');
  await expect(code).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Nume de utilizator')).toHaveValue('mihai');
  // another visitor may hold the phone by now
  await expect(password).toHaveValue('');
  await password.fill('secret123');
  await button(page, 'Înregistrare').click();
  await code.fill('1234');
  await button(page, 'Continuă').click();
  await phone.arrivesAt('home');

  // the next sign-up begins with an empty form
  await phone.open('login');
  await expect(field(page, 'Nume de utilizator')).toHaveValue('');
});

test('a sign-up is recognised when its confirmation is answered late, or not at all', async ({
  page,
  sandbox,
  phone,
}) => {
  const code = field(page, 'Codul din SMS');
  const confirmSignUp = async (login: string, number: string, fault: object) => {
    await phone.open('login', { registration: true });
    await field(page, 'Nume de utilizator').fill(login);
    await field(page, 'Număr de telefon').fill(number);
    await field(page, 'Parolă').fill('secret123');
    await button(page, 'Înregistrare').click();
    await code.fill('1234');
    await sandbox.fault({ path: 'registration/confirm', ...fault });
    await button(page, 'Continuă').click();
  };
  const followLinkAndReturn = async () => {
    await phone.link('https://tavlo.example/');
    await phone.arrivesAt('home');
    await phone.open('login');
    await expect(code).toBeVisible();
  };
  await phone.start();

  await confirmSignUp('mihai', '069555444', { lose: true });
  await expect(page.getByRole('alert')).toBeVisible();
  await followLinkAndReturn();
  await code.fill('1234');
  await button(page, 'Continuă').click();
  await phone.arrivesAt('home');

  await phone.open('profile');
  await button(page, 'Ieși din cont').click();
  await button(page, 'Ieși').click();
  await phone.arrivesAt('multi-accounting');
  await confirmSignUp('doina', '069555445', { delayMs: 4000 });
  await followLinkAndReturn();
  await phone.arrivesAt('home');
});

test('an expired sign-in opens only one window, also during a card payment', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  const windows = page.getByRole('dialog').or(page.getByRole('alertdialog'));
  const expire = async () => {
    // the next press has to be the first request that notices the expired sign-in
    await sandbox.quiet();
    await sandbox.revoke('ana');
  };
  const signInAgain = async () => {
    await phone.arrivesAt('session-expired');
    await sandbox.quiet();
    await expect(windows).toHaveCount(1);
    await button(page, 'Intră din nou').click();
    await fillSignIn(page, 'ana');
    await phone.leaves('login');
  };

  await signIn('ana');
  await phone.open('subcategory-ad', { id: '90100004' });
  const heart = page.getByTestId('ad-favorite-btn');
  await expect(heart).toBeVisible();
  await expire();
  await heart.click();
  await signInAgain();
  await expect(heart).toHaveAttribute('aria-pressed', 'false');

  await expire();
  await phone.open('platon-web-service', { cardAmount: 50, title: 'replenish_account' });
  await signInAgain();
});

test('signing out deletes unsent texts, and private screens then offer the sign-in', async ({
  page,
  phone,
  signIn,
}) => {
  await signIn('ana');
  await page.getByTestId('bottom_nav.chat_button').click();
  await page.getByTestId('chat-ion').click();
  await field(page, 'Scrieți un mesaj').fill('Bună, mai e disponibil?');
  await page.reload();
  const stored = () => page.evaluate('JSON.stringify(localStorage)') as Promise<string>;
  expect(await stored()).toContain('mai e disponibil');

  await phone.open('profile');
  await button(page, 'Ieși din cont').click();
  await button(page, 'Ieși').click();
  await phone.arrivesAt('multi-accounting');
  expect(await stored()).not.toContain('mai e disponibil');

  await phone.open('notifications-list');
  await button(page, 'Intră în cont / Înregistrează-te').click();
  await button(page, 'Adaugă un cont').or(field(page, 'Nume de utilizator')).first().waitFor();
  await fillSignIn(page, 'ion');
  await phone.arrivesAt('notifications-list');
});
