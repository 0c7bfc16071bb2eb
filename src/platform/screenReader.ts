import { useSyncExternalStore } from 'react';
import { type AccessibilityActionEvent, AccessibilityInfo, type ViewProps } from 'react-native';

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

/** Lets a screen reader turn pages by their counter, where everyone else drags them. */
export const turnByScreenReader = (turn: (step: 1 | -1) => void, label: string, page: string): ViewProps => ({
  accessible: true,
  role: 'slider',
  'aria-label': label,
  'aria-valuetext': page,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    turn(nativeEvent.actionName === 'increment' ? 1 : -1),
});
