import type { ReactNode } from 'react';
import styled from 'styled-components/native';

/** A tooltip below its target. On low screens it moves up until all of it is visible. */
export const Tooltip = ({ top, children }: { top: number; children: ReactNode }) => (
  <Layer pointerEvents="box-none">
    <Space $height={top} pointerEvents="none" />
    {children}
  </Layer>
);

const Layer = styled.View`
  position: absolute;
  top: 0;
  bottom: 8px;
  width: 100%;
`;

const Space = styled.View<{ $height: number }>`
  flex-shrink: 1;
  height: ${({ $height }) => $height}px;
`;

/** A tooltip above its target, whatever its height. */
export const TooltipAbove = styled.View.attrs({ pointerEvents: 'box-none' })<{ $bottom: number }>`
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
