/*
 * Links a control to the text of its error or hint with ARIA attributes, and moves the browser's
 * focus. `focusInvalidField` finds its field by the `aria-invalid` that `describedBy` sets.
 */
import type { View } from 'react-native';

export const describedBy = (id: string, error?: string, hint?: string) => ({
  'aria-invalid': !!error,
  'aria-describedby': error || hint ? id : undefined,
});

const reachable = 'input:not([tabindex="-1"]), textarea, button:not(:disabled), [tabindex="0"]';

const focusFirst = (part: View | null | undefined, selectors: string[]) => {
  const element = part as unknown as HTMLElement | null | undefined;
  // The order of the selectors decides before the order on the page: an invalid third field wins
  // over a valid first one.
  const control = selectors.map((selector) => element?.querySelector<HTMLElement>(selector)).find(Boolean);
  control?.focus({ preventScroll: true });
};

export const focusFirstControl = (part: View | null | undefined) => focusFirst(part, [reachable]);

/** Without the reason: a browser's screen reader says the error with its control. */
export const focusInvalidField = (part: View | null | undefined, _reason?: string) =>
  focusFirst(part, ['[aria-invalid="true"]', reachable]);
