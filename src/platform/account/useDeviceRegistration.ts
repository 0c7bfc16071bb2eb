import { useEffect } from 'react';
import { firstScreenShown } from '@/platform/firstScreen';
import { getPushToken, onPushToken } from '@/platform/notifications';
import { OS } from '@/platform/os';
import { retryUntilDone } from '@/platform/retryUntilDone';
import { accountService, isWorthRepeating } from './service';

export type NotificationSettings = { appId: string; projectId: string; ignoreUserToken: boolean };

/** Requests are sent one after the other: one that arrives late would register the phone for the former user again. */
let lastRequest: Promise<unknown> = Promise.resolve();

/**
 * Registers this phone for the notifications of the signed-in user, or of a visitor. Retries until that works: until then
 * the phone gets the former user's notifications.
 */
export function useDeviceRegistration(
  { appId, ignoreUserToken }: NotificationSettings,
  token?: string,
  isReady = true,
) {
  const owner = ignoreUserToken ? undefined : token;

  useEffect(() => {
    if (!isReady) return;
    let isCurrent = true;
    let stopRetrying = () => {};
    let pushToken = '';
    const register = async (deviceToken: string) => {
      if (isCurrent) await accountService.registerDevice({ appId, deviceToken, platform: OS }, owner);
    };
    const registerInOrder = async () => {
      pushToken = await getPushToken();
      lastRequest = lastRequest.catch(() => {}).then(() => register(pushToken));
      await lastRequest.catch((error) => {
        if (isWorthRepeating(error)) throw error;
      });
    };
    const registerWithRetries = () => {
      stopRetrying();
      if (isCurrent) stopRetrying = retryUntilDone(registerInOrder);
    };
    firstScreenShown.then(registerWithRetries);
    // the system may replace the token while the app runs
    const stopListening = onPushToken((token) => {
      if (pushToken && token !== pushToken) registerWithRetries();
    });
    return () => {
      isCurrent = false;
      stopListening();
      stopRetrying();
    };
  }, [appId, owner, isReady]);
}
