import { useContext, useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Position } from '@/platform/map/types';
import { MapContext } from '@/state/contexts';
import { MIN_CORNERS } from './MapPolygon';

type Point = { x: number; y: number; position: Position };

const always = () => true;

/** Pixels. */
const FINGERTIP = 16;

const reach = (values: number[]) => Math.max(...values) - Math.min(...values);

/** What the stroke encloses, spread over its length. */
function breadthOf(stroke: Point[]) {
  const length = Math.max(reach(stroke.map(({ x }) => x)), reach(stroke.map(({ y }) => y)));
  const doubled = stroke.reduce((sum, { x, y }, i) => {
    const next = stroke[(i + 1) % stroke.length]!;
    return sum + x * next.y - next.x * y;
  }, 0);
  return length && Math.abs(doubled) / 2 / length;
}

/**
 * A press that slips draws no area, and neither does a finger that wants to move the map: in one as narrow as that there
 * is nothing to be found.
 */
function ringOf(stroke: Point[]): Position[] {
  const isArea = stroke.length >= MIN_CORNERS && breadthOf(stroke) >= FINGERTIP;
  return isArea ? [...stroke, ...stroke.slice(0, 1)].map(({ position }) => position) : [];
}

/** An area drawn with a finger; `onPolygonDraw` gets its closed ring, or nothing when a new one begins. */
export function useDrawPolygonMapUtils(onPolygonDraw: (ring: Position[]) => void) {
  const { mapViewRef } = useContext(MapContext);
  const [isDrawMode, setIsDrawMode] = useState(false);
  const [polygonCoords, setPolygonCoords] = useState<Position[]>([]);
  // exists while positions count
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
    // the finger may be gone by now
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
    /** The line so far; it stays on the map afterwards. */
    polygonCoords,
    touchHandlers: {
      onStartShouldSetResponder: always,
      onMoveShouldSetResponder: always,
      onResponderMove: extend,
      onResponderRelease: finish,
    },
  };
}
