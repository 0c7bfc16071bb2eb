/*
 * Joins the login form with the handlers of `useLogin`; it opens for signing in unless
 * `registration` is set.
 */
import { Logo } from '@/illustrations/Logo';
import { LoginScreen } from '@/screens/account/forms/LoginScreen';
import { useLogin } from './useLogin';

type LoginParams = { registration?: boolean; afterCallback?: () => void };

export function LoginModule({ registration, afterCallback }: LoginParams) {
  return (
    <LoginScreen
      formType={registration ? 'register' : 'login'}
      renderLogo={Logo}
      keyboardVerticalOffset={-80}
      {...useLogin(afterCallback)}
    />
  );
}
