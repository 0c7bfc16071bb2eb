import {
  type ApolloError,
  type MutationOptions,
  type MutationUpdaterFunction,
  useApolloClient,
} from '@apollo/client';
import { useMemo } from 'react';
import { alertNoNetwork } from '@/api/failures';
import { openLimitSheet } from '@/api/openLimitSheet';
import { currentLanguage } from '@/i18n/i18n';
import { sameUserCheck } from '@/platform/account/session';
import { isOffline } from '@/platform/fetch';
import { lightImpact } from '@/platform/haptics';
import {
  CHANGE_SUBSCRIPTION_STATUS,
  CREATE_NEW_SUBSCRIPTION,
  DELETE_USER_SUBSCRIPTION,
  type NewSubscription,
  type SubscriptionTypes,
} from './subscriptions';

type SubscriptionInput = { type: SubscriptionTypes } & Pick<
  NewSubscription,
  'companyId' | 'login' | 'title' | 'query' | 'subcategoryUrl' | 'filters' | 'buyOnline' | 'hideDuplicates'
>;

type Options = {
  onError?: (error: ApolloError) => void;
  // biome-ignore lint/suspicious/noExplicitAny: it serves all three mutations
  update?: MutationUpdaterFunction<any, any, any, any>;
  /** A returned promise is awaited. */
  // biome-ignore lint/suspicious/noExplicitAny: it serves all three mutations
  onCompleted?: (data: any) => unknown;
};

type SubscriptionId = string | null | undefined;

/** Subscriptions of the older services, for the company's page. `location` is passed to the sheet about the limit. */
export function useSubscriptions({ location }: { location: string }) {
  const client = useApolloClient();

  return useMemo(() => {
    const send = async (
      // biome-ignore lint/suspicious/noExplicitAny: the documents type their own variables
      request: MutationOptions<any, any>,
      { onError, update, onCompleted }: Options,
    ) => {
      const isSameUser = sameUserCheck();
      return client.mutate({ ...request, update }).then(
        ({ data }) => onCompleted?.(data),
        (error: ApolloError) => {
          if (!isSameUser()) return;
          onError?.(error);
          openLimitSheet(error, location);
          if (isOffline(error)) alertNoNetwork();
        },
      );
    };

    const create = (input: SubscriptionInput, lang?: string) => {
      const { type, ...rest } = input;
      return {
        mutation: CREATE_NEW_SUBSCRIPTION,
        variables: { ...rest, subscriptionType: type, input, lang },
      };
    };

    let isWaiting = false;
    /** Ignores further presses until the answer: they would create a second subscription, or delete a deleted one. */
    const once = async (...request: Parameters<typeof send>) => {
      if (isWaiting) return;
      isWaiting = true;
      await send(...request).finally(() => {
        isWaiting = false;
      });
    };

    return {
      /** Deletes the subscription with this id, or creates one if there is none. */
      handleSubscription: (
        subscription_id: SubscriptionId,
        input: SubscriptionInput,
        options: Options = {},
      ) => {
        if (subscription_id)
          return once({ mutation: DELETE_USER_SUBSCRIPTION, variables: { subscription_id } }, options);
        lightImpact();
        return once(create(input, currentLanguage()), options);
      },

      changeSubscriptionNotifications: (
        subscription_id: SubscriptionId,
        status: boolean | null | undefined,
        options: Options,
        input: SubscriptionInput,
      ) => {
        lightImpact();
        if (!subscription_id) return once(create(input), options);
        const change = {
          mutation: CHANGE_SUBSCRIPTION_STATUS,
          variables: { subscription_id, input: { title: input.title, topbar_enabled: !status } },
        };
        return send(change, options);
      },
    };
  }, [client, location]);
}
