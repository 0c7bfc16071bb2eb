import type { ApolloError } from '@apollo/client';
import { useLayoutEffect, useReducer, useRef, useState } from 'react';
import { alertFailure, emptyAnswerError, failureText } from '@/api/failures';
import { type Check, runChecked } from '@/api/runChecked';
import { sameUserCheck } from '@/platform/account/session';
import { useIsMounted } from './useIsMounted';

type Options = {
  /** Looks what became of a request whose answer got lost. */
  check?: Check;
  /** Takes the place of the usual words. No further request leaves until it has settled. */
  showFailure?: (error: ApolloError) => unknown;
  /** The request itself may sign somebody in, who then goes on from its answer. */
  signsIn?: boolean;
};

type Outcome<Answer> = {
  /** Missing where the request has worked, but its answer got lost. */
  answer?: NonNullable<Answer>;
  /** The person has gone on since: nothing that they have in front of them now may close. */
  isLate: boolean;
};

/**
 * Sends what a press asks for: one request at a time, of which an empty answer is a failure. `run` comes to an outcome
 * when it has worked, else to nothing.
 *
 * `place` tells where the person presses, as by what an open window is about; it is `undefined` while there is no such
 * place. A failure stands there as `failure`; who has left the place, or never had one, is told by an alert.
 * Nobody hears of what somebody else has asked for.
 */
export function useOneRequest(place?: string | number) {
  const isMounted = useIsMounted();
  // two quick presses come from the same drawing
  const running = useRef(new Set<typeof place>()).current;
  const [, draw] = useReducer((count: number) => count + 1, 0);
  const [failure, setFailure] = useState('');
  const shownPlace = useRef(place);
  shownPlace.current = place;

  // it stays while its window fades away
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
