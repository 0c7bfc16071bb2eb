/*
 * Leads the user through sign-in, or through sign-up and the phone code that follows it. `pending`
 * decides first: while it is set, the code form shows; otherwise `isSignUp` chooses between the
 * two other forms. A pending sign-up is also kept outside the component, so that the screen can
 * open at the code step again.
 */
import { type ComponentType, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FormScreen } from '@/components/forms/FormScreen';
import { useAuth } from '@/platform/account/auth';
import { CodeForm } from './CodeForm';
import { keepSignUp, keptSignUp, type PendingSignUp } from './pendingSignUp';
import { SignInForm } from './SignInForm';
import { SignUpForm } from './SignUpForm';
import { useRegistration } from './useRegistration';

const METHOD = 'password';

type Props = {
  formType: 'login' | 'register';
  /** Called once for each completed sign-in or sign-up. */
  onSuccess: () => void;
  /** Called with the method's name as soon as the user is signed in. */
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
  const [pending, setPending] = useState(keptSignUp);
  // A kept sign-up counts more than `formType`: going back from its code has to lead to the
  // sign-up form, even if the screen was opened for signing in.
  const [isSignUp, setIsSignUp] = useState(formType === 'register' || !!pending);
  // Outlives the code step, so that the sign-up form is filled in again when the user goes back to
  // it.
  const [typed, setTyped] = useState(pending?.typed);
  const registration = useRegistration(() => onSignUp(METHOD));
  // A ref, because `sendCode` has to know the step at the time its request ends, not the one of
  // the render in which it began.
  const isAtCode = useRef(!!pending);
  const { currentUser } = useAuth();

  // Changes the ref, the state and the kept copy together. If the copy stayed behind, a sign-up
  // that the user had left would come back on the next opening.
  const changePending = (signUp?: PendingSignUp) => {
    isAtCode.current = !!signUp;
    setPending(signUp);
    keepSignUp(signUp);
  };

  if (pending) {
    const { registrationId, data } = pending;
    const sendCode = async () => {
      // A new code brings a new id, which has to replace the old one because `confirm` sends it
      // along. Without an id no code is needed: the function returns true and `CodeForm` finishes.
      const id = await registration.sendCode(data);
      // the user may have gone back to the form meanwhile
      if (id && isAtCode.current) changePending({ ...pending, registrationId: id });
      return !id;
    };

    return (
      <CodeForm
        title={t('phone_confirm')}
        phone={data.phone}
        confirm={(code) => registration.confirm(registrationId, code, data)}
        onConfirmed={() => {
          // Clears just the kept copy, and does so before `onSuccess`. `pending` stays set, so the
          // code form doesn't give way to the sign-up form while the screen closes.
          keepSignUp(undefined);
          onSuccess();
        }}
        sendCode={sendCode}
        isConfirmed={currentUser?.login === data.login}
        onOtherPhone={() => changePending(undefined)}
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
          onCodeSent={(signUp) => {
            setTyped(signUp.typed);
            changePending(signUp);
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
