import type { AccessibilityActionEvent } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { moveByArrowKeys } from '@/platform/keyboard';
import { boosterAuctionValues } from './boosterForm';

type Props = {
  /** In days. */
  value: number;
  /** The value as text. */
  text: string;
  label: string;
  onChange: (value: number) => void;
  width: number;
};

const MARKER = 24;
const SHADOW = '0 1px 4px rgba(0, 0, 0, 0.3)';
const steps = [{ name: 'increment' }, { name: 'decrement' }];

/** A slider with a fixed stop for each period. */
export function Picker({ value, text, label, onChange, width }: Props) {
  const cell = width / boosterAuctionValues.length;
  const index = boosterAuctionValues.indexOf(value);

  const choose = (position: number) => {
    const chosen = boosterAuctionValues[position];
    if (chosen !== undefined && chosen !== value) onChange(chosen);
  };
  const move = (step: 1 | -1) => choose(index + step);

  const gesture = Gesture.Pan()
    .runOnJS(true)
    // a vertical drag scrolls the page
    .activeOffsetX([-8, 8])
    .failOffsetY([-12, 12])
    .onUpdate(({ x }) => choose(Math.floor(x / cell)));

  const markerStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming((index + 0.5) * cell - MARKER / 2, { duration: 120 }) }],
  }));

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Slider
        accessible
        role="slider"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={boosterAuctionValues.length - 1}
        aria-valuenow={index}
        aria-valuetext={text}
        accessibilityActions={steps}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
          move(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        {...moveByArrowKeys(move)}
        style={{ width }}
      >
        <Track style={{ marginHorizontal: cell / 2 }} />
        <Marker style={[{ boxShadow: SHADOW }, markerStyle]} />
        <Ticks>
          {boosterAuctionValues.map((days, position) => (
            <Cell
              key={days}
              accessible={false}
              onPress={() => choose(position)}
              testID={`${UniqTestIdEnum.BOOSTER.RANGE_PICKER}_${days}`}
            >
              <Tick $isChosen={days === value} />
            </Cell>
          ))}
        </Ticks>
      </Slider>
    </GestureDetector>
  );
}

const Slider = styled.View`
  padding-top: 10px;
`;

const Track = styled.View`
  height: 4px;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.background4};
`;

const Marker = styled(Animated.View)`
  position: absolute;
  top: 0;
  left: 0;
  width: ${MARKER}px;
  height: ${MARKER}px;
  border-radius: ${MARKER / 2}px;
  background-color: #fff;
`;

const Ticks = styled.View`
  flex-direction: row;
`;

const Cell = styled(Pressable)`
  flex: 1;
  align-items: center;
  height: 44px;
  padding-top: 14px;
`;

const Tick = styled.View<{ $isChosen: boolean }>`
  width: 2px;
  height: ${({ $isChosen }) => ($isChosen ? 16 : 12)}px;
  background-color: ${({ theme, $isChosen }) => ($isChosen ? theme.colors.blue : theme.colors.labelColor3)};
`;
