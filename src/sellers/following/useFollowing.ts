import type { ApolloCache, ApolloClient } from '@apollo/client';
import { Subscriptions_SubscriptionStatus, Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { SubscriptionExistsDocument, type SubscriptionExistsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { useRetry } from '@/hooks/useRetry';
import { useAuth } from '@/platform/account/auth';

const type = Subscriptions_SubscriptionType.TypeUserAds;

const questionAbout = (sellerId: string) => ({ input: { type, subjectUserId: sellerId } });

const followingOf = (subscription: SubscriptionExistsQuery['subscriptionExists'] | undefined) => {
  const isActive = subscription?.status === Subscriptions_SubscriptionStatus.StatusActive;
  return {
    subscriptionId: isActive ? subscription.id : null,
    noNotifications: isActive ? !!subscription.noNotifications : undefined,
  };
};

/**
 * Whether the signed-in user follows the seller; `subscriptionId` is null if not. Disable the buttons until `isKnown`: a
 * followed seller would look unfollowed, and a press would follow them twice.
 */
export function useFollowing(sellerId: string) {
  const { isLogined } = useAuth();
  const { data, error, refetch } = api.subscription.SubscriptionExists({
    variables: questionAbout(sellerId),
    fetchPolicy: 'cache-and-network',
    skip: !isLogined || !sellerId,
  });
  useRetry(!!error, () => refetch().catch(() => {}));

  return { ...followingOf(data?.subscriptionExists), isKnown: !isLogined || !!data || !!error };
}

/** Stores whether the seller is followed, for all screens that show it. */
export const keepFollowing = (
  cache: ApolloCache<unknown>,
  sellerId: string,
  subscriptionExists: SubscriptionExistsQuery['subscriptionExists'],
) =>
  cache.writeQuery({
    query: SubscriptionExistsDocument,
    variables: questionAbout(sellerId),
    data: { subscriptionExists },
  });

/** Asks the server after a lost answer. Resolves to `undefined` if that fails, too. */
export const checkFollowing = (client: ApolloClient<object>, sellerId: string) =>
  client
    .query({
      ...onGateway({ query: SubscriptionExistsDocument, variables: questionAbout(sellerId) }),
      fetchPolicy: 'network-only',
    })
    .then(
      ({ data }) => followingOf(data.subscriptionExists),
      () => undefined,
    );
