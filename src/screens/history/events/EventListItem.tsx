/*
 * Turns one event into a history row and, on a press, opens its details with everything that page
 * needs in the route parameters. Missing texts become empty strings.
 */
import { useTranslation } from 'react-i18next';
import { adEventProperties } from '@/adverts/events/adEventProperties';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { EventFragmentFragment } from '@/graphql/generated';
import { textOf } from '@/i18n/textOf';
import { openRoute } from '@/routes/openRoute';
import { HistoryRow } from '../HistoryRow';

export function EventListItem({ event }: { event: EventFragmentFragment }) {
  const { t, i18n } = useTranslation();
  const { type, title, ip, adId, date } = event;
  // the server may send types that this version doesn't know
  const properties = type ? adEventProperties[type] : undefined;
  // With || an empty title also falls back to the type, so an unknown type shows its own name as
  // the server sent it.
  const eventTitle = properties?.title || type || '';

  const open = () =>
    openRoute(ScreenNamesEnum.HISTORY_EVENT_DETAILS, {
      eventTitle,
      title: title?.[i18n.language as 'ro' | 'ru'] ?? '',
      ip: ip ?? '',
      adId,
      date,
    });

  return <HistoryRow title={textOf(t, eventTitle)} icon={properties?.icon || undefined} onPress={open} />;
}
