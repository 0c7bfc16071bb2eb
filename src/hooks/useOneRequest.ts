import type { ApolloError } from '@apollo/client';
import { useRef, useState } from 'react';
import { alertFailure, failureText, unanswered } from '@/api/alertWhenOffline';
import { type Check, runSurely } from '@/api/lostAnswers';
import { useIsMounted } from './useIsMounted';

type Options = {
  /** Looks what became of a request whose answer got lost. */
  check?: Check;
  /** Takes the place of the usual words. No further request leaves until it has settled. */
  showFailure?: (error: ApolloError) => unknown;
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
 * `place` is where the person pressed, as the opening of a window, and `undefined` while there is none. A failure stands
 * there as `failure`; who has left the place, or never had one, is told by an alert.
 */
export function useOneRequest(place?: string | number) {
  const isMounted = useIsMounted();
  // two quick presses come from the same drawing
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);
  const [refused, setRefused] = useState<{ place: typeof place; text: string }>();
  const shownPlace = useRef(place);
  shownPlace.current = place;

  const run = async <Answer>(
    request: () => Promise<Answer>,
    { check, showFailure }: Options = {},
  ): Promise<Outcome<Answer> | undefined> => {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setIsRunning(true);
    setRefused(undefined);
    const isLate = () => !isMounted.current || shownPlace.current !== place;
    const send = async () => {
      const answer = await request();
      if (!answer) throw unanswered();
      return answer;
    };
    try {
      const answer = await (check ? runSurely(send, check) : send());
      return { answer, isLate: isLate() };
    } catch (error) {
      const failure = error as ApolloError;
      if (showFailure) await showFailure(failure);
      else if (place === undefined || isLate()) alertFailure(failure);
      else setRefused({ place, text: failureText(failure) });
      return undefined;
    } finally {
      isBusy.current = false;
      setIsRunning(false);
    }
  };

  return { run, isRunning, failure: refused && refused.place === place ? refused.text : '' };
}
