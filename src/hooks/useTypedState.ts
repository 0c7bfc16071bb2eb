import { useEffect, useRef, useState } from 'react';
import { isAway, keepTyped, takeTyped } from '@/platform/account/typedBefore';
import { currentUserId } from '@/platform/account/userScope';
import { useEffectEvent } from '@/platform/useEffectEvent';

/**
 * What somebody types into a small form, which is gone when the form closes. Only what an ended sign-in or another person
 * has closed waits for its writer, by the form's name.
 */
export function useTypedState<Typed extends object>(form: string, initial: Typed) {
  const person = useRef(currentUserId()).current;
  const untouched = useRef(initial).current;
  const [typed, setTyped] = useState(untouched);

  const keep = useEffectEvent(() => {
    if (typed !== untouched && isAway(person)) keepTyped(person, form, typed);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the form opens
  useEffect(() => {
    const before = takeTyped(person, form) as Typed | undefined;
    if (before) setTyped(before);
    return keep;
  }, []);

  return [typed, setTyped] as const;
}
