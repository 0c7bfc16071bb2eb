/*
 * Lays the logo on a translucent plate in the map's top right corner, where touches pass through
 * it to the map.
 */
import styled from 'styled-components/native';
import { Logo } from '@/illustrations/Logo';

export const MapLogo = () => (
  <Plate>
    <Logo />
  </Plate>
);

const Plate = styled.View`
  position: absolute;
  top: 16px;
  right: 17px;
  width: 75px;
  height: 28px;
  align-items: center;
  justify-content: center;
  overflow: hidden;
  border-radius: 8px;
  background-color: rgba(255, 255, 255, 0.8);
  pointer-events: none;
`;
