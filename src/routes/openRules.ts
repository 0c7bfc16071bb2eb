import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from './openRoute';

/** The marketplace's rules, at one of their chapters if need be. */
export const openRules = (anchor?: string) =>
  openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { title: 'rules', path: 'rules', anchor });
