import { ScreenNamesEnum } from '@/config/screenNames';
import { navigationRef } from './navigationRef';

/** The account switcher leaves by itself on most roads: one more step back would take people out of where they were. */
export const leaveSwitcher = () => {
  if (navigationRef.getCurrentRoute()?.name === ScreenNamesEnum.MULTI_ACCOUNTING) navigationRef.goBack();
};
