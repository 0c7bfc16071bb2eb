/*
 * Runs a change of the user's data that needs no form, and reports a failure in an alert. If the
 * outcome is unclear, `checkUser` compares the reloaded user with the wanted state.
 */
import { useState } from 'react';
import { checkExpiredSignIn, useFailureText } from '@/account/useAccountForm';
import { useOneRequest } from '@/hooks/useOneRequest';
import { isExpired } from '@/platform/account/service';
import type { AccountUser } from '@/platform/account/types';
import { showAlert } from '@/platform/alert';
import { checkUser } from './useOwnDataForm';

/** Changes data of the signed-in user without a form. `saved` counts the successes. */
export function useOwnDataChange() {
  const describe = useFailureText();
  const { run, isRunning } = useOneRequest();
  const [saved, setSaved] = useState(0);

  const change = async (request: () => Promise<unknown>, isDone: (user: AccountUser) => boolean) => {
    // The request's own value is dropped: one that resolves with nothing must still give a truthy
    // `outcome`.
    const send = () => request().then(() => true, checkExpiredSignIn);
    const outcome = await run(send, {
      check: checkUser(isDone),
      showFailure: (error) => {
        // An expired sign-in gets no alert here.
        if (!isExpired(error)) showAlert(describe(error).text, '', [{ text: 'OK' }]);
      },
    });
    if (outcome) setSaved((count) => count + 1);
  };

  return { change, isRunning, saved };
}
