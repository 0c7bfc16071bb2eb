import { journey } from './journey.ts';
import { onPhone, signIn, waitForRoute } from './phone.ts';

const store = (version: string) => ({ versions: { store: { android: { version } } } });

export default [
  journey(
    'a new version is offered until it is declined, and a version past its time is shut',
    async ({ page, sandbox, open, picture }) => {
      const offer = page.getByTestId('update-modal');
      const block = page.getByTestId('hard-update-modal');

      await sandbox.state(store('9.0.0'));
      await open();
      await offer.waitFor();
      await picture('update offer');
      await page.getByRole('button', { name: 'Omite această versiune' }).click();
      await offer.waitFor({ state: 'detached' });

      await sandbox.clearLog();
      await open();
      await waitForRoute(page, 'home');
      await page.waitForTimeout(1000);
      if (await offer.count()) throw new Error('A declined version is offered again');

      await sandbox.state(store('9.1.0'));
      await open();
      await page.getByRole('button', { name: 'Actualizează aplicația' }).click();
      await offer.waitFor({ state: 'detached' });
      if (!(await onPhone(page, 'openedUrls')).some((url) => url.includes('/store/')))
        throw new Error('No store');

      await sandbox.state({ versions: { supported: { android: '2' } } });
      await open();
      await block.waitFor();
      await picture('update block');
      await page.mouse.click(195, 40);
      await page.keyboard.press('Escape');
      await block.getByRole('button').click();
      await page.waitForTimeout(500);
      if (!(await block.isVisible()) || (await offer.count())) throw new Error('The block can be left');
      if ((await onPhone(page, 'openedUrls')).length !== 1) throw new Error('No download');
    },
  ),

  journey('maintenance replaces every screen while it lasts', async ({ page, sandbox, open, picture }) => {
    await open();
    await onPhone(page, 'open', 'project-policy-page');
    await waitForRoute(page, 'project-policy-page');

    await sandbox.state({ flags: { 'app-maintenance-screen': true } });
    await waitForRoute(page, 'maintenance-works');
    await picture('maintenance');
    await onPhone(page, 'link', 'https://tavlo.example/ro/123');
    await page.getByRole('link').click();
    const [address] = await onPhone(page, 'openedUrls');
    if (address !== 'tel:+37322000000') throw new Error(`Calls ${address}`);
    await waitForRoute(page, 'maintenance-works');

    await sandbox.state({ flags: { 'app-maintenance-screen': false } });
    await waitForRoute(page, 'home');
  }),

  journey('an article leads to the next one, into the app and out of it', async ({ page, open, picture }) => {
    await open();
    await onPhone(page, 'open', 'blog-element', { itemId: '23' });
    const first = page.getByText('Cum verifici o mașină înainte de cumpărare');
    await first.waitFor();
    await picture('article');

    await page.getByText('sfaturile partenerilor').click();
    const [address] = await onPhone(page, 'openedUrls');
    if (address !== 'https://example.com/sfaturi') throw new Error(`Opened ${address}`);

    await page.getByText('cum recunoști un mesaj fals').click();
    await page.getByText('Cum recunoști un mesaj fals', { exact: true }).waitFor();
    await page.goBack();
    await first.waitFor();
    await page.getByText('anunțurile din transport').click();
    await waitForRoute(page, 'deeplink-navigation');
    await page.goBack();
    await first.waitFor();
  }),

  journey('the rules open from a short link, and at a wanted section', async ({ page, sandbox, open }) => {
    await open();
    await waitForRoute(page, 'home');
    await onPhone(page, 'link', `${sandbox.url}/dynamic-links/rules`);
    await waitForRoute(page, 'project-policy-page');
    await page.goBack();
    await waitForRoute(page, 'home');
    await onPhone(page, 'open', 'project-policy-page', { anchor: '#pages-forbidden' });
    const isInSight = (text: string) =>
      page.waitForFunction(
        `[...document.querySelectorAll('*')].some((node) => node.childElementCount === 0 && node.textContent === ${JSON.stringify(text)}
          && Math.abs(node.getBoundingClientRect().top - 100) < 60)`,
      );
    await isInSight('Ce nu se vinde');
  }),

  journey(
    'a sibling site knows who is signed in, and back goes through its pages first',
    async ({ page, open, picture }) => {
      const frame = page.frameLocator('iframe');
      const back = page
        .getByTestId('header-wrapper')
        .filter({ hasText: 'Quenta' })
        .getByTestId('header.back_button');
      await open();
      await signIn(page, 'ana');
      await onPhone(page, 'open', 'super-apps-screen', { appName: 'quenta' });
      await frame.getByText(/^auth="[^"]+"/).waitFor();
      await picture('sibling site');
      await frame.getByText('Mai departe').click();
      await frame.getByText('Mai departe').waitFor({ state: 'detached' });
      await frame.getByText(/^auth="[^"]+"/).waitFor();
      await back.click();
      await frame.getByText('Mai departe').waitFor();
      await back.click();
      await page.waitForFunction(`window.phone.route() !== 'super-apps-screen'`);

      await onPhone(page, 'open', 'info-republication');
      await frame.getByText('Spre anunțurile mele').click();
      await page.waitForFunction(`window.phone.route() !== 'info-republication'`);
    },
  ),

  journey('a paid flow ends where it began, and may lead on from there', async ({ page, open }) => {
    const success = {
      headerTitle: 'confirm',
      type: 'success',
      pageTitle: 'thanks',
      pageDescription: 'labels_activate',
      buttonText: 'my_ads',
    };
    const finish = page.getByRole('button', { name: 'Anunțurile mele' });
    await open();
    await signIn(page, 'ana');
    await onPhone(page, 'open', 'labels');
    await onPhone(page, 'open', 'success-page', success);
    await finish.click();
    await waitForRoute(page, 'labels');

    await page.evaluate(
      `window.phone.open('success-page', {
        ...${JSON.stringify(success)},
        onCompleted: () => window.phone.open('republication'),
      })`,
    );
    await finish.click();
    await waitForRoute(page, 'republication');
    await page.goBack();
    await waitForRoute(page, 'labels');
  }),

  journey('developers point the app at other services', async ({ page, sandbox, open }) => {
    await open();
    await onPhone(page, 'open', 'endpoint-configuration');
    await page.getByRole('textbox', { name: 'Tavlo API' }).fill(`${sandbox.url}/site/other/`);
    await sandbox.clearLog();
    await page.getByRole('button', { name: 'Save' }).click();
    await page.waitForFunction(
      `document.querySelector('input[aria-label="Tavlo API"]')?.value.endsWith('/site/other')`,
    );
    const isAskedThere = async () =>
      (await sandbox.log()).some(({ path }) => path.startsWith('/site/other/api/v3/version'));
    for (let tries = 0; !(await isAskedThere()); tries += 1) {
      if (tries === 50) throw new Error('the new address is never asked');
      await page.waitForTimeout(100);
    }
    await page.getByRole('button', { name: 'Reset to default' }).click();
  }),
];
