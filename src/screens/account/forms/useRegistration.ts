import { useRef } from 'react';
import { isRefusal } from '@/api/lostAnswers';
import type { Registration } from '@/platform/account/service';
import { confirmRegistration, register, signIn } from '@/platform/account/signIn';

/**
 * Registers somebody in two steps; `onRegistered` runs when they are signed in. The service takes a code only once:
 * when the answer to the right one was lost, the account exists, and whatever is tried next with its name signs in.
 */
export function useRegistration(onRegistered: () => void) {
  const maybeRegistered = useRef('');

  const signInAfter = async (error: unknown, { login, password }: Registration) => {
    if (!isRefusal(error) || maybeRegistered.current !== login) throw error;
    await signIn(login, password).catch((signInError) => {
      // without an answer nobody knows whether the code was wrong
      throw isRefusal(signInError) ? error : signInError;
    });
    onRegistered();
  };

  return {
    /** Answers with what the confirmation needs; with nothing when the person is signed in already. */
    sendCode: (data: Registration) => register(data).catch((error) => signInAfter(error, data)),

    confirm: async (registrationId: string, code: string, data: Registration) => {
      try {
        await confirmRegistration(registrationId, code);
        onRegistered();
      } catch (error) {
        if (!isRefusal(error)) maybeRegistered.current = data.login;
        await signInAfter(error, data);
      }
    },
  };
}
