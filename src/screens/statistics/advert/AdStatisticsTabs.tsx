import { TabScreens } from '@/components/tabs/TabScreens';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { BoosterAdStatistic } from './BoosterAdStatistic';
import { DefaultAdStatistic } from './DefaultAdStatistic';
import { TabsAdStatistic } from './TabsAdStatistic';

const { AD_STATISTIC, AD_STATISTIC_SIMPLE, AD_STATISTIC_BOOSTER } = ScreenNamesEnum;

/** The statistics of one of the user's own adverts. */
export function AdStatisticsTabs() {
  const { id } = useScreenParams(AD_STATISTIC);
  const params = { id };

  return (
    <TabScreens
      // the tabs keep the advert that they were opened with
      key={id}
      lazy
      TabBar={TabsAdStatistic}
      tabs={[
        { route: AD_STATISTIC_SIMPLE, title: 'ad_statistics_simple', screen: DefaultAdStatistic, params },
        { route: AD_STATISTIC_BOOSTER, title: 'ad_statistics_booster', screen: BoosterAdStatistic, params },
      ]}
    />
  );
}
