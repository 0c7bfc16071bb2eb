import { useEffect } from 'react';
import { firstDrawing } from '@/platform/firstDrawing';
import { getPushToken } from '@/platform/notifications';
import { OS } from '@/platform/os';
import { untilDone } from '@/platform/untilDone';
import { accountService, isWorthRepeating } from './service';

export type NotificationSettings = { appId: string; projectId: string; ignoreUserToken: boolean };

/** One after the other: a slow one would give the phone back to whoever was signed in before. */
let lastRequest: Promise<unknown> = Promise.resolve();

/**
 * Tells the account service whose notifications this phone gets: those of the signed-in user, if any. Until it has heard
 * so, they are the former person's.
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
    const register = async (deviceToken: string) => {
      if (isOwner) await accountService.registerDevice({ appId, deviceToken, platform: OS }, owner);
    };
    const registerNext = async () => {
      const deviceToken = await getPushToken();
      lastRequest = lastRequest.catch(() => {}).then(() => register(deviceToken));
      await lastRequest.catch((error) => {
        if (isWorthRepeating(error)) throw error;
      });
    };
    firstDrawing.then(() => {
      if (isOwner) giveUp = untilDone(registerNext);
    });
    return () => {
      isOwner = false;
      giveUp();
    };
  }, [appId, owner, isReady]);
}
