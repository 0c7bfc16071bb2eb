import { useRef } from 'react';
import { AccountServiceError } from '@/platform/account/service';
import { confirmRegistration, signIn } from '@/platform/account/signIn';
import type { SignUpData } from './SignUpForm';

const isRefusal = (error: unknown) => error instanceof AccountServiceError && error.statusCode < 500;

/**
 * Completes a registration. The service takes a code only once: when the answer to the right one was lost, the
 * account exists, and the next try signs in to it.
 */
export function useConfirmRegistration() {
  const mayBeDone = useRef(false);

  return async (registrationId: string, code: string, { login, password }: SignUpData) => {
    try {
      await confirmRegistration(registrationId, code);
    } catch (error) {
      if (!isRefusal(error)) mayBeDone.current = true;
      else if (mayBeDone.current) {
        await signIn(login, password).catch(() => {
          throw error;
        });
        return;
      }
      throw error;
    }
  };
}
