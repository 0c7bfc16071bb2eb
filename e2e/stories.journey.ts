import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { button, fillSignIn } from './phone.ts';
import type { Sandbox } from './sandboxClient.ts';
import { fetchStories, openStories } from './stories.ts';

/** An element of the visible story: those of the other stories have no size. */
const inSight = (page: Page, id: string) => page.locator(`[data-testid=${id}]:visible`);

/** Sellers with many promoted adverts who haven't blocked ana. */
const sellers = ['fermierul', 'natalia.c', 'sergiu77', 'casa-noua'];

/** Ten stories, which is enough for the viewer not to load more. Each repeats its first picture. */
async function tenStories({ url }: Sandbox, pictures: number) {
  const chunks = await fetchStories(url);
  const stories = chunks.filter(
    ({ boosters: [story] }) => story?.images.length && sellers.includes(story.account.login),
  );
  for (const { boosters } of stories) boosters[0]!.images = Array(pictures).fill(boosters[0]!.images[0]);
  return stories.slice(0, 10);
}

test('stories play, pause while pressed, and can be changed and closed', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  const stories = await tenStories(sandbox, 2);
  const [first, second] = stories.map(({ boosters }) => boosters[0]!);
  const bars = page.getByTestId('timing-indicator');
  const standStill = () =>
    bars.evaluateAll(async (nodes) => {
      const widths = () => nodes.map((node) => (node as HTMLElement).style.width).join();
      const before = widths();
      await new Promise((resolve) => setTimeout(resolve, 300));
      return widths() === before;
    });
  const sentTo = async (path: string) => (await sandbox.log()).filter((entry) => entry.path.includes(path));

  const isAt = async (offset: number) => {
    await page.waitForFunction(
      `document.querySelector('[data-testid=stories-list]').scrollLeft === ${offset}`,
    );
    await expect(inSight(page, 'story-next')).toHaveCount(1);
  };

  await phone.start();
  await openStories(phone, stories);
  await expect(page.getByTestId('stories-list').getByText(first!.title)).toBeVisible();
  await inSight(page, 'story-next').hover();
  await page.mouse.down();
  await expect.poll(standStill, 'the progress stands still while pressed').toBe(true);
  await page.mouse.up();
  await picture('story');
  await expect(bars.first()).toHaveAttribute('style', /width: 100%/);

  await inSight(page, 'story-next').click();
  await isAt(390);
  await inSight(page, 'story-previous').click();
  await isAt(0);

  for (let visit = 0; visit < 2; visit += 1) {
    await button(page, 'Vezi anunțul').first().click();
    await phone.arrivesAt('subcategory-ad');
    await page.goBack();
    await phone.arrivesAt('stories-ad');
  }

  await page.mouse.move(200, 200);
  await page.mouse.down();
  await page.mouse.move(205, 400, { steps: 8 });
  await page.mouse.up();
  await phone.arrivesAt('home');

  const tokens = [stories[0], stories[1], stories[0]].map((chunk) => chunk!.impressionToken);
  await expect
    .poll(async () => (await sentTo('/booster/impressions')).map(({ body }) => body.token).slice(0, 3))
    .toEqual(tokens);
  const click = `/site/api/v3/booster/link?booster_token=${first!.token}`;
  await expect
    .poll(async () => (await sentTo('/booster/link')).map(({ path }) => path))
    .toEqual([click, click]);
  const reported = async (action: string) =>
    (await sentTo('/analytics/events'))
      .filter(({ body }) => body.name === 'stories' && body.params.action === action)
      .map(({ body }) => body.params.ad_id);
  // only the first three: on a busy machine the second story starts once more
  await expect
    .poll(async () => (await reported('start')).slice(0, 3))
    .toEqual([first!.id, second!.id, first!.id]);
  await expect.poll(() => reported('success')).toEqual([first!.id, first!.id]);
});

test('messages, favourites and complaints can be sent from a story, and failures are shown', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  const message = inSight(page, 'list-wrapper').getByPlaceholder('Scrieți un mesaj').first();
  const star = page.getByRole('checkbox', { name: 'Favorite' }).first();
  const marked = page.getByRole('checkbox', { name: 'Favorite', checked: true });
  const text = 'Îl pot vedea sâmbătă după ora 15?';
  const write = async () => {
    await message.fill(text);
    await button(page, 'Trimite').first().click();
  };

  await phone.start();
  const stories = await tenStories(sandbox, 20);
  stories[0]!.boosters[0]!.marketplace = true;
  await openStories(phone, stories);
  await write();
  await phone.arrivesAt('multi-accounting');
  await fillSignIn(page, 'ana');
  await phone.arrivesAt('stories-ad');
  await expect(message).toHaveValue(text);

  await write();
  await expect(page.getByText('Mesajul a fost trimis')).toBeVisible();
  await expect(message).toHaveValue('');
  // the overlay covers the button until it has faded out
  await expect(page.getByTestId('overlay-area')).toHaveCount(0);
  await write();
  await expect(page.getByText('Mesaj duplicat')).toBeVisible();
  await picture('story message refused');
  await page.getByTestId('overlay-area').click({ position: { x: 100, y: 300 } });
  await expect(page.getByTestId('overlay-area')).toHaveCount(0);

  // the message has arrived, but its answer is lost: the app notices this at the second try
  await sandbox.fault({ path: '/messages', lose: true });
  await message.fill('Și duminică?');
  await button(page, 'Trimite').first().click();
  await expect(page.getByText('Controlați accesul la internet și mai repetați conexiunea')).toBeVisible();
  await button(page, 'Trimite').first().click();
  await expect(message).toHaveValue('');
  await expect(page.getByTestId('overlay-area')).toHaveCount(0);

  await sandbox.fault({ path: '/user/favorites_ads', status: 500, delayMs: 500 });
  await star.click();
  await expect(marked).toBeVisible();
  await expect(marked).toHaveCount(0);
  await star.click();
  await expect(marked).toBeVisible();
  const favouriteEvents = async () =>
    (await sandbox.log())
      .map(({ body }) => body?.name)
      .filter((name) => /^(af_)?add_to/.test(name ?? ''))
      .sort();
  await expect.poll(favouriteEvents).toEqual(['add_to_wishlist', 'af_add_to_favorites']);

  await button(page, 'Acțiuni').first().click();
  await page.getByTestId('button-story-complaint').getByRole('button').click();
  const form = page.getByTestId('complaint-modal-list');
  await form.getByText('Fraudă').click();
  await form.getByRole('textbox').fill('Cere bani înainte');
  await sandbox.fault({ path: '/complaints', status: 500 });
  await form.getByRole('button', { name: 'Trimite' }).click();
  await expect(form.getByRole('alert')).toBeVisible();
  await picture('story complaint failed');
  await form.getByRole('button', { name: 'Trimite' }).click();
  await expect(form.getByText('Reclamația a fost trimisă')).toBeVisible();
  await form.getByRole('button', { name: 'Ok' }).click();

  const sent = (await sandbox.log()).filter(
    ({ method, path }) => method === 'POST' && path.includes('/complaints'),
  );
  expect(
    sent.map(({ status }) => status),
    'complaints',
  ).toEqual([500, 200]);
  await button(page, 'Acțiuni').first().click();
  await expect(button(page, 'Distribuie')).toBeVisible();
  await expect(page.getByTestId('button-story-complaint')).toHaveCount(0);
});

test('the story viewer loads more stories, and closes when going back from the first one', async ({
  page,
  sandbox,
  phone,
}) => {
  const asked = async () =>
    (await sandbox.log())
      .filter(({ path }) => path.includes('/boosters?'))
      .map(({ path }) => Object.fromEntries(new URL(path, sandbox.url).searchParams));
  await phone.start();
  await expect(page.getByTestId('home-search-bar')).toBeVisible();
  const stories = (await tenStories(sandbox, 1)).slice(0, 2);
  await sandbox.clearLog();
  await openStories(phone, stories);
  await page.waitForFunction(`document.querySelector('[data-testid=stories-list]')?.scrollWidth > 390 * 2`);
  await inSight(page, 'story-next').click();
  await sandbox.quiet();
  expect(await asked(), 'requests for more').toEqual([
    {
      source: 'android',
      lang: 'ro',
      placement: 'STORIES_HOMEPAGE',
      size: '30',
      chunk_size: '1',
      index: 'cacheable_sufix+',
    },
  ]);

  await page.goBack();
  await openStories(phone, stories);
  await inSight(page, 'story-previous').click();
  await phone.arrivesAt('home');
});
