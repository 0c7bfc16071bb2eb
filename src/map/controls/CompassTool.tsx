/*
 * Draws a round button with a compass face that turns against the map's heading, and switches the
 * camera between flat and tilted on a press. The tilt is kept in local state, which picks the
 * label, the icon and the next pitch; it isn't read back from the map.
 */
import { useContext, useState } from 'react';
import { useTranslation } from 'react-i18next';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import styled, { useTheme } from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { MapContext } from '@/state/contexts';
import { mapControlColor } from './MapButton';
import { Map2DIcon, Map3DIcon, MapCompass } from './mapIcons';

const TILT = 50;

type Props = {
  /** The map's heading in degrees. */
  rotateAnim: SharedValue<number>;
};

/** Points north. A press tilts the map, or makes it flat again. */
export function CompassTool({ rotateAnim }: Props) {
  const { t } = useTranslation();
  const { mapControlBoxShadow: boxShadow } = useTheme();
  const { cameraRef } = useContext(MapContext);
  const [pitch, setPitch] = useState(0);
  const isTilted = pitch > 0;
  // if east is at the top of the screen, north is on the left
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${-rotateAnim.value}deg` }] }));

  const tilt = () => {
    // Without a camera nothing moves, so the state must not change either, or the icon would show
    // a tilt that the map lacks.
    if (!cameraRef.current) return;
    // From 0 a press goes to 50, and the next one back to 0.
    const next = isTilted ? 0 : TILT;
    setPitch(next);
    cameraRef.current.move({ pitch: next, duration: 200 });
  };

  return (
    <Circle aria-label={t(isTilted ? 'map_flat' : 'map_tilted')} onPress={tilt} style={{ boxShadow }}>
      <Face style={turned}>
        <MapCompass />
      </Face>
      {isTilted ? <Map2DIcon /> : <Map3DIcon />}
    </Circle>
  );
}

const Circle = styled(Pressable)`
  position: absolute;
  right: 17px;
  bottom: 138px;
  width: 50px;
  height: 50px;
  align-items: center;
  justify-content: center;
  border-radius: 25px;
  background-color: ${mapControlColor};
`;

/**
 * Out of the layout flow, so the 2D or 3D icon shares the circle with the face and doesn't turn
 * with it.
 */
const Face = styled(Animated.View)`
  position: absolute;
`;
