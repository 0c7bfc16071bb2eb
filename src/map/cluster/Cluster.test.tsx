/*
 * Drives the search map through a mocked canvas and checks which requests it sends and which
 * markers stay on screen. The Apollo link doesn't answer by itself: it files each request in
 * asked, and a test answers or fails it in the order it needs. Before each test the map is
 * rendered and settled once, so asked[0] is the request for the initial area and asked[1] the one
 * for the visible area. Some tests empty asked first, and their indexes count from there.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable, type Observer } from '@apollo/client';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Ads_Sort } from '@/config/schemaTypes';
import type { Position, Region } from '@/platform/map/types';
import { useIsConnected } from '@/platform/reachability';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { mapMock } from '@/testing/mapMock';
import { render } from '@/testing/render';
import { Map as SearchMap } from '../Map';

jest.mock('@/platform/reachability', () => ({ useIsConnected: jest.fn(() => true) }));
// Each factory requires the mock itself, because Jest lifts these calls above the imports. The
// five map parts share that one module, so the tests can read and drive them through mapMock.
jest.mock('@/platform/map/MapCanvas', () => require('@/testing/mapMock'));
jest.mock('@/platform/map/Camera', () => require('@/testing/mapMock'));
jest.mock('@/platform/map/Shape', () => require('@/testing/mapMock'));
jest.mock('@/platform/map/Pictures', () => require('@/testing/mapMock'));
jest.mock('@/platform/map/UserPosition', () => require('@/testing/mapMock'));
jest.mock('./MapBottomSheet', () => ({
  MapBottomSheet: ({ visible, id }: { visible: boolean; id: number }) => visible && `sheet of ${id}`,
}));

type Question = {
  input: Record<string, unknown>;
  answer: (...ids: number[]) => Promise<void>;
  fail: () => Promise<void>;
};
let asked: Question[];

const clusterOf = (id: number) => ({
  id,
  adCount: 3,
  buildingCount: 1,
  centroid: { lng: 28, lat: 47 },
  minPrices: [{ currency: 'eur', value: 5 }],
});

const link = new ApolloLink(
  ({ variables }) =>
    new Observable((observer: Observer<object>) => {
      asked.push({
        input: variables.input,
        // act lets the state changes that follow an answer finish before the test goes on.
        answer: (...ids) =>
          act(async () => {
            observer.next?.({ data: { clusters: { points: ids.map(clusterOf) } } });
            observer.complete?.();
          }),
        fail: () => act(async () => observer.error?.(new Error('down'))),
      });
    }),
);

const flats = { category: { id: 270 }, subcategory: { id: 1404 }, filters: [], search: { query: '' } };

const bounds = { ne: [29, 48] as Position, sw: [27, 46] as Position };
const corners = [
  { lng: 27, lat: 48 },
  { lng: 29, lat: 48 },
  { lng: 29, lat: 46 },
  { lng: 27, lat: 46 },
];
/**
 * Reports the end of a map move. The bounds stay the same at every zoom, so the polygon asked for
 * equals corners.
 */
const settle = (zoom: number, isByUser = false) =>
  act(async () =>
    mapMock.canvas.onRegionDidChange?.({ zoom, isByUser, bounds, heading: 0 } satisfies Region),
  );
const markers = () => {
  // This shape carries the texts; the temporary one with empty bubbles is left aside.
  const { data, onPress } = mapMock.shapes.ShapeSourceId!;
  return { features: (data as GeoJSON.FeatureCollection).features, onPress };
};
const shown = () => markers().features.map(({ properties }) => properties?.id);
const press = (id: number) => {
  const { features, onPress } = markers();
  return act(async () => onPress?.(features.filter(({ properties }) => properties?.id === id)));
};

beforeEach(async () => {
  asked = [];
  mapMock.moves = [];
  // The filters live outside the component and outlast a test, so they have to be set back.
  patch(filtersLocalState, { ...flats, sort: Ads_Sort.SortAdsDateDesc });
  // With deduplication Apollo would merge equal pending queries, and a repeated search could not
  // be counted.
  render(<SearchMap type="cluster" />, {
    client: new ApolloClient({ link, cache: new InMemoryCache(), queryDeduplication: false }),
  });
  // Zoom 7 differs from the 8 that Cluster starts with, so this sends the second request.
  await settle(7);
});

it('loads the whole country, then the visible area, and again only after moves that change it', async () => {
  expect(asked.map(({ input }) => input)).toEqual([
    expect.objectContaining({ zoom: 7, categoryId: 270, subcategoryId: 1404, query: '', filters: [] }),
    expect.objectContaining({ zoom: 7, polygon: { points: corners } }),
  ]);
  asked = [];

  // 7.6 rounds down to 7, which was already asked for, and the map moved by itself. The drawn
  // style asks for nothing either, as requests were sent since it was chosen.
  await settle(7.6);
  act(() => mapMock.canvas.onStyleDrawn?.());
  expect(asked).toEqual([]);
  // The same zoom loads again when the user has moved the map. 12.9999 counts as 13, because 0.001
  // is added before rounding down.
  await settle(7.6, true);
  await settle(12.9999);
  expect(asked.map(({ input }) => input.zoom)).toEqual([7, 13]);
});

it.each([
  ['its markers are drawn', [2], [true, false]],
  ['it knows that there are none', [], [false, false]],
])('shows that it is loading until %s', async (_end, ids, expected) => {
  const isLoading = () => !!screen.queryByTestId('loading-indicator');
  // A drawn map doesn't count before the answer, as it has no markers yet. After the answer [2]
  // loading lasts until the next onDrawn; after [] it ends at once.
  act(() => mapMock.canvas.onStyleDrawn?.());
  act(() => mapMock.canvas.onDrawn?.());
  expect(isLoading()).toBe(true);
  await asked[1]!.answer(...ids);
  const afterAnswer = isLoading();
  act(() => mapMock.canvas.onDrawn?.());
  expect([afterAnswer, isLoading()]).toEqual(expected);
});

it('rotates the compass with the map, also when the map snaps back to north', async () => {
  const compass = screen.getByRole('button', { name: 'Vedere înclinată' }).firstElementChild as HTMLElement;
  const move = (heading: number, isByUser: boolean) =>
    act(() => mapMock.canvas.onRegionIsChanging?.({ zoom: 7, bounds, heading, isByUser }));
  move(5, true);
  // Not by the user, so the compass ignores it and stays at the heading of 5.
  move(2, false);
  // styles are applied a frame later
  await waitFor(() => expect(compass.style.transform).toBe('rotate(-5deg)'));
  await settle(7);
  // The pattern also accepts -0, which is what negating a heading of 0 gives.
  await waitFor(() => expect(compass.style.transform).toMatch(/^rotate\(-?0deg\)$/));
});

it('loads the area around "my location", also at the same zoom', async () => {
  await settle(15.2, true);
  asked = [];
  fireEvent.click(screen.getByRole('button', { name: 'Locația mea' }));
  expect(mapMock.moves).toEqual([expect.objectContaining({ zoom: 15, mode: 'flyTo' })]);
  // Zoom 15 was already loaded at 15.2, so only the press on the button lets this one through.
  // That is used up afterwards, and 15.4 sends nothing.
  await settle(15);
  await settle(15.4);
  expect(asked).toHaveLength(1);
});

it('loads once for another style', async () => {
  asked = [];
  fireEvent.click(screen.getByRole('button', { name: 'Imagine din satelit' }));
  expect(mapMock.canvas.styleUrl).toContain('/api/tiles/styles/satelite/style.json');
  // No request was sent since the style was chosen, so drawing it sends one.
  act(() => mapMock.canvas.onStyleDrawn?.());
  expect(asked).toHaveLength(1);
});

it('loads again when the search changes, but not when its order does', async () => {
  const change = (changes: object) => act(async () => patch(filtersLocalState, changes));
  asked = [];
  await change({ sort: Ads_Sort.SortAdsPriceAsc });
  // A new array with equal content changes nothing, because filters are compared as JSON.
  await change({ filters: [] });
  expect(asked).toEqual([]);
  await change({ subcategory: { id: 1406 } });
  await change({ filters: [{ filterId: 6 }] });
  // The text is equal but the object is new, which counts as a repeated search.
  await change({ search: { query: '' } });
  expect(asked.map(({ input }) => input)).toEqual([
    expect.objectContaining({ subcategoryId: 1406, filters: [], polygon: { points: corners } }),
    expect.objectContaining({ subcategoryId: 1406, filters: [{ filterId: 6 }] }),
    expect.objectContaining({ subcategoryId: 1406, filters: [{ filterId: 6 }] }),
  ]);

  await asked[2]!.answer(5);
  expect(shown()).toEqual([5]);
  // Without a category the markers go at once, before any new answer.
  await change({ category: {} });
  expect(shown()).toEqual([]);
});

it("shows only the latest request's answer, keeps the markers when it fails, and retries when the network returns", async () => {
  const [country, view] = asked;
  await view!.answer(2);
  // The older request is answered last and dropped, because its number is no longer the latest.
  await country!.answer(1);
  expect(shown()).toEqual([2]);
  await settle(9);
  await asked[2]!.fail();
  expect(shown()).toEqual([2]);

  // Each patch renders again, so that the new connection state is read. Going from false to true
  // repeats the failed request with the same input.
  for (const isConnected of [false, true]) {
    jest.mocked(useIsConnected).mockReturnValue(isConnected);
    await act(async () => patch(filtersLocalState, { sort: undefined }));
  }
  expect(asked.slice(3).map(({ input }) => input)).toEqual([asked[2]!.input]);
});

it('opens a marker without a request; the answer to a later request closes it', async () => {
  await asked[1]!.answer(2, 3);
  await settle(9);
  await press(2);
  expect(mapMock.moves).toMatchObject([{ center: [28, 47], zoom: 12.4, bottomInset: 100 }]);
  // This request was sent before the press, so its answer finds another selection than the one it
  // remembers and leaves the sheet open.
  await asked[2]!.answer(2, 3);
  expect(screen.getByText('sheet of 2')).toBeTruthy();
  expect(asked).toHaveLength(3);

  // Sent while marker 2 is open, so its answer closes the sheet, and until then the sheet stays.
  await settle(9, true);
  expect(screen.getByText('sheet of 2')).toBeTruthy();
  await asked[3]!.answer(3);
  expect(screen.queryByText(/sheet/)).toBeNull();
});
