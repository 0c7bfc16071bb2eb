/*
 * Times the first adverts against an empty screen and prints which requests a start sends more
 * than once. The same comparison runs three times: at normal processor speed, slowed down, and
 * with a delay set in the sandbox. The count of repeated requests follows while that delay is
 * still on, so the delay must be cleared last. Results go to the console as medians with their
 * range, and nothing is returned.
 */
import type { Browser, Page } from '@playwright/test';
import { fillSignIn, phoneOf } from '../../e2e/phone.ts';
import { type LogEntry, type Sandbox, sandboxClient } from '../../e2e/sandboxClient.ts';
import { median, openPhone, type StartTime, spread, timeToFirst } from './measure.ts';

const STARTS = Number(process.env.STARTS ?? 15);

/** The round trip over a mobile network. */
const ROUND_TRIP_MS = 200;

/**
 * Matches by the beginning of the test id, so it doesn't matter which advert comes first.
 */
const firstAdvert = '[data-testid^=home-recommended-ads-]';

type StartPages = { home: string; empty: string; other?: string; sandboxUrl: string };

export async function reportStarts(browser: Browser, pages: StartPages) {
  await compareStarts(browser, pages, 'processor as it is', 1);
  await compareStarts(browser, pages, 'processor 4 times slower', 4);

  const sandbox = sandboxClient(pages.sandboxUrl);
  // The huge count keeps the delay from running out during the starts that follow; only clearing
  // the faults is meant to end it.
  await sandbox.fault({ path: '/', delayMs: ROUND_TRIP_MS, times: Number.MAX_SAFE_INTEGER });
  await compareStarts(browser, pages, `services ${ROUND_TRIP_MS} ms away`, 1);
  // with the delay still on: a block that is drawn before an answer arrives may send its request again
  await reportRepeatedRequests(browser, pages.home, sandbox);
  await sandbox.clearFaults();
}

/** The screens alternate, so that other load on the machine affects them all alike. */
async function compareStarts(browser: Browser, pages: StartPages, condition: string, slowdown: number) {
  // The empty screen has to stay first, because the report takes the first row as the base of its
  // ratios.
  const screens = [
    { name: 'empty screen', url: pages.empty, selector: '[data-testid=ready]' },
    { name: 'first adverts', url: pages.home, selector: firstAdvert },
    ...(pages.other ? [{ name: 'other build', url: pages.other, selector: firstAdvert }] : []),
  ].map((screen) => ({ ...screen, times: [] as StartTime[] }));

  for (let i = 0; i < STARTS; i += 1) {
    // Awaited one at a time: starts that ran together would compete for the processor and spoil
    // each other's times.
    for (const screen of screens) screen.times.push(await timeToFirst(browser, screen, slowdown));
  }
  console.log(`${STARTS} starts, ${condition}:`);
  for (const measure of ['clock', 'processor'] as const) {
    // Taking the empty screen off the front shifts the rest by one, so `others[i]` belongs to
    // `screens[i + 1]`. Medians of 1200 and 400 ms give a ratio of 3.00.
    const [empty = [], ...others] = screens.map(({ times }) => times.map((time) => time[measure]));
    const results = others.map(
      (times, i) =>
        `${screens[i + 1]?.name} ${spread(times)}, ratio ${(median(times) / median(empty)).toFixed(2)}`,
    );
    console.log(`  by the ${measure}: empty screen ${spread(empty)}; ${results.join('; ')}`);
  }
}

async function reportRepeatedRequests(browser: Browser, home: string, sandbox: Sandbox) {
  const context = await openPhone(browser);
  const page = await context.newPage();
  const start = async () => {
    // Cleared before the page opens and read after it has settled, so that the list holds this
    // start's requests.
    await sandbox.clearLog();
    await page.goto(home);
    await waitForAll(page, sandbox);
    return (await sandbox.log()).map(nameOf);
  };

  // Both starts share one context, so the sign-in between them carries over to the second.
  reportRepeated('signed out', await start());
  await phoneOf(page).open('login');
  await fillSignIn(page, 'ana');
  await phoneOf(page).leaves('login');
  await sandbox.quiet();
  reportRepeated('signed in', await start());
  await context.close();
}

/** The other tabs load a while after the first adverts are shown. */
async function waitForAll(page: Page, sandbox: Sandbox) {
  await page.locator(firstAdvert).first().waitFor();
  await page.waitForTimeout(3000);
  await sandbox.quiet();
}

/**
 * The body is part of the name: the same operation with other variables isn't a repetition.
 */
const nameOf = ({ method, path, operation, body }: LogEntry) =>
  `${operation ?? `${method} ${path}`} ${JSON.stringify(body ?? '')}`;

function reportRepeated(person: string, requests: string[]) {
  // Keeps each occurrence after the first: A, B, A, A counts as four requests, two sent again.
  const repeated = requests.filter((request, i) => requests.indexOf(request) !== i);
  const names = repeated.map((request) => request.slice(0, request.indexOf(' {')));
  console.log(
    `Start, ${person}: ${requests.length} requests, ${repeated.length} sent again: ${names.join(', ') || 'none'}`,
  );
}
