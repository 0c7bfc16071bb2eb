/*
 * Loads the followed sellers page by page and pairs that list with a selection of their numeric
 * ids. The callbacks tell the paging hook where an answer keeps its rows, ids and total.
 */
import { useSelection } from '@/components/selection/useSelection';
import { Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import type { UserSubscriptionFragmentFragment } from '@/graphql/generated';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { setMultiActionSubscriptionsUser } from '@/state/favorites';
import { firstSubscriptions } from '../subscriptions';

/**
 * Built once outside the hook, so each render passes the same options object.
 */
const wanted = firstSubscriptions(Subscriptions_SubscriptionType.TypeUserAds);

export function useSubscriptionsSellers() {
  const list = useCachedPages(api.subscription.GetUsersSubscriptions(wanted), {
    rowsOf: ({ subscriptions }) => subscriptions?.subscriptions,
    idOf: ({ id }: UserSubscriptionFragmentFragment) => id,
    // With 20 rows loaded out of 45 there is a next page. A missing count reads as 0, which ends
    // the paging.
    hasNext: (loaded, { subscriptions }) => loaded < (subscriptions?.count ?? 0),
    totalOf: ({ subscriptions }) => subscriptions?.count,
  });

  return { list, selection: useSelection<number>(setMultiActionSubscriptionsUser) };
}
