import { AccessibilityInfo, type View } from 'react-native';
import { announce } from './announce';

/** For a control whose error, or else a hint, stands below it under this id: whoever comes to the control hears it. */
export const describedBy = (_id: string, error?: string, hint?: string) => ({
  accessibilityHint: error || hint,
});

/** Leads whoever hears the app, or uses the keyboard, to the first thing of a part of the screen. */
export function focusFirstControl(part: View | null | undefined) {
  if (part) AccessibilityInfo.sendAccessibilityEvent(part, 'focus');
}

/** Leads to what is wrong in a part of a form; the part itself has scrolled into sight. */
export function focusInvalidField(part: View | null | undefined, reason?: string) {
  focusFirstControl(part);
  if (part && reason) announce(reason);
}
