import { useRef } from 'react';
import { type DefaultValues, type FieldValues, type Path, useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useIsMounted } from '@/hooks/useIsMounted';
import { textOf } from '@/i18n/textOf';
import { AccountServiceError } from '@/platform/account/service';
import { isOffline } from '@/platform/fetch';

const fieldsOfErrors: Record<string, string> = {
  wrong_login: 'login',
  login_taken: 'login',
  weak_password: 'password',
  wrong_phone: 'phone',
  phone_taken: 'phone',
  wrong_code: 'code',
};

/** Words for a failure of the account service, and the field that it is about, if any. */
export function useFailureText() {
  const { t, i18n } = useTranslation();

  return (error: unknown) => {
    const code = error instanceof AccountServiceError ? error.code : '';
    if (isOffline(error as Error)) return { text: t('network_failed') };
    const key = `sign_in_errors.${code}`;
    return {
      text: textOf(t, code && i18n.exists(key) ? key : 'sign_in_errors.unexpected'),
      field: fieldsOfErrors[code],
    };
  };
}

/**
 * A form whose refusals show at the fields that they are about, or as `failure` above the button. `goOn` runs after a
 * success, unless the person has left the form meanwhile.
 */
export function useAccountForm<Values extends FieldValues, Answer>(
  defaultValues: DefaultValues<Values>,
  send: (values: Values) => Promise<Answer>,
  goOn: (answer: Answer) => void,
) {
  const describe = useFailureText();
  const { control, handleSubmit, setError, setFocus, formState } = useForm<Values>({ defaultValues });
  const { isSubmitting, isDirty, errors } = formState;
  // two quick presses come from the same drawing
  const isSending = useRef(false);
  const isMounted = useIsMounted();

  const submit = handleSubmit(async (values) => {
    try {
      const answer = await send(values);
      if (isMounted.current) goOn(answer);
    } catch (error) {
      const { text, field } = describe(error);
      setError(field && field in values ? (field as Path<Values>) : 'root', { message: text });
    }
  });

  return {
    control,
    setFocus,
    isTouched: isDirty,
    isSubmitting,
    failure: errors.root?.message,
    isOpen: () => isMounted.current,
    submit: async () => {
      if (isSending.current) return;
      isSending.current = true;
      await submit();
      isSending.current = false;
    },
  };
}
