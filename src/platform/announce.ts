import { AccessibilityInfo } from 'react-native';

/** Tells a screen reader what has changed without being in focus. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
