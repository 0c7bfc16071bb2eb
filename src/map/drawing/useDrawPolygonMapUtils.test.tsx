/*
 * Runs the drawing hook against a fake map whose positions equal the touched pixels, so the
 * strokes can be compared directly with the resulting rings. The first test covers a good stroke
 * and a late answer, the second the strokes that must leave no area.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Position } from '@/platform/map/types';
import { MapContext } from '@/state/contexts';
import { useDrawPolygonMapUtils } from './useDrawPolygonMapUtils';

/**
 * It encloses 2500 square pixels and is 50 long, so its breadth is 50, well above the limit of 16.
 */
const square: Position[] = [
  [10, 10],
  [60, 10],
  [60, 60],
  [10, 60],
];

/**
 * Set by a touch at [0, 0]; calling it delivers that position.
 */
let late: (() => void) | undefined;
const map = {
  getZoom: async () => 7,
  // the answer for the pixel [0, 0] comes late
  getPosition: ({ x, y }: { x: number; y: number }) =>
    new Promise<Position>((resolve) => {
      if (x || y) resolve([x, y]);
      else late = () => resolve([x, y]);
    }),
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <MapContext value={{ mapViewRef: { current: map }, cameraRef: { current: null } }}>{children}</MapContext>
);

const open = () => {
  const onPolygonDraw = jest.fn();
  const { result } = renderHook(() => useDrawPolygonMapUtils(onPolygonDraw), { wrapper });
  return {
    // Read through a function, since `result.current` is replaced on each render.
    drawing: () => result.current,
    drawn: () => onPolygonDraw.mock.calls.map(([ring]) => ring),
    press: () => act(async () => result.current.handleDrawMode(!result.current.isDrawMode)),
    move: (...[locationX, locationY]: Position) =>
      act(async () => {
        result.current.touchHandlers.onResponderMove({
          nativeEvent: { locationX, locationY },
        } as GestureResponderEvent);
      }),
    lift: () => act(async () => result.current.touchHandlers.onResponderRelease()),
  };
};

it('closes the ring when the finger is lifted, without positions that arrive later', async () => {
  const { drawing, drawn, press, move, lift } = open();
  await press();
  for (const corner of square) await move(...corner);
  await move(0, 0);
  await lift();
  // The stroke ended with the lift, so this position must not be added to the ring.
  await act(async () => late?.());
  expect(drawing()).toMatchObject({ isDrawMode: false, polygonCoords: square });
  // The empty ring comes from the start of the drawing. The second one repeats its first corner at
  // the end.
  expect(drawn()).toEqual([[], [...square, square[0]]]);

  await press();
  expect(drawing().polygonCoords).toEqual([]);
  await press();
  // Switching on reports one more empty ring; switching off by the button reports nothing.
  expect(drawn()).toHaveLength(3);
});

// The slip encloses 25 square pixels over a length of 5, a breadth of 5. The swipe encloses 250
// over 180, about 1.4. Three corners of the square would be broad enough with 25, but are fewer
// than `MIN_CORNERS`.
it.each<[string, Position[]]>([
  ['a mere tap', []],
  ['a press that slips', square.map(([x, y]) => [x / 10, y / 10])],
  ['a swipe that would move the map', square.map(([x, y], i) => [x + 60 * i, 100 + y / 10])],
  ['a stroke too short to be drawn', square.slice(0, 3)],
])('draws no area for %s', async (_, stroke) => {
  const { drawing, drawn, press, move, lift } = open();
  await press();
  for (const corner of stroke) await move(...corner);
  await lift();
  expect(drawing()).toMatchObject({ isDrawMode: false, polygonCoords: [] });
  // One empty ring for the start and one for the rejected stroke.
  expect(drawn()).toEqual([[], []]);
});
