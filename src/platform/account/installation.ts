import { isWeb, OS } from '@/platform/os';
import { phoneStorage } from '@/platform/storage';

const INSTALLED_KEY = 'isInstalled';

/** The second key is for users of versions that didn't write the first one. */
const TRACES = [INSTALLED_KEY, 'UserTrackingId'];

/** An iPhone deletes plain storage with the app, but not secure storage. */
export const isNewInstallation = async () => {
  if (OS !== 'ios' || isWeb) return false;
  const found = await Promise.all(TRACES.map((key) => phoneStorage.getItem(key)));
  return found.every((trace) => trace === null);
};

export const markInstalled = () => phoneStorage.setItem(INSTALLED_KEY, 'true');
