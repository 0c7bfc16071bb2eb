/*
 * Shows the viewed adverts as a list of horizontal cards and reports the page view.
 */
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AnalyticsItemListNameEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import type { AdvertSmallFragmentFragment } from '@/graphql/generated';
import { HistoryList } from './HistoryList';
import { useHistoryAdsProps } from './useHistoryAdsProps';

/**
 * The id is required here because it serves as the key of a row.
 */
type Advert = AdvertSmallFragmentFragment & { id: string };

const keyOf = ({ id }: Advert) => id;

/**
 * This function and keyOf stand outside the component, so they stay the same between renders and
 * don't by themselves give the list new props.
 */
const renderRow = (ad: Advert, index: number) => (
  <AdListItem
    ad={ad}
    cardType="horizontal"
    adType="simple"
    analyticsLocation={AnalyticsItemListNameEnum.HISTORY}
    index={index}
  />
);

/** The adverts that the user has viewed. */
export function HistoryAds() {
  usePageViewAnalytics(AnalyticsLocationsEnum.HISTORY);

  return <HistoryList list={useHistoryAdsProps()} renderRow={renderRow} keyOf={keyOf} threshold={2} />;
}
