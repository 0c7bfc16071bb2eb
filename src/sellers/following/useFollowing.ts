import type { ApolloCache, ApolloClient } from '@apollo/client';
import { Subscriptions_SubscriptionStatus, Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { SubscriptionExistsDocument, type SubscriptionExistsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { useAskAgain } from '@/hooks/useAskAgain';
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
 * Whether the signed-in person follows the seller; `subscriptionId` is null when not. Until `isKnown` nothing may show or
 * change it: a followed seller would look unfollowed, and a press would follow them twice.
 */
export function useFollowing(sellerId: string) {
  const { isLogined } = useAuth();
  const { data, error, refetch } = api.subscription.SubscriptionExists({
    variables: questionAbout(sellerId),
    fetchPolicy: 'cache-and-network',
    skip: !isLogined || !sellerId,
  });
  useAskAgain(!!error, () => refetch().catch(() => {}));

  return { ...followingOf(data?.subscriptionExists), isKnown: !isLogined || !!data || !!error };
}

/** Every place that shows the seller follows this. */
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

/** After a lost answer only the server knows how things stand; nothing when it can't be asked either. */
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
