import { useContext, useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Position } from '@/platform/map/types';
import { MapContext } from '@/state/contexts';
import { MIN_CORNERS } from './MapPolygon';

type Point = { x: number; y: number; position: Position };

const always = () => true;

/** Pixels. */
const FINGERTIP = 16;

const spanOf = (values: number[]) => Math.max(...values) - Math.min(...values);

/** The enclosed area divided by the stroke's length, in pixels. */
function breadthOf(stroke: Point[]) {
  const length = Math.max(spanOf(stroke.map(({ x }) => x)), spanOf(stroke.map(({ y }) => y)));
  const doubled = stroke.reduce((sum, { x, y }, i) => {
    const next = stroke[(i + 1) % stroke.length]!;
    return sum + x * next.y - next.x * y;
  }, 0);
  return length && Math.abs(doubled) / 2 / length;
}

/**
 * The closed ring of a stroke; empty if the stroke is too narrow. Then the user has only tapped, or tried to move the
 * map.
 */
function ringOf(stroke: Point[]): Position[] {
  const isArea = stroke.length >= MIN_CORNERS && breadthOf(stroke) >= FINGERTIP;
  return isArea ? [...stroke, ...stroke.slice(0, 1)].map(({ position }) => position) : [];
}

/**
 * Lets the user draw an area with a finger. `onPolygonDraw` gets the closed ring, or an empty one when a new drawing
 * begins.
 */
export function useDrawPolygonMapUtils(onPolygonDraw: (ring: Position[]) => void) {
  const { mapViewRef } = useContext(MapContext);
  const [isDrawMode, setIsDrawMode] = useState(false);
  const [polygonCoords, setPolygonCoords] = useState<Position[]>([]);
  // undefined while nothing is being drawn
  const stroke = useRef<Point[]>(undefined);

  const handleDrawMode = (isOn: boolean) => {
    setIsDrawMode(isOn);
    stroke.current = isOn ? [] : undefined;
    if (!isOn) return;
    setPolygonCoords([]);
    onPolygonDraw([]);
  };

  const extend = async ({ nativeEvent }: GestureResponderEvent) => {
    const { locationX: x, locationY: y } = nativeEvent;
    const current = stroke.current;
    const position = await mapViewRef.current?.getPosition({ x, y });
    // the stroke may have ended meanwhile
    if (!position || !current || current !== stroke.current) return;
    current.push({ x, y, position });
    setPolygonCoords(current.map((point) => point.position));
  };

  const finish = () => {
    const ring = ringOf(stroke.current ?? []);
    handleDrawMode(false);
    if (!ring.length) setPolygonCoords([]);
    onPolygonDraw(ring);
  };

  return {
    isDrawMode,
    handleDrawMode,
    /** The line so far. It stays on the map after the drawing has ended. */
    polygonCoords,
    touchHandlers: {
      onStartShouldSetResponder: always,
      onMoveShouldSetResponder: always,
      onResponderMove: extend,
      onResponderRelease: finish,
    },
  };
}
