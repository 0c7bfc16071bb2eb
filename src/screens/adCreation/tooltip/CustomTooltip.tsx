import { type ReactNode, useEffect } from 'react';
import { type DimensionValue, Keyboard, type ViewStyle } from 'react-native';
import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { TooltipTriangle } from './TooltipTriangle';
import { type TooltipRules, useTooltip } from './useTooltip';

type Side = 'top' | 'bottom' | 'right' | 'left';

type Props = TooltipRules & {
  type: 'primary' | 'success';
  /** The side of the bubble with the arrow. */
  arrowPosition: Side;
  tooltipWidth: DimensionValue;
  /** Part of the test identifier. */
  text: string;
  children: ReactNode;
};

// the arrow points up by default, and is centred on its side of the bubble
const arrowStyles: Record<Side, ViewStyle> = {
  top: { top: -9.8 },
  bottom: { bottom: -9.8, transform: [{ rotate: '180deg' }] },
  right: { right: -21, transform: [{ rotate: '90deg' }] },
  left: { left: -21, transform: [{ rotate: '270deg' }] },
};

const entering = FadeInDown.delay(450).duration(200).springify().mass(0.65);
const exiting = FadeOutUp.duration(200);

/** A tooltip that is shown only a few times. */
export function CustomTooltip({ type, arrowPosition, tooltipWidth, text, children, ...rules }: Props) {
  const { visibility, hideTooltip } = useTooltip(rules);
  const onKeyboard = useEffectEvent(hideTooltip);

  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardWillShow', onKeyboard);
    return () => subscription.remove();
  }, []);

  if (!visibility) return null;
  return (
    <Animated.View entering={entering} exiting={exiting} testID={`custom-tooltip-${text}`}>
      <Bubble pressedOpacity={0.9} onPress={hideTooltip}>
        <Arrow style={arrowStyles[arrowPosition]}>
          <TooltipTriangle />
        </Arrow>
        <Body $isPrimary={type === 'primary'} style={{ width: tooltipWidth }}>
          {children}
        </Body>
      </Bubble>
    </Animated.View>
  );
}

const Bubble = styled(Pressable)`
  align-items: center;
  justify-content: center;
`;

const Arrow = styled.View`
  position: absolute;
`;

const Body = styled.View<{ $isPrimary: boolean }>`
  padding: 16px;
  border-radius: 12px;
  background-color: ${({ theme, $isPrimary }) => ($isPrimary ? theme.colors.pressableLight : theme.colors.green)};
`;
