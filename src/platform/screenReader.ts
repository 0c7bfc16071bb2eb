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

/** Whether a screen reader is on. Phones' ones skip content that isn't visible, and use all drags themselves. */
export const useScreenReader = () => useSyncExternalStore(subscribe, () => isOn);

/** Props for a page counter by which screen readers turn the pages, since their users can't drag them. */
export const turnByScreenReader = (turn: (step: 1 | -1) => void, label: string, page: string): ViewProps => ({
  accessible: true,
  role: 'slider',
  'aria-label': label,
  'aria-valuetext': page,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    turn(nativeEvent.actionName === 'increment' ? 1 : -1),
});
