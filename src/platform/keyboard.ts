import { Keyboard } from 'react-native';

/** Tells when the on-screen keyboard has finished appearing or disappearing. */
export const onKeyboardToggle = (listener: (isVisible: boolean) => void) => {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', () => listener(true)),
    Keyboard.addListener('keyboardDidHide', () => listener(false)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
};

/** For a button that a text field's keyboard shall outlast. */
export const keepsKeyboard = {};

/** For a text that can be pressed. */
export const reachedByKeyboard = {};
