import { equal } from '@wry/equality';
import { useState } from 'react';
import { type Subscriptions_ExistsRequestInput, Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { useAuth } from '@/platform/account/auth';

/** Whether this search is saved. */
export function useSavedSearch(search: Omit<Subscriptions_ExistsRequestInput, 'type'>) {
  const { isLogined } = useAuth();
  const variables = { input: { type: Subscriptions_SubscriptionType.TypeSearch, ...search } };
  const check = api.subscription.CheckSubscription({
    variables,
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    skip: !isLogined,
  });
  const { askAnew: checkAgain } = useFreshAnswer(check.refetch, {
    question: 'subscriptionExists',
    skip: !isLogined,
  });
  useAskAgain(!!check.error, checkAgain);
  // until the answer for exactly this search is there, nothing may be renamed or deleted
  const answer = check.loading ? undefined : check.data?.subscriptionExists;
  const [lastSaved, setLastSaved] = useState<{ search: string; subscription: typeof answer }>();
  // a save that has worked needs no check to be known
  const isLastSaved = !!check.error && lastSaved?.search === JSON.stringify(search);
  const found = isLastSaved ? lastSaved.subscription : answer;

  return {
    // the gateway may also say "none" by a record without an id
    subscription: found?.id ? found : undefined,
    isChecking: check.loading,
    hasFailed: !!check.error,
    checkAgain,
    /** Of the last check, before it is drawn; nothing once it is about another search. */
    readAnswer: () => {
      const { observable } = check;
      const isSameSearch = equal(observable.variables, variables);
      return isSameSearch ? observable.getCurrentResult().data?.subscriptionExists : undefined;
    },
    /** After a save, or without a subscription after a deletion. */
    keep: (subscription?: typeof answer) =>
      setLastSaved(subscription ? { search: JSON.stringify(search), subscription } : undefined),
  };
}
