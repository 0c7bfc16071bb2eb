/*
 * Declares the three tabs of the history screen in one constant table and hands it to TabScreens,
 * together with the bar drawn above them. Each entry ties a route to its title key, test
 * identifier and screen component.
 */
import { type TabScreen, TabScreens } from '@/components/tabs/TabScreens';
import { TestIdsEnum } from '@/components/testIds';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { HistoryEvents } from './events/HistoryEvents';
import { HistoryAds } from './HistoryAds';
import { HistorySearch } from './HistorySearch';
import { HistoryTabsComponent } from './HistoryTabsComponent';

/**
 * The order is a contract: the tab bar picks its clear button, and the clearing hook its mutation,
 * by position in this table, with adverts at 0 and searches at 1.
 */
const tabs: TabScreen[] = [
  {
    route: Route.HISTORY_ADS,
    title: 'history_ads_title',
    testID: TestIdsEnum.HISTORY_ADS_TAB,
    screen: HistoryAds,
  },
  {
    route: Route.HISTORY_SEARCH,
    title: 'history_search_title',
    testID: TestIdsEnum.HISTORY_SEARCHES_TAB,
    screen: HistorySearch,
  },
  {
    route: Route.HISTORY_EVENTS,
    title: 'history_events_title',
    testID: TestIdsEnum.HISTORY_EVENTS_TAB,
    screen: HistoryEvents,
  },
];

export const HistoryTabs = () => <TabScreens tabs={tabs} TabBar={HistoryTabsComponent} lazy />;
