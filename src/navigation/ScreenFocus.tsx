import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useRef } from 'react';
import { AccessibilityInfo, type Text } from 'react-native';
import { ScreenHeading } from '@/platform/screenHeading';

/** Milliseconds after which a new screen stands, and the screen reader has chosen what it would begin with. */
const ARRIVAL = 700;

/** Screen readers begin with the way back, or with nothing: here with what says where somebody has come. */
export function ScreenFocus({ children }: { children: ReactNode }) {
  const heading = useRef<Text>(null);
  // a screen that somebody comes back to goes on from where they were, as the system has it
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
