import { useEffect, useRef, useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { initialState, type ListEvent, nextState, type PageResult, type Step } from './listState';

type Send = (step: Step, isCurrent: () => boolean) => Promise<PageResult>;

/**
 * Sends the requests of a paged list one at a time. `subject` identifies the list and its user; without it nothing is
 * requested. `send` stores the answer, unless its request is no longer current. With `isCached` the list opens without a
 * request.
 */
export function useListRequests(subject: string | undefined, send: Send, isCached = false) {
  const [rendered, setRendered] = useState(() => initialState());
  // several events may come between two renderings
  const latest = useRef(rendered);
  const waiting = useRef<((failure?: Error) => void)[]>([]);
  // with a new subject the component renders once before the effect below opens its list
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new subject is another list
  useEffect(open, [subject]);
  useEffect(() => () => dispatch({ type: 'opened' }), []);

  const reload = (type: 'pulled' | 'changed elsewhere') =>
    new Promise<Error | undefined>((resolve) => {
      waiting.current.push(resolve);
      dispatch({ type });
    });

  const running = state.running?.step;
  return {
    /** Props of `PagedList`. */
    pagedListProps: {
      isRefreshing: running === 'refresh',
      isLoadingMore: running === 'next',
      failure: state.failure,
      nextFailure: state.nextFailure,
      isComplete: state.isComplete,
      /** For a pull. Resolves with the failure, if there was one. */
      refresh: useEffectEvent(() => reload('pulled')),
    },
    isStarting: running === 'start',
    isIdle: !running,
    dispatch,
    /** Loads all loaded rows again in the background, after a change. Resolves like `refresh`. */
    renew: useEffectEvent(() => reload('changed elsewhere')),
  };
}
