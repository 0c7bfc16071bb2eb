import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';
import { Column } from './Column';

type Props = PropsWithChildren<{
  minHeight?: number;
  /** What scrolls under it needs as much room at its end. */
  onHeight?: (height: number) => void;
}>;

/** The block at the bottom of paying screens: totals and the button. */
export function FixedFooterWrapper({ minHeight, onHeight, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { boxShadow } = useTheme();

  return (
    <Footer
      style={{ minHeight: minHeight || 192, paddingBottom: bottom, boxShadow }}
      onLayout={onHeight && (({ nativeEvent }) => onHeight(nativeEvent.layout.height))}
    >
      <Content>{children}</Content>
    </Footer>
  );
}

const Footer = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
  padding-top: 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Content = styled(Column)`
  padding: 0 16px;
`;
