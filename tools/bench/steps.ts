import type { Browser, Page } from '@playwright/test';
import { phoneOf } from '../../e2e/phone.ts';
import { megabytes } from './lists.ts';
import { heapOf, longestFrame, milliseconds, openPhone, processorTime } from './measure.ts';

const PAGES = 50;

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
  const before = await processorTime(page);
  const longest = await longestFrame(page, async () => {
    await page.getByTestId('category-item-659').click();
    await page.getByTestId('filter-item-6').waitFor();
  });
  const work = (await processorTime(page)) - before;
  console.log(
    `Open the filters of cars: ${milliseconds(work)} of work, longest frame ${milliseconds(longest)}`,
  );
}

async function openAdverts(page: Page) {
  const phone = phoneOf(page);
  await phone.open('search-results');
  const adverts = page.getByTestId(/^search-ad-item-/).filter({ visible: true });
  await adverts.first().waitFor();
  const before = await heapOf(page);
  for (let opened = 0; opened < PAGES; opened += 1) {
    await adverts.nth(opened % 3).click();
    await page.getByTestId('ad-price').last().waitFor();
    await page.goBack();
    await phone.arrivesAt('search-results');
  }
  const growth = (await heapOf(page)) - before;
  console.log(`Heap after ${PAGES} advert pages: ${megabytes(growth)} more`);
}
