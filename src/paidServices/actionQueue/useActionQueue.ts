import { type ApolloError, useApolloClient } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { failureText, sameUserFailureAlert } from '@/api/failures';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { i18n } from '@/i18n/i18n';
import { sameUserCheck } from '@/platform/account/session';
import { useIsAppInFront } from '@/platform/appState';
import { onConnected } from '@/platform/reachability';
import { useEffectEvent } from '@/platform/useEffectEvent';
import type { ActionKind, Product } from './actionKinds';
import { findPending, subscribeToQueue } from './actionList';
import { concerns, type Outcome, type PendingAction } from './pendingAction';
import { reactionTo } from './reactionTo';
import { enqueueAction, type NewAction, registerScreen } from './sendActions';

/** What a screen does after a success: it closes `screens` screens, counted from itself, and calls `next`. */
type NextStep = { screens?: number; next: () => void };

type Options = {
  product: Product;
  ids: string[];
  /**
   * Reloads the prices, the balance and the running services that the screen shows. Rejects if that fails. Resolves to
   * `true` if nothing has changed: then a press that was waiting for it is sent. `isOutcomeShown` after an action whose
   * outcome the user has already seen.
   */
  refresh: (reason: { isOutcomeShown: boolean }) => Promise<unknown>;
  /** When a service on the screen expires, in milliseconds since 1970. */
  endsAt?: number;
  /**
   * What the screen does after a successful action, also one of another screen. With 0 `screens` it stays open and
   * `next` shows the result. If this returns nothing, the screen stays open and an alert shows the result.
   */
  afterSuccess?: (outcome: Outcome) => NextStep | undefined;
  /** The ids that must have succeeded before `afterSuccess` applies. By default all `ids`. */
  requiredIds?: string[];
  /** Removes the adverts that have succeeded from the screen if others haven't. */
  removeDone?: (ids: string[]) => void;
  /** The screen shows `failure` itself. Otherwise an alert does. */
  showsFailure?: boolean;
};

/**
 * Buys, changes and stops services. An advert has one pending action at a time, across all screens. `isBusy` disables
 * their buttons until it has finished and the screens are refreshed.
 */
export function useActionQueue({
  product,
  ids,
  refresh,
  endsAt = 0,
  afterSuccess,
  requiredIds = ids,
  removeDone,
  showsFailure = false,
}: Options) {
  const client = useApolloClient();
  const leaveScreen = useLeaveScreen();
  const isFocused = useIsFocused();
  const isInFront = useIsAppInFront();
  const pending = useSyncExternalStore(subscribeToQueue, () => findPending(product, ids));
  const [failure, setFailure] = useState('');
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isClosing, setIsClosing] = useState(false);
  const isOutdated = useRef(false);
  const isOutcomeShown = useRef(false);
  const refreshedAt = useRef(Date.now());
  /** The screen closes now, or once it is in front again. */
  const isLeaving = useRef(false);
  const [isSameUser] = useState(sameUserCheck);

  const refreshNow = async () => {
    isOutdated.current = true;
    setIsRefreshing(true);
    try {
      const isUnchanged = await refresh({ isOutcomeShown: isOutcomeShown.current });
      isOutdated.current = false;
      isOutcomeShown.current = false;
      refreshedAt.current = Date.now();
      return isUnchanged === true;
    } finally {
      setIsRefreshing(false);
    }
  };
  const refreshIfVisible = useEffectEvent(async () => {
    if (isOutdated.current && isFocused && isInFront && !isLeaving.current)
      await refreshNow().catch(() => {});
  });

  /** Returns whether the screen has closed at once. A covered screen closes later, so an alert shows the result. */
  const close = (nextStep?: NextStep) => {
    setIsClosing(true);
    isLeaving.current = true;
    let [isNow, hasClosed] = [true, false];
    leaveScreen(() => {
      if (!isNow) return;
      hasClosed = true;
      nextStep?.next();
    }, nextStep?.screens);
    isNow = false;
    return hasClosed;
  };

  const handleOutcome = useEffectEvent((outcome: Outcome) => {
    const { doneIds, error } = outcome;
    const nextStep = doneIds.length ? afterSuccess?.(outcome) : undefined;
    const reaction = reactionTo(outcome, { product, requiredIds, showsFailure, isFocused, nextStep });
    switch (reaction) {
      case 'show failure':
      case 'keep failure':
        setFailure(error ? failureText(error as ApolloError) : i18n.t('error'));
        return reaction === 'show failure';
      case 'remove done':
        removeDone?.(doneIds);
        return false;
      case 'show result':
        nextStep?.next();
        return true;
      case 'close':
        return close(nextStep);
      default:
        return false;
    }
  });
  const isConcerned = useEffectEvent((action: PendingAction) => concerns(action, product, ids));

  useEffect(
    () =>
      registerScreen({
        isConcerned,
        handleOutcome,
        refresh: () => {
          isOutdated.current = true;
          isOutcomeShown.current = true;
          return refreshIfVisible();
        },
      }),
    [],
  );

  useEffect(() => {
    if (!isInFront) isOutdated.current = true;
    else if (isFocused) refreshIfVisible();
  }, [isInFront, isFocused]);
  // retries a refresh that has failed offline
  useEffect(() => onConnected(refreshIfVisible), []);

  const isBusy = !!pending || isRefreshing || isClosing;

  const enqueue = <Kind extends ActionKind, Answer>(action: NewAction<Kind, Answer>) => {
    if (isBusy) return;
    setFailure('');
    const hasEnded = refreshedAt.current < endsAt && endsAt <= Date.now();
    // the user has agreed to what the screen shows: if that has changed, they have to press again
    if (isOutdated.current || hasEnded)
      refreshNow().then((isUnchanged) => {
        if (isUnchanged && isSameUser()) enqueueAction(client, action);
      }, sameUserFailureAlert());
    else enqueueAction(client, action);
  };

  return { enqueue, pending, isBusy, isLate: !!pending?.isLate, failure };
}
