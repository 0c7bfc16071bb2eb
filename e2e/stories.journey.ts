import type { Page } from 'playwright-core';
import { journey, type Sandbox } from './journey.ts';
import { waitForRoute } from './phone.ts';
import { fetchStories, openStories } from './stories.ts';

/** Of the story in sight: the others have no size. */
const inSight = (page: Page, id: string) => page.locator(`[data-testid=${id}]:visible`);
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** They have many promoted adverts, and nothing against ana. */
const sellers = ['fermierul', 'natalia.c', 'sergiu77', 'casa-noua'];

/** Ten stories of one picture each, shown several times; so many that the viewer asks for no others. */
async function tenStories({ url }: Sandbox, pictures: number) {
  const chunks = await fetchStories(url);
  const stories = chunks.filter(
    ({ boosters: [story] }) => story?.images.length && sellers.includes(story.account.login),
  );
  for (const { boosters } of stories) boosters[0]!.images = Array(pictures).fill(boosters[0]!.images[0]);
  return stories.slice(0, 10);
}

function expectEqual(actual: unknown, expected: unknown, what: string) {
  const [found, wanted] = [JSON.stringify(actual), JSON.stringify(expected)];
  if (found !== wanted) throw new Error(`${what}: ${found} instead of ${wanted}`);
}

export default [
  journey(
    'stories play, wait under a finger, and lead on and back',
    async ({ page, sandbox, open, picture }) => {
      const stories = await tenStories(sandbox, 2);
      const [first, second] = stories.map(({ boosters }) => boosters[0]!);
      const firstShare = () =>
        page
          .getByTestId('timing-indicator')
          .first()
          .evaluate(({ style }) => style.width);
      const sentTo = async (path: string) =>
        (await sandbox.log()).filter((entry) => entry.path.includes(path));

      const isAt = async (offset: number) => {
        await page.waitForFunction(
          `document.querySelector('[data-testid=stories-list]').scrollLeft === ${offset}`,
        );
        while ((await inSight(page, 'story-next').count()) > 1) await page.waitForTimeout(20);
      };

      await open();
      await openStories(page, stories);
      await page.getByText(first!.title).waitFor();
      await inSight(page, 'story-next').hover();
      await page.mouse.down();
      await page.waitForTimeout(800);
      const held = await firstShare();
      await page.waitForTimeout(300);
      expectEqual(await firstShare(), held, 'time under a finger');
      await page.mouse.up();
      await picture('story');
      while ((await firstShare()) !== '100%') await page.waitForTimeout(100);

      await inSight(page, 'story-next').click();
      await isAt(390);
      await inSight(page, 'story-previous').click();
      await isAt(0);

      for (let visit = 0; visit < 2; visit += 1) {
        await button(page, 'Vezi anunțul').first().click();
        await waitForRoute(page, 'subcategory-ad');
        await page.goBack();
        await waitForRoute(page, 'stories-ad');
      }

      await page.mouse.move(200, 200);
      await page.mouse.down();
      await page.mouse.move(205, 400, { steps: 8 });
      await page.mouse.up();
      await waitForRoute(page, 'home');

      const tokens = [stories[0], stories[1], stories[0]].map((chunk) => chunk!.impressionToken);
      expectEqual(
        (await sentTo('/booster/impressions')).map(({ body }) => body.token),
        tokens,
        'impressions',
      );
      const click = `/site/api/v3/booster/link?booster_token=${first!.token}`;
      expectEqual(
        (await sentTo('/booster/link')).map(({ path }) => path),
        [click, click],
        'clicks',
      );
      const events = (await sentTo('/analytics/events'))
        .map(({ body }) => body)
        .filter(({ name }) => name === 'stories');
      expectEqual(
        events.map(({ params }) => [params.action, params.ad_id]),
        [first, second, first]
          .map((story) => ['start', story!.id])
          .concat([
            ['success', first!.id],
            ['success', first!.id],
          ]),
        'events',
      );
    },
  ),

  journey('a story takes a message, a mark and a complaint, and says what fails', async (tools) => {
    const { page, sandbox, open, picture } = tools;
    const message = inSight(page, 'list-wrapper').getByPlaceholder('Scrieți un mesaj').first();
    const star = page.getByRole('checkbox', { name: 'Favorite' }).first();
    const marked = page.getByRole('checkbox', { name: 'Favorite', checked: true });
    const text = 'Îl pot vedea sâmbătă după ora 15?';
    const write = async () => {
      await message.fill(text);
      await button(page, 'Trimite').first().click();
    };

    await open();
    const stories = await tenStories(sandbox, 20);
    stories[0]!.boosters[0]!.marketplace = true;
    await openStories(page, stories);
    await write();
    await waitForRoute(page, 'multi-accounting');
    await page.getByRole('textbox', { name: 'Nume de utilizator' }).fill('ana');
    await page.getByRole('textbox', { name: 'Parolă' }).fill('parola123');
    await page.getByRole('textbox', { name: 'Parolă' }).press('Enter');
    await waitForRoute(page, 'stories-ad');
    expectEqual(await message.inputValue(), text, 'the text after the sign-in');

    await write();
    await page.getByText('Mesajul a fost trimis').waitFor();
    await page.waitForTimeout(2500);
    expectEqual(await message.inputValue(), '', 'the field after sending');
    await write();
    await page.getByText('Mesaj duplicat').waitFor();
    await picture('story message refused');
    await page.getByTestId('overlay-area').click({ position: { x: 100, y: 300 } });
    await page.getByTestId('overlay-area').waitFor({ state: 'detached' });

    await sandbox.fault({ path: '/user/favorites_ads', status: 500, delayMs: 500 });
    await star.click();
    await marked.waitFor();
    await marked.waitFor({ state: 'detached' });
    await star.click();
    await marked.waitFor();
    const wishes = (await sandbox.log())
      .map(({ body }) => body?.name)
      .filter((name) => /^(af_)?add_to/.test(name ?? ''));
    const wish = ['add_to_wishlist', 'af_add_to_favorites'];
    expectEqual(wishes.sort(), [...wish, ...wish].sort(), 'events of two wishes');

    await button(page, 'Acțiuni').first().click();
    await page.getByTestId('button-story-complaint').getByRole('button').click();
    const form = page.getByTestId('complaint-modal-list');
    await form.getByText('Fraudă').click();
    await form.getByRole('textbox').fill('Cere bani înainte');
    await sandbox.fault({ path: '/complaints', status: 500 });
    await form.getByRole('button', { name: 'Trimite' }).click();
    await form.getByRole('alert').waitFor();
    await picture('story complaint failed');
    await form.getByRole('button', { name: 'Trimite' }).click();
    await form.getByText('Reclamația a fost trimisă').waitFor();
    await form.getByRole('button', { name: 'Ok' }).click();

    const sent = (await sandbox.log()).filter(
      ({ method, path }) => method === 'POST' && path.includes('/complaints'),
    );
    expectEqual(
      sent.map(({ status }) => status),
      [500, 200],
      'complaints',
    );
    await button(page, 'Acțiuni').first().click();
    await button(page, 'Distribuie').waitFor();
    expectEqual(await page.getByTestId('button-story-complaint').count(), 0, 'offers of a second complaint');
  }),

  journey(
    'few stories bring more, and the way back from the first leads out',
    async ({ page, sandbox, open }) => {
      const asked = async () => (await sandbox.log()).filter(({ path }) => path.includes('/boosters?'));
      await open();
      await page.getByTestId('home-search-bar').waitFor();
      const stories = (await tenStories(sandbox, 1)).slice(0, 2);
      await sandbox.clearLog();
      await openStories(page, stories);
      await page.waitForFunction(
        `document.querySelector('[data-testid=stories-list]').scrollWidth > 390 * 2`,
      );
      await inSight(page, 'story-next').click();
      await page.waitForTimeout(500);
      const requests = (await asked()).map(({ path }) =>
        Object.fromEntries(new URL(path, sandbox.url).searchParams),
      );
      expectEqual(
        requests,
        [
          {
            source: 'android',
            lang: 'ro',
            placement: 'STORIES_HOMEPAGE',
            size: '30',
            chunk_size: '1',
            index: 'cacheable_sufix+',
          },
        ],
        'requests for more',
      );

      await page.goBack();
      await openStories(page, stories);
      await inSight(page, 'story-previous').click();
      await waitForRoute(page, 'home');
    },
  ),
];
