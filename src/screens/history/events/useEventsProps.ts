import { idOfEvent } from '@/adverts/events/idOfEvent';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { api } from '@/graphql/api';
import type { OwnEventsQuery } from '@/graphql/generated';
import { useHeldPages } from '@/hooks/useHeldPages';

const rowsOf = ({ ownEvents }: OwnEventsQuery) => ownEvents && (ownEvents.events ?? []);

export function useEventsProps() {
  const query = api.history.GetOwnEvents({
    variables: { input: { pagination: { skip: 0, limit: DEFAULT_PAGE_SIZE } } },
  });
  return useHeldPages(query, { rowsOf, idOf: idOfEvent });
}
