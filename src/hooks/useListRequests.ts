import { useRef, useState } from 'react';

/** The first page of a new list, the same by the person's wish, all that is held without a word, a further page. */
type Step = 'start' | 'refresh' | 'renew' | 'next';

type State = { subject: string; running?: Step; failed?: { step: Step; error: Error } };

/** Settles with the failure, if there was one. */
type Request = { step: Step; settled: Promise<Error | undefined> };

/**
 * What a paged list asks for: one answer at a time, of which only the latest counts. `subject` names what is listed;
 * with another one the list stands as before its first request.
 */
export function useListRequests(subject: string, startsAtOnce = true) {
  const unasked: State = { subject, running: startsAtOnce ? 'start' : undefined };
  const [state, setState] = useState(unasked);
  const { running, failed } = state.subject === subject ? state : unasked;
  // two quick presses come from the same drawing, so they look here
  const latest = useRef<Request>(undefined);

  /** `send` keeps the answer itself, if it is still wanted when it comes. */
  const ask = (step: Step, send: (isWanted: () => boolean) => Promise<void>) => {
    const isWanted = () => latest.current === request;
    const answer = async () => {
      let error: Error | undefined;
      try {
        await send(isWanted);
      } catch (reason) {
        error = reason as Error;
      }
      // a later request has made this one pointless
      if (!isWanted()) return undefined;
      latest.current = undefined;
      setState({ subject, failed: error && { step, error } });
      return error;
    };

    setState({ subject, running: step, failed: step === 'start' ? undefined : failed });
    const request: Request = { step, settled: Promise.resolve().then(answer) };
    latest.current = request;
    return request.settled;
  };

  return {
    ask,
    /** Whatever is on its way counts for nothing any more. */
    forget: () => {
      latest.current = undefined;
    },
    isBusy: () => !!latest.current,
    /** The first page that is on its way. */
    awaitedStart: () => {
      const { current } = latest;
      return current?.step === 'start' || current?.step === 'refresh' ? current.settled : undefined;
    },
    isStarting: running === 'start',
    isRefreshing: running === 'refresh',
    isLoadingMore: running === 'next',
    isRunning: !!running,
    failed,
    /** Why the last start or refresh has brought nothing; another object each time. */
    failure: failed?.step === 'start' || failed?.step === 'refresh' ? failed.error : undefined,
    hasFailedToLoadMore: failed?.step === 'next',
  };
}
