import styled from 'styled-components/native';

/** Holds the button that switches between list and map, above the bottom of the content. */
export const FloatingPlace = styled.View`
  position: absolute;
  z-index: 1;
  bottom: 10px;
  align-self: center;
  height: 48px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.active};
`;
