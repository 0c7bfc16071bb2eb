// biome-ignore lint/style/noRestrictedImports: the scopes are built on it
import { makeVar, type ReactiveVar } from '@apollo/client';
import { onSessionEnd } from '@/platform/account/session';

/** Session scope: back to its initial value when the session ends. A visitor's value is kept when they sign in. */
export function sessionVar<Value>(initial: Value): ReactiveVar<Value> {
  const variable = makeVar(initial);
  onSessionEnd(() => variable(initial));
  return variable;
}

/** Phone scope: shared by all users of this phone. */
export const phoneVar = makeVar;
