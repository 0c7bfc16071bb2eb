import type { ReactiveVar } from '@apollo/client';

/**
 * Writes a value built from the variable's latest one. Never build it from what a screen rendered with: of two
 * changes made from the same render the first would be lost.
 */
export const change = <T>(variable: ReactiveVar<T>, next: (current: T) => T) => variable(next(variable()));

/** The same for a record, of which only some members change. */
export const patch = <T extends object>(variable: ReactiveVar<T>, members: Partial<T>) =>
  change(variable, (current) => ({ ...current, ...members }));
