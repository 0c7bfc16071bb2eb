/*
 * Draws a header's children over the top of a page, with the background as a separate animated
 * view. The hook's two styles thus act on different parts: `style` on the whole layer,
 * `backgroundStyle` on the background alone, which can vanish while the children stay. The layer
 * itself lets presses through to the page, its children do not.
 */
import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import styled, { useTheme } from 'styled-components/native';
import { HEADER_HEIGHT, type useHidingHeader } from '@/hooks/useHidingHeader';

type Props = ReturnType<typeof useHidingHeader>['header'] & { children: ReactNode };

/** A header over the top of a page. Pass the props from `useHidingHeader`, which hides it on scroll. */
export function HeaderLayer({ style, backgroundStyle, onFocus, children }: Props) {
  const { shadow } = useTheme();

  return (
    <Layer style={style} onFocus={onFocus} pointerEvents="box-none">
      <Background style={[{ boxShadow: shadow.shadow4px }, backgroundStyle]} />
      {children}
    </Layer>
  );
}

const Layer = styled(Animated.View)`
  position: absolute;
  z-index: 5;
  top: 0;
  width: 100%;
  height: ${HEADER_HEIGHT}px;
`;

const Background = styled(Animated.View)`
  position: absolute;
  width: 100%;
  height: 100%;
  border-bottom-left-radius: ${({ theme }) => theme.borderRadius}px;
  border-bottom-right-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.background2};
`;
