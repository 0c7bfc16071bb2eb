import type { GeoJSONFeature, Map as LibraryMap, Point } from 'maplibre-gl';
import { createContext, useContext } from 'react';
import type { ShapeProps } from './types';

type Library = typeof import('maplibre-gl');

/** A shape with `onPress`. */
type PressableShape = Required<Pick<ShapeProps, 'hitBox' | 'onPress'>> & { layerIds: string[] };

export type MapHost = {
  library: Library;
  map: LibraryMap;
  /** Counts full loads of a style, which remove all shapes and pictures. 0 before the first. */
  builtStyles: number;
  pressableShapes: Set<PressableShape>;
};

export const MapHostContext = createContext<MapHost | undefined>(undefined);

/** For children of a `MapCanvas`, which renders them once the map exists. */
export const useMapHost = () => useContext(MapHostContext)!;

let loading: Promise<Library> | undefined;

/** The library is a large script of its own, loaded with the first map. */
export function loadLibrary() {
  loading ??= import('maplibre-gl').catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
}

/** Calls `onPress` of the shape at this point. Returns whether there is one. */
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
