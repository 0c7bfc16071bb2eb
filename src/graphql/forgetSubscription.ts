import type { ApolloCache } from '@apollo/client';

/** Removes a saved search or a followed seller from all cached lists. */
export const forgetSubscription = (cache: ApolloCache<unknown>, id: number) =>
  cache.evict({ id: cache.identify({ __typename: 'Subscriptions_SubscriptionTavlo', id }) });
