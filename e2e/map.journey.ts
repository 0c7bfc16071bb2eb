/*
 * Drives the map of a single advert and the search map, and compares what is visible with the
 * requests behind it. The first test reads the loaded map styles from the sandbox's log; the
 * second counts the areas that the search map has asked for. Both let the traffic settle before
 * they conclude that something did not happen.
 */
import { expect, test } from './fixtures.ts';
import { button } from './phone.ts';
import { openSearchMap } from './searchMap.ts';

test('the map of an advert marks its place, tilts and shows satellite pictures', async ({
  page,
  phone,
  sandbox,
  picture,
}) => {
  // Keeps the order of the log and any repeats, so the comparison below also notices a style that
  // is loaded twice.
  const styles = async () =>
    (await sandbox.log()).filter(({ path }) => path.endsWith('/style.json')).map(({ path }) => path);
  // The listener that fills this is attached before the app starts, so errors of the start count
  // too.
  const errors: string[] = [];
  // without 401, with which a visitor's request for notifications is refused at each start
  page.on('console', (message) => {
    if (message.type() === 'error' && !message.text().includes('401')) errors.push(message.text());
  });
  await phone.start();
  await phone.open('map-ad-view', {
    centerCoordinates: [28.841, 47.023],
    tooltipText: 'Chișinău, str. Mihai Eminescu 12',
  });
  const address = page.getByText('Chișinău, str. Mihai Eminescu 12');
  await expect(address).toBeInViewport({ ratio: 1 });
  await picture('map of an advert');

  await page.setViewportSize({ width: 320, height: 568 });
  const buttons = (await button(page, 'Apropie harta').boundingBox())!;
  // The right edge of the address, its x plus its width, has to stay left of the buttons. An
  // address at 16 that is 230 wide ends at 246 and fits beside buttons at 260. It is polled
  // because the layout follows the new size with a delay.
  await expect
    .poll(async () => (await address.boundingBox())!.x + (await address.boundingBox())!.width)
    .toBeLessThan(buttons.x);
  await picture('map of an advert on a narrow phone');
  await page.setViewportSize({ width: 390, height: 844 });

  await button(page, 'Vedere înclinată').click();
  await expect(button(page, 'Vedere de sus')).toBeVisible();
  await button(page, 'Imagine din satelit').click();
  // Exactly two styles in this order: tilting the map must not load one.
  await expect
    .poll(styles)
    .toEqual(['/map/api/tiles/styles/map/style.json', '/map/api/tiles/styles/satelite/style.json']);
  await sandbox.quiet();
  expect(errors, 'errors of the map').toEqual([]);
  await picture('satellite map');
  await button(page, 'Înapoi').click();
  await phone.arrivesAt('home');
});

test('the search map opens the adverts of a building, and searches in an area drawn by finger', async ({
  page,
  phone,
  sandbox,
  picture,
}) => {
  const sheet = page.getByRole('dialog', { name: 'Anunțuri' });
  await phone.start();
  const map = await openSearchMap(page);
  await map.openHouse(sheet);
  await picture('adverts of a house');

  await sandbox.quiet();
  // The baseline for the two counts below, taken once no request is under way.
  const asked = map.areas.length;
  await sheet.getByText('Apartament').first().click();
  await phone.arrivesAt('subcategory-ad');
  await page.goBack();
  await phone.arrivesAt('map-cluster');
  await expect(sheet).toBeVisible();
  await page.touchscreen.tap(20, 75);
  await expect(sheet).toBeHidden();
  // The sheet is already hidden here, so a check made at once would prove little. A late answer
  // gets its chance to open it again first.
  await sandbox.quiet();
  await expect(sheet, 'a sheet that opens again').toBeHidden();
  expect(map.areas.length, 'requests while the map does not move').toBe(asked);

  await button(page, 'Desenează zona').click();
  // other buttons still work while drawing
  await button(page, 'Locația mea').click({ trial: true });
  // The path goes 150 to the right and 120 down, and ends away from its start. The steps produce
  // moves in between, as a finger does.
  await page.mouse.move(100, 300);
  await page.mouse.down();
  await page.mouse.move(250, 300, { steps: 4 });
  await page.mouse.move(250, 420, { steps: 4 });
  await page.mouse.up();
  await expect.poll(() => map.areas.length).toBe(asked + 2);
  // With 3 earlier requests, this takes the fourth and the fifth: one without an area, then one
  // with the drawn area.
  const [nothing, drawn] = map.areas.slice(asked);
  expect(nothing).toEqual([]);
  // The finger was lifted far from where it began, so equal ends show that the app itself closes
  // the outline.
  expect(drawn!.at(-1)).toEqual(drawn![0]);
  await picture('drawn area');

  await button(page, 'Arată lista').click();
  await phone.arrivesAt('search-results');
});
