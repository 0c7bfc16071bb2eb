import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isOn = false;
const listeners = new Set<() => void>();

const tell = (isOnNow: boolean) => {
  isOn = isOnNow;
  for (const listener of listeners) listener();
};
AccessibilityInfo.addEventListener('screenReaderChanged', tell);
AccessibilityInfo.isScreenReaderEnabled().then(tell, () => {});

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Phones' screen readers pass over what can't be seen, and take all drags for themselves. */
export const useScreenReader = () => useSyncExternalStore(subscribe, () => isOn);
