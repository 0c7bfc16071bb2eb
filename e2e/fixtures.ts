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

type Settings = {
  /** Changes to what the app is told of its installation. */
  appSettings: Record<string, string>;
  /** Without it the person has already seen every tour. */
  withTours: boolean;
  /** Page errors, raw keys and refused documents that a journey provokes on purpose. */
  expectedErrors: RegExp | undefined;
};

export type Tools = {
  sandbox: Sandbox;
  phone: Phone;
  /** By the form, or where the app doesn't run yet, by starting it as it was left: signed in. */
  signIn: (login: string) => Promise<void>;
  /** Saves a picture under dist/screenshots when SCREENSHOTS is set. */
  picture: (name: string) => Promise<void>;
};

type Place = { appUrl: string; sandbox: Sandbox };

/** Development builds also tell of each field that an answer lacks, and of each route that only signed-in people have. */
const isExpectedNote = (text: string) =>
  text.startsWith('Failed to load resource') ||
  (isLive && /go\.apollo\.dev|couldn't be applied to the navigator/.test(text));

/** A tour lies over its whole screen until somebody has seen it. */
export const toursSeen = `
  const getItem = Storage.prototype.getItem;
  Storage.prototype.getItem = function (key) {
    return getItem.call(this, key) ?? (key.startsWith('onboarding_') ? '{"isViewed":true}' : null);
  };
`;

/** What a phone keeps of a sign-in, unless it has kept something since. */
const keepSignIn = (signIn: SignIn) => {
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

/** Texts that look like a key; some people's names do too. */
const rawKeysOn = async (page: Page) => {
  const texts = (await page.evaluate(`
    [...document.querySelectorAll('body *')]
      .filter((node) => node.children.length === 0 && node.tagName !== 'SCRIPT' && node.tagName !== 'STYLE')
      .map((node) => (node.textContent ?? '').trim())
      .filter((text) => /^[a-z]+(_[a-z0-9]+)+$/.test(text))
  `)) as string[];
  return texts.filter((text) => !logins.includes(text));
};

const refusedDocuments = async (sandbox: Sandbox) =>
  (await sandbox.log()).filter(({ service, status }) => service === 'gateway' && status === 400);

/** Waits for animations to end, as far as they do. */
async function takePicture(page: Page, path: string) {
  let last = await page.screenshot({ path });
  for (let tries = 0; tries < 10; tries += 1) {
    const next = await page.screenshot({ path });
    if (next.equals(last)) return;
    last = next;
  }
}

export const test = base.extend<Settings & Tools, { place: Place }>({
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'ro-RO',
  timezoneId: 'Europe/Chisinau',
  appSettings: [{}, { option: true }],
  withTours: [false, { option: true }],
  expectedErrors: [undefined, { option: true }],

  // each worker's own, so that journeys side by side don't meet
  place: [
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
  baseURL: ({ place }, use) => use(place.appUrl),
  sandbox: async ({ place: { sandbox } }, use) => {
    await sandbox.reset();
    await use(sandbox);
  },

  page: async ({ page, sandbox, appSettings, withTours, expectedErrors }, use) => {
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(`page error: ${message}`));
    // what a boundary has caught may look whole again a moment later
    page.on('console', (message) => {
      if (message.type() === 'error' && !isExpectedNote(message.text()))
        errors.push(`console: ${message.text()}`);
    });
    await page.addInitScript(changeAppSettings(appSettings));
    if (!withTours) await page.addInitScript(toursSeen);
    await use(page);
    errors.push(...(await rawKeysOn(page)).map((text) => `raw text key: ${text}`));
    errors.push(
      ...(await refusedDocuments(sandbox)).map(({ operation }) => `refused by the gateway: ${operation}`),
    );
    const unexpected = errors.filter((text) => !expectedErrors?.test(text));
    // the next journey begins in the same window
    await page.context().setOffline(false);
    await page.goto('about:blank');
    expect(unexpected).toEqual([]);
  },
  phone: ({ page }, use) => use(phoneOf(page)),
  signIn: ({ page, phone, sandbox }, use) =>
    use(async (login) => {
      if (page.url() === 'about:blank') {
        await page.addInitScript(keepSignIn(await sandbox.signIn(login, PASSWORD)));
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
