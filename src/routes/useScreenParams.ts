import { useRoute } from '@react-navigation/native';
import type { ScreenParams } from '@/config/screenParams';

/** The parameters with which the current screen was opened. */
export const useScreenParams = <Name extends keyof ScreenParams>(_route: Name) =>
  (useRoute().params ?? {}) as ScreenParams[Name];
