/*
 * Holds the state of the sheet for one saved search and sends its changes. Edits collect in
 * `edited` and go to the server together in `save`, while `remove` deletes the search at once.
 * Both use the same `useOneRequest` and so share `isRunning`, and both close the sheet only after
 * a confirmed answer. The given subscription stays untouched as the measure of what has changed.
 */
import { useState } from 'react';
import { AnalyticsActionsEnum } from '@/analytics/events';
import { announceFailure } from '@/api/failures';
import { Subscriptions_SubscriptionStatus, type Subscriptions_SubscriptionTavlo } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useOneRequest } from '@/hooks/useOneRequest';
import { announceDone } from '@/i18n/announceDone';
import { forgetSubscriptions, subscriptionReporter } from '../subscriptions';

const { StatusActive, StatusExpired } = Subscriptions_SubscriptionStatus;

const SubscriptionModalViewType = { options: 'options', edit: 'edit', delete: 'delete' } as const;
/**
 * Amounts to 'options' | 'edit' | 'delete', so a view added to the object is allowed here too.
 */
type ViewType = keyof typeof SubscriptionModalViewType;

/** No alert: the sheet stays open with its data. */
const withoutAlert = { showFailure: announceFailure };

export function useSubscriptionModal(subscription: Subscriptions_SubscriptionTavlo, close: () => void) {
  const [view, setView] = useState<ViewType>('options');
  // Read from the subscription at the first rendering only, so a later prop doesn't overwrite what
  // the user has typed.
  const [edited, setEdited] = useState({
    id: subscription.id,
    title: subscription.title ?? '',
    noNotifications: !!subscription.noNotifications,
    type: subscription.type,
    status: subscription.status,
  });
  // Merges into the latest state and not into the rendered one, so several changes before the next
  // rendering all survive.
  const change = (members: Partial<typeof edited>) => setEdited((current) => ({ ...current, ...members }));
  // only a search that had a name needs one, and the error is hidden once the user leaves the field
  const [isTitleChecked, setIsTitleChecked] = useState(!!subscription.title);

  const { mutate: upsertSubscription } = api.subscription.UpsertSubscription();
  const { mutate: deleteSubscription } = api.subscription.DeleteSubscription();
  const { run, isRunning } = useOneRequest();

  const save = async () => {
    const report = subscriptionReporter();
    const outcome = await run(async () => {
      const { data } = await upsertSubscription({ variables: { input: edited } });
      return data?.upsertSubscription;
    }, withoutAlert);
    if (!outcome) return;
    close();
    // `!!` treats null and undefined as false, as the initial state does. Without it an untouched
    // search that lacks the value would be reported as changed.
    if (edited.noNotifications !== !!subscription.noNotifications) {
      const { ACTIVATE, DEACTIVATE } = AnalyticsActionsEnum;
      report(edited.noNotifications ? DEACTIVATE : ACTIVATE, subscription);
    }
    // Compares the end with the start: an active search switched off and on again reports nothing,
    // and one left switched off reports DELETE.
    if (edited.status !== subscription.status) {
      const { SUCCESS, DELETE } = AnalyticsActionsEnum;
      report(edited.status === StatusActive ? SUCCESS : DELETE, subscription);
    }
  };

  const remove = async () => {
    const report = subscriptionReporter();
    const outcome = await run(async () => {
      const { data } = await deleteSubscription({
        variables: { input: { id: subscription.id } },
        update: (cache, answer) => {
          if (answer.data?.deleteSubscription != null) forgetSubscriptions(cache, [subscription]);
        },
      });
      // Compared with null, so that a falsy answer such as false or 0 would still count as a
      // success.
      return data?.deleteSubscription != null;
    }, withoutAlert);
    if (!outcome) return;
    report(AnalyticsActionsEnum.DELETE, subscription);
    announceDone('deleted');
    close();
  };

  // Any other status, also a missing one, counts as switched off, and the next switch makes it
  // StatusActive.
  const isActive = edited.status === StatusActive;
  return {
    view,
    setView,
    title: edited.title,
    changeTitle: (title: string) => change({ title }),
    hasTitleError: isTitleChecked && !edited.title.trim(),
    // Nothing in this hook turns the check on again, so from then on an empty name no longer
    // blocks saving.
    leaveTitle: () => setIsTitleChecked(false),
    isActive,
    switchActive: () => change({ status: isActive ? StatusExpired : StatusActive }),
    hasNotifications: !edited.noNotifications,
    switchNotifications: () => change({ noNotifications: !edited.noNotifications }),
    save,
    remove,
    isRunning,
  };
}
