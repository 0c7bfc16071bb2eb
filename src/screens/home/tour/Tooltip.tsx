import styled from 'styled-components/native';

/** Where the kit's tooltip stands, across the whole screen. */
export const Tooltip = styled.View<{ $top: number }>`
  position: absolute;
  top: ${({ $top }) => $top}px;
  width: 100%;
`;

/** Ends above its target however long the text is. */
export const TooltipAbove = styled.View<{ $bottom: number }>`
  position: absolute;
  top: 0;
  width: 100%;
  height: ${({ $bottom }) => $bottom}px;
  justify-content: flex-end;
`;

export const Badge = styled.View`
  position: absolute;
  width: 48px;
  height: 48px;
  align-items: center;
  justify-content: center;
  border-radius: 24px;
`;
