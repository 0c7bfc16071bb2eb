import { type RefObject, useEffect, useEffectEvent } from 'react';
import { BackHandler, type View } from 'react-native';

/** For a window that the system doesn't know as one: its back button closes it. */
export function useModalWindow(_window: RefObject<View | null>, isOpen: boolean, close: () => void) {
  const onBack = useEffectEvent(() => {
    close();
    return true;
  });

  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => onBack());
    return () => subscription.remove();
  }, [isOpen]);
}
