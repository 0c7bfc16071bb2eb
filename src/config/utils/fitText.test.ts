/*
 * Checks that `fitText` takes the surplus out of what was typed or pasted and keeps the text after
 * the cursor.
 */
import { fitText } from './fitText';

// In the last row the ending "WZ" is unchanged, so "123" loses two characters.
test.each([
  ['a text that fits', '', 'Ion ', 'Ion '],
  ['a code pasted with blanks', '', ' WVWZZ\n', 'WVWZZ'],
  ['a long text', '', ' WVWZZZ1K', 'WVWZZ'],
  ['a long text over a shorter one', 'abc', 'WVWZZZ1K', 'WVWZZ'],
  ['a letter typed at the end of a full field', 'WVWZZ', 'WVWZZ1', 'WVWZZ'],
  ['a letter typed in the middle of a full field', 'WVWZZ', 'WV1WZZ', 'WVWZZ'],
  ['a text pasted in the middle', 'WVWZ', 'WV123WZ', 'WV1WZ'],
])('a field for five characters after %s', (_, previous, text, expected) => {
  expect(fitText(text, 5, previous)).toBe(expected);
});
