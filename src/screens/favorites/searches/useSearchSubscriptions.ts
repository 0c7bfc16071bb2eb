/*
 * Loads the saved searches page by page and handles the selection and the deletion of a single
 * one. `ask` keeps the search in question, `remove` sends its id after the confirmation, and the
 * cache forgets it once the server has confirmed. A failure renews the list where other deletions
 * show a message.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AnalyticsActionsEnum } from '@/analytics/events';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { useSelection } from '@/components/selection/useSelection';
import { Subscriptions_SubscriptionStatus, Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import type { SearchSubscriptionFragmentFragment } from '@/graphql/generated';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { useOneRequest } from '@/hooks/useOneRequest';
import { announceDone } from '@/i18n/announceDone';
import { setMultiActionSubscriptionsSearch } from '@/state/favorites';
import { firstSubscriptions, forgetSubscriptions, subscriptionReporter } from '../subscriptions';

/**
 * Made once for the module, so the query gets the same options at each rendering.
 */
const wanted = firstSubscriptions(Subscriptions_SubscriptionType.TypeSearch);

/** The server lists only active ones. */
const isSwitchedOff = ({ status }: SearchSubscriptionFragmentFragment) =>
  status !== Subscriptions_SubscriptionStatus.StatusActive;

export function useSearchSubscriptions() {
  const query = api.subscription.GetSearchSubscriptions(wanted);
  const list = useCachedPages(query, {
    rowsOf: ({ subscriptions }) => subscriptions?.subscriptions,
    idOf: ({ id }: SearchSubscriptionFragmentFragment) => id,
    // Without a count the comparison is with 0, so no further page is asked for.
    hasNext: (loaded, { subscriptions }) => loaded < (subscriptions?.count ?? 0),
    totalOf: ({ subscriptions }) => subscriptions?.count,
    isUnlisted: isSwitchedOff,
    // a reload would remove a switched-off search before the user can switch it on again
    trustsCache: query.data?.subscriptions?.subscriptions?.some(isSwitchedOff),
  });
  const openRow = useOpenRow();
  const selection = useSelection<number>(setMultiActionSubscriptionsSearch);
  const { end } = selection;
  // The callback returns `end` without calling it, which makes it the cleanup: the selection ends
  // when the screen loses the focus, not when it gains it.
  useFocusEffect(useCallback(() => end, [end]));

  const [asked, setAsked] = useState<SearchSubscriptionFragmentFragment>();
  const { mutate: deleteSubscription } = api.subscription.DeleteSubscription();
  const { run, isRunning } = useOneRequest();

  const remove = async () => {
    if (!asked || isRunning) return;
    // The confirmation closes before the request is sent. The code below can still use `asked`,
    // since this closure keeps the value from its own rendering.
    setAsked(undefined);
    const report = subscriptionReporter();
    const outcome = await run(
      async () => {
        const { data } = await deleteSubscription({
          variables: { input: { id: asked.id } },
          update: (cache, answer) => {
            // Null means that the deletion isn't confirmed, and the row stays in the cache.
            if (answer.data?.deleteSubscription != null) forgetSubscriptions(cache, [asked]);
          },
        });
        return data?.deleteSubscription;
      },
      // the reload shows whether the search was deleted
      { showFailure: list.renew },
    );
    // Stands before the check of the outcome, so that the swiped row closes after a failure too.
    openRow.current.close();
    if (!outcome) return;
    report(AnalyticsActionsEnum.DELETE, asked);
    announceDone('deleted');
  };

  return {
    list,
    openRow,
    selection,
    isAsking: !!asked,
    ask: setAsked,
    cancel: () => setAsked(undefined),
    remove,
    isRemoving: isRunning,
  };
}
