/*
 * Asks for the code that was sent to a phone and reports the end just once. Three ways lead to
 * `finish`: an accepted code, a resend that resolves to true, and `isConfirmed` turning true from
 * outside. The link for another code shares its place with the countdown, so it can be pressed
 * only when no seconds are left.
 */
import { useEffect, useRef, useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { useAccountForm, useFailureText } from '@/account/useAccountForm';
import { Field } from '@/components/forms/Field';
import { FormScreen } from '@/components/forms/FormScreen';
import { Submit } from '@/components/forms/Submit';
import { useFormTheme } from '@/components/forms/useFormTheme';
import { Body2 } from '@/components/text/Typography';
import { showPhone } from '@/config/utils/showPhone';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useBackStep } from './useBackStep';
import { useCountdown } from './useCountdown';

/**
 * The field drops everything but digits and cuts the rest to this length: `12-345` becomes `1234`.
 * A shorter code such as `123` is refused by the rule.
 */
const CODE_LENGTH = 4;
const SECONDS_BETWEEN_CODES = 30;

type Props = {
  title?: string;
  phone: string;
  /**
   * Rejects if the code isn't accepted; the value it resolves to isn't used.
   */
  confirm: (code: string) => Promise<unknown>;
  onConfirmed: () => void;
  /** Resolves to true if no code is needed any more. */
  sendCode: () => Promise<unknown>;
  /** The number was confirmed by a request that an earlier screen had sent. */
  isConfirmed?: boolean;
  /** Sends a code when the form opens, since none was sent before. */
  sendsFirstCode?: boolean;
  /** Missing if the number can't be changed. */
  onOtherPhone?: () => void;
};

/** The form for the code that was sent to a phone. */
export function CodeForm({
  title,
  phone,
  confirm,
  onConfirmed,
  sendCode,
  isConfirmed = false,
  sendsFirstCode,
  onOtherPhone,
}: Props) {
  const { t } = useTranslation();
  const theme = useFormTheme();
  const describe = useFailureText();
  const { left, restart, stop } = useCountdown(SECONDS_BETWEEN_CODES);
  // Kept apart from the form's own `failure`, which is shown first if both are set.
  const [resendFailure, setResendFailure] = useState('');
  const allowLeaving = useBackStep(onOtherPhone);
  // A ref, since state would change only with the next render and let a quick second press
  // through.
  const isResending = useRef(false);
  const isMounted = useIsMounted();
  // The ways to finish can coincide, for instance when a code is accepted while `isConfirmed`
  // turns true. Without this flag `onConfirmed` would run twice.
  const isFinished = useRef(false);
  const finish = () => {
    if (isFinished.current) return;
    isFinished.current = true;
    // Has to come first, since `onConfirmed` may leave the screen.
    allowLeaving();
    onConfirmed();
  };
  const { control, submit, isSubmitting, failure } = useAccountForm(
    { code: '' },
    ({ code }) => confirm(code),
    finish,
  );

  const resend = async () => {
    if (isResending.current) return;
    isResending.current = true;
    setResendFailure('');
    // Starts before the request and not after it, so that the countdown covers the time of sending
    // too.
    restart();
    try {
      // Only exactly `true` finishes; any other value means that the user still has to type a
      // code. If the form was closed during the request, the answer must not call `onConfirmed`.
      if ((await sendCode()) === true && isMounted.current) finish();
    } catch (error) {
      setResendFailure(describe(error).text);
      stop();
    }
    // Reached after a failure too, because the error is caught above, so the user can try again.
    isResending.current = false;
  };

  const finishConfirmed = useEffectEvent(finish);
  // While a submit runs, its own success calls `finish`. If it fails although the number is
  // confirmed, `isSubmitting` turns false, the effect runs again and finishes after all.
  useEffect(() => {
    if (isConfirmed && !isSubmitting) finishConfirmed();
  }, [isConfirmed, isSubmitting]);

  const sendFirst = useEffectEvent(() => {
    if (sendsFirstCode) resend();
  });
  // Runs once, on opening. The first code goes through `resend`, so it gets the same countdown and
  // failure text as later ones.
  useEffect(() => sendFirst(), []);

  return (
    <FormScreen title={title}>
      <Message style={theme.label}>
        <Trans
          i18nKey="phone_code_sent"
          values={{ phone: showPhone(phone) }}
          components={{ 1: <Body2 weight="bold" /> }}
        />
      </Message>
      <Field
        control={control}
        name="code"
        label={t('phone_code')}
        rules={{ minLength: { value: CODE_LENGTH, message: t('sign_in_errors.wrong_code') } }}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        read={(text) => text.replace(/\D/g, '').slice(0, CODE_LENGTH)}
        autoFocus
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      <Submit
        text={t('continue')}
        failure={failure || resendFailure}
        isSubmitting={isSubmitting}
        onPress={submit}
      />
      {left > 0 ? (
        <Message style={{ color: theme.requirementsTextColor }}>
          {t('phone_code_again_later', { seconds: left })}
        </Message>
      ) : (
        <Message role="button" style={{ color: theme.loginTextColor }} onPress={resend}>
          {t('phone_code_again')}
        </Message>
      )}
      {onOtherPhone && (
        <Message role="button" style={{ color: theme.loginTextColor }} onPress={onOtherPhone}>
          {t('phone_other')}
        </Message>
      )}
    </FormScreen>
  );
}

const Message = styled(Body2)`
  margin-bottom: 16px;
  text-align: center;
`;
