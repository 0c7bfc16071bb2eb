import { AnalyticsLocationsEnum } from '@/analytics/events';
import { analyticsLogEvent } from '@/analytics/steps';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openAfterSignIn } from '@/navigation/openLink';
import { onQuickAction } from '@/platform/quickActions';
import { whenNavigationReady } from '@/routes/navigationRef';
import { openRoute } from '@/routes/openRoute';

const location = AnalyticsLocationsEnum.SHORTCUT_MENU;

const startCreation = () => {
  openRoute(ScreenNamesEnum.AD_CREATION_SELECT_CATEGORY, { location });
  analyticsLogEvent.createAdStart({ location, with_subcategory: 0, pattern: null });
};

const { MAIN_TABS, MESSAGES_TAB, MESSAGES_LIST, PROFILE_TAB, MY_ADS, MY_ADS_ALL } = ScreenNamesEnum;

/** The menu of a long press on the app's icon. `icon` names one of the system's icons. */
export const shortcuts = [
  {
    id: 'LOGIN',
    title: 'quick_login',
    icon: 'contact',
    needAuth: false,
    open: () => openRoute(ScreenNamesEnum.MULTI_ACCOUNTING),
  },
  {
    id: 'CHAT',
    title: 'quick_chat',
    icon: 'mail',
    needAuth: true,
    open: () => openRoute([MAIN_TABS, MESSAGES_TAB, MESSAGES_LIST]),
  },
  {
    id: 'MY_ADS',
    title: 'my_ads',
    icon: 'date',
    needAuth: true,
    open: () => openRoute([MAIN_TABS, PROFILE_TAB, MY_ADS, MY_ADS_ALL]),
  },
  { id: 'ADD_AD', title: 'quick_add', icon: 'add', needAuth: true, open: startCreation },
] as const;

/** An entry may start the app, before any screen exists, and may have been published before the last log-out. */
export const listenToQuickActions = () =>
  onQuickAction((id) => {
    const shortcut = shortcuts.find((candidate) => candidate.id === id);
    if (shortcut?.needAuth) openAfterSignIn(shortcut.open);
    else if (shortcut) whenNavigationReady(shortcut.open);
  });
