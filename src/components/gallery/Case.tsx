import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { Caption3 } from '@/components/Typography';

/** One state of a component, under its name; `height` gives room to what fills its parent. */
export function Case({ name, height, children }: PropsWithChildren<{ name: string; height?: number }>) {
  return (
    <Box>
      <Name>{name}</Name>
      <Stage $height={height}>{children}</Stage>
    </Box>
  );
}

const Box = styled.View`
  margin-bottom: 16px;
`;

const Name = styled(Caption3)`
  margin-bottom: 4px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Stage = styled.View<{ $height?: number }>`
  ${({ $height }) => ($height ? `height: ${$height}px; overflow: hidden;` : '')}
`;
