import { useTranslation } from 'react-i18next';
import { signIn } from '@/platform/account/signIn';
import { Field } from './Field';
import { Submit } from './FormScreen';
import { QuestionLink } from './Links';
import { useAccountForm } from './useAccountForm';

type Props = { onSignedIn: () => void; onSignUp: () => void };

export function SignInForm({ onSignedIn, onSignUp }: Props) {
  const { t } = useTranslation();
  const { control, setFocus, submit, isSubmitting, failure } = useAccountForm(
    { login: '', password: '' },
    async ({ login, password }) => {
      await signIn(login.trim(), password);
      onSignedIn();
    },
  );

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
