import { Pressable, type PressableProps, View, type ViewStyle } from 'react-native';
import { clickOn } from './keyboard.web';

/** Milliseconds. Phones keep a press in sight for as long, however short the touch was. */
const SHORTEST_PRESS = 130;

const pressOnSpace = clickOn(' ');

// a finger that rests would select the texts instead
const unselectable = { userSelect: 'none' } as ViewStyle;

const touchArea = (slop: NonNullable<PressableProps['hitSlop']>) => {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof slop === 'number' ? { top: slop, bottom: slop, left: slop, right: slop } : slop;
  return { position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right } as const;
};

/** The web renderer's own one knows no touch area beyond its edges, and lets Space press buttons only. */
export function SystemPressable({ hitSlop, style, children, ...props }: PressableProps) {
  const isPressedBySpace = props.role === 'button' || props.role === 'link';
  const browserProps = {
    delayPressOut: SHORTEST_PRESS,
    onKeyDown: isPressedBySpace ? undefined : pressOnSpace,
  };

  return (
    <Pressable
      {...props}
      {...browserProps}
      style={(state) => [unselectable, typeof style === 'function' ? style(state) : style]}
    >
      {(state) => (
        <>
          {!!hitSlop && !props.disabled && <View style={touchArea(hitSlop)} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}
