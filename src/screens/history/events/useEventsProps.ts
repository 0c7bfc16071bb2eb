import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { api } from '@/graphql/api';
import type { EventFragmentFragment, OwnEventsQuery } from '@/graphql/generated';
import { useHeldPages } from '@/hooks/useHeldPages';

export const idOf = ({ type, date, adId }: EventFragmentFragment) => `${type}-${date}-${adId}`;

const rowsOf = ({ ownEvents }: OwnEventsQuery) => ownEvents && (ownEvents.events ?? []);

export function useEventsProps() {
  const query = api.history.GetOwnEvents({
    variables: { input: { pagination: { skip: 0, limit: DEFAULT_PAGE_SIZE } } },
  });
  return useHeldPages(query, { rowsOf, idOf });
}
