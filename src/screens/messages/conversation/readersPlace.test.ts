/*
 * Runs short stories of a reader through the transitions of readersPlace and checks two results:
 * what to ask for when there is news, and whether the reader follows new messages. Each step takes
 * a place and returns the next, so a story is a list of steps applied in order.
 */
import {
  afterNewer,
  afterNewest,
  afterScroll,
  afterWriting,
  atFound,
  atNewest,
  isFollowing,
  type ReadersPlace,
  wantedForNews,
} from './readersPlace';

type Step = (place: ReadersPlace) => ReadersPlace;

const up: Step = (place) => afterScroll(place, false, 5000);
const down: Step = (place) => afterScroll(place, true, 5000);
/**
 * Writing at 4500 sets the arrival to 5500, so going up at 5000 still counts as part of the way
 * down and is ignored.
 */
const write: Step = (place) => afterWriting(place, 4500);
/**
 * Here the arrival is 2000, long past at 5000, so going up counts.
 */
const writeLongAgo: Step = (place) => afterWriting(place, 1000);
const fullPage: Step = (place) => afterNewer(place, false);
const lastPage: Step = (place) => afterNewer(place, true);

test.each<[string, ReadersPlace, Step[], string, boolean]>([
  ['opens a conversation', atNewest, [], 'newest', true],
  ['has gone up', atNewest, [up], 'newest', false],
  ['has come back down', atNewest, [up, down], 'newest', true],
  ['has been away for more than a page', atNewest, [fullPage], 'newer', false],
  ['opens a found message', atFound, [], 'newer', false],
  ['looks round it', atFound, [up], 'nothing', false],
  ['gets to the end of its window', atFound, [up, down], 'newer', false],
  ['reads on to the newest', atFound, [up, down, fullPage, lastPage], 'newest', true],
  ['writes from above', atNewest, [up, write], 'newest', true],
  ['writes from a window', atFound, [up, write], 'newest', true],
  ['still sees others pass on the way down', atNewest, [up, write, up], 'newest', true],
  ['goes up again after writing', atNewest, [writeLongAgo, up], 'newest', false],
  ['goes up before the newest replace a left window', atFound, [writeLongAgo, up], 'newest', true],
  ['sees them replace it', atFound, [write, fullPage, afterNewest], 'newest', true],
])('who %s', (_, opened, steps, wanted, follows) => {
  // The steps run from left to right, each on the result of the one before.
  const place = steps.reduce((current, step) => step(current), opened);
  expect([wantedForNews(place), isFollowing(place)]).toEqual([wanted, follows]);
});
