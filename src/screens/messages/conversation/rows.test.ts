/*
 * Checks how toRows groups neighbouring messages and reuses row objects, and how secondsToHMS
 * writes the length of a call.
 */
import type { ChatMessage } from '@/api/rest/chat';
import { secondsToHMS } from './bubbles/secondsToHMS';
import { toRows } from './rows';

/**
 * Each character is a message, ">" outgoing and "<" incoming, with its index as id.
 */
const talk = (sides: string) =>
  [...sides].map((side, id) => ({ id, direction: side === '>' ? 'outgoing' : 'incoming' }) as ChatMessage);

/**
 * Reversed back to oldest first, so that each flag stands under its message.
 */
const flags = (sides: string) =>
  toRows(talk(sides))
    .reverse()
    .map(({ isMiddle, isNext }) => (isMiddle ? 'm' : isNext ? 'n' : '.'))
    .join('');

test.each([
  ['>>', 'n.'],
  ['<<>', 'n..'],
  ['>>><', 'nm..'],
  ['<', '.'],
  ['', ''],
])('groups consecutive messages of one side in %s', (sides, expected) => {
  expect(flags(sides)).toBe(expected);
});

test('keeps the row objects that have not changed', () => {
  const messages = talk('<<>');
  const previous = toRows(messages);
  // Adds message 3, outgoing like message 2. Row 2 gains a neighbour and changes too, while rows 1
  // and 0 keep their objects.
  const more = toRows([...messages, ...talk('>>>>').slice(3)], previous);
  expect(more.map((row) => previous.includes(row))).toEqual([false, false, true, true]);
});

test.each([
  [0, ''],
  [null, ''],
  [5, '00:05'],
  [65, '01:05'],
  [600, '10:00'],
  [3600, '01:00:00'],
  [3725, '01:02:05'],
  [36_000, '10:00:00'],
])('a call of %s seconds lasted "%s"', (seconds, text) => {
  expect(secondsToHMS(seconds)).toBe(text);
});
