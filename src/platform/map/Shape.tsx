/*
 * Draws GeoJSON as a native source with its layers as children. The pressable area is centred on
 * the touch, so each side gets half of `hitBox`: 44 by 44 becomes 22 in each direction.
 */
import { GeoJSONSource, Layer } from '@maplibre/maplibre-react-native';
import type { ShapeProps } from './types';

/** GeoJSON on the map. */
export const Shape = ({ id, data, layers, tolerance, hitBox, onPress }: ShapeProps) => (
  <GeoJSONSource
    id={id}
    data={data}
    tolerance={tolerance}
    hitbox={
      hitBox && {
        top: hitBox.height / 2,
        bottom: hitBox.height / 2,
        left: hitBox.width / 2,
        right: hitBox.width / 2,
      }
    }
    onPress={
      onPress &&
      ((event) => {
        // otherwise the map reports a press too
        event.stopPropagation();
        onPress(event.nativeEvent.features);
      })
    }
  >
    {layers.map((layer) => (
      <Layer key={layer.id} {...layer} />
    ))}
  </GeoJSONSource>
);
