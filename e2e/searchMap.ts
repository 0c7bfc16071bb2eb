import { expect, type Locator, type Page } from '@playwright/test';

type Point = { lng: number; lat: number };
type Cluster = { id: number; adCount: number; centroid: Point };

// the Mercator projection
const heightOf = ({ lat }: Point) => Math.log(Math.tan(Math.PI / 4 + (lat * Math.PI) / 360));

/** Finds markers on the search map by its requests and their answers, since a canvas has no elements. */
export function watchSearchMap(page: Page) {
  const areas: Point[][] = [];
  let clusters: Cluster[] = [];

  page.on('response', async (response) => {
    const question = response.request().postData();
    // not an error report, which may contain the same query
    if (!question?.startsWith('{"operationName":"Clusters"')) return;
    areas.push(JSON.parse(question).variables.input.polygon.points);
    const answer = await response.json().catch(() => null);
    clusters = answer?.data?.clusters.points ?? clusters;
  });

  const placeOf = async ({ centroid }: Cluster): Promise<[x: number, y: number]> => {
    const [northWest, , southEast] = areas.at(-1) as [Point, Point, Point];
    const { x, y, width, height } = (await page.locator('.maplibregl-canvas').boundingBox())!;
    const right = (centroid.lng - northWest.lng) / (southEast.lng - northWest.lng);
    const down = (heightOf(northWest) - heightOf(centroid)) / (heightOf(northWest) - heightOf(southEast));
    return [x + right * width, y + down * height - 24];
  };

  /** The cluster with the most adverts, if possible one of a single building. */
  const largest = () =>
    clusters
      .filter(({ adCount }) => adCount > 1)
      .sort((a, b) => Number(!a.id) - Number(!b.id) || b.adCount - a.adCount)[0]!;
  const single = () => clusters.find(({ adCount }) => adCount === 1)!;

  const pressUntilOpen = (cluster: () => Cluster, sheet: Locator) =>
    expect(async () => {
      await page.touchscreen.tap(...(await placeOf(cluster())));
      await expect(sheet).toBeVisible({ timeout: 2000 });
    }).toPass({ timeout: 60_000 });

  return {
    areas,
    /** Presses clusters, which zoom in, until that of a single building opens its sheet. */
    openHouse: (sheet: Locator) => pressUntilOpen(largest, sheet),
    /** Presses the marker of a single advert. */
    openAdvert: (sheet: Locator) => pressUntilOpen(single, sheet),
  };
}

/** Goes from the home screen to the map of flats. */
export async function openSearchMap(page: Page) {
  const map = watchSearchMap(page);
  await page.getByText('Imobiliare', { exact: true }).click();
  await page.getByTestId('category-item-1404').click();
  await page.getByTestId('filter-show-ads-button').click();
  await page.getByTestId('on-map-button').click();
  return map;
}
