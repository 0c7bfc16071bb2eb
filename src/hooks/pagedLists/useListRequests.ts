import { useEffect, useRef, useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { initialState, type ListEvent, nextState, type PageResult, type Step } from './listState';

type Send = (step: Step, isCurrent: () => boolean) => Promise<PageResult>;

/**
 * Runs the requests of a paged list. `subject` names what is listed, and for whom; without it nothing is asked for.
 * `send` stores the answer, unless its request is no longer current. With `isCached` the cached rows are good enough to
 * open with.
 */
export function useListRequests(subject: string | undefined, send: Send, isCached = false) {
  const [rendered, setRendered] = useState(() => initialState());
  // several events may come between two renderings
  const latest = useRef(rendered);
  const waiting = useRef<((failure?: Error) => void)[]>([]);
  // another subject is rendered once before its list has opened
  const state = rendered.subject === subject ? rendered : initialState(subject, isCached);

  const dispatch = useEffectEvent((event: ListEvent) => {
    const before = latest.current;
    const now = nextState(before, event);
    latest.current = now;
    setRendered(now);

    const request = now.running;
    if (request && request !== before.running)
      send(request.step, () => latest.current.running === request).then(
        (result) => dispatch({ type: 'answered', request, result }),
        (error) => dispatch({ type: 'failed', request, error }),
      );
    if (!request || request.step === 'next')
      for (const resolve of waiting.current.splice(0)) resolve('error' in event ? event.error : undefined);
  });

  const open = useEffectEvent(() => dispatch({ type: 'opened', subject, isCached }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject begins another list
  useEffect(open, [subject]);
  useEffect(() => () => dispatch({ type: 'opened' }), []);

  const askAgain = (type: 'pulled' | 'changed elsewhere') =>
    new Promise<Error | undefined>((resolve) => {
      waiting.current.push(resolve);
      dispatch({ type });
    });

  const running = state.running?.step;
  return {
    /** What `PagedList` takes from each source. */
    common: {
      isRefreshing: running === 'refresh',
      isLoadingMore: running === 'next',
      failure: state.failure,
      nextFailure: state.nextFailure,
      isComplete: state.isComplete,
      /** For a pull. Resolves with the failure, if there was one. */
      refresh: useEffectEvent(() => askAgain('pulled')),
    },
    isStarting: running === 'start',
    isIdle: !running,
    dispatch,
    /** Loads all loaded rows again in the background, after a change. Resolves like `refresh`. */
    renew: useEffectEvent(() => askAgain('changed elsewhere')),
  };
}
