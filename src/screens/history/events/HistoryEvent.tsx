/*
 * Shows an event whose date arrives as text in the route parameters. The screen splits that text
 * into a day and a time, and the nested component fetches the advert when there is an identifier.
 * Both go to the shared page, along with the remaining parameters.
 */
import { useQuery } from '@apollo/client';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { useTranslation } from 'react-i18next';
import { AdListItem } from '@/adverts/cards/rest/AdListItem';
import type { ListItem } from '@/adverts/cards/rest/listItem';
import { GET_AD } from '@/api/rest/ads';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import { ScreenNamesEnum } from '@/config/screenNames';
import useDateFormat from '@/hooks/useDateFormat';
import type { Languages } from '@/i18n/i18n';
import { useScreenParams } from '@/routes/useScreenParams';
import { EventPage } from './EventPage';

const UNREADABLE = '---';

/** An event of the older services: its date is a text, and its advert is loaded from the REST service. */
export function HistoryEvent() {
  const { adId, date = '', ...event } = useScreenParams(ScreenNamesEnum.HISTORY_EVENT);
  const [formatDate] = useDateFormat();
  // For example, "03/05/2024, 14:07:09" is 5 March and gives the day "5 March 2024" and the time
  // "14:07". A missing or malformed text parses to an invalid date, so the day becomes the dashes
  // and the time stays empty.
  const moment = parse(date, 'MM/dd/yyyy, HH:mm:ss', new Date());
  const [day = '', time = ''] = isValid(moment)
    ? formatDate(moment, 'd MMMM yyy, HH:mm').split(', ')
    : [UNREADABLE];

  return <EventPage {...event} advert={adId ? <EventAd adId={adId} /> : undefined} date={day} time={time} />;
}

function EventAd({ adId }: { adId: string }) {
  const lang = useTranslation().i18n.language;
  const { data, loading } = useQuery(GET_AD, {
    variables: { id: adId, lang },
    fetchPolicy: 'cache-and-network',
  });
  const ad = data?.adResponse?.ad;

  // With this fetch policy loading is also true while a cached advert is being refreshed, so the
  // skeleton is kept for when there is nothing to show yet.
  if (loading && !ad) return <SkeletonPreloader type="ad" count={1} />;
  if (!ad) return null;
  const item = { ...ad, title: ad.title?.[lang as Languages] ?? '' } as unknown as ListItem;
  return <AdListItem item={item} type="horizontal" />;
}
