import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { brand, DeviceType, deviceType, modelName, osName, osVersion } from 'expo-device';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { isWeb, OS } from './os';

// a plain status bar is at most 24 points high; a notch pushes the content further in on one side
const PLAIN_STATUS_BAR = 24;
const insets = initialWindowMetrics?.insets;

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
  hasNotch: !!insets && Math.max(insets.top, insets.left, insets.right) > PLAIN_STATUS_BAR,
};
