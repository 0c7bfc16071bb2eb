/*
 * Measures what single actions cost in one signed-out phone session that later signs in as ana:
 * opening a large filter screen, opening many adverts and writing in a long conversation. The
 * steps share one page and run in turn, so each begins where the one before it left the app.
 * Filters and messages are measured in processor time, adverts by the growth of the heap. The
 * results are printed.
 */
import type { Browser, Page } from '@playwright/test';
import { chatPartner } from '../../e2e/chatPartner.ts';
import { fillSignIn, phoneOf } from '../../e2e/phone.ts';
import { megabytes } from './lists.ts';
import { heapOf, longestFrame, milliseconds, openPhone, watchProcessor } from './measure.ts';

const FIRST_PAGES = 50;
const PAGES = 100;
/**
 * Ids count up from here, so each opening shows another advert: the 150 openings end at 90100150.
 */
const FIRST_ADVERT = 90100001;
const MESSAGES = 2000;

/** Measures single actions: opening filters and adverts, and writing messages. */
export async function reportSteps(browser: Browser, home: string, sandboxUrl: string) {
  const context = await openPhone(browser);
  const page = await context.newPage();
  await page.goto(home);
  await openFilters(page);
  await openAdverts(page);
  await writeMessages(page, sandboxUrl);
  await context.close();
}

/** The filters of cars are the largest: their answer holds every brand with all its models. */
async function openFilters(page: Page) {
  await page.getByText('Transport', { exact: true }).click();
  await page.getByTestId('category-item-659').waitFor();
  // Lets the category screen finish its own loading, which would otherwise count as work of the
  // filters.
  await page.waitForTimeout(1000);
  const processorTime = await watchProcessor(page);
  // The click happens inside the watched action, so the frame that handles it is included.
  const longest = await longestFrame(page, async () => {
    await page.getByTestId('category-item-659').click();
    await page.getByTestId('filter-item-6').waitFor();
  });
  const work = await processorTime();
  console.log(
    `Open the filters of cars: ${milliseconds(work)} of work, longest frame ${milliseconds(longest)}`,
  );
}

async function openAdverts(page: Page) {
  const phone = phoneOf(page);
  // The notice that an advert isn't available counts as an opened page, too, so an id without an
  // advert doesn't stop the run.
  const advert = page.getByTestId('ad-page').or(page.getByText('Anunțul nu este disponibil'));
  await phone.open('search-results');
  await phone.arrivesAt('search-results');
  let opened = 0;
  const openPages = async (count: number) => {
    // `opened` lives outside this function, so a second call goes on with new ids: the first
    // covers offsets 0 to 49, the next 50 to 149.
    for (const end = opened + count; opened < end; opened += 1) {
      await phone.open('subcategory-ad', { id: `${FIRST_ADVERT + opened}` });
      await advert.filter({ visible: true }).waitFor();
      await page.goBack();
      await phone.arrivesAt('search-results');
    }
    // The heap is read back on the search results and after a garbage collection, so growth means
    // memory that is still held.
    return heapOf(page);
  };
  // the first pages load their scripts and fill the caches
  const before = await openPages(FIRST_PAGES);
  const growth = (await openPages(PAGES)) - before;
  console.log(`Heap after ${PAGES} more advert pages: ${megabytes(growth)} more`);
}

/** Compares writing when only the newest messages are loaded with writing when the whole conversation is. */
async function writeMessages(page: Page, sandboxUrl: string) {
  const [ana, ion] = await Promise.all([chatPartner(sandboxUrl, 'ana'), chatPartner(sandboxUrl, 'ion')]);
  // Written one after the other, which keeps the numbers in order and makes the last message the
  // newest.
  for (let number = 1; number <= MESSAGES; number += 1) await ion.write(ana.id, `Mesajul ${number}.`);
  const phone = phoneOf(page);
  await phone.open('login');
  await fillSignIn(page, 'ana');
  await phone.leaves('login');
  await phone.open('messages-list');
  await page.getByTestId('chat-ion').click();
  const conversation = page.getByTestId('conversation');

  // the list is inverted
  const scrollTo = (place: 'start' | 'end') =>
    conversation.evaluate((list, wanted) => {
      // Position 0 shows the newest messages, and the full height leads to the oldest.
      list.scrollTop = wanted === 'start' ? list.scrollHeight : 0;
    }, place);
  // Types and sends a text and returns the processor time as text for the report. The fixed wait
  // of a second is inside the measurement, so the reload after sending counts as well.
  const write = async (text: string) => {
    const processorTime = await watchProcessor(page);
    await page.getByRole('textbox').fill(text);
    await page.getByTestId('chat-send').click();
    await conversation.getByTestId('message-sent').first().waitFor();
    // the app then reloads the newest messages
    await page.waitForTimeout(1000);
    return milliseconds(await processorTime());
  };
  await conversation.getByText(`Mesajul ${MESSAGES}.`).waitFor();
  // This result is dropped: the first message warms up the screen, so that one-time work doesn't
  // distort the next one.
  await write('Bună');
  const first = await write('Salut');
  // Scrolls again and again until the oldest message is in the page. The full stop matters:
  // without it the text would also match "Mesajul 10.".
  while (!(await conversation.getByText('Mesajul 1.').count())) await scrollTo('start');
  await scrollTo('end');
  // The second measurement runs while this text is put together, after the whole conversation has
  // been loaded.
  console.log(
    `Write a message: ${first} of work, ${await write('Pe curând')} after ${MESSAGES} read messages`,
  );
}
