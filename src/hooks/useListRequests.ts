import { useEffect, useRef, useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { after, type Brought, type ListEvent, opened, type Step } from './listState';

type Send = (step: Step, isWanted: () => boolean) => Promise<Brought>;

/**
 * Sends what the state of a paged list says. `subject` names what is listed, and for whom; without it nothing is asked
 * for. `send` keeps the answer, if it is still wanted when it comes, and tells what it brought. With
 * `isHeld` what is held is good enough to open with.
 */
export function useListRequests(subject: string | undefined, send: Send, isHeld = false) {
  const [kept, draw] = useState(() => opened());
  // what happens in quick succession comes from the same drawing
  const latest = useRef(kept);
  const waiting = useRef<((failure?: Error) => void)[]>([]);
  // another list is drawn before it has been opened
  const state = kept.subject === subject ? kept : opened(subject, isHeld);

  const tell = useEffectEvent((event: ListEvent) => {
    const before = latest.current;
    const now = after(before, event);
    latest.current = now;
    draw(now);

    const request = now.running;
    if (request && request !== before.running)
      send(request.step, () => latest.current.running === request).then(
        (brought) => tell({ type: 'answered', request, brought }),
        (error) => tell({ type: 'failed', request, error }),
      );
    if (!request || request.step === 'next')
      for (const settle of waiting.current.splice(0)) settle('error' in event ? event.error : undefined);
  });

  const open = useEffectEvent(() => tell({ type: 'opened', subject, isHeld }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject begins another list
  useEffect(open, [subject]);
  useEffect(() => () => tell({ type: 'opened' }), []);

  const askAnew = (type: 'pulled' | 'changed elsewhere') =>
    new Promise<Error | undefined>((resolve) => {
      waiting.current.push(resolve);
      tell({ type });
    });

  const running = state.running?.step;
  return {
    /** What `PagedList` takes from either source. */
    common: {
      isRefreshing: running === 'refresh',
      isLoadingMore: running === 'next',
      failure: state.failure,
      hasFailedToLoadMore: state.hasFailedToLoadMore,
      isComplete: state.isComplete,
      /** By the person's wish. Settles with the failure, if there was one. */
      refresh: useEffectEvent(() => askAnew('pulled')),
    },
    isStarting: running === 'start',
    isIdle: !running,
    tell,
    /** Without a word, all that is held, after a change. Settles likewise. */
    renew: useEffectEvent(() => askAnew('changed elsewhere')),
  };
}
