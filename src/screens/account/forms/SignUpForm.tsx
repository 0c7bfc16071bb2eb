/*
 * Collects a login, a phone and a password, and asks the service to send a confirmation code. A
 * submit prepares a cleaned copy for `sendCode` and carries the typed text beside it, so that a
 * return to the form can show what the person wrote. The answer decides the next step: an id leads
 * to `onCodeSent` with both copies, and no id means that the user is signed in, so `onSignedUp`
 * runs. `useClearOnSessionEnd` empties the same form when the session ends.
 */
import { useTranslation } from 'react-i18next';
import { useAccountForm } from '@/account/useAccountForm';
import { Field } from '@/components/forms/Field';
import { RulesText } from '@/components/forms/RulesText';
import { Submit } from '@/components/forms/Submit';
import type { Registration } from '@/platform/account/service';
import { PhoneField } from './PhoneField';
import type { PendingSignUp } from './pendingSignUp';
import { readPhone } from './phoneNumbers';
import { QuestionLink } from './QuestionLink';
import { useClearOnSessionEnd } from './useClearOnSessionEnd';
import type { useRegistration } from './useRegistration';

type Props = {
  /** The typed values, after a return from the code. */
  initial?: Registration;
  sendCode: ReturnType<typeof useRegistration>['sendCode'];
  onCodeSent: (signUp: PendingSignUp) => void;
  /** Called instead of `onCodeSent` if an earlier attempt had registered the user, who is now signed in. */
  onSignedUp: () => void;
  onSignIn: () => void;
  onPressRules: () => void;
  onPressConfidentialRules: () => void;
};

// the service checks the rest, and reports one field at a time
const mayBeLogin = (text: string) => /^[!-~]{3,30}$/.test(text.trim());
/**
 * A password of 7 characters is stopped here with the weak-password text; one of 8 passes this
 * rule.
 */
const MIN_PASSWORD = 8;

export function SignUpForm({
  initial,
  sendCode,
  onCodeSent,
  onSignedUp,
  onSignIn,
  onPressRules,
  onPressConfidentialRules,
}: Props) {
  const { t } = useTranslation();
  const form = useAccountForm(
    initial ?? { login: '', phone: '', password: '' },
    async (values) => {
      // With 069555444 typed, `readPhone` drops the 0 and gives 37369555444; a number that it
      // can't read becomes an empty string. The password stays exactly as typed, since a space may
      // belong to it.
      const data = { ...values, login: values.login.trim(), phone: readPhone(values.phone) ?? '' };
      return { data, typed: values, id: await sendCode(data) };
    },
    ({ data, typed, id }) => (id ? onCodeSent({ registrationId: id, data, typed }) : onSignedUp()),
  );
  const { control, setFocus, submit, isSubmitting, failure } = form;
  useClearOnSessionEnd(form);

  // The keyboard's enter key walks from the login to the phone and the password, then calls the
  // same `submit` as the button.
  return (
    <>
      <Field
        control={control}
        name="login"
        label={t('username')}
        hint={t('sign_up_login_hint')}
        rules={{ validate: (text) => mayBeLogin(text) || t('sign_in_errors.wrong_login') }}
        textContentType="username"
        autoComplete="username"
        onSubmitEditing={() => setFocus('phone')}
      />
      <PhoneField control={control} name="phone" onSubmitEditing={() => setFocus('password')} />
      <Field
        control={control}
        name="password"
        label={t('password')}
        hint={t('sign_up_password_hint')}
        rules={{ minLength: { value: MIN_PASSWORD, message: t('sign_in_errors.weak_password') } }}
        secureTextEntry
        textContentType="newPassword"
        autoComplete="new-password"
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      <RulesText textKey="sign_up_rules" onPress={[onPressRules, onPressConfidentialRules]} />
      <Submit text={t('sign_up')} failure={failure} isSubmitting={isSubmitting} onPress={submit} />
      <QuestionLink question={t('sign_up_has_account')} link={t('quick_login')} onPress={onSignIn} />
    </>
  );
}
