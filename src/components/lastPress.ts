import type { GestureResponderEvent } from 'react-native';

type Press = { x: number; y: number };

/** Milliseconds after which what comes up can't be the work of a press any more. */
const EFFECT = 1000;

let last: Press & { at: number } = { x: 0, y: 0, at: 0 };

export const notePress = ({ nativeEvent }: Pick<Partial<GestureResponderEvent>, 'nativeEvent'>) => {
  last = { x: nativeEvent?.pageX ?? 0, y: nativeEvent?.pageY ?? 0, at: Date.now() };
};

/** Where in the window the press was that has just opened something; a keyboard's has no place. */
export const recentPress = (): Press | undefined =>
  Date.now() - last.at < EFFECT && (last.x || last.y) ? last : undefined;
