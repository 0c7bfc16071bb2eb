import { useEffect, useRef, useState } from 'react';
import { keepUnsavedForm, mayReturn, takeUnsavedForm } from '@/platform/account/unsavedForms';
import { currentUserId } from '@/platform/account/userScope';
import { useEffectEvent } from '@/platform/useEffectEvent';

/**
 * What the user has typed into a small form. It is lost when the user closes the form. If the form closes because the
 * sign-in has expired or another account was chosen, the draft is kept until the same user opens the form again.
 */
export function useFormDraft<Draft extends object>(form: string, initial: Draft) {
  const userId = useRef(currentUserId()).current;
  const untouched = useRef(initial).current;
  const [draft, setDraft] = useState(untouched);

  const keep = useEffectEvent(() => {
    if (draft !== untouched && mayReturn(userId)) keepUnsavedForm(userId, form, draft);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the form opens
  useEffect(() => {
    const kept = takeUnsavedForm(userId, form) as Draft | undefined;
    if (kept) setDraft(kept);
    return keep;
  }, []);

  return [draft, setDraft] as const;
}
