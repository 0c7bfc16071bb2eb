// Runs the journeys of this folder side by side, each worker with a sandbox and an app of its own.
// `npx tsx e2e/run.ts [words of a name]`; SCREENSHOTS=1 keeps pictures, WORKERS sets how many run at once.
import { mkdirSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { findBrowser } from '../tools/browser.ts';
import { serveApp } from '../tools/serveApp.ts';
import { buildFolder, webBuildFolder } from '../tools/webBuild.ts';
import type { Journey } from './journey.ts';
import { sandboxClient } from './sandboxClient.ts';
import { startSandboxProcess } from './sandboxProcess.ts';

const pictures = `${buildFolder}/screenshots`;
const wanted = process.argv.slice(2).join(' ').toLowerCase();
const workers = Number(process.env.WORKERS ?? 4);

async function findJourneys(): Promise<Journey[]> {
  const files = readdirSync(import.meta.dirname).filter((name) => name.endsWith('.journey.ts'));
  const modules = await Promise.all(files.map((name) => import(join(import.meta.dirname, name))));
  return modules
    .flatMap((module) => module.default as Journey[])
    .filter(({ name }) => name.toLowerCase().includes(wanted));
}

const rawKeysOn = `
  [...document.querySelectorAll('body *')]
    .filter((node) => node.children.length === 0 && node.tagName !== 'SCRIPT' && node.tagName !== 'STYLE')
    .map((node) => (node.textContent ?? '').trim())
    .filter((text) => /^[a-z]+(_[a-z0-9]+)+$/.test(text))
`;

// a tour lies over its whole screen until somebody has seen it
const toursSeen = `
  const getItem = Storage.prototype.getItem;
  Storage.prototype.getItem = function (key) {
    return getItem.call(this, key) ?? (key.startsWith('onboarding_') ? '{"isViewed":true}' : null);
  };
`;

type Place = { appUrl: string; sandbox: ReturnType<typeof sandboxClient> };

async function walk(browser: Browser, { appUrl, sandbox }: Place, { name, settings, walk }: Journey) {
  const { expectedErrors, withTours, width = 390, height = 844 } = settings;
  await sandbox.reset();
  const context = await browser.newContext({
    viewport: { width, height },
    screen: { width, height },
    hasTouch: true,
    timezoneId: 'Europe/Chisinau',
    locale: 'ro-RO',
  });
  context.setDefaultTimeout(15_000);
  if (!withTours) await context.addInitScript(toursSeen);
  const page = await context.newPage();
  const errors: string[] = [];
  const note = (text: string) => {
    if (!expectedErrors?.test(text)) errors.push(text);
  };
  page.on('pageerror', (error) => note(`page error: ${error.message}`));

  const picture = async (title: string) => {
    if (!process.env.SCREENSHOTS) return;
    mkdirSync(pictures, { recursive: true });
    await page.screenshot({ path: join(pictures, `${title}.png`) });
  };

  try {
    await walk({
      page,
      sandbox,
      picture,
      open: async (query) => {
        await page.goto(`${appUrl}/${query ? `?${query}` : ''}`);
      },
    });
    for (const text of (await page.evaluate(rawKeysOn)) as string[]) note(`raw text key: ${text}`);
    for (const entry of await sandbox.log()) {
      if (entry.service === 'gateway' && entry.status === 400)
        note(`refused by the gateway: ${entry.operation}`);
    }
  } catch (error) {
    errors.push(error instanceof Error ? (error.stack ?? error.message) : String(error));
    mkdirSync(pictures, { recursive: true });
    await page
      .screenshot({ path: join(pictures, `FAILED ${name.replace(/[^\w -]/g, '')}.png`) })
      .catch(() => {});
  } finally {
    await context.close();
  }
  return errors;
}

const journeys = await findJourneys();
const browser = await chromium.launch({ executablePath: findBrowser() });
const queue = [...journeys];
const failed: string[] = [];

const work = async () => {
  const { url, stop } = await startSandboxProcess();
  const server = await serveApp(webBuildFolder, 0, url);
  const { port } = server.address() as { port: number };
  const place = { appUrl: `http://localhost:${port}`, sandbox: sandboxClient(url) };
  for (let next = queue.shift(); next; next = queue.shift()) {
    const start = Date.now();
    const errors = await walk(browser, place, next);
    console.log(`${errors.length ? '✗' : '✓'} ${next.name} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
    if (errors.length) {
      failed.push(next.name);
      console.log(errors.map((text) => `    ${text}`).join('\n'));
    }
  }
  server.close();
  stop();
};

await Promise.all(Array.from({ length: Math.min(workers, journeys.length) }, work));
await browser.close();
console.log(`Journeys: ${journeys.length - failed.length} passed, ${failed.length} failed`);
process.exit(failed.length ? 1 : 0);
