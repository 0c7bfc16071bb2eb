import type { GestureResponderEvent } from 'react-native';
import { SERIES_MS } from './pressTime';

export type Press = { x: number; y: number };

/** Pixels between two presses of a double press, at most. */
export const REACH = 40;

/** Milliseconds. What opens later wasn't opened by the press. */
const MAX_EFFECT_DELAY = 1000;

let last: Press & { at: number } = { x: 0, y: 0, at: 0 };
let previous = last;

export const isNear = (one: Press, other: Press) =>
  Math.abs(one.x - other.x) < REACH && Math.abs(one.y - other.y) < REACH;

type PressEvent = Pick<Partial<GestureResponderEvent>, 'nativeEvent'>;

/** Window coordinates. */
export const placeOf = ({ nativeEvent }: PressEvent): Press => ({
  x: nativeEvent?.pageX ?? 0,
  y: nativeEvent?.pageY ?? 0,
});

export const notePress = (event: PressEvent) => {
  previous = last;
  last = { ...placeOf(event), at: Date.now() };
};

/** The press that has just opened something, if it was one. Presses by the keyboard have no place, and don't count. */
export const recentPress = (maxAge = MAX_EFFECT_DELAY): Press | undefined =>
  Date.now() - last.at < maxAge && (last.x || last.y) ? last : undefined;

/**
 * Whether the latest press is the second one of a double press. For a button at a place where the previous screen has a
 * button too.
 */
export const isSecondOfDoublePress = () => last.at - previous.at < SERIES_MS && isNear(last, previous);
