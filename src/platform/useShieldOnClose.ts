import { useLayoutEffect } from 'react';
import { shieldLastPress } from './pressShield';

/**
 * For every window of the app: shields the content behind it from a double press. Also works if the window is
 * unmounted.
 */
export const useShieldOnClose = (isOpen: boolean) =>
  useLayoutEffect(() => (isOpen ? shieldLastPress : undefined), [isOpen]);
