import type { ComponentType } from 'react';
import { ScreenNamesEnum } from '@/config/screenNames';
import { ScreenPlaceholder } from './ScreenPlaceholder';

// biome-ignore lint/suspicious/noExplicitAny: every screen has route params of its own
type Screen = ComponentType<any>;

/**
 * The screen of each route, in whichever stacks the route stands. The bundler loads an imported module where it is
 * first used: keep the functions, so that a screen's module runs when the screen is first opened.
 */
const screens: Partial<Record<ScreenNamesEnum, () => Screen>> = {
  [ScreenNamesEnum.LOGIN]: () => require('@/screens/account/signIn/SignInScreen').SignInScreen,
  [ScreenNamesEnum.PHONE_CONFIRMATION]: () =>
    require('@/screens/account/signIn/PhoneConfirmation').PhoneConfirmation,
  [ScreenNamesEnum.MULTI_ACCOUNTING]: () =>
    require('@/screens/account/accounts/MultiAccounting').MultiAccounting,
  [ScreenNamesEnum.MULTI_ACCOUNTING_MODAL]: () =>
    require('@/screens/account/switcher/MultiAccountingModal').MultiAccountingModal,
  [ScreenNamesEnum.SESSION_EXPIRED]: () =>
    require('@/screens/account/sessionExpired/SessionExpired').SessionExpired,
  [ScreenNamesEnum.PROJECT_POLICY_PAGE]: () => require('@/screens/content/PolicyPage').PolicyPage,
  [ScreenNamesEnum.BLOG_ELEMENT]: () => require('@/screens/content/BlogArticle').BlogElementPage,
  [ScreenNamesEnum.SUCCESS_PAGE]: () => require('@/screens/success/SuccesPage').SuccesPage,
  [ScreenNamesEnum.ENDPOINT_CONFIGURATION]: () =>
    require('@/screens/developer/EndPointConfigurationScreen').EndPointConfigurationScreen,
  [ScreenNamesEnum.MAINTENANCE_WORKS]: () =>
    require('@/screens/maintenance/MaintenanceWorks').MaintenanceWorks,
  [ScreenNamesEnum.SUPER_APPS_SCREEN]: () => require('@/screens/web/SuperAppsScreen').SuperAppsScreen,
  [ScreenNamesEnum.BUSINESS_TARIFFS]: () => require('@/screens/web/BusinessTariffs').BusinessTariffs,
  [ScreenNamesEnum.INFO_WEB_PACKAGES]: () => require('@/screens/web/InfoWebPackages').InfoWebPackages,
  [ScreenNamesEnum.INFO_REPUBLICATION]: () =>
    require('@/screens/web/InfoWebRepublication').InfoWebRepublication,
  [ScreenNamesEnum.WEB_VIEW]: () => require('@/screens/web/WebViewScreen').WebViewScreen,
};

export const screenOf = (name: ScreenNamesEnum): (() => Screen) => screens[name] ?? (() => ScreenPlaceholder);
