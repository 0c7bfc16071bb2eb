import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';
import { HEADER_HEIGHT } from '@/hooks/useHidingHeader';

/** Lies over the top of a page; `useHidingHeader` moves it. */
export const HeaderLayer = styled(Animated.View)`
  position: absolute;
  z-index: 5;
  top: 0;
  width: 100%;
  height: ${HEADER_HEIGHT}px;
`;
