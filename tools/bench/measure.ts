import type { Browser, BrowserContext, Page } from '@playwright/test';

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

export const milliseconds = (time: number) => `${time.toFixed(0)} ms`;

export const spread = (times: number[]) =>
  `${milliseconds(median(times))} (${Math.min(...times).toFixed(0)} to ${Math.max(...times).toFixed(0)})`;

/** Sets `window.shownAt` when the first matching element has been painted, in ms since the navigation. */
const recordFirstPaint = (selector: string) => `
  performance.mark('opened');
  new MutationObserver((_, observer) => {
    if (!document.querySelector('${selector}')) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => { window.shownAt = performance.mark('shown').startTime; }));
  }).observe(document, { childList: true, subtree: true });
`;

// a returning visitor: the tours are over, and the phone has its tracking id
const returningVisitor = `
  for (const screen of ['home', 'subcategory-ad']) localStorage.setItem('onboarding_' + screen, '{"isViewed":true}');
  localStorage.setItem('UserTrackingId', 'bench');
`;

export const openPhone = async (browser: Browser): Promise<BrowserContext> => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  await context.addInitScript(returningVisitor);
  return context;
};

async function slowDown(page: Page, rate: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

/**
 * Returns a function that gives the processor time which the page has used since this call, in ms. Unlike the clock,
 * processor time doesn't depend on what else the machine does.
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

type Mark = {
  name: string;
  /** Processor time that the page's thread had used by then, in µs. */
  tts: number;
};

const stopMarks = async (browser: Browser): Promise<Mark[]> =>
  JSON.parse(String(await browser.stopTracing())).traceEvents;

/** Opens the page with empty caches and measures the time until the first matching element is painted. */
export async function timeToFirst(
  browser: Browser,
  { url, selector }: { url: string; selector: string },
  slowdown: number,
): Promise<StartTime> {
  const context = await openPhone(browser);
  const page = await context.newPage();
  await page.addInitScript(recordFirstPaint(selector));
  await slowDown(page, slowdown);
  await browser.startTracing(page, { categories: ['blink.user_timing'] });
  await page.goto(url);
  await page.waitForFunction('window.shownAt');
  const marks = await stopMarks(browser);
  const clock = Number(await page.evaluate('window.shownAt'));
  await context.close();

  const processorTimeAt = (mark: string) => marks.find(({ name }) => name === mark)?.tts ?? Number.NaN;
  return { clock, processor: (processorTimeAt('shown') - processorTimeAt('opened')) / 1000 };
}

// the innermost scrollable element at the centre of the screen
const findList = `
  [...document.querySelectorAll('*')].findLast((node) =>
    node.scrollHeight > node.clientHeight + 100 && getComputedStyle(node).overflowY === 'auto' &&
    node.contains(document.elementFromPoint(innerWidth / 2, innerHeight / 2)))
`;

/** A list that hasn't moved for this many frames has reached its end; before, it may be loading a page. */
const FRAMES_AT_END = 90;

/**
 * Scrolls the page's list from its top to its end, eight screens a second, and returns the processor time of each frame
 * in ms. Stops earlier when an element matches `last`, for lists that load further pages.
 */
export async function scrollThrough(browser: Browser, page: Page, last = 'no-such-element') {
  // a closing window may still cover the list
  await page.waitForFunction(`!!${findList.trim()}`);
  await browser.startTracing(page, { categories: ['blink.user_timing'] });
  await page.evaluate(`(async () => {
    const list = ${findList};
    list.scrollTop = 0;
    for (let still = 0; still < ${FRAMES_AT_END} && !document.querySelector('${last}'); ) {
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

/** The longest frame during the action, in ms. */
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
