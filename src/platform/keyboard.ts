import { Keyboard, type KeyboardEvent } from 'react-native';
import { OS } from './os';

/**
 * Calls the listener when the on-screen keyboard has opened, with the position of its upper edge, or has closed. With
 * `early` iPhones call it when the keyboard begins to move; Android can't.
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

/** For when the typed text has been saved. */
export const closeKeyboard = () => Keyboard.dismiss();

/** Whether a keyboard has moved the focus there. On phones nothing else moves it to a button. */
export const isKeyboardFocus = (_event: object) => true;

/** Props for a button that must not close the on-screen keyboard. */
export const keepKeyboardOpen = {};

/** Props for a text field that keeps the focus when Enter is pressed. On phones Enter closes the keyboard. */
export const keepFocusOnEnter = {};

/** Props for a text that can be pressed. */
export const pressableByKeyboard = {};

type Move = (step: 1 | -1) => void;

/** Props for a slider. */
export const moveByArrowKeys = (_move: Move) => ({});

/** Props for a button that can be moved among others. */
export const moveSideways = (_move: Move) => ({});
