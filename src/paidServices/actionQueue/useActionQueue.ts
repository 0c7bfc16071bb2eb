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
import { concerns, type Outcome, type PendingAction } from './pendingAction';
import { enqueueAction, findPending, type NewAction, registerScreen, subscribeToQueue } from './queue';
import { reactionTo } from './reactionTo';

/** Where a screen goes on. */
type Way = { screens?: number; next: () => void };

type Options = {
  product: Product;
  ids: string[];
  /**
   * Asks the servers again for the prices, the balance and the running services that the screen shows. Rejects when they
   * don't answer. `true` means that nothing has changed: then a press that has waited for it is carried out. After an
   * action the person knows already how it has ended: `isOutcomeShown`.
   */
  refresh: (reason: { isOutcomeShown: boolean }) => Promise<unknown>;
  /** When something that the screen shows ends by itself, in milliseconds since 1970. */
  endsAt?: number;
  /**
   * Where the screen goes after an action has worked, also one of another screen: it closes `screens` screens, counted
   * from itself, and calls `next`. With 0 it stays, and `next` shows the result. Without a return value it stays, and an
   * alert tells the result.
   */
  afterSuccess?: (outcome: Outcome) => Way | undefined;
  /** The ids that must be done before `afterSuccess` applies, if not all `ids`: an action may cover or reach fewer. */
  requiredIds?: string[];
  /** Removes adverts from the screen that are done, while others aren't. */
  removeDone?: (ids: string[]) => void;
  /** The screen draws `failure` itself; otherwise an alert tells it. */
  showsFailure?: boolean;
};

/**
 * Buys, changes and stops services. An advert has one pending action, across all screens: until it is finished and the
 * screens have been refreshed, `isBusy` disables their buttons.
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
  const [isReading, setIsReading] = useState(false);
  const [isOver, setIsOver] = useState(false);
  const isOutdated = useRef(false);
  const isOutcomeShown = useRef(false);
  const readAt = useRef(Date.now());
  /** It closes now, or when it is next in front. */
  const isLeaving = useRef(false);
  const [isSameUser] = useState(sameUserCheck);

  const read = async () => {
    isOutdated.current = true;
    setIsReading(true);
    try {
      const isUnchanged = await refresh({ isOutcomeShown: isOutcomeShown.current });
      isOutdated.current = false;
      isOutcomeShown.current = false;
      readAt.current = Date.now();
      return isUnchanged === true;
    } finally {
      setIsReading(false);
    }
  };
  const readIfSeen = useEffectEvent(async () => {
    if (isOutdated.current && isFocused && isInFront && !isLeaving.current) await read().catch(() => {});
  });

  /** Whether it has closed at once. Under another screen it closes later, and the alert tells the result. */
  const close = (way?: Way) => {
    setIsOver(true);
    isLeaving.current = true;
    let [isNow, hasClosed] = [true, false];
    leaveScreen(() => {
      if (!isNow) return;
      hasClosed = true;
      way?.next();
    }, way?.screens);
    isNow = false;
    return hasClosed;
  };

  const handleOutcome = useEffectEvent((outcome: Outcome) => {
    const { doneIds, error } = outcome;
    const way = doneIds.length ? afterSuccess?.(outcome) : undefined;
    const reaction = reactionTo(outcome, { product, requiredIds, showsFailure, isFocused, way });
    switch (reaction) {
      case 'show failure':
      case 'keep failure':
        setFailure(error ? failureText(error as ApolloError) : i18n.t('error'));
        return reaction === 'show failure';
      case 'remove done':
        removeDone?.(doneIds);
        return false;
      case 'show result':
        way?.next();
        return true;
      case 'close':
        return close(way);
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
          return readIfSeen();
        },
      }),
    [],
  );

  useEffect(() => {
    if (!isInFront) isOutdated.current = true;
    else if (isFocused) readIfSeen();
  }, [isInFront, isFocused]);
  // what couldn't be read offline is read before the next press
  useEffect(() => onConnected(readIfSeen), []);

  const isBusy = !!pending || isReading || isOver;

  const enqueue = <Kind extends ActionKind, Answer>(action: NewAction<Kind, Answer>) => {
    if (isBusy) return;
    setFailure('');
    const hasEnded = readAt.current < endsAt && endsAt <= Date.now();
    // the press was for what the screen showed: if that has changed, the person sees it and presses again
    if (isOutdated.current || hasEnded)
      read().then((isUnchanged) => {
        if (isUnchanged && isSameUser()) enqueueAction(client, action);
      }, sameUserFailureAlert());
    else enqueueAction(client, action);
  };

  return { enqueue, pending, isBusy, isLate: !!pending?.isLate, failure };
}
