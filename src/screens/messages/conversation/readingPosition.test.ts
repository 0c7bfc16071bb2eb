/*
 * Checks which page is loaded for new messages, and whether the list scrolls to them, after
 * typical sequences of scrolling, writing and loading. Every case starts from one of the two
 * opening positions and applies its steps in order. The fixed times stand in for a clock and
 * decide whether a scroll event falls within the scrolling that writing has started.
 */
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

type Step = (position: ReadingPosition) => ReadingPosition;

const up: Step = (position) => afterScroll(position, false, 5000);
const down: Step = (position) => afterScroll(position, true, 5000);
/**
 * Half a second before the scroll events, so within the 1000 ms that the list may take to reach
 * the end.
 */
const write: Step = (position) => afterWriting(position, 4500);
const writeLongAgo: Step = (position) => afterWriting(position, 1000);
/**
 * A page that isn't the last leaves newer messages unloaded, so even a position at the newest
 * becomes partial.
 */
const fullPage: Step = (position) => afterNewer(position, false);
const lastPage: Step = (position) => afterNewer(position, true);

test.each<[string, ReadingPosition, Step[], string, boolean]>([
  ['opens a conversation', atNewest, [], 'newest', true],
  ['scrolls up', atNewest, [up], 'newest', false],
  ['scrolls up and back down', atNewest, [up, down], 'newest', true],
  ['returns after more than a page of new messages', atNewest, [fullPage], 'newer', false],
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
])('a user who %s', (_, opened, steps, page, follows) => {
  // For example, writing near a found message makes the end "replaceable", and a later scroll up
  // changes only isAtEnd. The newest page is therefore still wanted and followed.
  const position = steps.reduce((current, step) => step(current), opened);
  expect([pageToLoad(position), isFollowing(position)]).toEqual([page, follows]);
});
