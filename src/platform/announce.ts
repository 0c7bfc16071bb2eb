import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Tells a screen reader what has changed without being in focus. */
export function announce(text: string) {
  // an iPhone would break off the name of what has just taken the focus, or this
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/**
 * Of a failure's title, which stands in an alert: a phone reads that out, and saves its one way to a screen's heading for
 * what comes after the failure.
 */
export const failureTitleRole = undefined;

/** For a text with the role "alert" or "status", which phones don't read out by themselves. */
export function useAnnouncement(words: string) {
  const screen = use(NavigationContext);

  useEffect(() => {
    if (!words) return;
    if (!screen || screen.isFocused()) return announce(words);
    // tabs are drawn before anybody opens them, and screens below go on: they wait until somebody is there
    const stop = screen.addListener('focus', () => {
      stop();
      announce(words);
    });
    return stop;
  }, [screen, words]);
}
