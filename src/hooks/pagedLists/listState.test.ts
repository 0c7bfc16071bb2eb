import { initialState, type ListEvent, nextState } from './listState';

const error = new Error('down');

/** The requests that are sent, and the last state. "late" answers the first request after it was dropped. */
function follow(story: string) {
  let state = initialState('cars');
  const sent = [state.running?.step];
  const late = state.running!;
  for (const word of story.split(', ')) {
    const request = state.running!;
    const events: Record<string, ListEvent> = {
      answer: { type: 'answered', request, result: 'more' },
      'last answer': { type: 'answered', request, result: 'last' },
      failure: { type: 'failed', request, error },
      late: { type: 'answered', request: late, result: 'last' },
      end: { type: 'end reached' },
      pull: { type: 'pulled' },
      change: { type: 'changed elsewhere' },
      emptied: { type: 'emptied' },
      replaced: { type: 'replaced' },
      'same list': { type: 'opened', subject: 'cars' },
      'other list': { type: 'opened', subject: 'flats' },
      'cached list': { type: 'opened', subject: 'boats', isCached: true },
      'no list': { type: 'opened' },
    };
    const next = nextState(state, events[word]!);
    if (next.running && next.running !== state.running) sent.push(next.running.step);
    state = next;
  }
  return { sent: sent.join(' '), state };
}

it.each([
  // further pages, one at a time, until the last
  ['answer, end, answer, end', 'start next next'],
  ['answer, end, end, last answer, end', 'start next'],
  // an end that is reached during a request is remembered
  ['end, answer, answer', 'start next'],
  ['end, last answer', 'start'],
  ['answer, pull, end, answer', 'start refresh next'],
  ['answer, pull, end, failure', 'start refresh next'],
  ['answer, change, end, answer', 'start renewal next'],
  // a refresh or renewal replaces a pending next page, which is requested afterwards
  ['answer, end, pull, late, answer', 'start next refresh next'],
  ['answer, end, change, answer', 'start next renewal next'],
  ['answer, end, failure, change, answer', 'start next renewal next'],
  // a pending first page serves a pull, but may have been sent before a change
  ['pull, answer', 'start'],
  ['answer, pull, pull, answer', 'start refresh'],
  ['change, change, answer, answer', 'start renewal'],
  ['answer, pull, change, end, answer, answer', 'start refresh renewal next'],
  ['answer, change, change, answer', 'start renewal renewal'],
  // nothing is sent again after a failure
  ['failure', 'start'],
  ['change, failure', 'start'],
  ['answer, end, failure', 'start next'],
  ['answer, end, failure, end, answer', 'start next next'],
  // another list starts from nothing
  ['same list, answer', 'start'],
  ['end, change, other list, late, answer', 'start start'],
  ['cached list, end', 'start next'],
  ['no list', 'start'],
  ['answer, no list, change, pull, end', 'start'],
  ['answer, emptied, answer', 'start start'],
  ['last answer, end, replaced, end', 'start next'],
])('%s', (story, sent) => {
  expect(follow(story).sent).toBe(sent);
});

it('keeps a failure until the same request succeeds', () => {
  const failures = (story: string) => {
    const { failure, nextFailure } = follow(story).state;
    return [failure, nextFailure];
  };
  expect(failures('failure')).toEqual([error, undefined]);
  expect(failures('failure, pull')).toEqual([error, undefined]);
  expect(failures('failure, pull, answer')).toEqual([undefined, undefined]);
  expect(failures('answer, change, failure')).toEqual([undefined, undefined]);
  expect(failures('answer, end, failure')).toEqual([undefined, error]);
  expect(failures('answer, end, failure, end, answer')).toEqual([undefined, undefined]);
});
