import { useLayoutEffect } from 'react';
import { shieldLastPress } from './pressShield';

/** For every window of the app. The shield outlasts the window, which may be unmounted as soon as it is closed. */
export const useShieldOnClose = (isOpen: boolean) =>
  useLayoutEffect(() => (isOpen ? shieldLastPress : undefined), [isOpen]);
