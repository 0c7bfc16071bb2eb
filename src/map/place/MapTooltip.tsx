/*
 * Pins a blue bubble with an address to a place on the map, above a small tip that points down at
 * it. The bubble grows with its text up to a limit taken from the screen's width.
 */
import styled, { useTheme } from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { Pin } from '@/platform/map/Pin';
import type { Position } from '@/platform/map/types';
import { BUTTONS_WIDTH } from '../controls/MapButton';
import { MapMarkerBottom } from '../controls/mapIcons';

type Props = { coordinates: Position; text: string };

// keeps the place itself visible
const anchor = { x: 0.48, y: 1.4 };

export function MapTooltip({ coordinates, text }: Props) {
  const { shadow } = useTheme();
  const { width } = useDimensionScreen();

  return (
    <Pin position={coordinates} anchor={anchor}>
      <Column style={{ maxWidth: width - 2 * BUTTONS_WIDTH }}>
        <Bubble style={{ boxShadow: shadow.shadow4px }}>
          <Address>{text}</Address>
        </Bubble>
        <MapMarkerBottom />
      </Column>
    </Pin>
  );
}

const Column = styled.View`
  align-items: center;
  gap: 10px;
`;

const Bubble = styled.View`
  padding: 8px 12px;
  border-radius: ${({ theme }) => theme.borderRadius16}px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

const Address = styled(Body2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.textButtonPrimary};
`;
