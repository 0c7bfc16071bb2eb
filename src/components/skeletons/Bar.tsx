import styled from 'styled-components/native';

export const Bar = styled.View<{ $width: `${number}%`; $height?: number; $top?: number }>`
  width: ${({ $width }) => $width};
  height: ${({ $height = 12 }) => $height}px;
  margin-top: ${({ $top = 0 }) => $top}px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill2};
`;
