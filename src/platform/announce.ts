import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Makes screen readers say a text that isn't in focus. */
export function announce(text: string) {
  // queued: otherwise iPhones cut off this text, or the name of the element that has just got the focus
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/**
 * None on phones: the title is part of an alert, which is read out. The screen's heading comes once the failure is
 * gone.
 */
export const failureTitleRole = undefined;

/** For texts with the role "alert" or "status", which phones don't announce by themselves. */
export function useAnnouncement(words: string) {
  const screen = use(NavigationContext);

  useEffect(() => {
    if (!words) return;
    if (!screen || screen.isFocused()) return announce(words);
    // covered screens and tabs that aren't open yet announce it when they are shown
    const stop = screen.addListener('focus', () => {
      stop();
      announce(words);
    });
    return stop;
  }, [screen, words]);
}
