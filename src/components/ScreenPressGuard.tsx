import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';

/**
 * For a screen that a press brings to the front with something else under the same finger: the second half of a double
 * press would choose an option that nobody has seen.
 */
export const ScreenPressGuard = ({ children }: PropsWithChildren) => (
  <Content pointerEvents={useDoublePressGuard(useIsFocused())}>{children}</Content>
);

const Content = styled.View`
  flex: 1;
`;
