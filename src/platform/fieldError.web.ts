import type { View } from 'react-native';

export const describedBy = (id: string, error?: string, hint?: string) => ({
  'aria-invalid': !!error,
  'aria-describedby': error || hint ? id : undefined,
});

const reachable = 'input:not([tabindex="-1"]), textarea, button:not(:disabled), [tabindex="0"]';

/** A browser's screen reader reads the error with the control that it describes. */
export function focusWrong(part: View | null | undefined, _reason?: string) {
  const element = part as unknown as HTMLElement | null | undefined;
  const control = element?.querySelector<HTMLElement>('[aria-invalid="true"]');
  (control ?? element?.querySelector<HTMLElement>(reachable))?.focus({ preventScroll: true });
}
