/*
 * Measures how long lists behave in a browser set up as a phone, and prints frame times, blocked
 * time and heap sizes to the console. It covers "Show more" at home, the search results in both
 * looks, and the lists of a signed-in dealer. Each measurement opens a context and closes it at
 * its end, so a sign-in or a full heap doesn't carry over to the next.
 */
import type { Browser, Page } from '@playwright/test';
import { fillSignIn, phoneOf } from '../../e2e/phone.ts';
import {
  heapOf,
  longestFrame,
  median,
  milliseconds,
  openPhone,
  scrollThrough,
  scrollToEnd,
} from './measure.ts';

const ROWS = 1000;
const MOST_ROWS = 5000;
const PAGE_SIZE = 10;

/** Presses of "Show more" that are measured at each length. */
const MEASURED_PRESSES = 10;

export const megabytes = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(1)} MB`;

export async function reportLists(browser: Browser, home: string) {
  // Awaited one after another, since pages running side by side would slow each other's frames.
  await measureShowMore(browser, home);
  for (const look of ['list', 'grid'] as const) await scrollResults(browser, home, look);
  await scrollDealersLists(browser, home, dealersLists);
}

const reportFrames = (list: string, frames: number[]) =>
  console.log(
    `Scroll through ${list}: ${frames.filter((time) => time > 50).length} of ${frames.length} frames over 50 ms,`,
    `longest ${milliseconds(Math.max(...frames))}, median ${milliseconds(median(frames))}`,
  );

async function measureShowMore(browser: Browser, home: string) {
  const context = await openPhone(browser);
  const page = await context.newPage();
  await page.goto(home);
  // Matches only while the button isn't busy, so waiting for it also waits for a page of adverts
  // that is still loading.
  const button = page.locator('[data-testid=home-show-more]:not([aria-busy=true])');
  const showMore = async () => {
    await button.waitFor({ state: 'attached' });
    await scrollToEnd(page);
    await button.click();
    await button.waitFor({ state: 'attached' });
  };
  await button.waitFor({ state: 'attached' });
  console.log(`Heap with the first page: ${megabytes(await heapOf(page))}`);

  // Counted, not read from the page, so it holds only while each press adds PAGE_SIZE adverts.
  let rows = PAGE_SIZE;
  for (const length of [ROWS, MOST_ROWS]) {
    // Only the last ten presses before each length are timed. For 1000 rows, the presses from 10
    // up to 900 go unmeasured and those from 900 to 1000 are measured; the next round carries on
    // from 1000 and measures from 4900.
    for (; rows < length - MEASURED_PRESSES * PAGE_SIZE; rows += PAGE_SIZE) await showMore();
    const blocks: number[] = [];
    for (; rows < length; rows += PAGE_SIZE) blocks.push(await longestFrame(page, showMore));
    if (length === ROWS) reportFrames(`${ROWS} adverts at home`, await scrollThrough(browser, page));
    console.log(
      `"Show more" at ${length} rows: blocks the page for ${milliseconds(median(blocks))},`,
      `at worst ${milliseconds(Math.max(...blocks))}; heap ${megabytes(await heapOf(page))}`,
    );
  }
  await context.close();
}

/** The results load page by page while scrolling, with promoted adverts and banners between them. */
async function scrollResults(browser: Browser, home: string, look: 'list' | 'grid') {
  const context = await openPhone(browser);
  const page = await context.newPage();
  await page.goto(home);
  await page.waitForFunction('window.phone?.open');
  await page.evaluate(`window.phone.open('search-results')`);
  await page.getByTestId('search-ad-item-0').waitFor();
  if (look === 'grid') await chooseGrid(page);
  // Items are numbered from 0, so this one has 1000 results ahead of it.
  const last = `[data-testid="search-ad-item-${ROWS}"]`;
  reportFrames(`${ROWS} results as ${look}`, await scrollThrough(browser, page, last));
  await context.close();
}

/**
 * These names are both the routes to open and the arguments that the bench accepts for single
 * lists.
 */
export const dealersLists = [
  'my-ads-active',
  'favorites',
  'history',
  'notifications-list',
  'messages-list',
  'outgoing-transactions',
];

/** With SANDBOX_ADVERTS set, the sandbox gives its dealer long lists. */
export async function scrollDealersLists(browser: Browser, home: string, routes: string[]) {
  // One page serves all the given routes, so the heap printed for a later list can include what
  // earlier ones left behind.
  const context = await openPhone(browser);
  const page = await context.newPage();
  const phone = phoneOf(page);
  await page.goto(home);
  await phone.open('login');
  await fillSignIn(page, 'motors');
  await phone.leaves('login');
  for (const route of routes) {
    await phone.open(route);
    // Keeps the opening of the screen and its first loading out of the measured frames.
    await page.waitForTimeout(2000);
    reportFrames(route, await scrollThrough(browser, page));
    console.log(`Heap with all of ${route}: ${megabytes(await heapOf(page))}`);
  }
  await context.close();
}

/**
 * Finds the controls by their Romanian texts, so a changed translation has to be changed here too.
 */
async function chooseGrid(page: Page) {
  await page.getByRole('button', { name: 'Sortare' }).click();
  await page.getByText('Grilă').click();
  await page.getByText('Activează').click();
  await page.getByTestId('search-ad-item-0').waitFor();
}
