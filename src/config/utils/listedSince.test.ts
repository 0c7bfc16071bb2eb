/*
 * Checks that a renewal time replaces the publication time, unless it is "0" or null.
 */
import { listedSince } from './listedSince';

test.each([
  ['renewed', '1798766863', 1798766863000],
  ['never renewed', '0', 1798758022000],
  ['never renewed', null, 1798758022000],
])('an advert that was %s (%s) is listed since %s', (_, reseted, expected) => {
  expect(listedSince({ posted: 1798758022, reseted })).toBe(expected);
});
