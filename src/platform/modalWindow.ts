import { type RefObject, useEffect } from 'react';
import { BackHandler, type View } from 'react-native';
import { useEffectEvent } from './useEffectEvent';

export type ModalWindow = {
  window: RefObject<View | null>;
  isOpen: boolean;
  /** What lies behind can't be used meanwhile. */
  isBlocking: boolean;
  close: () => void;
};

/** For a window that the system doesn't know as one: its back button closes it. */
export function useModalWindow({ isOpen, close }: ModalWindow) {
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
