import type { DefaultValues, FieldValues } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { verifyToken } from '@/api/client/signInCheck';
import { type Refusal, useRequestForm } from '@/components/forms/useRequestForm';
import { textOf } from '@/i18n/textOf';
import { AccountServiceError, isExpired } from '@/platform/account/service';
import { isOffline } from '@/platform/fetch';

const fieldsOfErrors: Record<string, string> = {
  wrong_login: 'login',
  login_taken: 'login',
  weak_password: 'password',
  wrong_phone: 'phone',
  phone_taken: 'phone',
  wrong_code: 'code',
  wrong_password: 'oldPassword',
  wrong_email: 'email',
  email_taken: 'email',
};

/** The text for a failure of the account service, and the field that it belongs to, if any. */
export function useFailureText() {
  const { t, i18n } = useTranslation();

  return (error: unknown): Refusal => {
    const code = error instanceof AccountServiceError ? error.code : '';
    if (isOffline(error as Error)) return { text: t('network_failed') };
    const key = `sign_in_errors.${code}`;
    return {
      text: textOf(t, code && i18n.exists(key) ? key : 'sign_in_errors.unexpected'),
      field: fieldsOfErrors[code],
    };
  };
}

/** Checks the sign-in if the failure says that it has expired, then passes the failure on. */
export const checkExpiredSignIn = async (error: unknown) => {
  if (isExpired(error)) await verifyToken();
  throw error;
};

/** A form that is sent to the account service, whose errors appear at their fields. */
export function useAccountForm<Values extends FieldValues, Answer>(
  defaultValues: DefaultValues<Values>,
  send: (values: Values) => Promise<Answer>,
  goOn: (answer: Answer) => void,
) {
  return useRequestForm({
    defaultValues,
    send: (values: Values) => send(values).catch(checkExpiredSignIn),
    goOn,
    describe: useFailureText(),
  });
}
