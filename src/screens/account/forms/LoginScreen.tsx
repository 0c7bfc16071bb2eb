import { type ComponentType, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { register } from '@/platform/account/signIn';
import { CodeForm } from './CodeForm';
import { FormScreen } from './FormScreen';
import { SignInForm } from './SignInForm';
import { type SignUpData, SignUpForm } from './SignUpForm';
import { useConfirmRegistration } from './useConfirmRegistration';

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
  const [data, setData] = useState<SignUpData>();
  const [registrationId, setRegistrationId] = useState('');
  const confirmRegistration = useConfirmRegistration();

  if (data && registrationId) {
    return (
      <CodeForm
        title={t('phone_confirm')}
        phone={data.phone}
        confirm={(code) => confirmRegistration(registrationId, code, data)}
        onConfirmed={() => {
          onSignUp(METHOD);
          onSuccess();
        }}
        sendCode={async () => setRegistrationId(await register(data))}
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
          initial={data}
          onCodeSent={(id, sent) => {
            setData(sent);
            setRegistrationId(id);
          }}
          onSignIn={() => setIsSignUp(false)}
          onPressRules={onPressSignUpRules}
          onPressConfidentialRules={onPressConfidentialRules}
        />
      ) : (
        <SignInForm
          onSignedIn={() => {
            onSignIn(METHOD);
            onSuccess();
          }}
          onSignUp={() => setIsSignUp(true)}
        />
      )}
    </FormScreen>
  );
}
