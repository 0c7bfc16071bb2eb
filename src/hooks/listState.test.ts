import { after, type ListEvent, opened } from './listState';

const error = new Error('down');

/** What is sent in turn, and the state in the end. "late" is the answer to what is no longer on its way. */
function follow(story: string) {
  let state = opened('cars');
  const sent = [state.running?.step];
  const late = state.running!;
  for (const word of story.split(', ')) {
    const request = state.running!;
    const events: Record<string, ListEvent> = {
      answer: { type: 'answered', request, brought: 'more' },
      'last answer': { type: 'answered', request, brought: 'last' },
      'known rows': { type: 'answered', request, brought: 'known' },
      failure: { type: 'failed', request, error },
      late: { type: 'answered', request: late, brought: 'last' },
      end: { type: 'end reached' },
      pull: { type: 'pulled' },
      change: { type: 'changed elsewhere' },
      emptied: { type: 'emptied' },
      'same list': { type: 'opened', subject: 'cars' },
      'other list': { type: 'opened', subject: 'flats' },
      'held list': { type: 'opened', subject: 'boats', isHeld: true },
      'no list': { type: 'opened' },
    };
    const next = after(state, events[word]!);
    if (next.running && next.running !== state.running) sent.push(next.running.step);
    state = next;
  }
  return { sent: sent.join(' '), state };
}

it.each([
  // further pages, one at a time, until the last
  ['answer, end, answer, end', 'start next next'],
  ['answer, end, end, last answer, end', 'start next'],
  // an end that is reached while something is on its way is remembered
  ['end, answer, answer', 'start next'],
  ['end, last answer', 'start'],
  ['answer, pull, end, answer', 'start refresh next'],
  ['answer, pull, end, failure', 'start refresh next'],
  ['answer, change, end, answer', 'start renewal next'],
  // whatever begins with the first row takes the place of a further page, which is asked for after it
  ['answer, end, pull, late, answer', 'start next refresh next'],
  ['answer, end, change, answer', 'start next renewal next'],
  ['answer, end, failure, change, answer', 'start next renewal next'],
  // known rows have been pushed down by new ones above, unless they come again after those are there
  ['answer, end, known rows, answer, answer, end', 'start next renewal next next'],
  ['answer, end, known rows, answer, known rows, end', 'start next renewal next'],
  ['answer, end, known rows, failure, end, answer, end, known rows', 'start next renewal next next renewal'],
  // a first page that is on its way serves a pull, but may have left before a change
  ['pull, answer', 'start'],
  ['answer, pull, pull, answer', 'start refresh'],
  ['change, change, answer, answer', 'start renewal'],
  ['answer, pull, change, end, answer, answer', 'start refresh renewal next'],
  ['answer, change, change, answer', 'start renewal renewal'],
  // nobody goes on by themselves after a failure
  ['failure', 'start'],
  ['answer, end, failure', 'start next'],
  ['answer, end, failure, end, answer', 'start next next'],
  // another list begins anew, and nothing of the former one counts
  ['same list, answer', 'start'],
  ['end, change, other list, late, answer', 'start start'],
  ['held list, end', 'start next'],
  ['no list', 'start'],
  ['answer, emptied, answer', 'start start'],
])('%s', (story, sent) => {
  expect(follow(story).sent).toBe(sent);
});

it('tells what has failed until it has come', () => {
  const failures = (story: string) => {
    const { failure, hasFailedToLoadMore } = follow(story).state;
    return [failure, hasFailedToLoadMore];
  };
  expect(failures('failure')).toEqual([error, false]);
  expect(failures('failure, pull')).toEqual([error, false]);
  expect(failures('failure, pull, answer')).toEqual([undefined, false]);
  expect(failures('answer, change, failure')).toEqual([undefined, false]);
  expect(failures('answer, end, failure')).toEqual([undefined, true]);
  expect(failures('answer, end, failure, end, answer')).toEqual([undefined, false]);
});
