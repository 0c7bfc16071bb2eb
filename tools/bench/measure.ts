import type { Browser, BrowserContext, Page } from '@playwright/test';

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

export const milliseconds = (time: number) => `${time.toFixed(0)} ms`;

export const spread = (times: number[]) =>
  `${milliseconds(median(times))} (${Math.min(...times).toFixed(0)} to ${Math.max(...times).toFixed(0)})`;

/** Notes when the first such element has been painted, in ms since the page was asked for. */
const watchFor = (selector: string) => `
  performance.mark('opened');
  new MutationObserver((_, observer) => {
    if (!document.querySelector('${selector}')) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => { window.shownAt = performance.mark('shown').startTime; }));
  }).observe(document, { childList: true, subtree: true });
`;

// somebody who has been here before: the tours are over, and the phone has its id
const knownPhone = `
  for (const screen of ['home', 'subcategory-ad']) localStorage.setItem('onboarding_' + screen, '{"isViewed":true}');
  localStorage.setItem('UserTrackingId', 'bench');
`;

export const openPhone = async (browser: Browser): Promise<BrowserContext> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  await context.addInitScript(knownPhone);
  return context;
};

async function slowDown(page: Page, rate: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

/**
 * Gives a function that tells for how many milliseconds the processor has worked for the page since: unlike the clock
 * it minds nobody else on the machine.
 */
export async function watchProcessor(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const read = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'ThreadTime')?.value ?? Number.NaN) * 1000;
  };
  const start = await read();
  return async () => (await read()) - start;
}

export type StartTime = { clock: number; processor: number };

type Mark = { name: string /** For how many µs the page's thread has worked by then. */; tts: number };

const stopMarks = async (browser: Browser): Promise<Mark[]> =>
  JSON.parse(String(await browser.stopTracing())).traceEvents;

/** A start with empty caches. */
export async function timeToFirst(
  browser: Browser,
  { url, selector }: { url: string; selector: string },
  slowdown: number,
): Promise<StartTime> {
  const context = await openPhone(browser);
  const page = await context.newPage();
  await page.addInitScript(watchFor(selector));
  await slowDown(page, slowdown);
  await browser.startTracing(page, { categories: ['blink.user_timing'] });
  await page.goto(url);
  await page.waitForFunction('window.shownAt');
  const marks = await stopMarks(browser);
  const clock = Number(await page.evaluate('window.shownAt'));
  await context.close();

  const workAt = (mark: string) => marks.find(({ name }) => name === mark)?.tts ?? Number.NaN;
  return { clock, processor: (workAt('shown') - workAt('opened')) / 1000 };
}

// the innermost under the middle of the screen
const findList = `
  [...document.querySelectorAll('*')].findLast((node) =>
    node.scrollHeight > node.clientHeight + 100 && getComputedStyle(node).overflowY === 'auto' &&
    node.contains(document.elementFromPoint(innerWidth / 2, innerHeight / 2)))
`;

/** For so many frames a list may wait for its next page. */
const PATIENCE = 90;

/**
 * Flings the page's list from its top to its end, eight screens a second, and lists for how long the processor has
 * worked on each frame. A list that grows meanwhile ends where an element fits `last`.
 */
export async function scrollThrough(browser: Browser, page: Page, last = 'no-such-element') {
  // a window may still be closing over it
  await page.waitForFunction(`!!${findList.trim()}`);
  await browser.startTracing(page, { categories: ['blink.user_timing'] });
  await page.evaluate(`(async () => {
    const list = ${findList};
    list.scrollTop = 0;
    for (let still = 0; still < ${PATIENCE} && !document.querySelector('${last}'); ) {
      const place = list.scrollTop;
      list.scrollTop += 120;
      still = list.scrollTop === place ? still + 1 : 0;
      await new Promise(requestAnimationFrame);
      performance.mark('frame');
    }
  })()`);
  const frames = (await stopMarks(browser)).filter(({ name }) => name === 'frame');
  return frames.slice(1).map(({ tts }, i) => (tts - frames[i]!.tts) / 1000);
}

export const scrollToEnd = (page: Page) =>
  page.evaluate(`(async () => {
    const list = ${findList};
    for (let i = 0; i < 3; i += 1) {
      list.scrollTop = list.scrollHeight;
      await new Promise(requestAnimationFrame);
    }
  })()`);

/** The longest time that the page stood still meanwhile. */
export async function longestFrame(page: Page, action: () => Promise<void>) {
  await page.evaluate(`{
    window.longestFrame = 0;
    let last = performance.now();
    const watch = () => {
      const now = performance.now();
      window.longestFrame = Math.max(window.longestFrame, now - last);
      last = now;
      window.watchingFrames = requestAnimationFrame(watch);
    };
    watch();
  }`);
  await action();
  return Number(await page.evaluate('cancelAnimationFrame(window.watchingFrames), window.longestFrame'));
}

export async function heapOf(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize;
}
