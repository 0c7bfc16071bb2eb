import { useRef } from 'react';
import { type Check, isRefusal } from '@/api/lostAnswers';
import { changeOwnData, tryPassword } from '@/platform/account/signIn';

type Passwords = { oldPassword: string; password: string };

/**
 * When the answer to a new password gets lost, the service refuses the next attempt, since the former password no longer
 * holds. So the new one is tried: what signs in has been saved.
 */
export function usePasswordChange() {
  const maybeSaved = useRef('');

  const save = async ({ oldPassword, password }: Passwords) => {
    try {
      await changeOwnData('password', { oldPassword, newPassword: password });
    } catch (error) {
      if (!isRefusal(error)) maybeSaved.current = password;
      if (!isRefusal(error) || maybeSaved.current !== password) throw error;
      await tryPassword(password).catch(() => {
        throw error;
      });
    }
  };

  const check = ({ password }: Passwords): Check => {
    let isSaved = false;
    return {
      catchUp: async () => {
        await tryPassword(password);
        isSaved = true;
      },
      isDone: () => isSaved,
    };
  };

  return { save, check };
}
