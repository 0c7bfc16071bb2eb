/*
 * Shows the events of one advert as a list loaded in pages. `Events` asks for the first page, and
 * `useCachedPages` gets small functions that find the rows, the id of an event and whether more
 * pages follow. `PagedList` draws the resulting list.
 */
import { idOfEvent } from '@/adverts/events/idOfEvent';
import { PagedList } from '@/components/list/PagedList';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import type { EventFragmentFragment, OwnEventsQuery } from '@/graphql/generated';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { useScreenParams } from '@/routes/useScreenParams';
import { HistoryEventElement } from './HistoryEventElement';

const renderEvent = (event: EventFragmentFragment) => <HistoryEventElement event={event} />;
/**
 * Keeps two cases apart: without `ownEvents` the result is null or undefined, while an answer
 * without events gives an empty list.
 */
const rowsOf = ({ ownEvents }: OwnEventsQuery) => ownEvents && (ownEvents.events ?? []);
/**
 * Compares with the server's count: 20 loaded of 45 means more to come, 45 of 45 means the end.
 */
const hasNext = (loaded: number, { ownEvents }: OwnEventsQuery) => loaded !== ownEvents?.count;

/** The event history of one of the user's own adverts. */
export function AdEventsHistory() {
  const { id } = useScreenParams(ScreenNamesEnum.AD_EVENT_HISTORY);

  // The key builds `Events` anew for another advert, so no state of the former list remains.
  return (
    <SafeAreaViewContainer>
      <Header pageTitle="my_ad_event_history" />
      <Events key={id} id={id} />
    </SafeAreaViewContainer>
  );
}

function Events({ id = '' }: { id?: string }) {
  const query = api.history.GetOwnEvents({
    variables: { input: { adId: id, pagination: { skip: 0, limit: DEFAULT_PAGE_SIZE } } },
  });
  // The same id function serves as `keyOf` below, so the loaded pages and the drawn rows agree on
  // what one event is.
  const list = useCachedPages(query, { rowsOf, idOf: idOfEvent, hasNext });

  return (
    <PagedList
      list={list}
      renderRow={renderEvent}
      keyOf={idOfEvent}
      gap={15}
      threshold={2}
      topRoom={16}
      skeletons={<LoadingIndicator size="large" />}
      emptyText="no_history"
      showsErrorOverRows
      refreshing={false}
    />
  );
}
