import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import styled from 'styled-components/native';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';

/**
 * For a screen that a press brings to the front with something else under the same finger: the second half of a double
 * press would choose an option that nobody has seen.
 */
export const ScreenPressGuard = ({ children }: PropsWithChildren) => (
  <Content>
    {children}
    {/* in the browser a navigator inside would let presses through to its screens, whatever stands round it */}
    {useDoublePressGuard(useIsFocused()) === 'none' && <View style={StyleSheet.absoluteFill} />}
  </Content>
);

const Content = styled.View`
  flex: 1;
`;
