/*
 * Defines the three tabs of the favourites screen: adverts, saved searches and followed sellers.
 * TabScreens receives the list together with FavoritesTabsComponent, which draws the shared header
 * above them.
 */
import { type TabScreen, TabScreens } from '@/components/tabs/TabScreens';
import { TestIdsEnum } from '@/components/testIds';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { ProfileFavorites } from './ads/ProfileFavorites';
import { FavoritesTabsComponent } from './FavoritesTabsComponent';
import { SubscriptionsSearch } from './searches/SubscriptionsSearch';
import { SubscriptionsSellers } from './sellers/SubscriptionsSellers';

/**
 * The order matters: FavoritesTabsComponent picks a tab's selection flag by its index, so its
 * modes must list the flags in this same order.
 */
const tabs: TabScreen[] = [
  {
    route: Route.FAVORITE_ADS,
    title: 'ads',
    icon: 'favorite_announcement',
    testID: TestIdsEnum.FAVORITES_TAB,
    screen: ProfileFavorites,
  },
  {
    route: Route.SUBSCRIPTIONS_SEARCH,
    title: 'subscriptions_search',
    icon: 'search',
    testID: TestIdsEnum.SUBSCRIPTIONS_SEARCHES_TAB,
    screen: SubscriptionsSearch,
  },
  {
    route: Route.SUBSCRIPTIONS_SELLERS,
    title: 'subscriptions_sellers',
    icon: 'subscrb_user',
    testID: TestIdsEnum.SUBSCRIPTIONS_USERS_TAB,
    screen: SubscriptionsSellers,
  },
];

export const FavoritesTabs = () => <TabScreens tabs={tabs} TabBar={FavoritesTabsComponent} lazy />;
