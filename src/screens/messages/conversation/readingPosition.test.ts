import {
  afterNewer,
  afterNewest,
  afterScroll,
  afterWriting,
  atFound,
  atNewest,
  isFollowing,
  pageToLoad,
  type ReadingPosition,
} from './readingPosition';

type Step = (place: ReadingPosition) => ReadingPosition;

const up: Step = (place) => afterScroll(place, false, 5000);
const down: Step = (place) => afterScroll(place, true, 5000);
const write: Step = (place) => afterWriting(place, 4500);
const writeLongAgo: Step = (place) => afterWriting(place, 1000);
const fullPage: Step = (place) => afterNewer(place, false);
const lastPage: Step = (place) => afterNewer(place, true);

test.each<[string, ReadingPosition, Step[], string, boolean]>([
  ['opens a conversation', atNewest, [], 'newest', true],
  ['scrolls up', atNewest, [up], 'newest', false],
  ['scrolls up and back down', atNewest, [up, down], 'newest', true],
  ['has been away for more than a page', atNewest, [fullPage], 'newer', false],
  ['opens a found message', atFound, [], 'newer', false],
  ['scrolls up from a found message', atFound, [up], 'nothing', false],
  ['scrolls to the last message loaded around it', atFound, [up, down], 'newer', false],
  ['scrolls on to the newest', atFound, [up, down, fullPage, lastPage], 'newest', true],
  ['writes after scrolling up', atNewest, [up, write], 'newest', true],
  ['writes near a found message', atFound, [up, write], 'newest', true],
  ['is still being scrolled down after writing', atNewest, [up, write, up], 'newest', true],
  ['scrolls up again after writing', atNewest, [writeLongAgo, up], 'newest', false],
  [
    'scrolls up before the newest messages replace the found one',
    atFound,
    [writeLongAgo, up],
    'newest',
    true,
  ],
  ['sees the newest messages replace the found one', atFound, [write, fullPage, afterNewest], 'newest', true],
])('a user who %s', (_, opened, steps, wanted, follows) => {
  const place = steps.reduce((current, step) => step(current), opened);
  expect([pageToLoad(place), isFollowing(place)]).toEqual([wanted, follows]);
});
