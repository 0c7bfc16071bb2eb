import { useEffect, useRef, useState } from 'react';
import type { DefaultValues, FieldValues } from 'react-hook-form';
import { useAccountForm, useFailureText } from '@/account/useAccountForm';
import { emptyAnswerError } from '@/api/failures';
import { type Check, runChecked } from '@/api/runChecked';
import { useIsMounted } from '@/hooks/useIsMounted';
import { authActions } from '@/platform/account/auth';
import { isExpired } from '@/platform/account/service';
import { currentSession } from '@/platform/account/session';
import { isAway, keepTyped, takeTyped } from '@/platform/account/typedBefore';
import type { AccountUser } from '@/platform/account/types';
import { currentUserId } from '@/platform/account/userScope';
import { showAlert } from '@/platform/alert';
import { closeKeyboard } from '@/platform/keyboard';
import { useEffectEvent } from '@/platform/useEffectEvent';

type Options<Values> = {
  /**
   * Sets the form apart from the person's others. Without it nothing that was typed waits for its person: secrets must
   * not lie about.
   */
  name?: string;
  /** What it begins with: what the service knows, where that may be shown. */
  stored: Values;
  save: (values: Values) => Promise<unknown>;
  /** Finds out whether a save has worked whose answer got lost. */
  check: (values: Values) => Check;
};

/** Whether the signed-in person is by now as a form wanted them. */
export const checkUser = (isDone: (user: AccountUser) => boolean): Check => ({
  refresh: authActions.refetchUser,
  isDone: () => {
    const { currentUser } = currentSession();
    return !!currentUser && isDone(currentUser);
  },
});

/**
 * A form for something of one's own, which stays after a success. What is typed into it survives failures, a change from
 * elsewhere, and the end of the sign-in. `saved` counts the successes.
 */
export function useOwnDataForm<Values extends FieldValues>({ name, stored, save, check }: Options<Values>) {
  const describe = useFailureText();
  const isMounted = useIsMounted();
  // the form closes when another user signs in
  const person = useRef(currentUserId()).current;
  const isOwnerHere = () => currentUserId() === person;
  const [saved, setSaved] = useState(0);
  const known = useRef(stored);
  known.current = stored;

  const { reset, getValues, ...form } = useAccountForm(
    stored as DefaultValues<Values>,
    async (values: Values) => {
      try {
        // a picture may have been on its way when its form closed: it would become the next user's
        if (!isOwnerHere()) throw emptyAnswerError();
        await runChecked(() => save(values), check(values));
      } catch (error) {
        if (!isMounted.current) {
          if (name) keepTyped(person, name, values);
          // who has gone on would take it for saved
          if (isOwnerHere() && !isExpired(error)) showAlert(describe(error).text, '', [{ text: 'OK' }]);
        }
        throw error;
      }
      return values;
    },
    (sent) => {
      const typed = getValues();
      reset(known.current);
      // somebody went on typing while the answer was on its way
      if (JSON.stringify(typed) !== JSON.stringify(sent)) reset(typed, { keepDefaultValues: true });
      closeKeyboard();
      setSaved((count) => count + 1);
    },
  );

  const storedText = JSON.stringify(stored);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each drawing brings a new object
  useEffect(() => reset(known.current, { keepDirtyValues: true, keepErrors: true }), [storedText, reset]);

  const keep = useEffectEvent(() => {
    if (name && form.isTouched && isAway(person)) keepTyped(person, name, getValues());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the form opens
  useEffect(() => {
    const typed = name && (takeTyped(person, name) as Values | undefined);
    if (typed) reset(typed, { keepDefaultValues: true });
    return keep;
  }, []);

  return { ...form, saved };
}

export type OwnDataForm = Pick<
  ReturnType<typeof useOwnDataForm>,
  'submit' | 'isSubmitting' | 'failure' | 'saved'
>;
