import { expect, test } from './fixtures.ts';
import { button, field, fillSignIn } from './phone.ts';

test('forms about the account close for the next user', async ({ page, phone, signIn }) => {
  await signIn('ana');
  const open = {
    'account-deletion-request': async () => {
      await phone.open('account-deletion-info');
      await button(page, 'Șterge contul').click();
    },
    'viber-bot': () => phone.link('https://tavlo.example/chatbot/activate/of-ana'),
  };
  for (const [route, openIt] of Object.entries(open)) {
    await openIt();
    await phone.arrivesAt(route);
    // a link to the sign-in lies over the form
    await phone.link('https://tavlo.example/user/login');
    await fillSignIn(page, 'ion');
    await phone.arrivesAt('profile');
    await signIn('ana');
  }
});

test('a sign-up waits at its code while the user follows a link', async ({ page, phone }) => {
  const code = field(page, 'Codul din SMS');
  await phone.start();
  await phone.open('multi-accounting');
  await page.getByRole('link', { name: 'Creează un cont nou' }).click();
  await field(page, 'Nume de utilizator').fill('mihai');
  await field(page, 'Număr de telefon').fill('069555444');
  await page.getByLabel('Parolă', { exact: true }).fill('secret123');
  await button(page, 'Înregistrare').click();
  await expect(code).toBeVisible();

  await phone.link('https://tavlo.example/');
  await phone.arrivesAt('home');
  await phone.open('login');
  await expect(code).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Nume de utilizator')).toHaveValue('mihai');
  await button(page, 'Înregistrare').click();
  await code.fill('1234');
  await button(page, 'Continuă').click();
  await phone.arrivesAt('home');

  // the next sign-up begins with an empty form
  await phone.open('login');
  await expect(field(page, 'Nume de utilizator')).toHaveValue('');
});
