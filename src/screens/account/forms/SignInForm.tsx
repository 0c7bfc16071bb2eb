import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useAccountForm } from '@/account/useAccountForm';
import { Field } from '@/components/forms/Field';
import { Submit } from '@/components/forms/Submit';
import { useAuth } from '@/platform/account/auth';
import { signIn } from '@/platform/account/signIn';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { QuestionLink } from './QuestionLink';
import { useForgetTyped } from './useForgetTyped';

type Props = {
  /** As soon as the person is the current user. */
  onSignIn: () => void;
  /** Nothing is left to do here. */
  onSignedIn: () => void;
  onSignUp: () => void;
};

export function SignInForm({ onSignIn, onSignedIn, onSignUp }: Props) {
  const { t } = useTranslation();
  const form = useAccountForm(
    { login: '', password: '' },
    async ({ login, password }) => {
      await signIn(login.trim(), password);
      onSignIn();
    },
    onSignedIn,
  );
  const { control, setFocus, submit, isTouched, isSubmitting, failure } = form;
  useForgetTyped(form);

  const personId = useAuth().currentUser?.id;
  const formerPersonId = useRef(personId);
  // a sign-in that somebody left because it was slow has worked after all
  const leaveUntouched = useEffectEvent(() => {
    if (!isTouched) onSignedIn();
  });
  useEffect(() => {
    if (personId && !formerPersonId.current) leaveUntouched();
    formerPersonId.current = personId;
  }, [personId]);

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
