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

/** The user's own adverts, in tabs by their state. */
export function MyAdsTabs() {
  // otherwise the screen would clear the selection when it opens again, maybe while its adverts are being paid for
  useEffect(
    () => () => {
      multiactionState(false);
    },
    [],
  );

  return <TabScreens tabs={tabs} TabBar={MyAdsTabsComponent} lazy />;
}
