import { type ComponentType, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FormScreen } from '@/components/forms/FormScreen';
import type { Registration } from '@/platform/account/service';
import { CodeForm } from './CodeForm';
import { SignInForm } from './SignInForm';
import { SignUpForm } from './SignUpForm';
import { useRegistration } from './useRegistration';

const METHOD = 'password';

type Props = {
  formType: 'login' | 'register';
  /** Once for each completed sign-in or sign-up. */
  onSuccess: () => void;
  /** With the method's name, as soon as the person is the current user. */
  onSignIn: (type: string) => void;
  onSignUp: (type: string) => void;
  onPressSignUpRules: () => void;
  onPressConfidentialRules: () => void;
  renderLogo: ComponentType;
  keyboardVerticalOffset?: number;
};

export function LoginScreen({
  formType,
  onSuccess,
  onSignIn,
  onSignUp,
  onPressSignUpRules,
  onPressConfidentialRules,
  renderLogo: Logo,
  keyboardVerticalOffset,
}: Props) {
  const { t } = useTranslation();
  const [isSignUp, setIsSignUp] = useState(formType === 'register');
  const [data, setData] = useState<Registration>();
  const [typed, setTyped] = useState<Registration>();
  const [registrationId, setRegistrationId] = useState('');
  const registration = useRegistration(() => onSignUp(METHOD));

  if (data && registrationId) {
    const sendCode = async () => {
      const id = await registration.sendCode(data);
      // an answer that comes after the way back doesn't return to this step
      if (id) setRegistrationId((present) => present && id);
      return !id;
    };

    return (
      <CodeForm
        title={t('phone_confirm')}
        phone={data.phone}
        confirm={(code) => registration.confirm(registrationId, code, data)}
        onConfirmed={onSuccess}
        sendCode={sendCode}
        onOtherPhone={() => setRegistrationId('')}
      />
    );
  }

  return (
    <FormScreen
      title={t(isSignUp ? 'sign_up' : 'quick_login')}
      logo={<Logo />}
      keyboardVerticalOffset={keyboardVerticalOffset}
    >
      {isSignUp ? (
        <SignUpForm
          initial={typed}
          sendCode={registration.sendCode}
          onCodeSent={(id, sent, asTyped) => {
            setData(sent);
            setTyped(asTyped);
            setRegistrationId(id);
          }}
          onSignedUp={onSuccess}
          onSignIn={() => setIsSignUp(false)}
          onPressRules={onPressSignUpRules}
          onPressConfidentialRules={onPressConfidentialRules}
        />
      ) : (
        <SignInForm
          onSignIn={() => onSignIn(METHOD)}
          onSignedIn={onSuccess}
          onSignUp={() => setIsSignUp(true)}
        />
      )}
    </FormScreen>
  );
}
