/*
 * Checks how the app starts and how its screens are reached: by links, pushes, quick actions, tabs
 * and the back button, signed in or not. Most steps act through the `phone` fixture and then wait
 * for a route name, so a step begins after the previous screen has arrived. Later tests add what
 * has to outlive navigation or a restart: focus, an unfinished advert, theme and language. One
 * test takes away the services, the network and the storage in turn, and still expects the home
 * button.
 */
import { createRequire } from 'node:module';
import { expect, test } from './fixtures.ts';
import { fillSignIn } from './phone.ts';

// `require`, since Playwright doesn't see the exports of the app's files when it imports them
const { everyRoute } = createRequire(import.meta.url)(
  '../src/testing/everyRoute.ts',
) as typeof import('../src/testing/everyRoute.ts');

/**
 * Gives the test id of a tab, not a locator.
 */
const button = (name: string) => `bottom_nav.${name}_button`;

/**
 * Strings are encoded as they are and objects as JSON first: param('push', { category: 'blog' })
 * gives push=%7B%22category%22%3A%22blog%22%7D.
 */
const param = (name: string, value: string | object) =>
  `${name}=${encodeURIComponent(typeof value === 'string' ? value : JSON.stringify(value))}`;

test('links, pushes and quick actions open their screens', async ({ page, sandbox, phone }) => {
  // Here the link or push is part of the start itself, while the steps after the loop send theirs
  // to the running app.
  for (const [query, route] of [
    [param('push', { category: 'notification', ad_id: 123 }), 'subcategory-ad'],
    [param('link', 'https://tavlo.example/ru/123'), 'subcategory-ad'],
    [param('link', 'https://m.tavlo.example/ro'), 'home'],
  ] as const) {
    await phone.start(query);
    await phone.arrivesAt(route);
  }
  await phone.quickAction('LOGIN');
  await phone.arrivesAt('multi-accounting');
  // only the site has these pages: they open in the browser, and the screen stays
  const pages = ['https://tavlo.example/ro/booking/1', 'https://tavlo.example/ro/help'];
  for (const address of pages) await phone.link(address);
  // The whole list is compared, so an address opened twice, or in another order, fails too.
  await expect.poll(phone.openedUrls).toEqual(pages);
  await phone.arrivesAt('multi-accounting');
  await phone.push({ category: 'blog' });
  await phone.arrivesAt('blog');
  await phone.link('https://tavlo.example/ro/cabinet');
  await phone.arrivesAt('profile');

  // parameters of a link can't set what happens after the sign-in
  await phone.link('https://tavlo.example/user/login?onCompleted=x');
  await phone.arrivesAt('login');
  await fillSignIn(page, 'ana');
  await phone.arrivesAt('profile');
  // An `ad_id` that is an object names no advert, so the push has to fall back to the list of
  // notifications.
  await phone.push({ category: 'notification', ad_id: {} });
  await phone.arrivesAt('notifications-list');
  await page.getByTestId('header.back_button').filter({ visible: true }).click();
  await phone.arrivesAt('profile');
  await phone.push({ category: 'chat', user_id: 42 });
  await phone.arrivesAt('messages-list');
  await phone.start();
  await phone.quickAction('ADD_AD');
  await phone.arrivesAt('ad-creation-select-category');

  // Collects where the creation of an advert was started from, according to analytics. One entry
  // is expected, so a repeated event fails as well.
  const starts = async () =>
    (await sandbox.log())
      .filter(({ service, body }) => service === 'analytics' && body?.name === 'ad_publish')
      .map(({ body }) => body.params.location);
  await expect.poll(starts).toEqual(['shortcut_menu']);
});

test('a link that arrives while the app is still starting opens its screen', async ({ page, phone }) => {
  // The script runs before the app's own code and looks for `window.phone` again and again. The
  // timer is cleared before the call, so the link is sent once, as soon as there is something to
  // receive it.
  await page.addInitScript(`
    const timer = setInterval(() => {
      if (!window.phone) return;
      clearInterval(timer);
      window.phone.link('https://tavlo.example/ru/123');
    });
  `);
  await phone.start();
  await phone.arrivesAt('subcategory-ad');
});

test('screens for signed-in users ask for the sign-in, however they are opened', async ({
  page,
  phone,
  picture,
}) => {
  await phone.start(param('push', { category: 'chat', user_id: 42 }));
  await phone.arrivesAt('multi-accounting');
  // The app was started by the push, so no earlier screen exists; back has to lead home instead of
  // out of the app.
  await page.goBack();
  await phone.arrivesAt('home');

  await phone.open('messages-tab');
  await expect(page.getByRole('button', { name: 'Intră în cont' }).last()).toBeVisible();
  await picture('chat-signed-out');
  // These are functions, not calls, so that an action starts only when its turn comes and the
  // previous sign-in screen is closed.
  for (const ask of [
    () => phone.link('https://tavlo.example/add'),
    () => phone.link('https://tavlo.example/zidaveza/notifications'),
    () => phone.push({ category: 'notification' }),
    () => phone.quickAction('MY_ADS'),
  ]) {
    await ask();
    await phone.arrivesAt('multi-accounting');
    await page.goBack();
    await phone.arrivesAt('messages-tab');
  }
  await phone.link('https://tavlo.example/zidaveza/chat');
  await phone.arrivesAt('multi-accounting');
  // The sign-in has to continue to the chat that the link asked for, not return to the tab from
  // which it was opened.
  await fillSignIn(page, 'ana');
  await phone.arrivesAt('messages-list');
});

test('every route opens, and routes for signed-in users only after the sign-in', async ({
  page,
  phone,
  signIn,
}) => {
  // Triples the time limit, as the loop below goes through the whole list of routes twice.
  test.slow();
  /** Opens every route and returns those that don't open within `tries` × 20 ms. */
  const findClosed = (tries: number) =>
    page.evaluate(`(async () => {
        const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
        const closed = [];
        for (const name of ${JSON.stringify(everyRoute)}) {
          phone.open('home');
          while (phone.route() !== 'home') await settle();
          phone.open(name);
          for (let i = 0; i < ${tries} && phone.route() === 'home'; i++) await settle();
          if (phone.route() === 'home') closed.push(name);
        }
        return closed;
      })()`) as Promise<string[]>;

  await phone.start();
  await phone.arrivesAt('home');
  // Signed out, closed routes are expected and each uses up the full wait, so 2 tries (40 ms) keep
  // it short. Signed in, 200 tries allow 4 seconds for a slow screen.
  expect(await findClosed(2), 'signed out').toContain('wallet');
  await phone.open('login');
  await phone.arrivesAt('login');
  await signIn('ana');
  expect(await findClosed(200), 'signed in').toEqual([]);
});

test('back returns to the previous tab or screen', async ({ page, phone, signIn }) => {
  await phone.start();
  await page.getByTestId(button('chat')).click();
  await phone.arrivesAt('multi-accounting');
  await page.goBack();
  await phone.arrivesAt('home');

  await signIn('ana');
  await page.getByTestId(button('chat')).click();
  await page.getByTestId(button('profile')).click();
  await phone.arrivesAt('profile');
  // Tabs count as steps of the history: back goes from the profile to the chat, and later from the
  // chat to home.
  await page.goBack();
  await phone.arrivesAt('messages-list');
  await phone.open('pay_ad');
  await phone.arrivesAt('pay_ad');
  await page.goBack();
  await phone.arrivesAt('messages-list');
  await page.goBack();
  await phone.arrivesAt('home');
});

test('back returns the focus to the card of the opened advert', async ({ page, phone }) => {
  await phone.start();
  // Finds a card by a price in its name, such as "11 500 MDL".
  const card = page.getByRole('button', { name: /\d (MDL|€)/ }).first();
  await card.press('Enter');
  // Moves the focus away on the opened screen, so that its return to the card has to be the work
  // of going back.
  await page.getByTestId('ad-complain').focus();
  await page.goBack();
  await expect(card).toBeFocused();
});

test('a draft is offered only to its user, and can be continued or deleted', async ({
  page,
  phone,
  signIn,
  picture,
}) => {
  const draft = {
    category: { id: 658, title: 'Transport', url: 'transport' },
    subcategory: { id: 659, title: 'Autoturisme', url: 'cars' },
    features: { 12: 'Dacia' },
  };
  // The JSON is put between single quotes in a script, so the draft must not contain an apostrophe
  // or a backslash.
  const keepDraft = () =>
    page.evaluate(`localStorage.setItem('adFormVariables', '${JSON.stringify(draft)}')`);
  const stored = () => page.evaluate(`localStorage.getItem('adFormVariables')`);
  const create = page.getByTestId(button('create_ad'));

  await phone.start();
  // Stored while signed out; the user who signs in next, ana, is the one who gets the offer.
  await keepDraft();
  await create.click();
  await phone.arrivesAt('multi-accounting');
  await fillSignIn(page, 'ana');
  await expect(page.getByText('"Transport"')).toBeVisible();
  await picture('draft-offer');
  await page.getByRole('button', { name: 'Da, revin' }).click();
  await phone.arrivesAt('ad-form-all-steps');
  // Continuing must not delete the draft, or the next part of the test would have nothing to
  // offer.
  expect(await stored(), 'the stored draft').toBeTruthy();

  await phone.open('home');
  await create.click();
  const offer = page.getByRole('dialog');
  await expect(offer).toBeVisible();
  // Back closes the offer alone, and the draft stays for the next press.
  await page.goBack();
  await expect(offer).toHaveCount(0);
  // an earlier press would count as part of a double press
  await page.waitForTimeout(500);
  await create.click();
  await expect(offer).toBeVisible();
  await phone.push({ category: 'notification', ad_id: 123 });
  await expect(offer, 'the offer above the screen of a push').toHaveCount(0);

  // Another user gets the choice of a category at once, and the draft has to survive that until
  // ana returns.
  await signIn('ion');
  await create.click();
  await phone.arrivesAt('ad-creation-select-category');
  await signIn('ana');
  await create.click();
  await page.getByRole('button', { name: 'Începe din nou' }).click();
  await phone.arrivesAt('ad-creation-select-category');
  expect(await stored(), 'the deleted draft').toBeNull();
});

test('the app starts without network, flags and storage, and with a slow account service', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  const home = page.getByTestId(button('home'));

  // With 100 times, repeated requests and later starts get the error as well.
  await sandbox.fault({ path: '/flags', status: 500, times: 100 });
  await sandbox.fault({ path: '/remote-config', status: 500, times: 100 });
  await phone.start();
  await expect(home).toBeVisible();
  await signIn('ana');

  // Account answers come 20 seconds late, and a start that waited for them would hold the home
  // button back as long.
  await sandbox.fault({ path: '/account', delayMs: 20_000, times: 100 });
  await phone.start();
  await expect(home).toBeVisible();

  // Aborted requests look to the app like a lost connection. The route stays in force, so the last
  // start below has neither network nor readable storage.
  await page.route(`${sandbox.url}/**`, (route) => route.abort());
  await phone.start();
  await expect(home).toBeVisible();
  await expect(page.getByText('Controlați accesul la internet').first()).toBeVisible();

  await page.addInitScript(`Storage.prototype.getItem = () => { throw new Error('unreadable'); }`);
  await phone.start();
  await expect(home).toBeVisible();
});

test('theme and language change at once, and are kept after a restart', async ({ page, phone, picture }) => {
  // Reads the first number of the tab bar's colour: rgb(18, 18, 18) gives 18, which is under 100
  // and so dark. `<` binds before `===`, so the comparison is (red < 100) === expected. Without a
  // bar the result is null and the wait goes on.
  const isDark = (expected: boolean) =>
    page.waitForFunction(`(() => {
        const bar = document.querySelector('[role=tablist]');
        const red = bar && Number(/\\d+/.exec(getComputedStyle(bar).backgroundColor)[0]);
        return bar && red < 100 === ${expected};
      })()`);

  await page.emulateMedia({ colorScheme: 'dark' });
  await phone.start();
  await isDark(true);
  await page.emulateMedia({ colorScheme: 'light' });
  await isDark(false);

  // The system is set to light from here on, so a dark bar, also after the restart, can come only
  // from the user's choice.
  await phone.open('settings');
  await page.getByText('Tema', { exact: true }).click();
  await page.getByText('Temă întunecată', { exact: true }).click();
  await isDark(true);
  await phone.open('profile');
  await page.getByText('Limba', { exact: true }).click();
  await page.getByText('Русский', { exact: true }).click();
  const home = page.getByRole('tab', { name: 'Главная' });
  await expect(home).toBeVisible();
  await phone.start();
  await isDark(true);
  await expect(home).toBeVisible();
  await picture('start-dark-ru');
});
