import type { Page } from 'playwright-core';
import { journey } from './journey.ts';
import { waitForRoute } from './phone.ts';

// the first two rows are promoted adverts, others each time
const row = (page: Page) => page.getByTestId('home-infinit-ads-2');
// without the letters that draw pictograms
const textOf = async (page: Page) => (await row(page).innerText()).replace(/[\uE000-\uF8FF]/g, '');
const heart = (page: Page) => row(page).getByRole('button', { name: 'Favorite' });
const marked = (page: Page, mark: 'active' | 'inactive', timeout?: number) =>
  row(page).getByTestId(`ad-list-item-icon-favorite ${mark}`).waitFor({ timeout });

/** Down to the card, whose list draws only what is in sight. */
async function scrollToRow(page: Page) {
  await page.getByTestId('home-recommended-ads-0').waitFor();
  await page.mouse.move(200, 400);
  while (!(await row(page).isVisible()) || ((await row(page).boundingBox())?.y ?? 1000) > 600) {
    await page.mouse.wheel(0, 200);
    await page.waitForTimeout(50);
  }
}

function check(condition: unknown, message: string) {
  if (!condition) throw new Error(message);
}

export default [
  journey(
    'a favourite waits for the sign-in, survives a restart and goes back when refused',
    async ({ page, sandbox, open, picture }) => {
      await open();
      await scrollToRow(page);
      const place = (await row(page).boundingBox())?.y;
      const text = await textOf(page);
      await heart(page).click();
      await waitForRoute(page, 'multi-accounting');
      await page.getByRole('textbox').first().fill('nou');
      await page.locator('input[type=password]').fill('parola123');
      await page.locator('input[type=password]').press('Enter');

      await waitForRoute(page, 'home');
      await marked(page, 'active');
      await page.waitForTimeout(1000);
      await picture('favourite after sign-in');
      await marked(page, 'active');
      check((await textOf(page)) === text, 'another advert stands in the row');
      check((await row(page).boundingBox())?.y === place, 'the list has moved');
      check((await sandbox.log('UpsertFavorite')).length === 1, 'the favourite was sent more than once');

      await open();
      await scrollToRow(page);
      await marked(page, 'active');

      await sandbox.fault({ operation: 'DeleteFavorites', errors: [{ message: 'Încercați mai târziu' }] });
      await heart(page).click();
      const alert = page.getByRole('alertdialog', { name: 'Eroare la ștergerea anunțului din favorite' });
      await alert.getByText('Încercați mai târziu').waitFor();
      await picture('favourite refused');
      await alert.getByRole('button').click();
      await marked(page, 'active');

      await sandbox.fault({ operation: 'DeleteFavorites', delayMs: 3000 });
      await heart(page).click();
      await marked(page, 'inactive', 500);
      // the card waits for its own answer
      await heart(page).click();
      await marked(page, 'inactive', 500);
      check((await sandbox.log('UpsertFavorite')).length === 1, 'a press in between was sent');
    },
  ),
];
