import { ScreenNamesEnum } from '../src/config/screenNames.ts';
import { journey } from './journey.ts';
import { fillSignIn, onPhone, signIn, waitForRoute } from './phone.ts';

const button = (name: string) => `bottom_nav.${name}_button`;

const param = (name: string, value: string | object) =>
  `${name}=${encodeURIComponent(typeof value === 'string' ? value : JSON.stringify(value))}`;

export default [
  journey('links, pushes and quick actions wait for their screens', async ({ page, sandbox, open }) => {
    for (const [query, route] of [
      [param('push', { category: 'notification', ad_id: 123 }), 'subcategory-ad'],
      [param('link', 'https://tavlo.example/ru/123'), 'subcategory-ad'],
      [param('link', 'https://m.tavlo.example/ro'), 'home'],
    ] as const) {
      await open(query);
      await waitForRoute(page, route);
    }
    await onPhone(page, 'quickAction', 'LOGIN');
    await waitForRoute(page, 'multi-accounting');
    await onPhone(page, 'push', { category: 'blog' });
    await waitForRoute(page, 'blog');
    await onPhone(page, 'link', 'https://tavlo.example/ro/cabinet');
    await waitForRoute(page, 'profile');

    // whatever else the address says, it can't run anything after the sign-in
    await onPhone(page, 'link', 'https://tavlo.example/user/login?onCompleted=x');
    await waitForRoute(page, 'login');
    await fillSignIn(page, 'ana');
    await waitForRoute(page, 'profile');
    await onPhone(page, 'push', { category: 'notification', ad_id: {} });
    await waitForRoute(page, 'notifications-list');
    await onPhone(page, 'push', { category: 'chat', user_id: 42 });
    await waitForRoute(page, 'messages-list');
    await open();
    await onPhone(page, 'quickAction', 'ADD_AD');
    await waitForRoute(page, 'ad-creation-select-category');

    const starts = (await sandbox.log()).filter(
      ({ service, body }) => service === 'analytics' && body?.name === 'ad_publish',
    );
    if (starts.length !== 1 || starts[0]?.body.params.location !== 'shortcut_menu') {
      throw new Error(`ad_publish was sent ${starts.length} times`);
    }
  }),

  journey('the chat waits for the sign-in, from wherever it is opened', async ({ page, open, picture }) => {
    await open(param('push', { category: 'chat', user_id: 42 }));
    await waitForRoute(page, 'multi-accounting');
    await page.goBack();
    await waitForRoute(page, 'home');

    await onPhone(page, 'open', 'messages-tab');
    await page.getByRole('button', { name: 'Intră în cont' }).last().waitFor();
    await picture('chat-signed-out');
    await onPhone(page, 'link', 'https://tavlo.example/zidaveza/chat');
    await waitForRoute(page, 'multi-accounting');
    await fillSignIn(page, 'ana');
    await waitForRoute(page, 'messages-list');
  }),

  journey('every route opens, and the ones for signed-in people only to them', async ({ page, open }) => {
    const homes = ['main-tabs', 'home-tab', 'home', 'maintenance-works'];
    const routes = Object.values(ScreenNamesEnum).filter((name) => !homes.includes(name));
    /** The routes that leave the home screen in sight; `patience` counts in steps of 20 ms. */
    const findClosed = (patience: number) =>
      page.evaluate(`(async () => {
        const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
        const closed = [];
        for (const name of ${JSON.stringify(routes)}) {
          phone.open('home');
          while (phone.route() !== 'home') await settle();
          phone.open(name);
          for (let i = 0; i < ${patience} && phone.route() === 'home'; i++) await settle();
          if (phone.route() === 'home') closed.push(name);
        }
        return closed;
      })()`) as Promise<string[]>;

    await open();
    await waitForRoute(page, 'home');
    const closed = await findClosed(2);
    if (!closed.includes('wallet') || closed.includes('login')) throw new Error(`Signed out: ${closed}`);
    await signIn(page, 'ana');
    const stillClosed = await findClosed(100);
    if (stillClosed.length) throw new Error(`Signed in: ${stillClosed}`);
  }),

  journey('back follows the visits, and leaves screens that need a sign-in', async ({ page, open }) => {
    await open();
    await page.getByTestId(button('chat')).click();
    await waitForRoute(page, 'multi-accounting');
    await page.goBack();
    await waitForRoute(page, 'home');

    await signIn(page, 'ana');
    await page.getByTestId(button('chat')).click();
    await page.getByTestId(button('profile')).click();
    await waitForRoute(page, 'profile');
    await page.goBack();
    await waitForRoute(page, 'messages-list');
    await onPhone(page, 'open', 'pay_ad');
    await waitForRoute(page, 'pay_ad');
    await page.goBack();
    await waitForRoute(page, 'messages-list');
    await page.goBack();
    await waitForRoute(page, 'home');
  }),

  journey('a draft is offered after the sign-in, and resumed or dropped', async ({ page, open, picture }) => {
    const draft = { category: { id: 658, title: 'Transport', url: 'transport' }, features: { 12: 'Dacia' } };
    const keepDraft = () =>
      page.evaluate(`localStorage.setItem('adFormVariables', '${JSON.stringify(draft)}')`);
    const stored = () => page.evaluate(`localStorage.getItem('adFormVariables')`);
    const create = page.getByTestId(button('create_ad'));

    await open();
    await keepDraft();
    await create.click();
    await waitForRoute(page, 'multi-accounting');
    await fillSignIn(page, 'ana');
    await page.getByText('"Transport"').waitFor();
    await picture('draft-offer');
    await page.getByRole('button', { name: 'Da, revin' }).click();
    await waitForRoute(page, 'ad-form-all-steps');
    if (!(await stored())) throw new Error('The draft is gone before the form could read it');

    await onPhone(page, 'open', 'home');
    await create.click();
    const offer = page.getByRole('dialog');
    await offer.waitFor();
    await page.goBack();
    await offer.waitFor({ state: 'detached' });
    await create.click();
    await page.getByRole('button', { name: 'Începe din nou' }).click();
    await waitForRoute(page, 'ad-creation-select-category');
    if (await stored()) throw new Error('The dropped draft is still there');
  }),

  journey('the app starts without network, flags, storage or a quick account service', async (tools) => {
    const { page, sandbox, open } = tools;
    const home = page.getByTestId(button('home'));

    await sandbox.fault({ path: '/flags', status: 500, times: 100 });
    await sandbox.fault({ path: '/remote-config', status: 500, times: 100 });
    await open();
    await home.waitFor();
    await signIn(page, 'ana');

    await sandbox.fault({ path: '/account', delayMs: 20_000, times: 100 });
    await open();
    await home.waitFor();

    await page.route(`${sandbox.url}/**`, (route) => route.abort());
    await open();
    await home.waitFor();
    await page.getByText('Controlați accesul la internet').first().waitFor();

    await page.addInitScript(`Storage.prototype.getItem = () => { throw new Error('unreadable'); }`);
    await open();
    await home.waitFor();
  }),

  journey('theme and language change at once and outlast a restart', async ({ page, open, picture }) => {
    const isDark = (expected: boolean) =>
      page.waitForFunction(`(() => {
        const bar = document.querySelector('[role=tablist]');
        const red = bar && Number(/\\d+/.exec(getComputedStyle(bar).backgroundColor)[0]);
        return bar && red < 100 === ${expected};
      })()`);

    await page.emulateMedia({ colorScheme: 'dark' });
    await open();
    await isDark(true);
    await page.emulateMedia({ colorScheme: 'light' });
    await isDark(false);

    await onPhone(page, 'open', 'settings');
    await page.getByText('Tema').click();
    await page.getByText('Temă întunecată').click();
    await isDark(true);
    await onPhone(page, 'open', 'profile');
    await page.getByText('Limba').click();
    await page.getByText('Русский').click();
    const home = page.getByRole('tab', { name: 'Главная' });
    await home.waitFor();
    await open();
    await isDark(true);
    await home.waitFor();
    await picture('start-dark-ru');
  }),
];
