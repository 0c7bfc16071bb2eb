import { Keyboard, type KeyboardEvent } from 'react-native';
import { OS } from './os';

/**
 * Tells when the on-screen keyboard has finished appearing, with its upper edge in the window, or disappearing. With
 * `early` iPhones tell as it begins to; Android knows only the end.
 */
export const onKeyboardToggle = (listener: (isVisible: boolean, top: number) => void, early = false) => {
  const moment = early && OS === 'ios' ? 'Will' : 'Did';
  const tell = (isVisible: boolean) => (event: KeyboardEvent) =>
    listener(isVisible, event.endCoordinates.screenY);
  const subscriptions = [
    Keyboard.addListener(`keyboard${moment}Show`, tell(true)),
    Keyboard.addListener(`keyboard${moment}Hide`, tell(false)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

export const keyboardHeight = () => Keyboard.metrics()?.height ?? 0;

/** After what was typed has been saved. */
export const closeKeyboard = () => Keyboard.dismiss();

/** Whether somebody has come there by a keyboard: on phones nothing else moves the focus to a button. */
export const isKeyboardFocus = (_event: object) => true;

/** For a button that a text field's keyboard shall outlast. */
export const keepKeyboardOpen = {};

/** For a text field that Enter doesn't lead away from; a phone's key for that closes the keyboard. */
export const keepFocusOnEnter = {};

/** For a text that can be pressed. */
export const pressableByKeyboard = {};

type Move = (step: 1 | -1) => void;

/** For a slider. */
export const moveByArrowKeys = (_move: Move) => ({});

/** For a button that has a place among others. */
export const moveSideways = (_move: Move) => ({});
