import type { ApolloCache } from '@apollo/client';

/** A saved search, or the following of a seller, leaves every list; the others stay where they are. */
export const forgetSubscription = (cache: ApolloCache<unknown>, id: number) =>
  cache.evict({ id: cache.identify({ __typename: 'Subscriptions_SubscriptionTavlo', id }) });
