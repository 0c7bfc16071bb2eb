/*
 * Turns presses on a seller's page into mutations and writes their answers into the Apollo cache,
 * where `useFollowing` reads them; the hook itself keeps no following state. Both returned methods
 * go through `send`, which lets one request run at a time and, after a failure, asks the server
 * whether the change was made anyway. The requests are `unfollow` and `upsert`, which throw on an
 * empty answer so that it is handled like any other failure. Analytics events are reported only
 * after a successful answer.
 */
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

/**
 * Tested for truthiness, so null, undefined and 0 all mean that there is no subscription.
 */
type SubscriptionId = number | null | undefined;

type Following = {
  type: Subscriptions_SubscriptionType;
  /** `handleSubscription` stores it as `noNotifications`. For the notifications switch it is the current position. */
  hasNotifications?: boolean;
  userId?: string | null;
  /**
   * Also the title if `title` is missing, and preferred to the hook's `userLogin` in the request.
   */
  login?: string | null;
  title?: string;
};

type Options = {
  location?: AnalyticsLocationsEnum;
  /** The seller. Without an id nothing is sent. */
  userId?: string | null;
  userLogin?: string | null;
  category?: number | null;
  subcategory?: number | null;
};

/**
 * Follows and unfollows a seller, and switches the notifications about their new adverts. `useFollowing` gives the current
 * state. The promises settle after the server's answer. Presses during a pending request are ignored.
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
  // the page may show another seller before the answer
  const { run } = useOneRequest(userId ?? undefined);

  const eventParams = (action: AnalyticsEventsEnum, subscriptionId: number) => ({
    location,
    category,
    subcategory,
    query: null,
    action,
    subscription_id: subscriptionId,
  });

  // `isAsAsked` compares the server's state after a failed request with the wanted one; if they
  // agree, nothing is shown. For `handleSubscription` with id 7 that means no id is left, and with
  // null that there is one now.
  const send = async (
    request: (sellerId: string) => Promise<void>,
    isAsAsked: (now: FollowingState) => boolean,
    onError?: () => void,
  ) => {
    if (!userId) return;
    // Stays undefined until `refresh` has brought a state, and `isDone` is false until then.
    let now: FollowingState | undefined;
    const refresh = async () => {
      now = await checkFollowing(client, userId);
    };
    // The caller's `onError` runs first. The general alert is shown only if `openLimitSheet` has
    // not dealt with the error.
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
    // Taken before the request, so that the event belongs to the user who pressed, even if another
    // one signs in before the answer.
    const report = analyticsForCurrentUser();
    const { data } = await deleteSubscription({
      variables: { input: { id } },
      update: (cache, answer) => {
        if (answer.data?.deleteSubscription == null) return;
        // Two places hold the subscription: the state of this seller and the lists of followed
        // sellers. Both have to change, or the seller would stay in a list.
        keepFollowing(cache, sellerId, null);
        forgetSubscription(cache, id);
      },
    });
    if (data?.deleteSubscription == null) throw emptyAnswerError();
    report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(AnalyticsEventsEnum.DELETE, id));
  };

  // With an `id` in `change` it alters that subscription, without one it creates one. The status
  // sent is active in both cases. Returns the id from the answer, which the events need.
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
    // Runs once the request is started and before its answer, so the press is felt without
    // waiting, also when the request fails later.
    lightImpact();
    const subscription = (await request).data?.upsertSubscription;
    // Throwing here also keeps the callers from reporting an event.
    if (!subscription) throw emptyAnswerError();
    return subscription.id;
  };

  return {
    /** Unfollows if there is an id, else follows. */
    handleSubscription: (id: SubscriptionId, following: Following, onError?: () => void) =>
      send(
        async (sellerId) => {
          if (id) return unfollow(sellerId, id);
          const report = analyticsForCurrentUser();
          // Without a value, following starts with the notifications on.
          const noNotifications = following.hasNotifications ?? false;
          const newId = await upsert(sellerId, following, { noNotifications });
          report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(AnalyticsEventsEnum.SUCCESS, newId));
        },
        (now) => !now.subscriptionId === !!id,
        onError,
      ),

    /** Switches the notifications. Without an id it follows the seller, with notifications. */
    changeSubscriptionNotifications: (id: SubscriptionId, following: Following, onError?: () => void) =>
      send(
        async (sellerId) => {
          const { hasNotifications } = following;
          const report = analyticsForCurrentUser();
          if (id) {
            // `hasNotifications` is the position before the press, so the wanted value is its
            // opposite: true sends `noNotifications: true` and reports `DEACTIVATE`, false sends
            // false and reports `ACTIVATE`.
            const noNotifications = hasNotifications ?? true;
            const action = hasNotifications ? AnalyticsEventsEnum.DEACTIVATE : AnalyticsEventsEnum.ACTIVATE;
            const changedId = await upsert(sellerId, following, { id, noNotifications });
            report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(action, changedId));
            return;
          }
          // The switch's position is not looked at here: without a subscription, a press can only
          // mean turning on.
          const newId = await upsert(sellerId, following, { noNotifications: false });
          // One request did two things, so it is reported as a new subscription and then as an
          // activation, both with the new id.
          for (const action of [AnalyticsEventsEnum.SUCCESS, AnalyticsEventsEnum.ACTIVATE])
            report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(action, newId));
        },
        (now) => now.noNotifications === (!!id && (following.hasNotifications ?? true)),
        onError,
      ),
  };
}
