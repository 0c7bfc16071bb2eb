import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import styled from 'styled-components/native';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';

type Props = PropsWithChildren<{
  /** Whoever comes back goes on at once, as from one advert of a list to the next. */
  isReadyOnReturn?: boolean;
}>;

/**
 * For a screen that a press brings to the front with something else under the same finger: the second half of a double
 * press would choose an option that nobody has seen.
 */
export function ScreenPressGuard({ isReadyOnReturn = false, children }: Props) {
  const isFocused = useIsFocused();
  const pointerEvents = useDoublePressGuard(isReadyOnReturn || isFocused);

  return (
    <Content>
      {children}
      {/* in the browser a navigator inside would let presses through to its screens, whatever stands round it */}
      {pointerEvents === 'none' && <View testID="press-guard" style={StyleSheet.absoluteFill} />}
    </Content>
  );
}

const Content = styled.View`
  flex: 1;
`;
