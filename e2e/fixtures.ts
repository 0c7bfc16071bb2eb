import { join } from 'node:path';
import { test as base, expect, type Page } from '@playwright/test';
import { createAccounts } from '../sandbox/seed/accounts.ts';
import { appPort, sandboxPort } from '../tools/ports.ts';
import { serveApp } from '../tools/serveApp.ts';
import { buildFolder, webBuildFolder } from '../tools/webBuild.ts';
import { isLive } from './live.ts';
import { fillSignIn, PASSWORD, type Phone, phoneOf } from './phone.ts';
import { type Sandbox, type SignIn, sandboxClient } from './sandboxClient.ts';
import { startSandboxProcess } from './sandboxProcess.ts';

export { expect };

type Options = {
  /** Overrides the app's settings, such as time-outs and addresses of services. */
  appSettings: Record<string, string>;
  /** Shows the tours. By default they count as seen. */
  withTours: boolean;
  /** Errors that a journey provokes on purpose: page errors, raw translation keys and refused operations. */
  expectedErrors: RegExp | undefined;
};

type AppFixtures = {
  sandbox: Sandbox;
  phone: Phone;
  /** Signs in with the form. If the app hasn't started yet, starts it with a stored sign-in, which is faster. */
  signIn: (login: string) => Promise<void>;
  /** Saves a picture under dist/screenshots when SCREENSHOTS is set. */
  picture: (name: string) => Promise<void>;
};

/** What journeys pass on to their helpers. */
export type Fixtures = AppFixtures & { page: Page };

type Servers = { appUrl: string; sandbox: Sandbox };

/** Development builds also report fields that an answer lacks, and routes that visitors don't have. */
const isExpectedConsoleError = (text: string) =>
  text.startsWith('Failed to load resource') ||
  (isLive && /go\.apollo\.dev|couldn't be applied to the navigator/.test(text));

/** Marks all tours as seen, since a tour covers its whole screen. */
export const toursSeen = `
  const getItem = Storage.prototype.getItem;
  Storage.prototype.getItem = function (key) {
    return getItem.call(this, key) ?? (key.startsWith('onboarding_') ? '{"isViewed":true}' : null);
  };
`;

/** Stores a sign-in as the app does, unless the app has stored one since. */
const storeSignIn = (signIn: SignIn) => {
  const { id } = signIn.user;
  const kept = {
    'secure:ACCOUNTS': JSON.stringify({ ids: [id], currentId: id }),
    [`secure:ACCOUNT.${id}`]: JSON.stringify(signIn),
  };
  return `if (window === top && !localStorage['secure:ACCOUNTS']) Object.assign(localStorage, ${JSON.stringify(kept)});`;
};

const changeAppSettings = (changes: Record<string, string>) => `
  let given;
  Object.defineProperty(window, 'tavloSettings', {
    get: () => ({ ...given, ...${JSON.stringify(changes)} }),
    set: (settings) => { given = settings; },
  });
`;

const logins = createAccounts(0).map(({ login }) => login);

/** Texts that look like translation keys. Some logins do, too. */
const rawKeysOn = async (page: Page) => {
  const texts = (await page.evaluate(`
    [...document.querySelectorAll('body *')]
      .filter((node) => node.children.length === 0 && node.tagName !== 'SCRIPT' && node.tagName !== 'STYLE')
      .map((node) => (node.textContent ?? '').trim())
      .filter((text) => /^[a-z]+(_[a-z0-9]+)+$/.test(text))
  `)) as string[];
  return texts.filter((text) => !logins.includes(text));
};

const refusedOperations = async (sandbox: Sandbox) =>
  (await sandbox.log()).filter(({ service, status }) => service === 'gateway' && status === 400);

/** Repeats the screenshot until two are equal, since an animation may still run; some never end. */
async function takePicture(page: Page, path: string) {
  let last = await page.screenshot({ path });
  for (let tries = 0; tries < 10; tries += 1) {
    const next = await page.screenshot({ path });
    if (next.equals(last)) return;
    last = next;
  }
}

export const test = base.extend<Options & AppFixtures, { servers: Servers }>({
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'ro-RO',
  timezoneId: 'Europe/Chisinau',
  appSettings: [{}, { option: true }],
  withTours: [false, { option: true }],
  expectedErrors: [undefined, { option: true }],

  // each worker has its own, so that parallel journeys don't affect each other
  servers: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads from the pattern what a fixture needs
    async ({}, use) => {
      if (isLive) {
        const sandbox = sandboxClient(`http://localhost:${sandboxPort}`);
        return use({ appUrl: `http://localhost:${appPort}`, sandbox });
      }
      const { url, stop } = await startSandboxProcess();
      const server = await serveApp(webBuildFolder, 0, url);
      const { port } = server.address() as { port: number };
      await use({ appUrl: `http://localhost:${port}`, sandbox: sandboxClient(url) });
      server.close();
      stop();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ servers }, use) => use(servers.appUrl),
  sandbox: async ({ servers: { sandbox } }, use) => {
    await sandbox.reset();
    await use(sandbox);
  },

  page: async ({ page, sandbox, appSettings, withTours, expectedErrors }, use) => {
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(`page error: ${message}`));
    // an error boundary logs its error here, even if its part is soon drawn again
    page.on('console', (message) => {
      if (message.type() === 'error' && !isExpectedConsoleError(message.text()))
        errors.push(`console: ${message.text()}`);
    });
    await page.addInitScript(changeAppSettings(appSettings));
    if (!withTours) await page.addInitScript(toursSeen);
    await use(page);
    errors.push(...(await rawKeysOn(page)).map((text) => `raw text key: ${text}`));
    errors.push(
      ...(await refusedOperations(sandbox)).map(({ operation }) => `refused by the gateway: ${operation}`),
    );
    const unexpected = errors.filter((text) => !expectedErrors?.test(text));
    // the next journey uses the same window
    await page.context().setOffline(false);
    await page.goto('about:blank');
    expect(unexpected).toEqual([]);
  },
  phone: ({ page }, use) => use(phoneOf(page)),
  signIn: ({ page, phone, sandbox }, use) =>
    use(async (login) => {
      if (page.url() === 'about:blank') {
        await page.addInitScript(storeSignIn(await sandbox.signIn(login, PASSWORD)));
        return phone.start();
      }
      await phone.open('login');
      await fillSignIn(page, login);
      await phone.leaves('login');
    }),
  picture: ({ page }, use) =>
    use(async (name) => {
      if (process.env.SCREENSHOTS) await takePicture(page, join(buildFolder, 'screenshots', `${name}.png`));
    }),
});
