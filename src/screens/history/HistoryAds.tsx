import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AnalyticsItemListNameEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import { PagedList } from '@/components/list/PagedList';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import type { AdvertSmallFragmentFragment } from '@/graphql/generated';
import { useHistoryAdsProps } from './useHistoryAdsProps';

type Advert = AdvertSmallFragmentFragment & { id: string };

const keyOf = ({ id }: Advert) => id;

const renderRow = (ad: Advert, index: number) => (
  <AdListItem
    ad={ad}
    cardType="horizontal"
    adType="simple"
    analyticsLocation={AnalyticsItemListNameEnum.HISTORY}
    index={index}
  />
);

/** The adverts that the person has looked at. */
export function HistoryAds() {
  usePageViewAnalytics(AnalyticsLocationsEnum.HISTORY);

  return (
    <PagedList
      list={useHistoryAdsProps()}
      renderRow={renderRow}
      keyOf={keyOf}
      threshold={2}
      topRoom={16}
      foot={<LoadingIndicator size="small" />}
      emptyText="no_history"
      showsErrorOverRows
      refreshing={false}
    />
  );
}
