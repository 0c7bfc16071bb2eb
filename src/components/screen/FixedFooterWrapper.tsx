import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';
import { Column } from './Column';

type Props = PropsWithChildren<{
  minHeight?: number;
  /** Reports the footer's height: leave as much space at the end of the scrolled content. */
  onHeight?: (height: number) => void;
}>;

/** The footer of payment screens, with the total and the button. */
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
