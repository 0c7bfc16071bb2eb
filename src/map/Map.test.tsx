/*
 * Tests the whole map with its platform parts replaced by one shared mock. That mock records
 * shapes, camera moves and the canvas props, so a test can fire map events by calling the props
 * and then check what was recorded. Rendering is wrapped in an async act, so that the location
 * request settles before the checks.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { askForLocation } from '@/platform/locationPermission';
import type { Position } from '@/platform/map/types';
import { mapMock } from '@/testing/mapMock';
import { render } from '@/testing/render';
import { Map as AnyMap } from './Map';

/**
 * Jest lifts the mock calls above this line and lets their factories use outer variables only if
 * the name starts with "mock". The hook below reads it when called, by which time it is set.
 */
const mockLeave = jest.fn();
jest.mock('@/hooks/useLeaveScreen', () => ({ useLeaveScreen: () => mockLeave }));
jest.mock('@/platform/locationPermission');
// All six platform modules resolve to the same mock module, so they write to one mapMock.
jest.mock('@/platform/map/MapCanvas', () => require('@/testing/mapMock'));
jest.mock('@/platform/map/Camera', () => require('@/testing/mapMock'));
jest.mock('@/platform/map/Shape', () => require('@/testing/mapMock'));
jest.mock('@/platform/map/Pictures', () => require('@/testing/mapMock'));
jest.mock('@/platform/map/Pin', () => require('@/testing/mapMock'));
jest.mock('@/platform/map/UserPosition', () => require('@/testing/mapMock'));

const place: Position = [28.8, 47];
const ring: Position[] = [place, [28.9, 47], [28.9, 47.1]];
const region = { zoom: 14.6, heading: 0, isByUser: true, bounds: { ne: place, sw: place } };

// The mock's records outlive a test, so they are emptied here. Location is granted by default, or
// the maps would call mockLeave.
beforeEach(() => {
  mapMock.shapes = {};
  mapMock.moves = [];
  mockLeave.mockReset();
  jest.mocked(askForLocation).mockResolvedValue(true);
});

// Only a clear refusal leaves the screen. A request that fails says nothing about the user's
// answer, so it counts 0 calls.
it.each([
  ['refused', async () => false, 1],
  ['granted', async () => true, 0],
  ['unknown after a failure', () => Promise.reject(new Error('busy')), 0],
])('leaves the map when the position is %s', async (_answer, ask, times) => {
  jest.mocked(askForLocation).mockImplementation(ask);
  await act(async () => void render(<AnyMap type="ad-view" />));
  expect(mockLeave).toHaveBeenCalledTimes(times);
});

// An empty list counts as no area, just like undefined.
it.each([
  [undefined, true],
  [[], true],
  [ring, false],
])('shows an address, or the area %j instead of it', async (polygonCoordinates, isAddressShown) => {
  // The tags are part of the expected text: they must appear as typed and not be read as markup.
  const address = '<b>str. Păcii</b> 5';
  await act(
    async () =>
      void render(
        <AnyMap
          type="ad-view"
          mapCentroid={place}
          tooltipText={address}
          polygonCoordinates={polygonCoordinates}
        />,
      ),
  );
  expect(!!screen.queryByText(address)).toBe(isAddressShown);
  // The area is closed by repeating its first corner, so three positions become four.
  expect(mapMock.shapes.lineShape1?.data).toEqual(
    isAddressShown ? undefined : { type: 'Polygon', coordinates: [[...ring, place]] },
  );
});

it('reports a picked place with the latest zoom', async () => {
  const handleMapClick = jest.fn();
  await act(async () => void render(<AnyMap type="add" handleMapClick={handleMapClick} />));
  const { canvas } = mapMock;
  canvas.onPress?.(place);
  // Before the map has reported a region no zoom is known, so the press is neither reported nor
  // marked.
  expect(handleMapClick).not.toHaveBeenCalled();
  expect(mapMock.shapes.singleMarkerSourceId).toBeUndefined();
  act(() => canvas.onRegionDidChange?.(region));
  canvas.onPress?.(place);
  expect(handleMapClick.mock.calls).toEqual([[{ lat: 47, lon: 28.8, zoomLevel: 14.6 }]]);
});

it('moves its camera by its buttons', async () => {
  await act(async () => void render(<AnyMap type="ad-view" />));
  for (const name of ['Apropie harta', 'Îndepărtează harta', 'Vedere înclinată', 'Vedere de sus'])
    await act(async () => fireEvent.click(screen.getByRole('button', { name })));
  // Both zooms lie one step from 12.4: the second click starts from the same zoom as the first,
  // not from 13.4.
  expect(mapMock.moves).toEqual([
    { zoom: 13.4, duration: 300 },
    { zoom: 11.4, duration: 300 },
    { pitch: 50, duration: 200 },
    { pitch: 0, duration: 200 },
  ]);
});

// An unknown type draws the buttons without a map, so there is no camera. The click must not
// throw, and the button must keep its name instead of offering the view from above.
it('ignores the tilt button before there is a map', () => {
  render(<AnyMap type="of another kind" />);
  fireEvent.click(screen.getByRole('button', { name: 'Vedere înclinată' }));
  expect(screen.getByRole('button', { name: 'Vedere înclinată' })).toBeTruthy();
});

it('marks an area dot by dot', async () => {
  const setDots = jest.fn();
  await act(async () => void render(<AnyMap type="add-cluster" setDots={setDots} />));
  const tap = (position: Position) => act(async () => mapMock.canvas.onPress?.(position));
  // Drawing isn't on yet, so this tap must add nothing; the lengths 1, 2, 3 below confirm it.
  await tap(place);
  fireEvent.click(screen.getByRole('button', { name: 'Desenează zona' }));
  expect(mapMock.canvas).toMatchObject({ scrollEnabled: false, rotateEnabled: false });
  for (const position of ring) await tap(position);
  expect(setDots.mock.calls.map(([{ coordinates }]) => coordinates.length)).toEqual([1, 2, 3]);
  // The centre equals the last corner tapped, not the middle of the area, and the zoom is text.
  expect(setDots).toHaveBeenLastCalledWith({
    center_lat: 47.1,
    center_lon: 28.9,
    coordinates: ring,
    pitch: 0,
    bearing: 0,
    zoom: '12',
    type: 'linestring',
  });
});
