import { Pressable, type PressableProps, View, type ViewStyle } from 'react-native';
import { clickOn, moveInGroup } from './keyboard.web';

/** Milliseconds. As on phones, even a short touch is shown as pressed for as long. */
const SHORTEST_PRESS = 130;

const pressOnSpace = clickOn(' ');
const pressOnBoth = clickOn('Enter', ' ');

/**
 * By role: handlers for keys that the web renderer ignores. It handles both keys for buttons, none for links, else
 * Enter.
 */
const missingKeys: { [role: string]: ((event: KeyboardEvent) => void) | undefined } = {
  button: undefined,
  link: pressOnBoth,
  radio: pressOrMove,
  tab: pressOrMove,
};
const missingKeysOf = (role: PressableProps['role']) =>
  role && role in missingKeys ? missingKeys[role] : pressOnSpace;

function pressOrMove(event: KeyboardEvent) {
  pressOnSpace(event);
  moveInGroup(event);
}

// otherwise a long press selects the text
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

type Props = PressableProps & { onKeyDown?: (event: KeyboardEvent) => void };

/** The web renderer's `Pressable` ignores `hitSlop` and some keys. */
export function SystemPressable({ hitSlop, style, unstable_pressDelay, children, ...props }: Props) {
  const browserProps = {
    delayPressIn: unstable_pressDelay,
    delayPressOut: SHORTEST_PRESS,
    onKeyDown: missingKeysOf(props.role) ?? props.onKeyDown,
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
