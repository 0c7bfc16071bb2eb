import { equal } from '@wry/equality';
import { useRef, useState } from 'react';
import { type Subscriptions_ExistsRequestInput, Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { useRetry } from '@/hooks/useRetry';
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
  const { refetchWithRetries } = useFreshAnswer(check.refetch, {
    queryField: 'subscriptionExists',
    skip: !isLogined,
  });
  const lastCheck = useRef<Promise<unknown>>(undefined);
  const checkAgain = () => {
    lastCheck.current = refetchWithRetries();
    return lastCheck.current;
  };
  useRetry(!!check.error, checkAgain);
  // while a check is running, the previous search's answer must not be renamed or deleted
  const answer = check.loading ? undefined : check.data?.subscriptionExists;
  const [lastSaved, setLastSaved] = useState<{ search: string; subscription: typeof answer }>();
  // if the check after a successful save fails, the search still counts as saved
  const isLastSaved = !!check.error && lastSaved?.search === JSON.stringify(search);
  const found = isLastSaved ? lastSaved.subscription : answer;

  return {
    // a record without an id also means that the search isn't saved
    subscription: found?.id ? found : undefined,
    isChecking: check.loading,
    hasFailed: !!check.error,
    checkAgain,
    /** Resolves when the last `checkAgain` has settled. */
    untilChecked: () => lastCheck.current,
    /** The latest answer, also before it is rendered. Undefined once another search is shown. */
    readAnswer: () => {
      const { observable } = check;
      const isSameSearch = equal(observable.variables, variables);
      return isSameSearch ? observable.getCurrentResult().data?.subscriptionExists : undefined;
    },
    /** Called after a save, and without a subscription after a deletion. */
    rememberSaved: (subscription?: typeof answer) =>
      setLastSaved(subscription ? { search: JSON.stringify(search), subscription } : undefined),
  };
}
