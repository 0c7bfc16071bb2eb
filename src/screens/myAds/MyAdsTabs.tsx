import { useEffect } from 'react';
import { type TabScreen, TabScreens } from '@/components/tabs/TabScreens';
import { multiactionState } from '@/state/paidServices';
import { MyAds } from './MyAds';
import { MyAdsTabsComponent } from './MyAdsTabsComponent';
import { ownTabs } from './ownTabs';

const tabs: TabScreen[] = ownTabs.map(({ route, title, testID }) => ({
  route,
  title,
  testID,
  screen: MyAds,
}));

/** The user's own adverts, by what has become of them. */
export function MyAdsTabs() {
  // left on, it would empty the selection of whatever is being paid for when the screen opens again
  useEffect(
    () => () => {
      multiactionState(false);
    },
    [],
  );

  return <TabScreens tabs={tabs} TabBar={MyAdsTabsComponent} lazy />;
}
