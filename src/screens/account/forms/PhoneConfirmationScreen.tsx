/*
 * Adds a phone number to the account, or confirms one that is already known. `sentTo` chooses the
 * view: without it the user types a number, with it the code form shows. A typed number gets its
 * code before the view changes, while a known number starts in the code form, which sends the
 * first code itself.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAccountForm } from '@/account/useAccountForm';
import { tryRead } from '@/api/runChecked';
import { FormScreen } from '@/components/forms/FormScreen';
import { RulesText } from '@/components/forms/RulesText';
import { Submit } from '@/components/forms/Submit';
import { authActions } from '@/platform/account/auth';
import { currentSession } from '@/platform/account/session';
import { confirmPhone, sendPhoneCode } from '@/platform/account/signIn';
import type { AccountPhone } from '@/platform/account/types';
import { CodeForm } from './CodeForm';
import { PhoneField } from './PhoneField';
import { readPhone } from './phoneNumbers';

type Props = {
  /** 1 adds a number, 2 confirms `phone`. */
  step: 1 | 2;
  phone?: AccountPhone;
  onPressRules: () => void;
  onConfirmed: () => void;
};

/**
 * Reads the session at the time of the call and not through a hook, so that `confirm` sees the
 * user it has just fetched.
 */
const confirmedNumbers = () =>
  (currentSession().currentUser?.phones ?? [])
    .filter(({ isVerified }) => isVerified)
    .map(({ phoneNumber }) => phoneNumber);

export function PhoneConfirmationScreen({ step, phone, onPressRules, onConfirmed }: Props) {
  const { t } = useTranslation();
  // The numbers that were confirmed when the screen opened; later renders don't change them.
  const [confirmedBefore] = useState(confirmedNumbers);
  // With step 1 a given `phone` is ignored. With step 2 but no `phone`, the user is asked for a
  // number.
  const known = step === 2 ? phone?.phoneNumber : undefined;
  const [sentTo, setSentTo] = useState(known);
  const { control, submit, isSubmitting, failure } = useAccountForm(
    { phone: '' },
    async (values) => {
      // `PhoneField` checks the text with the same `readPhone`. The number in the form returned
      // here becomes `sentTo`, not the text as typed.
      const number = readPhone(values.phone) ?? '';
      await sendPhoneCode(number);
      return number;
    },
    setSentTo,
  );

  /** The service accepts a code only once: if the first answer got lost, the number may be confirmed already. */
  const confirm = async (number: string, code: string) => {
    try {
      await confirmPhone(number, code);
    } catch (error) {
      await tryRead(authActions.refetchUser);
      // The error is dropped only if the number became confirmed since the screen opened. One that
      // was confirmed before proves nothing about this code, and one that still isn't confirmed
      // means a real failure.
      if (confirmedBefore.includes(number) || !confirmedNumbers().includes(number)) throw error;
    }
  };

  if (sentTo) {
    return (
      <CodeForm
        phone={sentTo}
        confirm={(code) => confirm(sentTo, code)}
        onConfirmed={onConfirmed}
        sendCode={() => sendPhoneCode(sentTo)}
        sendsFirstCode={!!known}
        onOtherPhone={known ? undefined : () => setSentTo(undefined)}
      />
    );
  }

  return (
    <FormScreen>
      <PhoneField control={control} name="phone" onSubmitEditing={submit} />
      <RulesText textKey="phone_add_rules" onPress={[onPressRules]} />
      <Submit text={t('continue')} failure={failure} isSubmitting={isSubmitting} onPress={submit} />
    </FormScreen>
  );
}
