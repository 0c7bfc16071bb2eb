/*
 * Draws a plus and a minus button in one white pill, which move the map's zoom by one level. The
 * zoom isn't kept here: a press asks the map view for the current value and then sends the camera
 * to the new one, so zooming by other means is taken into account.
 */
import { useContext } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { MapContext } from '@/state/contexts';
import { mapControlColor } from './MapButton';

export function ZoomControl() {
  const { t } = useTranslation();
  const { colors, mapControlBoxShadow: boxShadow } = useTheme();
  const { mapViewRef, cameraRef } = useContext(MapContext);

  const zoomBy = async (levels: number) => {
    // Undefined if there is no map view, and then the press does nothing. The check compares with
    // undefined because zoom 0 is a valid level: at 0, plus leads to 1.
    const zoom = await mapViewRef.current?.getZoom();
    if (zoom !== undefined) cameraRef.current?.move({ zoom: zoom + levels, duration: 300 });
  };

  return (
    <Pair style={{ boxShadow }}>
      <Half aria-label={t('zoom_in')} onPress={() => zoomBy(1)}>
        <Icon name="plus_2-1" size={20} color={colors.mapIconColor} />
      </Half>
      <Divider />
      <Half aria-label={t('zoom_out')} onPress={() => zoomBy(-1)}>
        <Icon name="minus_2-1" size={20} color={colors.mapIconColor} />
      </Half>
    </Pair>
  );
}

const Pair = styled.View`
  position: absolute;
  top: 124px;
  right: 17px;
  align-items: center;
  border-radius: 20px;
  background-color: ${mapControlColor};
`;

const Half = styled(Pressable)`
  width: 40px;
  height: 40px;
  align-items: center;
  justify-content: center;
`;

const Divider = styled.View`
  width: 16px;
  height: 1px;
  background-color: ${({ theme }) => theme.colors.notActiveBorder};
`;
