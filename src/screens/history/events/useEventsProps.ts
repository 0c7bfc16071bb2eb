/*
 * Requests the first page of events and lets useCachedPages turn the query into the props of a
 * list.
 */
import { idOfEvent } from '@/adverts/events/idOfEvent';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { api } from '@/graphql/api';
import type { OwnEventsQuery } from '@/graphql/generated';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';

/**
 * A null answer stays null, while an answer without events becomes an empty list.
 */
const rowsOf = ({ ownEvents }: OwnEventsQuery) => ownEvents && (ownEvents.events ?? []);

export function useEventsProps() {
  const query = api.history.GetOwnEvents({
    variables: { input: { pagination: { skip: 0, limit: DEFAULT_PAGE_SIZE } } },
  });
  return useCachedPages(query, { rowsOf, idOf: idOfEvent });
}
