/*
 * Draws a round button that offers the other of two map views. The current view comes in as a
 * prop, and a press only reports the target, so the picture and label change once the caller
 * passes the new value back.
 */
import { useTranslation } from 'react-i18next';
import { Image } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import type { MapViewType } from '../MapView';
import { mapControlColor } from './MapButton';

type Props = { mapViewType: MapViewType; setMapViewType: (type: MapViewType) => void };

/**
 * The keys are the `MapViewType` values themselves, so `satelite` must keep this spelling to
 * match.
 */
const pictures = {
  map: require('../pictures/view-type-map.png'),
  satelite: require('../pictures/view-type-satellite.png'),
};

/** Shows a picture of the view that it switches to. */
export function ViewSwitchControl({ mapViewType, setMapViewType }: Props) {
  const { t } = useTranslation();
  const { mapControlBoxShadow: boxShadow } = useTheme();
  const target = mapViewType === 'map' ? 'satelite' : 'map';

  return (
    <Circle
      aria-label={t(target === 'map' ? 'map_streets' : 'map_satellite')}
      onPress={() => setMapViewType(target)}
      style={{ boxShadow }}
    >
      <Image source={pictures[target]} style={{ width: 48, height: 48, borderRadius: 24 }} />
    </Circle>
  );
}

/**
 * The 48 px picture and a 3 px border on both sides make up the 54 px.
 */
const Circle = styled(Pressable)`
  position: absolute;
  right: 14px;
  bottom: 65px;
  width: 54px;
  height: 54px;
  border: 3px solid ${mapControlColor};
  border-radius: 27px;
`;
