import { useEffect } from 'react';
import { firstDrawing } from '@/platform/firstDrawing';
import { getPushToken } from '@/platform/notifications';
import { OS } from '@/platform/os';
import { accountService } from './service';

export type NotificationSettings = { appId: string; projectId: string; ignoreUserToken: boolean };

/** One after the other: a slow one would give the phone back to whoever was signed in before. */
let lastRequest: Promise<unknown> = Promise.resolve();

/** Tells the account service whose notifications this phone gets: those of the signed-in user, if any. */
export function useDeviceRegistration(
  { appId, ignoreUserToken }: NotificationSettings,
  token?: string,
  isReady = true,
) {
  const owner = ignoreUserToken ? undefined : token;

  useEffect(() => {
    if (!isReady) return;
    let isOwner = true;
    const register = async (deviceToken: string) => {
      if (isOwner) await accountService.registerDevice({ appId, deviceToken, platform: OS }, owner);
    };
    firstDrawing
      .then(getPushToken)
      .then((deviceToken) => {
        lastRequest = lastRequest.catch(() => {}).then(() => register(deviceToken));
        return lastRequest;
      })
      // the next start or sign-in tries again
      .catch(() => {});
    return () => {
      isOwner = false;
    };
  }, [appId, owner, isReady]);
}
