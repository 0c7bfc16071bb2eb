import Animated, { ZoomIn } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { Caption2 } from '../text/Typography';

/** The red counter on the icon of a tab or a menu row. */
export function BadgeComponent({ counter = 0, bottom = false }: { counter?: number; bottom?: boolean }) {
  if (!counter) return null;

  return (
    <Circle entering={ZoomIn} $right={bottom ? 35 : 5}>
      <Count weight="bold">{Math.min(counter, 99)}</Count>
    </Circle>
  );
}

const Circle = styled(Animated.View)<{ $right: number }>`
  position: absolute;
  top: -7px;
  right: ${({ $right }) => $right}px;
  width: 20px;
  height: 20px;
  padding: 2px;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.red};
`;

const Count = styled(Caption2)`
  text-align: center;
  line-height: 17px;
  color: ${({ theme }) => theme.colors.white};
`;
