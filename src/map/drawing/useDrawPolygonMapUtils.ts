import { useContext, useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Position } from '@/platform/map/types';
import { MapContext } from '@/state/contexts';

const always = () => true;

/** An area drawn with a finger; `onPolygonDraw` gets its closed ring, or nothing when a new one begins. */
export function useDrawPolygonMapUtils(onPolygonDraw: (ring: Position[]) => void) {
  const { mapViewRef } = useContext(MapContext);
  const [isDrawMode, setIsDrawMode] = useState(false);
  const [polygonCoords, setPolygonCoords] = useState<Position[]>([]);
  // exists while positions count
  const stroke = useRef<Position[]>(undefined);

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
    current.push(position);
    setPolygonCoords([...current]);
  };

  const finish = () => {
    const drawn = stroke.current ?? [];
    handleDrawMode(false);
    onPolygonDraw([...drawn, ...drawn.slice(0, 1)]);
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
