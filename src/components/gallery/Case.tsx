import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { Caption3 } from '@/components/text/Typography';

type Props = PropsWithChildren<{
  name: string;
  /** For components that fill their parent. */
  height?: number;
  /** For components that are as wide as the screen. */
  isWide?: boolean;
}>;

/** Shows a component in one state, with the state's name. */
export function Case({ name, height, isWide = false, children }: Props) {
  return (
    <Box>
      <Name>{name}</Name>
      <Stage $height={height} $isWide={isWide}>
        {children}
      </Stage>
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

const Stage = styled.View<{ $height?: number; $isWide: boolean }>`
  margin: 0 ${({ $isWide }) => ($isWide ? -16 : 0)}px;
  ${({ $height }) => ($height ? `height: ${$height}px; overflow: hidden;` : '')}
`;
