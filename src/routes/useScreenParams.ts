import { useRoute } from '@react-navigation/native';
import type { ScreenParams } from '@/config/screenParams';

/** What the screen of this route was opened with. */
export const useScreenParams = <Name extends keyof ScreenParams>(_route: Name) =>
  (useRoute().params ?? {}) as ScreenParams[Name];
