/*
 * Sends touch events to the full-screen photo viewer and checks what it shows after each gesture.
 * A helper opens a debugging session and returns a function that turns start and end points into a
 * whole touch; the journey calls it for swipes, a pinch and the closing pull. Each step starts
 * from the photo and zoom that the step before left.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

type Point = [x: number, y: number];

/** Drags with one or more fingers. They pause before the end, so that nothing is flung. */
async function fingersOf(page: Page) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: Point[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map(([x, y], id) => ({ x, y, id })),
    });

  return async (from: Point[], to: Point[]) => {
    await touch('touchStart', from);
    // Each step covers a tenth of the way: from x = 60 to 330 the finger is at 87, then 114, and
    // step 10 lands exactly on the target.
    for (let step = 1; step <= 10; step += 1) {
      const onTheWay = from.map(([x, y], finger): Point => {
        const [endX, endY] = to[finger]!;
        return [x + ((endX - x) * step) / 10, y + ((endY - y) * step) / 10];
      });
      await touch('touchMove', onTheWay);
    }
    await page.waitForTimeout(200);
    await touch('touchMove', to);
    await touch('touchEnd', []);
  };
}

test('full-screen photos can be swiped, zoomed, rotated with the phone and dragged away', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  const folder = `${sandbox.url}/media/tavlo/BoardImages/900x900`;
  const imageItems = ['car-3-1.jpg', 'car-4-1.jpg', 'car-5-1.jpg'].map((file) => `${folder}/${file}`);
  const photo = (position: number) => page.getByRole('img', { name: `Foto ${position}` });
  const isAt = async (position: number) => {
    await expect(page.getByText(`${position} / 3`)).toBeVisible();
    await expect(photo(position)).toBeInViewport({ ratio: 0.1 });
  };
  const widthOf = (position: number) =>
    photo(position).evaluate((node) => Math.round(node.getBoundingClientRect().width));

  await phone.start();
  const drag = await fingersOf(page);
  await phone.open('subcategory-ad-photo', { imageItems, sliderIndex: 2 });
  await isAt(2);
  await drag([[60, 400]], [[330, 400]]);
  await isAt(1);
  await drag([[330, 400]], [[60, 400]]);
  await isAt(2);
  await picture('gallery');

  // The fingers go from 10 to 200 pixels apart, which zooms the photo beyond the 390 pixels of the
  // window.
  await drag(
    [
      [190, 420],
      [200, 420],
    ],
    [
      [95, 420],
      [295, 420],
    ],
  );
  expect(await widthOf(2), 'a zoomed picture').toBeGreaterThan(500);
  // While zoomed, the first two drags just move within the photo; the third goes on to the next
  // one.
  await drag([[380, 400]], [[10, 400]]);
  await drag([[380, 400]], [[10, 400]]);
  await isAt(2);
  await drag([[380, 400]], [[10, 400]]);
  await isAt(3);

  await page.setViewportSize({ width: 844, height: 390 });
  await isAt(3);
  await picture('gallery lying');
  await page.setViewportSize({ width: 390, height: 844 });
  await isAt(3);

  await photo(3).tap();
  await expect(page.getByTestId('gallery-close-icon').locator('../..')).toHaveCSS('opacity', '0');
  await photo(3).dblclick();
  await expect.poll(() => widthOf(3)).toBe(390 * 3);
  await photo(3).dblclick();
  await expect.poll(() => widthOf(3)).toBe(390);

  // A pull of 100 pixels leaves the viewer open, one of 550 closes it.
  await drag([[200, 300]], [[200, 400]]);
  await isAt(3);
  await drag([[200, 200]], [[205, 750]]);
  await phone.arrivesAt('home');
});
