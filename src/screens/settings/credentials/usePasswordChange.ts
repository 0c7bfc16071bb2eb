import { outcomeOf } from '@/api/outcomeOf';
import type { Check } from '@/api/runChecked';
import { useAuth } from '@/platform/account/auth';
import { sameUserCheck } from '@/platform/account/session';
import { changeOwnData, tryPassword } from '@/platform/account/signIn';
import { sessionVar } from '@/state/scopedVars';

type Passwords = { oldPassword: string; password: string };

/** A new password whose request got no answer. Kept outside of the form, which the user may close before a retry. */
const maybeSaved = sessionVar('');

/**
 * When the answer to a new password gets lost, the service refuses the next attempt, since the former password no longer
 * holds. Then a sign-in with the new one shows whether it was saved.
 */
export function usePasswordChange() {
  const { login = '' } = useAuth().currentUser ?? {};

  const save = async ({ oldPassword, password }: Passwords) => {
    const isSameUser = sameUserCheck();
    try {
      await changeOwnData('password', { oldPassword, newPassword: password });
    } catch (error) {
      const isRefused = outcomeOf(error) === 'refused';
      if (!isRefused && isSameUser()) maybeSaved(password);
      if (!isRefused || maybeSaved() !== password) throw error;
      await tryPassword(login, password).catch(() => {
        throw error;
      });
    }
    maybeSaved('');
  };

  const check = ({ password }: Passwords): Check => {
    let isSaved = false;
    return {
      refresh: async () => {
        await tryPassword(login, password);
        isSaved = true;
        maybeSaved('');
      },
      isDone: () => isSaved,
    };
  };

  return { save, check };
}
