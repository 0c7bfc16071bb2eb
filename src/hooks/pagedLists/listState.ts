/**
 * The requests of a paged list. `start`: the first page when it opens. `refresh`: the first page after a pull. `renewal`:
 * all loaded rows, in the background after a change. `next`: the page after them.
 */
export type Step = 'start' | 'refresh' | 'renewal' | 'next';

/** A new object for each request, to recognise late answers. */
type Request = { step: Step };

/** Whether the server may have further rows. */
export type PageResult = 'more' | 'last';

export type ListState = {
  /** Identifies the list and its user. Without it nothing is requested. */
  subject?: string;
  /** The one pending request. */
  running?: Request;
  /** Why the last start or refresh failed. */
  failure?: Error;
  /** Why the last next page failed. */
  nextFailure?: Error;
  /** The server has no further rows. */
  isComplete: boolean;
  /** The user has reached the end: the next page is requested after the pending request. */
  isEndReached: boolean;
  /** Something has changed since the pending request for the first page was sent. */
  isOutdated: boolean;
};

export type ListEvent =
  /** `isCached`: the cached rows are good enough to open with. */
  | { type: 'opened'; subject?: string; isCached?: boolean }
  | { type: 'pulled' }
  | { type: 'end reached' }
  | { type: 'changed elsewhere' }
  /** All loaded rows were removed, but the server may have more. */
  | { type: 'emptied' }
  /** Something else has written other rows into the cache: the server may have more than these. */
  | { type: 'replaced' }
  | { type: 'answered'; request: Request; result: PageResult }
  | { type: 'failed'; request: Request; error: Error };

export const initialState = (subject?: string, isCached = false): ListState => ({
  subject,
  running: subject === undefined || isCached ? undefined : { step: 'start' },
  isComplete: false,
  isEndReached: false,
  isOutdated: false,
});

/** Loads the list again from its first row. A pending next page is dropped, and requested again afterwards. */
const restart = (state: ListState, step: 'refresh' | 'renewal'): ListState => ({
  ...state,
  running: { step },
  isOutdated: false,
  isEndReached: state.isEndReached || !!state.nextFailure || state.running?.step === 'next',
});

/** Chooses the next request after one has ended. */
function continueWith(state: ListState): ListState {
  if (state.isOutdated) return restart(state, 'renewal');
  const needsNext = state.isEndReached && !state.isComplete;
  return { ...state, running: needsNext ? { step: 'next' } : undefined, isEndReached: false };
}

/** The reducer of a paged list. The caller sends each new `running` request. */
export function nextState(state: ListState, event: ListEvent): ListState {
  const { running } = state;
  const isFirstPagePending = running?.step === 'start' || running?.step === 'refresh';
  const isLate = 'request' in event && event.request !== running;
  const isClosed = state.subject === undefined && event.type !== 'opened';
  if (isLate || isClosed) return state;

  switch (event.type) {
    case 'opened':
      return event.subject === state.subject ? state : initialState(event.subject, event.isCached);
    case 'emptied':
      return running ? state : initialState(state.subject);
    case 'replaced':
      return { ...state, isComplete: false };
    case 'pulled':
      return isFirstPagePending ? state : restart(state, 'refresh');
    case 'changed elsewhere':
      return isFirstPagePending ? { ...state, isOutdated: true } : restart(state, 'renewal');
    case 'end reached':
      if (state.isComplete || state.isEndReached || running?.step === 'next') return state;
      return running ? { ...state, isEndReached: true } : { ...state, running: { step: 'next' } };
    case 'answered':
      return continueWith({
        ...state,
        failure: running?.step === 'next' ? state.failure : undefined,
        nextFailure: undefined,
        isComplete: event.result === 'last',
      });
    case 'failed':
      if (running?.step === 'next') return { ...state, running: undefined, nextFailure: event.error };
      if (running?.step === 'renewal') return continueWith(state);
      // callers of `renew` get the failure, and retry later
      return continueWith({ ...state, failure: event.error, isOutdated: false });
  }
}
