/*
 * Fixes, when the module loads, the settings that depend on the platform, plus a few shared screen
 * constants; any platform other than iOS gets the Android values.
 */
import { OS } from '@/platform/os';
import { Ad_Source } from './schemaTypes';

export const IS_IOS = OS === 'ios';
export const IS_ANDROID = OS === 'android';

enum SystemOS {
  IOS = 'ios',
  ANDROID = 'android',
}

export const SOURCE = IS_IOS ? SystemOS.IOS : SystemOS.ANDROID;
export const RECOMMENDATIONS_SOURCE = IS_IOS ? Ad_Source.AdSourceIos : Ad_Source.AdSourceAndroid;
export const KEYBOARD_BEHAVIOR = IS_IOS ? 'padding' : 'height';
export const SUPPORTED_ORIENTATIONS: ('portrait' | 'landscape')[] = ['portrait', 'landscape'];

export const SMALL_SCREEN = 320;
