import styled from 'styled-components/native';

/** For the button that leads from the list to the map and back: over the content's lower edge. */
export const FloatingPlace = styled.View`
  position: absolute;
  z-index: 1;
  bottom: 10px;
  align-self: center;
  height: 48px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.active};
`;
