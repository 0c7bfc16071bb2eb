import { useEffect } from 'react';
import { firstScreenShown } from '@/platform/firstScreen';
import { getPushToken, onPushToken } from '@/platform/notifications';
import { OS } from '@/platform/os';
import { retryUntilDone } from '@/platform/retryUntilDone';
import { accountService, isWorthRepeating } from './service';

export type NotificationSettings = { appId: string; projectId: string; ignoreUserToken: boolean };

/** One request after the other: a late one would register the phone for the former user again. */
let lastRequest: Promise<unknown> = Promise.resolve();

/**
 * Registers this phone for the notifications of the signed-in user, or of none. Until that has worked, the former user's
 * still arrive.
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
    // the system may replace the token while the app runs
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
