/*
 * Checks that the map's handle answers undefined, without asking the library, until the style has
 * loaded. The mocked component puts the fake map into its `ref` and keeps the callback as
 * `finishStyle`, so the test decides when that happens.
 */
import { act, render } from '@testing-library/react';
import { createRef, type RefObject } from 'react';
import type { MapViewHandle } from './types';

const mockMap = { getZoom: jest.fn(async () => 7), finishStyle: () => {} };
jest.mock('@maplibre/maplibre-react-native', () => ({
  Map: ({
    ref,
    onDidFinishLoadingStyle,
  }: {
    ref: RefObject<object>;
    onDidFinishLoadingStyle: () => void;
  }) => {
    mockMap.finishStyle = onDidFinishLoadingStyle;
    ref.current = mockMap;
    return null;
  },
}));

// by its full name: tests resolve to the browser's file otherwise
const { MapCanvas } = jest.requireActual('./MapCanvas.tsx');

it('reads nothing from a map without a style: it would crash the app on Android', async () => {
  const ref = createRef<MapViewHandle>();
  render(<MapCanvas ref={ref} label="" styleUrl="https://map.example/style.json" />);
  expect(await ref.current?.getZoom()).toBeUndefined();
  expect(mockMap.getZoom).not.toHaveBeenCalled();
  // `act` applies the state change, and the handle made by that render may read from the map.
  act(() => mockMap.finishStyle());
  expect(await ref.current?.getZoom()).toBe(7);
});
