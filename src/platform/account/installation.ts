import { isWeb, OS } from '@/platform/os';
import { phoneStorage } from '@/platform/storage';

const INSTALLED_KEY = 'isInstalled';

/** Earlier versions have left the tracking id. */
const TRACES = [INSTALLED_KEY, 'UserTrackingId'];

/** Plain storage tells, since it goes with a deleted app. */
export const isNewInstallation = async () => {
  if (OS !== 'ios' || isWeb) return false;
  const found = await Promise.all(TRACES.map((key) => phoneStorage.getItem(key)));
  return found.every((trace) => trace === null);
};

export const markInstalled = () => phoneStorage.setItem(INSTALLED_KEY, 'true');
