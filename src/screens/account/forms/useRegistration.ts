import { outcomeOf } from '@/api/outcomeOf';
import type { Registration } from '@/platform/account/service';
import { confirmRegistration, register, signIn } from '@/platform/account/signIn';
import { sessionVar } from '@/state/scopedVars';

/** The login of a sign-up whose confirmation got no answer. Kept outside of the form, which a link may close. */
const maybeRegistered = sessionVar('');

const isRefused = (error: unknown) => outcomeOf(error) === 'refused';

/**
 * Registers a user in two steps. `onRegistered` runs when they are signed in. The service accepts a code only once: if its
 * answer gets lost, the account may exist, and the next attempt is refused. Then the new login and password sign in.
 */
export function useRegistration(onRegistered: () => void) {
  const signInAfter = async (error: unknown, { login, password }: Registration) => {
    if (!isRefused(error) || maybeRegistered() !== login) throw error;
    await signIn(login, password).catch((signInError) => {
      // only a refused sign-in shows that there is no account, so that the code was wrong
      throw isRefused(signInError) ? error : signInError;
    });
    onRegistered();
  };

  return {
    /** Resolves to the id that the confirmation needs, or to undefined if the user is signed in already. */
    sendCode: (data: Registration) => register(data).catch((error) => signInAfter(error, data)),

    confirm: async (registrationId: string, code: string, data: Registration) => {
      try {
        await confirmRegistration(registrationId, code);
        onRegistered();
      } catch (error) {
        if (!isRefused(error)) maybeRegistered(data.login);
        await signInAfter(error, data);
      }
    },
  };
}
