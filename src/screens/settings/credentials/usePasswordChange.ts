import { outcomeOf } from '@/api/outcomeOf';
import type { Check } from '@/api/runChecked';
import { useAuth } from '@/platform/account/auth';
import { sameUserCheck } from '@/platform/account/session';
import { changeOwnData, tryPassword } from '@/platform/account/signIn';
import { sessionVar } from '@/state/scopedVars';

type Passwords = { oldPassword: string; password: string };

/** A new password that may have been saved, since the answer was lost. The user may close the form before a retry. */
const unconfirmedPassword = sessionVar('');

/**
 * If the answer to a change is lost, the new password may already be valid. Then the service refuses a retry, because the
 * user types the old password again. A sign-in with the new password shows whether it was saved.
 */
export function usePasswordChange() {
  const { login = '' } = useAuth().currentUser ?? {};

  const save = async ({ oldPassword, password }: Passwords) => {
    const isSameUser = sameUserCheck();
    try {
      await changeOwnData('password', { oldPassword, newPassword: password });
    } catch (error) {
      const isRefused = outcomeOf(error) === 'refused';
      if (!isRefused && isSameUser()) unconfirmedPassword(password);
      if (!isRefused || unconfirmedPassword() !== password) throw error;
      await tryPassword(login, password).catch(() => {
        throw error;
      });
    }
    unconfirmedPassword('');
  };

  const check = ({ password }: Passwords): Check => {
    let isSaved = false;
    return {
      refresh: async () => {
        await tryPassword(login, password);
        isSaved = true;
        unconfirmedPassword('');
      },
      isDone: () => isSaved,
    };
  };

  return { save, check };
}
