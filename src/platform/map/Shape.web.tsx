/*
 * Renders no elements: its effects put a source with layers on the host's map, fill it with data
 * and register the shape for presses. React runs them in this order, so the source exists before
 * `setData`. The first two run again when `builtStyles` grows, since a full style load has removed
 * the shape.
 */
import type { GeoJSONSource } from 'maplibre-gl';
import { useEffect } from 'react';
import { useEffectEvent } from '../useEffectEvent';
import { useMapHost } from './host.web';
import type { ShapeProps } from './types';

const nothing: GeoJSON.GeoJSON = { type: 'FeatureCollection', features: [] };
/**
 * One shared object, because a new default on each render would register the shape again each
 * time.
 */
const fingertip = { width: 44, height: 44 };

export function Shape({ id, data, layers, tolerance, hitBox = fingertip, onPress }: ShapeProps) {
  const { map, builtStyles, pressableShapes } = useMapHost();
  const press = useEffectEvent((features: GeoJSON.Feature[]) => onPress?.(features));
  const isPressable = !!onPress;

  useEffect(() => {
    if (!builtStyles) return;
    map.addSource(id, { type: 'geojson', data: nothing, tolerance });
    for (const layer of layers) map.addLayer({ ...layer, source: id });
    return () => {
      // Layers go first, since the map refuses to remove a source in use. A full style load may
      // have removed both already, hence the checks.
      for (const layer of layers) if (map.getLayer(layer.id)) map.removeLayer(layer.id);
      if (map.getSource(id)) map.removeSource(id);
    };
  }, [map, builtStyles, id, tolerance, layers]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other layers begin with an empty source
  useEffect(() => {
    if (builtStyles) map.getSource<GeoJSONSource>(id)?.setData(data);
  }, [map, builtStyles, id, tolerance, layers, data]);

  useEffect(() => {
    if (!isPressable) return;
    const shape = { layerIds: layers.map((layer) => layer.id), hitBox, onPress: press };
    pressableShapes.add(shape);
    return () => {
      pressableShapes.delete(shape);
    };
  }, [pressableShapes, layers, hitBox, isPressable]);

  return null;
}
