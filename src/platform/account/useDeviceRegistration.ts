import { useEffect } from 'react';
import { firstScreenShown } from '@/platform/firstScreen';
import { getPushToken, onPushToken } from '@/platform/notifications';
import { OS } from '@/platform/os';
import { retryUntilDone } from '@/platform/retryUntilDone';
import { accountService, isWorthRepeating } from './service';

export type NotificationSettings = { appId: string; projectId: string; ignoreUserToken: boolean };

/** One after the other: a slow one would give the phone back to whoever was signed in before. */
let lastRequest: Promise<unknown> = Promise.resolve();

/**
 * Tells the account service whose notifications this phone gets: those of the signed-in user, if any. Until it has heard
 * so, they are the former user's.
 */
export function useDeviceRegistration(
  { appId, ignoreUserToken }: NotificationSettings,
  token?: string,
  isReady = true,
) {
  const owner = ignoreUserToken ? undefined : token;

  useEffect(() => {
    if (!isReady) return;
    let isOwner = true;
    let giveUp = () => {};
    let known = '';
    const register = async (deviceToken: string) => {
      if (isOwner) await accountService.registerDevice({ appId, deviceToken, platform: OS }, owner);
    };
    const registerNext = async () => {
      known = await getPushToken();
      lastRequest = lastRequest.catch(() => {}).then(() => register(known));
      await lastRequest.catch((error) => {
        if (isWorthRepeating(error)) throw error;
      });
    };
    const begin = () => {
      giveUp();
      if (isOwner) giveUp = retryUntilDone(registerNext);
    };
    firstScreenShown.then(begin);
    // the system may give the phone another one while the app runs
    const stopListening = onPushToken((token) => {
      if (known && token !== known) begin();
    });
    return () => {
      isOwner = false;
      stopListening();
      giveUp();
    };
  }, [appId, owner, isReady]);
}
