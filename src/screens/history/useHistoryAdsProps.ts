/*
 * Supplies the viewed adverts as one flat list, although the server groups them by day. Paging
 * works on the days; only afterwards are they flattened into rows, so the returned object has the
 * paging state of the days but the rows of adverts.
 */
import { useMemo } from 'react';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { api } from '@/graphql/api';
import type { AdvertSmallFragmentFragment, UserViewsQuery } from '@/graphql/generated';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';

type Day = NonNullable<NonNullable<NonNullable<UserViewsQuery['userViews']>['viewedAds']>[number]>;

const daysOf = ({ userViews }: UserViewsQuery) => userViews && (userViews.viewedAds ?? []);
/**
 * A day is identified by its advert identifiers, such as "a,b" for a and b.
 */
const idOfDay = ({ adIds }: Day) => adIds?.join();
/** A cleared history has no further pages. */
const hasNext = (loaded: number, { userViews }: UserViewsQuery) => loaded > 0 || userViews?.count !== 0;
const totalOf = ({ userViews }: UserViewsQuery) => userViews?.count;
/**
 * A day weighs as many as its adverts: one with three counts as 3, not 1.
 */
const sizeOfDay = ({ ads }: Day) => ads?.length ?? 0;

/** The adverts of all days, each at its latest view. */
function advertsOf(days: readonly Day[]) {
  const known = new Set<string>();
  return days
    .flatMap(({ ads }) => ads ?? [])
    .filter((ad): ad is AdvertSmallFragmentFragment & { id: string } => {
      // The first occurrence wins, so days with [1, 2] and [2, 3] give 1, 2, 3.
      if (!ad?.id || known.has(ad.id)) return false;
      known.add(ad.id);
      return true;
    });
}

export function useHistoryAdsProps() {
  const query = api.history.GetUserViews({
    variables: { input: { pagination: { skip: 0, limit: DEFAULT_PAGE_SIZE } } },
  });
  const days = useCachedPages(query, { rowsOf: daysOf, idOf: idOfDay, sizeOf: sizeOfDay, hasNext, totalOf });
  const rows = useMemo(() => advertsOf(days.rows), [days.rows]);

  return { ...days, rows };
}
