import { Keyboard, type KeyboardEvent } from 'react-native';

/** Tells when the on-screen keyboard has finished appearing, with its upper edge in the window, or disappearing. */
export const onKeyboardToggle = (listener: (isVisible: boolean, top: number) => void) => {
  const tell = (isVisible: boolean) => (event: KeyboardEvent) =>
    listener(isVisible, event.endCoordinates.screenY);
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', tell(true)),
    Keyboard.addListener('keyboardDidHide', tell(false)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

export const keyboardHeight = () => Keyboard.metrics()?.height ?? 0;

/** For a button that a text field's keyboard shall outlast. */
export const keepsKeyboard = {};

/** For a text that can be pressed. */
export const reachedByKeyboard = {};
