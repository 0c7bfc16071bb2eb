/*
 * Draws a small white disc with a spinner at the top centre of the map. It holds no state, so it
 * shows for as long as the parent renders it.
 */
import styled, { useTheme } from 'styled-components/native';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { mapControlColor } from './MapButton';

/** Shows that an empty map is still loading. */
export function MapLoader() {
  const { colors, mapControlBoxShadow: boxShadow } = useTheme();

  return (
    <Circle style={{ boxShadow }}>
      <LoadingIndicator size="small" color={colors.mapIconColor} />
    </Circle>
  );
}

/**
 * Without `pointer-events: none` the disc would take the touches meant for the map under it.
 */
const Circle = styled.View`
  position: absolute;
  top: 16px;
  align-self: center;
  width: 40px;
  height: 40px;
  align-items: center;
  border-radius: 20px;
  background-color: ${mapControlColor};
  pointer-events: none;
`;
