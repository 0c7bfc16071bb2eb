import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';

/** The block at the bottom of paying screens: totals and the button. */
export function FixedFooterWrapper({ minHeight, children }: PropsWithChildren<{ minHeight?: number }>) {
  const { bottom } = useSafeAreaInsets();
  const { boxShadow } = useTheme();

  return (
    <Footer style={{ minHeight: minHeight || 192, paddingBottom: bottom, boxShadow }}>{children}</Footer>
  );
}

const Footer = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
  padding: 16px 16px 0;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
