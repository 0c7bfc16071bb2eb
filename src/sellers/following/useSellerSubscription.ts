import { type ApolloError, useApolloClient } from '@apollo/client';
import { analyticsForCurrentUser } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { alertFailure, emptyAnswerError } from '@/api/failures';
import { openLimitSheet } from '@/api/openLimitSheet';
import {
  Subscriptions_SubscriptionStatus,
  type Subscriptions_SubscriptionType,
  type Subscriptions_UpsertRequestInput,
} from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { forgetSubscription } from '@/graphql/forgetSubscription';
import { useOneRequest } from '@/hooks/useOneRequest';
import { lightImpact } from '@/platform/haptics';
import { checkFollowing, keepFollowing } from './useFollowing';

type FollowingState = NonNullable<Awaited<ReturnType<typeof checkFollowing>>>;

type SubscriptionId = number | null | undefined;

type Following = {
  type: Subscriptions_SubscriptionType;
  /** For `handleSubscription` what the record's `noNotifications` becomes; for the switch its position until now. */
  hasNotifications?: boolean;
  userId?: string | null;
  login?: string | null;
  title?: string;
};

type Options = {
  location?: AnalyticsLocationsEnum;
  /** The seller; until both are known nothing is sent. */
  userId?: string | null;
  userLogin?: string | null;
  category?: number | null;
  subcategory?: number | null;
};

/**
 * Follows a seller, ends that, and switches the notifications about new adverts; `useFollowing` tells how things stand.
 * The promises settle when the server has answered. A press while another one waits for its answer does nothing.
 */
export function useSubscriptions({
  location = AnalyticsLocationsEnum.USER_PROFILE,
  userId,
  userLogin,
  category = null,
  subcategory = null,
}: Options) {
  const client = useApolloClient();
  const { mutate: upsertSubscription } = api.subscription.UpsertSubscription();
  const { mutate: deleteSubscription } = api.subscription.DeleteSubscription();
  // the page may show another seller before the answer is there
  const { run } = useOneRequest(userId ?? undefined);

  const eventParams = (action: AnalyticsEventsEnum, subscriptionId: number) => ({
    location,
    category,
    subcategory,
    query: null,
    action,
    subscription_id: subscriptionId,
  });

  const send = async (
    request: (sellerId: string) => Promise<void>,
    isAsAsked: (now: FollowingState) => boolean,
    onError?: () => void,
  ) => {
    if (!userId) return;
    let now: FollowingState | undefined;
    const refresh = async () => {
      now = await checkFollowing(client, userId);
    };
    const showFailure = (error: ApolloError) => {
      onError?.();
      if (!openLimitSheet(error, location)) alertFailure(error);
    };
    await run(() => request(userId).then(() => true), {
      check: { refresh, isDone: () => !!now && isAsAsked(now) },
      showFailure,
    });
  };

  const unfollow = async (sellerId: string, id: number) => {
    const report = analyticsForCurrentUser();
    const { data } = await deleteSubscription({
      variables: { input: { id } },
      update: (cache, answer) => {
        if (answer.data?.deleteSubscription == null) return;
        keepFollowing(cache, sellerId, null);
        forgetSubscription(cache, id);
      },
    });
    if (data?.deleteSubscription == null) throw emptyAnswerError();
    report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(AnalyticsEventsEnum.DELETE, id));
  };

  const upsert = async (
    sellerId: string,
    { type, title, login }: Following,
    change: Pick<Subscriptions_UpsertRequestInput, 'id' | 'noNotifications'>,
  ) => {
    const request = upsertSubscription({
      variables: {
        input: {
          ...change,
          type,
          title: title ?? login ?? '',
          status: Subscriptions_SubscriptionStatus.StatusActive,
          userAds: {
            adImageRequired: true,
            subjectUserId: sellerId,
            subjectUserLogin: login ?? userLogin,
          },
        },
      },
      update: (cache, { data }) => {
        if (data?.upsertSubscription) keepFollowing(cache, sellerId, data.upsertSubscription);
      },
    });
    lightImpact();
    const subscription = (await request).data?.upsertSubscription;
    if (!subscription) throw emptyAnswerError();
    return subscription.id;
  };

  return {
    /** Ends the following that has an id, else begins one. */
    handleSubscription: (id: SubscriptionId, following: Following, onError?: () => void) =>
      send(
        async (sellerId) => {
          if (id) return unfollow(sellerId, id);
          const report = analyticsForCurrentUser();
          const noNotifications = following.hasNotifications ?? false;
          const newId = await upsert(sellerId, following, { noNotifications });
          report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(AnalyticsEventsEnum.SUCCESS, newId));
        },
        (now) => !now.subscriptionId === !!id,
        onError,
      ),

    /** Without a following it begins one, with notifications. */
    changeSubscriptionNotifications: (id: SubscriptionId, following: Following, onError?: () => void) =>
      send(
        async (sellerId) => {
          const { hasNotifications } = following;
          const report = analyticsForCurrentUser();
          if (id) {
            const noNotifications = hasNotifications ?? true;
            const action = hasNotifications ? AnalyticsEventsEnum.DEACTIVATE : AnalyticsEventsEnum.ACTIVATE;
            const changedId = await upsert(sellerId, following, { id, noNotifications });
            report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(action, changedId));
            return;
          }
          const newId = await upsert(sellerId, following, { noNotifications: false });
          for (const action of [AnalyticsEventsEnum.SUCCESS, AnalyticsEventsEnum.ACTIVATE])
            report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(action, newId));
        },
        (now) => now.noNotifications === (!!id && (following.hasNotifications ?? true)),
        onError,
      ),
  };
}
