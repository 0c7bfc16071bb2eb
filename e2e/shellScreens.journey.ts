/*
 * Covers screens that cut into normal use or bring content from outside: update prompts, broken
 * answers, maintenance, articles, the rules, a sibling site, the success page and the address of a
 * service. The sandbox's state or the answers are changed first, then the app is started or left
 * running, and the screen, the opened addresses or the log tell the result. Where something must
 * stay absent, the test first waits for the app to settle, as an early check would pass too
 * easily.
 */
import { expect, test } from './fixtures.ts';

/**
 * Builds the part of the sandbox's state that names the version in the store.
 */
const store = (version: string) => ({ versions: { store: { android: { version } } } });

test('a new version is offered until the user skips it, and an unsupported version is blocked', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  const offer = page.getByTestId('update-modal');
  const block = page.getByTestId('hard-update-modal');

  await sandbox.state(store('9.0.0'));
  await phone.start();
  await expect(offer).toBeVisible();
  await picture('update offer');
  await page.getByRole('button', { name: 'Omite această versiune' }).click();
  await expect(offer).toHaveCount(0);

  // The restart has the same 9.0.0 in the store, which the user has just skipped, so no offer may
  // come.
  await sandbox.clearLog();
  await phone.start();
  await phone.arrivesAt('home');
  await sandbox.quiet();
  await expect(offer).toHaveCount(0);

  // Skipping holds for one version: 9.1.0 isn't the skipped 9.0.0 and is offered again.
  await sandbox.state(store('9.1.0'));
  await phone.start();
  await page.getByRole('button', { name: 'Actualizează aplicația' }).click();
  await expect(offer).toHaveCount(0);
  expect((await phone.openedUrls()).join()).toContain('/store/');

  await sandbox.state({ versions: { supported: { android: '2' } } });
  await phone.start();
  await expect(block).toBeVisible();
  await picture('update block');
  // A click near the top of the screen and Escape would close an ordinary dialog. The block has to
  // stay after both, and after its own button, which opens one address.
  await page.mouse.click(195, 40);
  await page.keyboard.press('Escape');
  await block.getByRole('button').click();
  await expect.poll(phone.openedUrls).toHaveLength(1);
  await sandbox.quiet();
  await expect(block).toBeVisible();
  await expect(offer).toHaveCount(0);
});

// The group limits `test.use` to this test; elsewhere in the file these React errors are still
// unexpected.
test.describe('with an invalid answer', () => {
  // React throws when a text is an object
  test.use({ expectedErrors: /React error #31|not valid as a React child/ });

  test('an invalid answer breaks only its own block, until the user retries', async ({
    page,
    sandbox,
    phone,
  }) => {
    // The title is an object by language where a text is expected, which is what makes React
    // throw.
    const body = { min_supported_version: { android: 99, title: { ro: 'Actualizați' } } };
    await sandbox.fault({ path: '/version', status: 200, body, times: 100 });
    // Requests that don't mention CategoryTree pass on unchanged. For the others the real answer
    // is fetched and its texts become objects: "translated":"Auto" turns into
    // "translated":{"ro":"Transport"}.
    await page.route('**/*', async (route) => {
      if (!route.request().postData()?.includes('CategoryTree')) return route.fallback();
      const response = await route.fetch();
      const body = (await response.text()).replace(
        /"translated":"[^"]*"/g,
        '"translated":{"ro":"Transport"}',
      );
      await route.fulfill({ response, body });
    });
    const retry = page.getByRole('link', { name: 'Încearcă din nou' });
    const category = page.getByRole('button', { name: 'Transport' }).first();
    await phone.start();
    await expect(retry).toBeVisible();
    // The adverts on the same screen prove that the failure stayed within the block of categories.
    await expect(page.getByTestId('home-recommended-ads-0')).toBeVisible();
    await phone.open('all-categories');
    await expect(page.getByTestId('error-component')).toBeVisible();

    // From here the real answers get through, but a broken block stays broken until its own retry
    // is pressed: first on the screen of categories, then at home.
    await page.unrouteAll();
    await page.getByTestId('error-page-repeat-button').click();
    await expect(category).toBeVisible();
    await page.getByTestId('header.back_button').last().click();
    await phone.arrivesAt('home');
    await retry.click();
    await expect(category).toBeVisible();
  });
});

test('maintenance replaces every screen while it lasts', async ({ page, sandbox, phone, picture }) => {
  await phone.start();
  await phone.open('project-policy-page');
  await phone.arrivesAt('project-policy-page');

  // The flag changes while the app is running, and the screen has to follow without a restart.
  await sandbox.state({ flags: { 'app-maintenance-screen': true } });
  await phone.arrivesAt('maintenance-works');
  await picture('maintenance');
  await phone.link('https://tavlo.example/ro/123');
  await page.getByRole('link').click();
  // The list holds just the phone link, so the advert's link sent during maintenance wasn't passed
  // to the browser either.
  await expect.poll(phone.openedUrls).toEqual(['tel:+37322000000']);
  await phone.arrivesAt('maintenance-works');

  await sandbox.state({ flags: { 'app-maintenance-screen': false } });
  // The app comes back at home, not on the page that was open when maintenance began.
  await phone.arrivesAt('home');
});

test('links in an article open other articles, screens of the app and the browser', async ({
  page,
  phone,
  picture,
}) => {
  await phone.start();
  await phone.open('blog-element', { itemId: '23' });
  const first = page.getByText('Cum verifici o mașină înainte de cumpărare');
  await expect(first).toBeVisible();
  await picture('article');

  await page.getByText('sfaturile partenerilor').click();
  await expect.poll(phone.openedUrls).toEqual(['https://example.com/sfaturi']);

  await page.getByText('cum recunoști un mesaj fals').click();
  // `exact` also makes the match case-sensitive; without it the link in the first article, which
  // differs in its first letter, would match too.
  await expect(page.getByText('Cum recunoști un mesaj fals', { exact: true })).toBeVisible();
  await page.goBack();
  await expect(first).toBeVisible();
  await page.getByText('anunțurile din transport').click();
  await phone.arrivesAt('filters-select-subcategory');
  await page.goBack();
  await expect(first).toBeVisible();
});

test('the rules open from a short link, and at the requested section', async ({ page, sandbox, phone }) => {
  await phone.start();
  await phone.arrivesAt('home');
  await phone.link(`${sandbox.url}/dynamic-links/rules`);
  await phone.arrivesAt('project-policy-page');
  await page.goBack();
  await phone.arrivesAt('home');
  await phone.open('project-policy-page', { anchor: '#pages-forbidden' });
  // Looks for an element without children that has exactly this text and whose top is less than 60
  // px from 100. A top of 130 passes (30 < 60), one of 170 doesn't (70).
  const isInSight = (text: string) =>
    page.waitForFunction(
      `[...document.querySelectorAll('*')].some((node) => node.childElementCount === 0 && node.textContent === ${JSON.stringify(text)}
          && Math.abs(node.getBoundingClientRect().top - 100) < 60)`,
    );
  await isInSight('Ce nu se vinde');
});

test('a sibling site gets the sign-in, and back returns through its pages first', async ({
  page,
  phone,
  signIn,
  picture,
}) => {
  const frame = page.frameLocator('iframe');
  // More than one header may be in the page, so the right back button is found by the site's name
  // in its header.
  const back = page
    .getByTestId('header-wrapper')
    .filter({ hasText: 'Quenta' })
    .getByTestId('header.back_button');
  await phone.start();
  await phone.open('super-apps-screen', { appName: 'quenta' });
  await expect(frame.getByText('Mai departe')).toBeVisible();
  await signIn('ana');
  // The site was opened before the sign-in, so the value has to reach a page that is already
  // loaded. The pattern wants at least one character between the quotes.
  await expect(frame.getByText(/^auth="[^"]+"/)).toBeVisible();
  await picture('sibling site');
  await frame.getByText('Mai departe').click();
  await expect(frame.getByText('Mai departe')).toHaveCount(0);
  await expect(frame.getByText(/^auth="[^"]+"/)).toBeVisible();
  // The first press goes back inside the frame, where the link to the next page returns; the
  // second closes the screen.
  await back.click();
  await expect(frame.getByText('Mai departe')).toBeVisible();
  await back.click();
  await phone.leaves('super-apps-screen');

  await phone.open('info-republication');
  // A link inside the frame can lead to the app itself, and then the framed screen has to close.
  await frame.getByText('Spre anunțurile mele').click();
  await phone.leaves('info-republication');
});

test('the success page returns to the screen where the purchase began, and can open another one', async ({
  page,
  phone,
  signIn,
}) => {
  // The texts are keys that the page translates: 'my_ads' is shown as the button "Anunțurile
  // mele".
  const success = {
    headerTitle: 'confirm',
    type: 'success',
    pageTitle: 'thanks',
    pageDescription: 'labels_activate',
    buttonText: 'my_ads',
  };
  const finish = page.getByRole('button', { name: 'Anunțurile mele' });
  await signIn('ana');
  await phone.open('labels');
  await phone.open('success-page', success);
  await finish.click();
  await phone.arrivesAt('labels');

  // `onCompleted` is a function and can't be passed from the test as data, so the whole call is
  // written as a script and the function is created in the page.
  await page.evaluate(
    `window.phone.open('success-page', {
        ...${JSON.stringify(success)},
        onCompleted: () => window.phone.open('republication'),
      })`,
  );
  await finish.click();
  await phone.arrivesAt('republication');
  // Back skips the success page: it must not stay in the history between the two screens.
  await page.goBack();
  await phone.arrivesAt('labels');
});

test('developers change the address of a service', async ({ page, sandbox, phone }) => {
  await phone.start();
  await phone.open('endpoint-configuration');
  await page.getByRole('textbox', { name: 'Tavlo API' }).fill(`${sandbox.url}/site/other/`);
  // Cleared before saving, so that the request found below was sent after the change.
  await sandbox.clearLog();
  await page.getByRole('button', { name: 'Save' }).click();
  // The address was typed with a slash at its end; the field shows it without one once it is
  // saved.
  await page.waitForFunction(
    `document.querySelector('input[aria-label="Tavlo API"]')?.value.endsWith('/site/other')`,
  );
  const isAskedThere = async () =>
    (await sandbox.log()).some(({ path }) => path.startsWith('/site/other/api/v3/version'));
  await expect.poll(isAskedThere).toBe(true);
  await page.getByRole('button', { name: 'Reset to default' }).click();
});
