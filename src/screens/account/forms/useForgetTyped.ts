import { useEffect } from 'react';
import { onSessionEnd } from '@/platform/account/session';
import { useEffectEvent } from '@/platform/useEffectEvent';

type Form = {
  isSubmitting: boolean;
  reset: (values: { login: string; password: string; phone: string }) => void;
};

/** Who comes in past this form, as by the list of accounts, would find a password in it that isn't theirs. */
export function useForgetTyped({ isSubmitting, reset }: Form) {
  const forget = useEffectEvent(() => {
    if (!isSubmitting) reset({ login: '', password: '', phone: '' });
  });
  useEffect(() => onSessionEnd(forget), []);
}
