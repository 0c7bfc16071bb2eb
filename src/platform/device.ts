import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { brand, DeviceType, deviceType, modelName, osName, osVersion } from 'expo-device';
import { isWeb, OS } from './os';

/** Values that the start doesn't need are getters: browsers take long to work them out of their user agent. */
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
  /** "Android", "iOS" or "iPadOS". Many Android phones report a long build description instead. */
  systemName: OS === 'android' ? 'Android' : (!isWeb && osName) || 'iOS',
  get systemVersion() {
    return osVersion ?? '';
  },
  get isTablet() {
    return deviceType === DeviceType.TABLET;
  },
};
