import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from './openRoute';

/** Opens the marketplace's rules, optionally at one of their chapters. */
export const openRules = (anchor?: string) =>
  openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { title: 'rules', path: 'rules', anchor });
