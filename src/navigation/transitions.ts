/*
 * Sets the default animations of stack screens: a simple push on iOS, where the status bar option
 * stays unset, and fades elsewhere.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { IS_IOS } from '@/config/device';

type Options = NativeStackNavigationOptions;

/** Milliseconds. */
export const ANIMATION_DURATION = 200;
export const DEFAULT_STACK_ANIMATION: Options['animation'] = IS_IOS ? 'simple_push' : 'fade';
export const STATUS_BAR_ANIMATION: Options['statusBarAnimation'] = IS_IOS ? undefined : 'fade';
