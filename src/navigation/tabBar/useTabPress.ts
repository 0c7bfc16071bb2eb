/*
 * Handles a press on a tab: it emits the tabPress event, reports the click and then navigates,
 * after a sign-in where the tab needs one. The same hook also moves a user who is not signed in
 * away from the messages tab.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { afterSignIn } from '@/account/requireSignIn';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { openRoute } from '@/routes/openRoute';
import type { TabName } from '../routes';

const { HOME_TAB, MESSAGES_TAB, NOTIFICATIONS_TAB, PROFILE_TAB } = ScreenNamesEnum;

const analyticsLocations: Record<TabName, AnalyticsLocationsEnum> = {
  [HOME_TAB]: AnalyticsLocationsEnum.HOME,
  [MESSAGES_TAB]: AnalyticsLocationsEnum.CHAT,
  [NOTIFICATIONS_TAB]: AnalyticsLocationsEnum.NOTIFICATIONS,
  [PROFILE_TAB]: AnalyticsLocationsEnum.CABINET,
};

const tabsWithSignIn: string[] = [MESSAGES_TAB, NOTIFICATIONS_TAB];

export function useTabPress({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const { isLogined } = useAuth();
  const focusedTab = state.routes[state.index]?.name;

  // As an effect event it reads the tab focused at that moment, so the effect below can depend on
  // isLogined alone and does not run at each change of tab.
  const leaveMessages = useEffectEvent(() => {
    if (focusedTab === MESSAGES_TAB)
      openRoute([ScreenNamesEnum.MAIN_TABS, PROFILE_TAB, ScreenNamesEnum.PROFILE]);
  });
  useEffect(() => {
    if (!isLogined) leaveMessages();
  }, [isLogined]);

  return (tab: TabName) => {
    // Emitted before anything else, so that screens can react, for instance by scrolling up, or
    // prevent the navigation. The click is reported in either case.
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: state.routes.find(({ name }) => name === tab)?.key,
      canPreventDefault: true,
      // scrolls a list to its top, but keeps the screens that were opened in the tab
      data: { behavior: { popToTop: false, scrollToTop: true } },
    });
    addAnalyticsEvent(AnalyticsEventsEnum.APP_MAIN_BUTTONS_CLICK, {
      button_location: analyticsLocations[tab],
    });

    // A press on the focused tab does not open it again; only the messages tab responds further,
    // by going to its list.
    if (tab === focusedTab) {
      if (tab === MESSAGES_TAB) openRoute([MESSAGES_TAB, ScreenNamesEnum.MESSAGES_LIST]);
      return;
    }
    if (defaultPrevented) return;

    const open = () => openRoute([ScreenNamesEnum.MAIN_TABS, tab]);
    if (tabsWithSignIn.includes(tab)) afterSignIn(open);
    else open();
  };
}
