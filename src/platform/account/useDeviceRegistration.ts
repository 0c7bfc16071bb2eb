import { useEffect } from 'react';
import { firstDrawing } from '@/platform/firstDrawing';
import { getPushToken } from '@/platform/notifications';
import { OS } from '@/platform/os';
import { accountService } from './service';

export type NotificationSettings = { appId: string; projectId: string; ignoreUserToken: boolean };

/** Tells the account service whose notifications this phone gets: those of the signed-in user, if any. */
export function useDeviceRegistration(
  { appId, ignoreUserToken }: NotificationSettings,
  token?: string,
  isReady = true,
) {
  const owner = ignoreUserToken ? undefined : token;

  useEffect(() => {
    if (!isReady) return;
    firstDrawing
      .then(getPushToken)
      .then((deviceToken) => accountService.registerDevice({ appId, deviceToken, platform: OS }, owner))
      // the next start or sign-in tries again
      .catch(() => {});
  }, [appId, owner, isReady]);
}
