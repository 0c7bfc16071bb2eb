import type { ApolloError } from '@apollo/client';
import { useLayoutEffect, useReducer, useRef, useState } from 'react';
import { alertFailure, emptyAnswerError, failureText } from '@/api/failures';
import { type Check, runChecked } from '@/api/runChecked';
import { sameUserCheck } from '@/platform/account/session';
import { useIsMounted } from './useIsMounted';

type Options = {
  /** Finds out whether a request with a lost answer has worked. */
  check?: Check;
  /** Replaces the usual message. The next request can be sent once its promise has settled. */
  showFailure?: (error: ApolloError) => unknown;
  /** The request may sign a user in: its answer is returned to them. */
  signsIn?: boolean;
};

type Outcome<Answer> = {
  /** Missing if the request has worked, but its answer was lost. */
  answer?: NonNullable<Answer>;
  /** The user has closed the window or screen meanwhile: the caller mustn't close what is open now. */
  isLate: boolean;
};

/**
 * Sends the requests of a button, one at a time. An empty answer counts as a failure. `run` resolves to the outcome, or to
 * `undefined` after a failure.
 *
 * `place` identifies the window that the button is in, for example by its advert's id. The window shows `failure`. An alert
 * shows it if that window has closed, or without a `place`. After another user has signed in, nothing is shown.
 */
export function useOneRequest(place?: string | number) {
  const isMounted = useIsMounted();
  // a second press may come before the next rendering
  const running = useRef(new Set<typeof place>()).current;
  const [, draw] = useReducer((count: number) => count + 1, 0);
  const [failure, setFailure] = useState('');
  const shownPlace = useRef(place);
  shownPlace.current = place;

  // the text stays while its window fades out
  useLayoutEffect(() => {
    if (place !== undefined) setFailure('');
  }, [place]);

  const run = async <Answer>(
    request: () => Promise<Answer>,
    { check, showFailure, signsIn = false }: Options = {},
  ): Promise<Outcome<Answer> | undefined> => {
    if (running.has(place)) return undefined;
    running.add(place);
    setFailure('');
    draw();
    const isSameUser = sameUserCheck();
    const isLate = () => !isMounted.current || shownPlace.current !== place;
    const send = async () => {
      const answer = await request();
      if (!answer) throw emptyAnswerError();
      return answer;
    };
    try {
      const answer = await (check ? runChecked(send, check) : send());
      if (!isSameUser() && !signsIn) return undefined;
      return { answer, isLate: isLate() };
    } catch (error) {
      if (!isSameUser()) return undefined;
      if (showFailure) await showFailure(error as ApolloError);
      else if (place === undefined || isLate()) alertFailure(error as ApolloError);
      else setFailure(failureText(error as ApolloError));
      return undefined;
    } finally {
      running.delete(place);
      draw();
    }
  };

  return { run, isRunning: running.has(place), failure };
}
