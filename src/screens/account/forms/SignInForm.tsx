/*
 * Signs the user in with a login and a password, and reports it in two steps: `onSignIn` as soon
 * as `signIn` succeeds, then `onSignedIn` to close the form. It also watches the current user, so
 * that an untouched form closes if a sign-in from elsewhere succeeds.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useAccountForm } from '@/account/useAccountForm';
import { Field } from '@/components/forms/Field';
import { Submit } from '@/components/forms/Submit';
import { useAuth } from '@/platform/account/auth';
import { signIn } from '@/platform/account/signIn';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { QuestionLink } from './QuestionLink';
import { useClearOnSessionEnd } from './useClearOnSessionEnd';

type Props = {
  /** Called as soon as the user is signed in. */
  onSignIn: () => void;
  /** Called when the form can close. */
  onSignedIn: () => void;
  onSignUp: () => void;
};

export function SignInForm({ onSignIn, onSignedIn, onSignUp }: Props) {
  const { t } = useTranslation();
  const form = useAccountForm(
    { login: '', password: '' },
    async ({ login, password }) => {
      // Spaces around the login are dropped, but the password is sent as typed, since spaces may
      // belong to it. If this rejects, `onSignIn` isn't called.
      await signIn(login.trim(), password);
      onSignIn();
    },
    onSignedIn,
  );
  const { control, setFocus, submit, isTouched, isSubmitting, failure } = form;
  useClearOnSessionEnd(form);

  const userId = useAuth().currentUser?.id;
  // Starts with the user present on opening, so that a form opened for a further account doesn't
  // close at once.
  const previousUserId = useRef(userId);
  // a slow sign-in, whose form was closed, may still succeed: then this form isn't needed
  const leaveUntouched = useEffectEvent(() => {
    // Once the user has begun to type, closing is left to the form's own submit.
    if (!isTouched) onSignedIn();
  });
  useEffect(() => {
    // Only the step from no user to a user counts: from none to 7 may close the form, from 7 to 9
    // doesn't. The ref is updated after the comparison, which needs the old value.
    if (userId && !previousUserId.current) leaveUntouched();
    previousUserId.current = userId;
  }, [userId]);

  return (
    <>
      <Field
        control={control}
        name="login"
        label={t('username')}
        textContentType="username"
        autoComplete="username"
        onSubmitEditing={() => setFocus('password')}
      />
      <Field
        control={control}
        name="password"
        label={t('password')}
        secureTextEntry
        textContentType="password"
        autoComplete="current-password"
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      <Submit text={t('quick_login')} failure={failure} isSubmitting={isSubmitting} onPress={submit} />
      <QuestionLink question={t('sign_in_no_account')} link={t('create_new_account')} onPress={onSignUp} />
    </>
  );
}
