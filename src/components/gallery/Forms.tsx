/*
 * Shows form fields, consents and submit buttons in their normal and failed states. The three
 * fields share one `useForm` control, whose default values fill them, and an effect puts an error
 * on the email. Nothing is ever sent.
 */
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Consent } from '@/components/forms/Consent';
import { Field } from '@/components/forms/Field';
import { Submit } from '@/components/forms/Submit';
import { Case } from './Case';

const nothing = () => {};

function Cases() {
  const { t } = useTranslation();
  const { control, setError } = useForm({
    defaultValues: { login: 'ana', password: 'parola123', email: 'ana@' },
  });

  // The error is set after mounting, as setting it while rendering would update state in the
  // middle of a render. It is set again when `t` changes, so the message follows the language.
  // `setError` returns nothing, so the effect has no cleanup.
  useEffect(() => setError('email', { message: t('sign_in_errors.wrong_email') }), [setError, t]);

  return (
    <>
      <Case name="Field: with a hint, a password, refused">
        <Field control={control} name="login" label={t('username')} hint={t('sign_up_login_hint')} />
        <Field control={control} name="password" label={t('password')} secureTextEntry />
        <Field control={control} name="email" label={t('email')} />
      </Case>
      <Case name="Consent: given, missing">
        <Consent label={t('agree')} isGiven onToggle={nothing}>
          {t('rules_agree')}
        </Consent>
        <Consent label={t('agree')} isGiven={false} onToggle={nothing} error={t('sign_in_errors.empty')}>
          {t('rules_agree')}
        </Consent>
      </Case>
      <Case name="Submit: plain, on its way, after a failure">
        <Submit text={t('save')} isSubmitting={false} onPress={nothing} />
        <Submit text={t('save')} isSubmitting onPress={nothing} />
        <Submit text={t('save')} failure={t('network_failed')} isSubmitting={false} onPress={nothing} />
      </Case>
    </>
  );
}

export const entry = { title: 'Forms', Cases };
