/*
 * Runs the two bulk actions on ticked subscriptions, muting and deleting, each behind a question.
 * `ask` opens the question, or ends the selection if no ticked row is left in the list; then
 * `turnOff` or `remove` does the work. Muting keeps the question open until the answer arrives,
 * whereas deleting closes it first and goes on in the background. Both create the reporter before
 * the request and use it only after a success.
 */
import { useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { AnalyticsActionsEnum } from '@/analytics/events';
import { announceFailure } from '@/api/failures';
import type { useSelection } from '@/components/selection/useSelection';
import { api } from '@/graphql/api';
import { useOneRequest } from '@/hooks/useOneRequest';
import { announceDone } from '@/i18n/announceDone';
import { sameUserCheck } from '@/platform/account/session';
import { forgetSubscriptions, type SubscriptionPages, subscriptionReporter } from './subscriptions';

type Props = {
  selection: Pick<ReturnType<typeof useSelection<number>>, 'isSelecting' | 'ids' | 'end'>;
  list: SubscriptionPages;
};

/** No alert: the unchanged list shows the failure. */
const withoutAlert = { showFailure: announceFailure };

export function useSubscriptionsMultiActionBar({
  selection: { isSelecting, ids: ticked, end },
  list,
}: Props) {
  // selected sellers may have been unfollowed on their own page meanwhile
  const ids = ticked.filter((id) => list.rows.some((row) => row.id === id));
  const [question, setQuestion] = useState<'turnOff' | 'remove'>('turnOff');
  const [isAsking, setIsAsking] = useState(false);
  // a window can still be pressed while it fades out
  const isAnswered = useRef(false);
  const showToast = useSharedValue(false);
  const { mutate: updateSubscriptions } = api.subscription.UpdateSubscriptions();
  const { mutate: deleteSubscriptions } = api.subscription.DeleteSubscriptions();
  const muting = useOneRequest(isAsking ? question : undefined);

  // a link or a push may end the selection while the question is open
  useEffect(() => {
    if (!isSelecting) setIsAsking(false);
  }, [isSelecting]);

  const cancel = () => setIsAsking(false);
  const close = () => {
    cancel();
    end();
  };

  const turnOff = async () => {
    const report = subscriptionReporter();
    // The whole rows are looked up because a report also needs the search data, which the ids
    // alone don't give.
    const chosen = list.rows.filter(({ id }) => ids.includes(id));
    const outcome = await muting.run(async () => {
      const { data } = await updateSubscriptions({ variables: { input: { ids, noNotifications: true } } });
      return data?.updateSubscriptions;
    }, withoutAlert);
    // Without an outcome there is no report and no toast, and the question and selection stay as
    // they are.
    if (!outcome) return;
    for (const item of chosen) report(AnalyticsActionsEnum.DEACTIVATE, item);
    // Closing also ends the selection, so a late outcome skips it. The report and the toast still
    // follow.
    if (!outcome.isLate) close();
    showToast.value = true;
  };

  const remove = async () => {
    // The ref blocks a second press at once, where a state would change only with the next render.
    // `ask` resets it for the next question.
    if (isAnswered.current) return;
    isAnswered.current = true;
    const report = subscriptionReporter();
    const isSameUser = sameUserCheck();
    const chosen = list.rows.filter(({ id }) => ids.includes(id));
    close();
    const request = deleteSubscriptions({
      variables: { input: { ids } },
      update: (cache, { data }) => {
        // The loose comparison covers null and undefined, so the cached lists change only after a
        // confirmed deletion.
        if (data?.deleteSubscriptions != null) forgetSubscriptions(cache, chosen);
      },
    });
    // A rejected request becomes undefined and takes the same path as an answer without a result.
    const answer = await request.catch(() => undefined);
    if (answer?.data?.deleteSubscriptions == null) {
      // the deletion may have worked: the reload tells
      list.renew();
      return;
    }
    if (isSameUser()) announceDone('deleted');
    for (const item of chosen) report(AnalyticsActionsEnum.DELETE, item);
  };

  return {
    counter: `${ids.length}/${list.rows.length}`,
    question,
    isAsking,
    ask: (action: 'turnOff' | 'remove') => {
      isAnswered.current = false;
      setQuestion(action);
      // Only ids still in the list count: with 3 ticked and 1 of them left, the question opens for
      // that one.
      setIsAsking(ids.length > 0);
      if (!ids.length) end();
    },
    cancel,
    turnOff,
    isTurningOff: muting.isRunning,
    remove,
    showToast,
  };
}
