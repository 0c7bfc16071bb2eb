import { type RefObject, useEffect } from 'react';
import { BackHandler, type View } from 'react-native';
import { useEffectEvent } from './useEffectEvent';

export type ModalWindow = {
  window: RefObject<View | null>;
  isOpen: boolean;
  /** The content behind the window can't be used. */
  isBlocking: boolean;
  close: () => void;
};

/** For windows that are plain views, such as sheets: the system's back button closes them. */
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
