import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useRef } from 'react';
import { AccessibilityInfo, type Text } from 'react-native';
import { ScreenHeading } from '@/platform/screenHeading';

/** Milliseconds until a new screen is open and the screen reader has set its own focus. */
const ARRIVAL = 700;

/** Moves a screen reader to the heading of a new screen. By itself it begins with the back button, or with nothing. */
export function ScreenFocus({ children }: { children: ReactNode }) {
  const heading = useRef<Text>(null);
  // only once: on a return to the screen, the system restores the focus
  const progress = useRef<'coming' | 'here' | 'told'>('coming');

  const tell = useCallback(() => {
    if (progress.current !== 'here' || !heading.current) return;
    progress.current = 'told';
    AccessibilityInfo.sendAccessibilityEvent(heading.current, 'focus');
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (progress.current !== 'coming') return;
      const timer = setTimeout(() => {
        progress.current = 'here';
        tell();
      }, ARRIVAL);
      return () => clearTimeout(timer);
    }, [tell]),
  );

  const meet = useCallback(
    (met: Text) => {
      heading.current ??= met;
      tell();
    },
    [tell],
  );

  return <ScreenHeading value={meet}>{children}</ScreenHeading>;
}
