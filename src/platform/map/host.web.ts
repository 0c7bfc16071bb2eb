import type { GeoJSONFeature, Map as LibraryMap, Point } from 'maplibre-gl';
import { createContext, useContext } from 'react';
import type { ShapeProps } from './types';

type Library = typeof import('maplibre-gl');

/** A shape that takes presses. */
type PressableShape = Required<Pick<ShapeProps, 'hitBox' | 'onPress'>> & { layerIds: string[] };

export type MapHost = {
  library: Library;
  map: LibraryMap;
  /** Counts the styles that were built from nothing: these come without shapes and pictures. 0 before the first. */
  builtStyles: number;
  pressableShapes: Set<PressableShape>;
};

export const MapHostContext = createContext<MapHost | undefined>(undefined);

/** For what stands inside a `MapCanvas`, which draws it once there is a map. */
export const useMapHost = () => useContext(MapHostContext)!;

let loading: Promise<Library> | undefined;

/** The library is a script of its own, larger than a screen: only who opens a map loads it. */
export function loadLibrary() {
  loading ??= import('maplibre-gl').catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
}

/** Hands a press to the shape that lies under it, if any. */
export function pressShape({ map, pressableShapes }: MapHost, { x, y }: Point) {
  for (const { layerIds, hitBox, onPress } of pressableShapes) {
    const [right, down] = [hitBox.width / 2, hitBox.height / 2];
    const layers = layerIds.filter((id) => map.getLayer(id));
    const features: GeoJSONFeature[] = map.queryRenderedFeatures(
      [
        [x - right, y - down],
        [x + right, y + down],
      ],
      { layers },
    );
    if (!features.length) continue;
    onPress(features);
    return true;
  }
  return false;
}
