import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { brand, DeviceType, deviceType, modelName, osName, osVersion } from 'expo-device';
import { isWeb, OS } from './os';

/** What the start doesn't need is a getter: the browser takes long to find it in its own description. */
export const device = {
  appVersion: nativeApplicationVersion ?? Constants.expoConfig?.version ?? '',
  /** Digits. */
  buildNumber: nativeBuildVersion ?? '1',
  get brand() {
    return brand ?? '';
  },
  get model() {
    return modelName ?? '';
  },
  /** "Android", "iOS" or "iPadOS". Many Android phones call themselves by a long text about their own build. */
  systemName: OS === 'android' ? 'Android' : (!isWeb && osName) || 'iOS',
  get systemVersion() {
    return osVersion ?? '';
  },
  get isTablet() {
    return deviceType === DeviceType.TABLET;
  },
};
