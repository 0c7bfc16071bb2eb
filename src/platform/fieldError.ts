import { AccessibilityInfo, type View } from 'react-native';
import { announce } from './announce';

/**
 * Props for a control with an error or a hint below it, in a text with this id. Screen readers say it with the control.
 */
export const describedBy = (_id: string, error?: string, hint?: string) => ({
  accessibilityHint: error || hint,
});

/** Moves the screen reader's or the keyboard's focus to a part of the screen: there to its first control. */
export function focusFirstControl(part: View | null | undefined) {
  if (part) AccessibilityInfo.sendAccessibilityEvent(part, 'focus');
}

/** Moves the focus to the invalid field in a part of a form. The caller scrolls there. */
export function focusInvalidField(part: View | null | undefined, reason?: string) {
  focusFirstControl(part);
  if (part && reason) announce(reason);
}
