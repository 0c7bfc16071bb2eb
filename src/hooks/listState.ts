/**
 * What a paged list asks for: its first page when it opens, the same by the person's wish, all that it holds without a
 * word, the page behind that.
 */
export type Step = 'start' | 'refresh' | 'renewal' | 'next';

/** Another object each time: the answer to a former one comes too late. */
export type Request = { step: Step };

/** `known`: a further page with nothing but rows that are held, as new ones above have pushed them down. */
export type Brought = 'more' | 'last' | 'known';

export type ListState = {
  /** What is listed, and for whom. Without it nothing is asked for. */
  subject?: string;
  /** The one request that is on its way. */
  running?: Request;
  /** Why the first page, or a newer one, hasn't come. */
  failure?: Error;
  hasFailedToLoadMore: boolean;
  /** Nothing stands behind what is held. */
  isComplete: boolean;
  /** Somebody waits at the end for more, while something else is asked for. */
  isEndReached: boolean;
  /** Something has changed since the first page was asked for that is on its way. */
  isOutdated: boolean;
  /** The last further page brought known rows only. Another one like it, after a renewal, ends the list. */
  hasMoved: boolean;
};

export type ListEvent =
  /** `isHeld`: what is held is good enough to open with. */
  | { type: 'opened'; subject?: string; isHeld?: boolean }
  | { type: 'pulled' }
  | { type: 'end reached' }
  | { type: 'changed elsewhere' }
  /** The rows are gone, but not those behind them. */
  | { type: 'emptied' }
  | { type: 'answered'; request: Request; brought: Brought }
  | { type: 'failed'; request: Request; error: Error };

export const opened = (subject?: string, isHeld = false): ListState => ({
  subject,
  running: subject === undefined || isHeld ? undefined : { step: 'start' },
  hasFailedToLoadMore: false,
  isComplete: false,
  isEndReached: false,
  isOutdated: false,
  hasMoved: false,
});

/** From the first row on. It takes the place of a further page, which is asked for after it. */
const anew = (state: ListState, step: 'refresh' | 'renewal'): ListState => ({
  ...state,
  running: { step },
  isOutdated: false,
  isEndReached: state.isEndReached || state.hasFailedToLoadMore || state.running?.step === 'next',
});

/** To what has come up while a request was on its way. */
function goOn(state: ListState): ListState {
  if (state.isOutdated) return anew(state, 'renewal');
  const isMoreWanted = state.isEndReached && !state.isComplete;
  return { ...state, running: isMoreWanted ? { step: 'next' } : undefined, isEndReached: false };
}

/** The state of a paged list after something has happened. Whatever is `running` in it has to be sent. */
export function after(state: ListState, event: ListEvent): ListState {
  const { running } = state;
  const isFirstPageAwaited = running?.step === 'start' || running?.step === 'refresh';
  const isLate = 'request' in event && event.request !== running;
  if (isLate) return state;

  switch (event.type) {
    case 'opened':
      return event.subject === state.subject ? state : opened(event.subject, event.isHeld);
    case 'emptied':
      return running ? state : opened(state.subject);
    case 'pulled':
      return isFirstPageAwaited ? state : anew(state, 'refresh');
    case 'changed elsewhere':
      return isFirstPageAwaited ? { ...state, isOutdated: true } : anew(state, 'renewal');
    case 'end reached':
      if (state.isComplete || state.isEndReached || running?.step === 'next') return state;
      return running ? { ...state, isEndReached: true } : { ...state, running: { step: 'next' } };
    case 'answered': {
      const isNext = running?.step === 'next';
      const hasMoved = event.brought === 'known';
      if (hasMoved && !state.hasMoved) return anew({ ...state, hasMoved }, 'renewal');
      return goOn({
        ...state,
        failure: isNext ? state.failure : undefined,
        hasFailedToLoadMore: false,
        isComplete: event.brought !== 'more',
        hasMoved: !isNext && state.hasMoved,
      });
    }
    case 'failed':
      if (running?.step === 'next') return { ...state, running: undefined, hasFailedToLoadMore: true };
      return goOn(running?.step === 'renewal' ? state : { ...state, failure: event.error });
  }
}
