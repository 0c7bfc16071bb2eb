import { type ApolloError, useApolloClient } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { failureForAsker, failureText } from '@/api/alertWhenOffline';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { i18n } from '@/i18n/i18n';
import { sameUserCheck } from '@/platform/account/session';
import { useIsInFront } from '@/platform/appState';
import { onNetwork } from '@/platform/reachability';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { enterScreen, findWish, makeWish, type Wanted, watchBook } from './book';
import type { Kind, Product } from './kinds';
import { type Ended, isAbout } from './wish';

type Options = {
  product: Product;
  ids: string[];
  /**
   * Asks the servers for all that the screen shows of prices, balance and what runs. Rejects when they don't answer, and
   * gives `true` where nothing has changed: then a press that has waited for it goes on.
   */
  readAnew: () => Promise<unknown>;
  /** When something that the screen shows ends by itself, in milliseconds since 1970. */
  endsAt?: number;
  /**
   * How the screen goes on once a wish has worked, whichever screen has sent it: `screens` close, this one and those
   * under it, and `next` opens what follows; with 0 the screen stays, and shows it by itself. Where nothing is given it
   * stays too, and an alert tells the news.
   */
  leadOn?: (ended: Ended) => { screens?: number; next: () => void } | undefined;
  /** What has to be done before it leads on, where that aren't all `ids`: a wish may be for fewer, or work for fewer. */
  awaited?: string[];
  /** These are done: they leave the flow, and the rest waits for another press. */
  leaveOut?: (ids: string[]) => void;
  /** The screen draws `failure`; otherwise an alert tells it, too. */
  hasFailureLine?: boolean;
};

/**
 * Buys, changes and stops services: one wish at a time for a product of an advert, of all screens. While one is on its way
 * none of them can be pressed, and neither before they have read what stands after it.
 */
export function useWishes({
  product,
  ids,
  readAnew,
  endsAt = 0,
  leadOn,
  awaited = ids,
  leaveOut,
  hasFailureLine = false,
}: Options) {
  const client = useApolloClient();
  const leaveScreen = useLeaveScreen();
  const isFocused = useIsFocused();
  const isInFront = useIsInFront();
  const current = useSyncExternalStore(watchBook, () => findWish(product, ids));
  const [failure, setFailure] = useState('');
  const [isReading, setIsReading] = useState(false);
  const [isOver, setIsOver] = useState(false);
  /** What the screen shows may no longer be so. */
  const isOutdated = useRef(false);
  const readAt = useRef(Date.now());
  /** It closes, at the latest when it comes to the front again. */
  const isLeaving = useRef(false);
  const [isBuyerHere] = useState(sameUserCheck);

  const read = async () => {
    isOutdated.current = true;
    setIsReading(true);
    try {
      const holds = await readAnew();
      isOutdated.current = false;
      readAt.current = Date.now();
      return holds === true;
    } finally {
      setIsReading(false);
    }
  };
  const readIfSeen = useEffectEvent(async () => {
    if (isOutdated.current && isFocused && isInFront && !isLeaving.current) await read().catch(() => {});
  });

  const take = useEffectEvent((ended: Ended) => {
    const { wish, done, error } = ended;
    if (!done.length) {
      setFailure(error ? failureText(error as ApolloError) : i18n.t('error'));
      return hasFailureLine && isFocused;
    }
    const way = leadOn?.(ended);
    if (!way) return false;
    if ([...wish.ids, ...awaited].some((id) => !done.includes(id))) {
      leaveOut?.(done);
      return false;
    }
    if (way.screens === 0) {
      if (isFocused) way.next();
      return isFocused;
    }
    setIsOver(true);
    isLeaving.current = true;
    let [isNow, hasLedOn] = [true, false];
    leaveScreen(() => {
      if (!isNow) return;
      hasLedOn = true;
      way.next();
    }, way.screens);
    isNow = false;
    // whoever reads something else hears of it there, before they pay for the same on another screen
    return hasLedOn;
  });
  const shows = useEffectEvent((wish: Ended['wish']) => isAbout(wish, product, ids));

  useEffect(() => {
    const leave = enterScreen({
      shows,
      take,
      readAnew: () => {
        isOutdated.current = true;
        return readIfSeen();
      },
    });
    return leave;
  }, []);

  useEffect(() => {
    if (!isInFront) isOutdated.current = true;
    else if (isFocused) readIfSeen();
  }, [isInFront, isFocused]);
  // what couldn't be read in a tunnel is there before the next press
  useEffect(() => onNetwork(readIfSeen), []);

  const isBusy = !!current || isReading || isOver;

  const wish = <Wished extends Kind, Answer>(wanted: Wanted<Wished, Answer>) => {
    if (isBusy) return;
    setFailure('');
    const hasEnded = readAt.current < endsAt && endsAt <= Date.now();
    // whoever presses what no longer stands sees first what does
    if (isOutdated.current || hasEnded)
      read().then((holds) => {
        if (holds && isBuyerHere()) makeWish(client, wanted);
      }, failureForAsker());
    else makeWish(client, wanted);
  };

  return { wish, current, isBusy, isLate: !!current?.isLate, failure };
}
