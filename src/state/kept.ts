// biome-ignore lint/style/noRestrictedImports: here is the choice that all others make
import { makeVar, type ReactiveVar } from '@apollo/client';
import { onNextPerson } from '@/platform/account/session';

/**
 * For something of one person: whoever takes over the phone finds it as at the start. What a visitor has begun stays for
 * their sign-in.
 */
export function ownVar<Value>(initial: Value): ReactiveVar<Value> {
  const variable = makeVar(initial);
  onNextPerson(() => variable(initial));
  return variable;
}

/** For something of the phone itself, whoever uses it. */
export const phoneVar = makeVar;
