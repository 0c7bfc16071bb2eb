import { useEffect, useRef, useState } from 'react';
import type { DefaultValues, FieldValues } from 'react-hook-form';
import { useAccountForm, useFailureText } from '@/account/useAccountForm';
import { emptyAnswerError } from '@/api/failures';
import { type Check, runChecked } from '@/api/runChecked';
import { useIsMounted } from '@/hooks/useIsMounted';
import { authActions } from '@/platform/account/auth';
import { isExpired } from '@/platform/account/service';
import { currentSession } from '@/platform/account/session';
import type { AccountUser } from '@/platform/account/types';
import { keepUnsavedForm, mayReturn, takeUnsavedForm } from '@/platform/account/unsavedForms';
import { currentUserId } from '@/platform/account/userScope';
import { showAlert } from '@/platform/alert';
import { closeKeyboard } from '@/platform/keyboard';
import { useEffectEvent } from '@/platform/useEffectEvent';

type Options<Values> = {
  /** The form's key for unsaved values, which are kept for their user. Leave it out for secrets: they are never kept. */
  name?: string;
  /** The initial values, as the service has them. Empty for secrets. */
  stored: Values;
  save: (values: Values) => Promise<unknown>;
  /** Checks whether a save has worked if its answer got lost. */
  check: (values: Values) => Check;
};

/** Checks on the server whether the signed-in user's data has changed as requested. */
export const checkUser = (isDone: (user: AccountUser) => boolean): Check => ({
  refresh: authActions.refetchUser,
  isDone: () => {
    const { currentUser } = currentSession();
    return !!currentUser && isDone(currentUser);
  },
});

/**
 * A form for data of the signed-in user, which stays open after a success. Typed values survive failures, newer data from
 * the service and an expired sign-in. `saved` counts the successes.
 */
export function useOwnDataForm<Values extends FieldValues>({ name, stored, save, check }: Options<Values>) {
  const describe = useFailureText();
  const isMounted = useIsMounted();
  // the form closes when another user signs in
  const userId = useRef(currentUserId()).current;
  const isOwnerHere = () => currentUserId() === userId;
  const [saved, setSaved] = useState(0);
  const known = useRef(stored);
  known.current = stored;

  const { reset, getValues, ...form } = useAccountForm(
    stored as DefaultValues<Values>,
    async (values: Values) => {
      try {
        // a picture's upload may end after a switch of users: it would become the next user's picture
        if (!isOwnerHere()) throw emptyAnswerError();
        await runChecked(() => save(values), check(values));
      } catch (error) {
        if (!isMounted.current) {
          if (name) keepUnsavedForm(userId, name, values);
          // a user who has left the form needs an alert, or they would take it for saved
          if (isOwnerHere() && !isExpired(error)) showAlert(describe(error).text, '', [{ text: 'OK' }]);
        }
        throw error;
      }
      return values;
    },
    (sent) => {
      const typed = getValues();
      reset(known.current);
      // keep what the user has typed since the request was sent
      if (JSON.stringify(typed) !== JSON.stringify(sent)) reset(typed, { keepDefaultValues: true });
      closeKeyboard();
      setSaved((count) => count + 1);
    },
  );

  const storedText = JSON.stringify(stored);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each render brings a new object
  useEffect(() => reset(known.current, { keepDirtyValues: true, keepErrors: true }), [storedText, reset]);

  const keep = useEffectEvent(() => {
    if (name && form.isTouched && mayReturn(userId)) keepUnsavedForm(userId, name, getValues());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the form opens
  useEffect(() => {
    const typed = name && (takeUnsavedForm(userId, name) as Values | undefined);
    if (typed) reset(typed, { keepDefaultValues: true });
    return keep;
  }, []);

  return { ...form, saved };
}

export type OwnDataForm = Pick<
  ReturnType<typeof useOwnDataForm>,
  'submit' | 'isSubmitting' | 'failure' | 'saved'
>;
