import { useEffect, useRef, useState } from 'react';
import { keepUnsavedForm, mayReturn, takeUnsavedForm } from '@/platform/account/unsavedForms';
import { currentUserId } from '@/platform/account/userScope';
import { useEffectEvent } from '@/platform/useEffectEvent';

/**
 * The state of a small form, which is lost when the form closes. If an expired sign-in or another user has closed it, the
 * state is kept under the form's name until the same user opens the form again.
 */
export function useTypedState<Typed extends object>(form: string, initial: Typed) {
  const userId = useRef(currentUserId()).current;
  const untouched = useRef(initial).current;
  const [typed, setTyped] = useState(untouched);

  const keep = useEffectEvent(() => {
    if (typed !== untouched && mayReturn(userId)) keepUnsavedForm(userId, form, typed);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the form opens
  useEffect(() => {
    const before = takeUnsavedForm(userId, form) as Typed | undefined;
    if (before) setTyped(before);
    return keep;
  }, []);

  return [typed, setTyped] as const;
}
