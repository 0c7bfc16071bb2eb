/*
 * Gives saved searches and followed sellers a common base: one row shape, in which either part may
 * be missing, lets the same query options, analytics report and cache clean-up serve both.
 * Reporting takes two steps, a reporter created before the request and called with the row after
 * it. The clean-up takes whole rows and not just ids, because it needs the seller's id as well as
 * the subscription's.
 */
import type { ApolloCache } from '@apollo/client';
import { analyticsForCurrentUser } from '@/analytics/analytics';
import { type AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import type { PagedRows } from '@/components/list/PagedList';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import {
  Common_Sort,
  type Subscriptions_Search,
  Subscriptions_SubscriptionSort,
  Subscriptions_SubscriptionStatus,
  type Subscriptions_SubscriptionType,
  type Subscriptions_UserAds,
} from '@/config/schemaTypes';
import { forgetSubscription } from '@/graphql/forgetSubscription';
import { keepFollowing } from '@/sellers/following/useFollowing';

/** A saved search or a followed seller. */
export type Subscription = {
  id: number;
  search?: Pick<Subscriptions_Search, 'searchQuery' | 'categoryId' | 'subcategoryId'> | null;
  userAds?: Pick<Subscriptions_UserAds, 'subjectUserId'> | null;
};

/** What `useCachedPages` returns for them. */
export type SubscriptionPages<Row extends Subscription = Subscription> = PagedRows<Row> & {
  /**
   * The bulk deletion calls this when it can't tell whether the rows are gone on the server.
   */
  renew: () => unknown;
};

/** The options of the first page's query, the newest first. */
export const firstSubscriptions = (type: Subscriptions_SubscriptionType) => ({
  variables: {
    input: {
      statuses: [Subscriptions_SubscriptionStatus.StatusActive],
      types: [type],
      pagination: { skip: 0, limit: DEFAULT_PAGE_SIZE },
      sort: { direction: Common_Sort.Descending, field: Subscriptions_SubscriptionSort.SortCreatedDate },
    },
  },
});

/** Call it before the request, like `analyticsForCurrentUser`. */
export const subscriptionReporter = () => {
  const report = analyticsForCurrentUser();
  // A followed seller has no `search`, so its query, category and subcategory are sent as null.
  // Because of `||`, an empty query or an id of 0 becomes null too.
  return (action: AnalyticsActionsEnum, { id, search }: Subscription) =>
    report(AnalyticsEventsEnum.SUBSCRIBE, {
      location: AnalyticsLocationsEnum.CABINET,
      query: search?.searchQuery || null,
      category: search?.categoryId || null,
      subcategory: search?.subcategoryId || null,
      action,
      subscription_id: id,
    });
};

/** Removes them from all cached lists, and marks their sellers as not followed. */
export function forgetSubscriptions(cache: ApolloCache<unknown>, subscriptions: readonly Subscription[]) {
  for (const { id, userAds } of subscriptions) {
    // A saved search has no seller id and skips this step, so only its own entry is removed.
    if (userAds?.subjectUserId) keepFollowing(cache, userAds.subjectUserId, null);
    forgetSubscription(cache, id);
  }
}
