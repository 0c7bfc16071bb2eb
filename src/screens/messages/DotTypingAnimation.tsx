/*
 * Animates three dots after a translated word. One shared phase grows with each frame, and each
 * dot derives its size from the sine of that phase less its own delay, so the pulse runs from left
 * to right. The animation works on shared values and needs no React render per frame.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated';
import styled from 'styled-components/native';
import { Subtitle1 } from '@/components/text/Typography';

type Props = {
  dotColor?: string;
  dotRadius?: number;
  dotAmplitude?: number;
  dotMargin?: number;
  dotX?: number;
  dotY?: number;
  /** Radians per frame. */
  dotSpeed?: number;
  dotStyles?: StyleProp<ViewStyle>;
  show?: boolean;
};

/** The word "writing" and three pulsing dots. */
export function DotTypingAnimation({ show = true, ...props }: Props) {
  // Hiding unmounts the dots, which also ends their frame callback.
  return show ? <Dots {...props} /> : null;
}

/**
 * Places relative to the middle dot; adding 1 turns them into delays of 0, 1 and 2.
 */
const DOTS = [-1, 0, 1];

function Dots({
  dotColor = 'black',
  dotRadius = 1.5,
  dotAmplitude = 2,
  dotMargin = 3,
  dotX = 12,
  dotY = 6,
  dotSpeed = 0.2,
  dotStyles,
}: Omit<Props, 'show'>) {
  const { t } = useTranslation();
  const phase = useSharedValue(0);
  // A full pulse takes 2π / dotSpeed frames: about 31 at 0.2, or half a second at 60 frames per
  // second.
  useFrameCallback(() => {
    phase.value += dotSpeed;
  });

  return (
    <Row>
      <Word>{t('writing')}</Word>
      <Box>
        {DOTS.map((place) => (
          <Dot
            key={place}
            phase={phase}
            delay={place + 1}
            radius={dotRadius}
            amplitude={dotAmplitude}
            x={dotX + place * (dotRadius + dotMargin)}
            y={dotY}
            style={[{ borderColor: dotColor }, dotStyles]}
          />
        ))}
      </Box>
    </Row>
  );
}

type DotProps = {
  phase: SharedValue<number>;
  /** Radians behind the first dot. */
  delay: number;
  radius: number;
  amplitude: number;
  x: number;
  y: number;
  style: StyleProp<ViewStyle>;
};

function Dot({ phase, delay, radius, amplitude, x, y, style }: DotProps) {
  // Moving left and top along with the radius keeps the centre still. With radius 2, amplitude 1
  // and x 20, the dot is 2 to 6 wide and its left edge moves between 19 and 17.
  const size = useAnimatedStyle(() => {
    const currentRadius = radius + amplitude * Math.sin(phase.value - delay);
    return {
      left: x - currentRadius,
      top: y - currentRadius,
      width: 2 * currentRadius,
      height: 2 * currentRadius,
    };
  });

  // The animated size comes last, so it overrides any size in dotStyles.
  return <Circle style={[style, size]} />;
}

const Row = styled.View`
  flex-direction: row;
`;

const Word = styled(Subtitle1)`
  color: #3b75ff;
`;

/**
 * The dots are positioned absolutely and take up no room, so the box needs a width of its own.
 */
const Box = styled.View`
  top: 2px;
  width: 35px;
`;

const Circle = styled(Animated.View)`
  position: absolute;
  border-width: 1.5px;
  border-radius: 10px;
`;
