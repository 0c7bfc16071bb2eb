// How quick the app is: its start beside that of an empty screen with the same libraries, a long scroll, and sizes.
import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { startSandboxProcess } from '../e2e/sandboxProcess.ts';
import { heapOf, median, openPhone, scrollThrough, scrollToEnd, timeToFirst } from './bench/measure.ts';
import { findBrowser } from './browser.ts';
import { type Finished, quietExpo, run } from './commands.ts';
import { serveApp } from './serveApp.ts';
import { buildFolder, buildWeb, webBuildFolder } from './webBuild.ts';

const ROWS = 1000;
const STARTS = Number(process.env.STARTS ?? 15);

const emptyFolder = join(buildFolder, 'empty');
const androidFolder = join(buildFolder, 'android');
const production = { ...quietExpo, NODE_ENV: 'production' };

const must = async (build: Promise<Finished>) => {
  const { ok, output } = await build;
  if (!ok) throw new Error(output);
};

async function buildEmptyScreen() {
  mkdirSync(emptyFolder, { recursive: true });
  const entry = [
    '--entry-file',
    'tools/bench/EmptyScreen.tsx',
    '--bundle-output',
    join(emptyFolder, 'empty.js'),
  ];
  await must(run('expo', ['export:embed', '--platform', 'web', '--dev', 'false', ...entry], production));
  const page = readFileSync(join(webBuildFolder, 'index.html'), 'utf8');
  writeFileSync(join(emptyFolder, 'index.html'), page.replace(/src="[^"]+"/, 'src="/empty.js"'));
}

async function androidBundleSize() {
  await must(run('expo', ['export', '--platform', 'android', '--output-dir', androidFolder], production));
  const scripts = join(androidFolder, '_expo/static/js/android');
  const bundle = readdirSync(scripts).find((name) => name.endsWith('.hbc'))!;
  return statSync(join(scripts, bundle)).size;
}

const serve = async (folder: string, sandboxUrl: string) => {
  const server = await serveApp(folder, 0, sandboxUrl);
  return { server, url: `http://localhost:${(server.address() as { port: number }).port}/` };
};

const megabytes = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(1)} MB`;

const spread = (times: number[]) => `${Math.min(...times).toFixed(0)} to ${Math.max(...times).toFixed(0)}`;

/** Both screens take turns, so that whatever else the machine does hits both. */
async function compareStarts(browser: Browser, home: string, empty: string, slowdown: number) {
  const times = { home: [] as number[], empty: [] as number[] };
  for (let i = 0; i < STARTS; i += 1) {
    times.empty.push(await timeToFirst(browser, { url: empty, selector: '[data-testid=ready]' }, slowdown));
    times.home.push(
      await timeToFirst(browser, { url: home, selector: '[data-testid^=home-recommended-ads-]' }, slowdown),
    );
  }
  const [shown, baseline] = [median(times.home), median(times.empty)];
  console.log(
    `Start, processor ${slowdown === 1 ? 'as it is' : `${slowdown} times slower`}: first adverts after ${shown.toFixed(0)} ms (${spread(times.home)}),`,
    `empty screen ${baseline.toFixed(0)} ms (${spread(times.empty)}), ratio ${(shown / baseline).toFixed(2)}`,
  );
}

const reportFrames = (list: string, frames: number[]) =>
  console.log(
    `Scroll past ${ROWS} adverts, ${list}: ${frames.filter((time) => time > 50).length} of ${frames.length} frames over 50 ms,`,
    `longest ${Math.max(...frames).toFixed(0)} ms, median ${median(frames).toFixed(0)} ms`,
  );

/** The pages come while somebody scrolls, with promoted adverts and banners among them. */
async function scrollResults(browser: Browser, home: string, look: 'list' | 'grid') {
  const context = await openPhone(browser);
  const page = await context.newPage();
  await page.goto(home);
  await page.waitForFunction('window.phone?.open');
  await page.evaluate(`window.phone.open('search-results')`);
  await page.getByTestId('search-ad-item-0').waitFor();
  if (look === 'grid') {
    await page.getByRole('button', { name: 'Sortare' }).click();
    await page.getByText('Grilă').click();
    await page.getByText('Activează').click();
    await page.getByTestId('search-ad-item-0').waitFor();
  }
  reportFrames(`results as ${look}`, await scrollThrough(page, `[data-testid="search-ad-item-${ROWS}"]`));
  await context.close();
}

async function scrollLongList(browser: Browser, home: string) {
  const context = await openPhone(browser);
  const page = await context.newPage();
  await page.goto(home);
  const button = page.locator('[data-testid=home-show-more]:not([aria-busy=true])');
  await button.waitFor({ state: 'attached' });
  const heapBefore = await heapOf(page);
  for (let rows = 10; rows < ROWS; rows += 10) {
    await button.waitFor({ state: 'attached' });
    await scrollToEnd(page);
    await button.click();
  }
  await button.waitFor();
  reportFrames('home', await scrollThrough(page));
  console.log(
    `Heap: ${megabytes(heapBefore)} with the first page, ${megabytes(await heapOf(page))} after all`,
  );
  await context.close();
}

await must(buildWeb());
await buildEmptyScreen();
const sandbox = await startSandboxProcess();
process.env.SANDBOX_ADVERTS ??= '10000';
const crowdedSandbox = await startSandboxProcess();
const home = await serve(webBuildFolder, sandbox.url);
const empty = await serve(emptyFolder, sandbox.url);
const crowded = await serve(webBuildFolder, crowdedSandbox.url);
const browser = await chromium.launch({ executablePath: findBrowser() });

for (const slowdown of [1, 4]) await compareStarts(browser, home.url, empty.url, slowdown);
await scrollLongList(browser, crowded.url);
for (const look of ['list', 'grid'] as const) await scrollResults(browser, crowded.url, look);
await browser.close();
for (const { server } of [home, empty, crowded]) server.close();
for (const { stop } of [sandbox, crowdedSandbox]) stop();
console.log(`Android bundle: ${megabytes(await androidBundleSize())}`);
process.exit(0);
