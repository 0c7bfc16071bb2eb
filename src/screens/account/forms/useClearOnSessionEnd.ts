import { useEffect } from 'react';
import { onSessionEnd } from '@/platform/account/session';
import { useEffectEvent } from '@/platform/useEffectEvent';

type Form = {
  isSubmitting: boolean;
  reset: (values: { login: string; password: string; phone: string }) => void;
};

/** Clears the form when another user signs in, for example in the list of accounts: it may hold a password. */
export function useClearOnSessionEnd({ isSubmitting, reset }: Form) {
  const forget = useEffectEvent(() => {
    if (!isSubmitting) reset({ login: '', password: '', phone: '' });
  });
  useEffect(() => onSessionEnd(forget), []);
}
