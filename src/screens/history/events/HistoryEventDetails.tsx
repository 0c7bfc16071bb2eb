/*
 * Shows an event opened from the events list. The route parameters carry its texts and a
 * timestamp; the advert, if an identifier came along, is queried separately, so the date and the
 * address appear without waiting for it.
 */
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import useDateFormat from '@/hooks/useDateFormat';
import { useScreenParams } from '@/routes/useScreenParams';
import { EventPage } from './EventPage';

export function HistoryEventDetails() {
  const { adId, date, ...event } = useScreenParams(ScreenNamesEnum.HISTORY_EVENT_DETAILS);
  const [formatDate] = useDateFormat();
  // The timestamp counts seconds while Date takes milliseconds: 1700000000 becomes 1700000000000,
  // which is 14 November 2023, 22:13 in UTC.
  const moment = new Date(Number(date) * 1000);

  return (
    <EventPage
      {...event}
      advert={adId ? <EventAd adId={adId} /> : undefined}
      date={formatDate(moment, 'd MMMM yyy')}
      time={formatDate(moment, 'HH:mm')}
    />
  );
}

function EventAd({ adId }: { adId: string }) {
  const { data, loading } = api.history.GetAdHistory({
    variables: { input: { id: adId } },
    fetchPolicy: 'cache-and-network',
  });

  if (loading) return <SkeletonPreloader type="ad" count={1} />;
  // An answer without an advert leaves its place empty, and the other rows stay.
  return data?.advert ? (
    <AdListItem
      ad={data.advert}
      cardType="horizontal"
      adType="simple"
      iconType="empty"
      analyticsLocation={AnalyticsLocationsEnum.HISTORY}
    />
  ) : null;
}
