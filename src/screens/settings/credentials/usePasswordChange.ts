import { type Check, isRefusal } from '@/api/lostAnswers';
import { useAuth } from '@/platform/account/auth';
import { changeOwnData, tryPassword } from '@/platform/account/signIn';

type Passwords = { oldPassword: string; password: string };

/** New passwords without an answer, by whose they are: some people leave the form before they try again. */
const maybeSaved = new Map<string, string>();

/**
 * When the answer to a new password gets lost, the service refuses the next attempt, since the former password no longer
 * holds. So the new one is tried: what signs in has been saved.
 */
export function usePasswordChange() {
  const { id = '', login = '' } = useAuth().currentUser ?? {};

  const save = async ({ oldPassword, password }: Passwords) => {
    try {
      await changeOwnData('password', { oldPassword, newPassword: password });
    } catch (error) {
      if (!isRefusal(error)) maybeSaved.set(id, password);
      if (!isRefusal(error) || maybeSaved.get(id) !== password) throw error;
      await tryPassword(login, password).catch(() => {
        throw error;
      });
    }
  };

  const check = ({ password }: Passwords): Check => {
    let isSaved = false;
    return {
      catchUp: async () => {
        await tryPassword(login, password);
        isSaved = true;
      },
      isDone: () => isSaved,
    };
  };

  return { save, check };
}
