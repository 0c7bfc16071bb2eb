/*
 * Asks a service for the version that the store has for this platform, and compares it with the
 * installed one to tell whether an update is needed. A failed request or an error status rejects,
 * so a caller never gets half a result.
 */
import { device } from './device';
import { appFetch } from './fetch';
import { OS } from './os';
import { settings } from './settings';

export type StoreVersion = {
  /** The store has a newer version than the installed one. */
  isNeeded: boolean;
  currentVersion: string;
  latestVersion: string;
  storeUrl: string;
};

/** "2.10.0" is newer than "2.9". */
export function isNewerVersion(version: string, than: string) {
  const [left, right] = [version, than].map((text) => text.split('.').map(Number)) as [number[], number[]];
  for (let i = 0; i < Math.max(left.length, right.length); i++) {
    // A missing part counts as 0: "2.9" and "2.9.0" are equal, and "2.9.1" is newer than "2.9".
    const difference = (left[i] ?? 0) - (right[i] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

export async function fetchStoreVersion(): Promise<StoreVersion> {
  const response = await appFetch(`${settings.STORE_VERSION_URL}/${OS}`);
  if (!response.ok) throw new Error(`The store answered ${response.status}`);
  const { version, url }: { version: string; url: string } = await response.json();
  return {
    isNeeded: isNewerVersion(version, device.appVersion),
    currentVersion: device.appVersion,
    latestVersion: version,
    storeUrl: url,
  };
}
