import type { Page } from 'playwright-core';
import { journey } from './journey.ts';
import { fillSignIn, onPhone, signIn, waitForRoute } from './phone.ts';

const password = 'parola123';

const tab = (page: Page, name: string) => page.getByTestId(`bottom_nav.${name}_button`);
const field = (page: Page, label: string) => page.getByLabel(label, { exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

export default [
  journey(
    'a sign-in says what is wrong, and then leads where the person wanted to go',
    async ({ page, sandbox, open, picture }) => {
      await open();
      await tab(page, 'notifications').click();
      await waitForRoute(page, 'multi-accounting');
      await picture('sign-in');
      await field(page, 'Nume de utilizator').fill('ana');
      await field(page, 'Parolă').fill('gresit');
      await field(page, 'Parolă').press('Enter');
      await page.getByText('Numele de utilizator sau parola nu sunt corecte').waitFor();

      await field(page, 'Parolă').fill(password);
      await page.context().setOffline(true);
      await button(page, 'Intră în cont').click();
      await page.getByText('Controlați accesul la internet').waitFor();
      await page.context().setOffline(false);
      await sandbox.fault({ path: '/account/api/sign-in', status: 503 });
      await button(page, 'Intră în cont').click();
      await page.getByText('Serviciul nu răspunde acum').waitFor();

      await sandbox.fault({ path: '/account/api/sign-in', delayMs: 500 });
      await button(page, 'Intră în cont').click();
      await page.getByRole('button', { name: 'Intră în cont' }).getByTestId('loading-indicator').waitFor();
      await waitForRoute(page, 'notifications-list');

      const withPassword = (await sandbox.log()).filter((entry) => JSON.stringify(entry).includes(password));
      const receivers = new Set(withPassword.map(({ service, path }) => `${service} ${path}`));
      if ([...receivers].join() !== 'account /account/api/sign-in')
        throw new Error(`The password went to ${[...receivers].join()}`);
    },
  ),

  journey('a late answer leaves alone whoever has gone on', async ({ page, sandbox, open }) => {
    const stayed = async (route: string) => {
      await page.waitForTimeout(500);
      const shown = await onPhone(page, 'route');
      if (shown !== route) throw new Error(`The answer led from ${route} to ${shown}`);
    };

    await open();
    await tab(page, 'notifications').click();
    await sandbox.fault({ path: '/account/api/sign-in', delayMs: 1500 });
    await fillSignIn(page, 'ana');
    await page.goBack();
    await onPhone(page, 'open', 'settings');
    await page.getByText(/^(ne)?verificat$/i).waitFor();
    await stayed('settings');

    // what was opened over the form is read to its end
    await onPhone(page, 'open', 'login');
    await sandbox.fault({ path: '/account/api/sign-in', delayMs: 1000 });
    await fillSignIn(page, 'ion');
    await onPhone(page, 'open', 'project-policy-page');
    await page.waitForTimeout(1500);
    await stayed('project-policy-page');
    await page.goBack();
    await waitForRoute(page, 'settings');

    await onPhone(page, 'open', 'multi-accounting');
    await sandbox.fault({ path: '/account/api/user', delayMs: 1000 });
    await button(page, 'ana').click();
    await page.goBack();
    await onPhone(page, 'open', 'ad-form-all-steps');
    await page.waitForTimeout(1000);
    await stayed('ad-form-all-steps');
  }),

  journey('two accounts take turns, and leave one by one or together', async ({ page, open, picture }) => {
    const header = (login: string) => button(page, `${login}: Alege alt cont`);
    const inSwitcher = (login: string, checked?: boolean) =>
      page.getByRole('radio', { name: login, checked });

    await open();
    await signIn(page, 'ana');
    await tab(page, 'profile').click();
    await header('ana').click();
    await button(page, 'Adaugă un cont').click();
    await field(page, 'Nume de utilizator').fill('ion');
    await field(page, 'Parolă').fill(password);
    await field(page, 'Parolă').press('Enter');

    await header('ion').click();
    await inSwitcher('ion', true).waitFor();
    await picture('account-switcher');
    await inSwitcher('ana').click();
    await header('ana').waitFor();
    await waitForRoute(page, 'profile');
    await page.reload();
    await tab(page, 'profile').click();
    await header('ana').waitFor();

    await button(page, 'Ieși din cont').click();
    await button(page, 'Ieși').click();
    await waitForRoute(page, 'multi-accounting');
    await button(page, 'ion').click();
    await header('ion').click();
    await button(page, 'Ieși din toate conturile').click();
    await button(page, 'Ieși').click();
    await waitForRoute(page, 'multi-accounting');
    await field(page, 'Parolă').waitFor();
  }),

  journey(
    'an expired sign-in is explained, and the person comes back',
    async ({ page, sandbox, open, picture }) => {
      await open();
      await signIn(page, 'ana');
      // a stored sign-in doesn't wait for the service
      await sandbox.fault({ path: '/account/api/user', delayMs: 60_000 });
      await page.reload();
      await onPhone(page, 'open', 'wallet');
      await waitForRoute(page, 'wallet');

      await sandbox.revoke('ana');
      await page.reload();
      await waitForRoute(page, 'session-expired');
      await page.getByText('Sesiunea contului ana a expirat').waitFor();
      await picture('session-expired');
      await button(page, 'Alege alt cont').click();
      await button(page, 'ana').click();
      await button(page, 'Intră din nou').click();
      await field(page, 'Nume de utilizator').fill('ana');
      await field(page, 'Parolă').fill(password);
      await field(page, 'Parolă').press('Enter');
      await waitForRoute(page, 'home');
      await onPhone(page, 'open', 'wallet');
      await waitForRoute(page, 'wallet');
    },
  ),

  journey(
    'a new person signs up with a phone, and confirms another number',
    async ({ page, open, picture }) => {
      await open();
      await tab(page, 'notifications').click();
      await page.getByRole('link', { name: 'Creează un cont nou' }).click();
      await field(page, 'Nume de utilizator').fill('ana');
      await field(page, 'Număr de telefon').fill('069 55');
      await field(page, 'Parolă').fill('secret123');
      await button(page, 'Înregistrare').click();
      await page.getByText('Introduceți un număr din Moldova').waitFor();
      await field(page, 'Număr de telefon').fill('+373 69 555 444');
      await button(page, 'Înregistrare').click();
      await page.getByText('Acest nume este ocupat').waitFor();
      await picture('sign-up');
      await field(page, 'Nume de utilizator').fill('mihai');
      await button(page, 'Înregistrare').click();

      const confirm = async (code: string) => {
        await field(page, 'Codul din SMS').fill(code);
        await button(page, 'Continuă').click();
      };
      await confirm('1111');
      await page.getByText('Codul nu este corect').waitFor();
      await picture('phone-code');

      await page.goBack();
      for (const [label, typed] of [
        ['Nume de utilizator', 'mihai'],
        ['Parolă', 'secret123'],
      ] as const) {
        const kept = await field(page, label).inputValue();
        if (kept !== typed) throw new Error(`${label} after the way back: "${kept}"`);
      }
      await button(page, 'Înregistrare').click();

      await page.route(
        '**/registration/confirm',
        async (route) => {
          await route.fetch();
          await route.abort();
        },
        { times: 1 },
      );
      await confirm('1234');
      await page.getByText('Controlați accesul la internet').waitFor();
      await confirm('1234');
      await waitForRoute(page, 'notifications-list');

      await onPhone(page, 'open', 'phone-confirmation');
      await field(page, 'Număr de telefon').fill('069555445');
      await button(page, 'Continuă').click();
      await confirm('1234');
      await page.waitForFunction(`window.phone.route() !== 'phone-confirmation'`);
    },
  ),
];
