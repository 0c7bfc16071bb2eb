import type { ReactiveVar } from '@apollo/client';

/**
 * Updates a variable from its latest value. A value from the last render may be stale: of two quick changes the first
 * would be lost.
 */
export const change = <T>(variable: ReactiveVar<T>, next: (current: T) => T) => variable(next(variable()));

/** Updates some members of an object. */
export const patch = <T extends object>(variable: ReactiveVar<T>, members: Partial<T>) =>
  change(variable, (current) => ({ ...current, ...members }));
