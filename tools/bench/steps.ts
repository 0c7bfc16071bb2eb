import type { Browser, Page } from '@playwright/test';
import { phoneOf } from '../../e2e/phone.ts';
import { megabytes } from './lists.ts';
import { heapOf, longestFrame, milliseconds, openPhone, watchProcessor } from './measure.ts';

const PAGES = 50;
const FIRST_ADVERT = 90100001;

/** Single steps of somebody who looks around. */
export async function reportSteps(browser: Browser, home: string) {
  const context = await openPhone(browser);
  const page = await context.newPage();
  await page.goto(home);
  await openFilters(page);
  await openAdverts(page);
  await context.close();
}

/** Of cars: their answer names every brand with all its models. */
async function openFilters(page: Page) {
  await page.getByText('Transport', { exact: true }).click();
  await page.getByTestId('category-item-659').waitFor();
  await page.waitForTimeout(1000);
  const processorTime = await watchProcessor(page);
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
  const advert = page.getByTestId('ad-page').or(page.getByText('Anunțul nu este disponibil'));
  await phone.open('search-results');
  await phone.arrivesAt('search-results');
  const before = await heapOf(page);
  for (let opened = 0; opened < PAGES; opened += 1) {
    await phone.open('subcategory-ad', { id: `${FIRST_ADVERT + opened}` });
    await advert.filter({ visible: true }).waitFor();
    await page.goBack();
    await phone.arrivesAt('search-results');
  }
  const growth = (await heapOf(page)) - before;
  console.log(`Heap after ${PAGES} advert pages: ${megabytes(growth)} more`);
}
