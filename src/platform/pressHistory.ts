import type { GestureResponderEvent } from 'react-native';
import { SERIES_MS } from './pressTime';

export type Press = { x: number; y: number };

/** How far from the first half of a double press the second one may land. */
export const REACH = 40;

/** Milliseconds after which what comes up can't be the work of a press any more. */
const EFFECT = 1000;

let last: Press & { at: number } = { x: 0, y: 0, at: 0 };
let previous = last;

export const isNear = (one: Press, other: Press) =>
  Math.abs(one.x - other.x) < REACH && Math.abs(one.y - other.y) < REACH;

type PressEvent = Pick<Partial<GestureResponderEvent>, 'nativeEvent'>;

/** In the window. */
export const placeOf = ({ nativeEvent }: PressEvent): Press => ({
  x: nativeEvent?.pageX ?? 0,
  y: nativeEvent?.pageY ?? 0,
});

export const notePress = (event: PressEvent) => {
  previous = last;
  last = { ...placeOf(event), at: Date.now() };
};

/** Where in the window the press was that has just opened something; a keyboard's has no place. */
export const recentPress = (effect = EFFECT): Press | undefined =>
  Date.now() - last.at < effect && (last.x || last.y) ? last : undefined;

/** For a button that lies beside one of another screen: whether the press just noted is the second half of a double one. */
export const isSecondOfDoublePress = () => last.at - previous.at < SERIES_MS && isNear(last, previous);
