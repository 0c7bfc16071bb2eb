import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { currentMoment, hasChangedSince, onChange, type QueryField } from '@/api/client/changes';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useCoalescedCalls } from './useCoalescedCalls';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';

type Options = {
  /** Reloads after each change that outdates this query field: at once, or when the user returns to the screen. */
  queryField?: QueryField;
  /** Reloads on each return to the screen, for data that changes outside the app, such as the wallet's balance. */
  onEachReturn?: boolean;
  /** Reloads even while another screen covers this one, for data that is shown outside the app. */
  whileCovered?: boolean;
  skip?: boolean;
};

/**
 * Keeps a screen's data up to date, and retries after a failure: a user who sees a stale balance might pay twice.
 *
 * `refetch` sends one request at once, and rejects if it fails. `refetchWithRetries` joins simultaneous calls into one
 * request, and never rejects.
 */
export function useFreshAnswer<Answer>(
  send: () => Promise<Answer>,
  { queryField, onEachReturn = false, whileCovered = false, skip = false }: Options,
) {
  const navigation = useNavigation();
  const requestedAt = useRef(currentMoment());
  const refetch = () => {
    requestedAt.current = currentMoment();
    return send();
  };
  const refetchWithRetries = useCoalescedCalls(refetch);
  const isOutdated = () => !!queryField && hasChangedSince(queryField, requestedAt.current);

  useRefetchOnScreenFocus(
    useEffectEvent(() => {
      if (!skip && (onEachReturn || isOutdated())) refetchWithRetries();
    }),
  );
  const refetchOutdated = useEffectEvent(() => {
    if (!skip && (whileCovered || navigation.isFocused()) && isOutdated()) refetchWithRetries();
  });
  // a moment later, since the screen may close after its own change
  useEffect(() => onChange(() => setTimeout(refetchOutdated)), []);

  return { refetch, refetchWithRetries };
}
