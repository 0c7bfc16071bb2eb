/*
 * Checks that version parts compare as numbers and that missing parts count as zero.
 */
import { isNewerVersion } from './appStore';

it.each([
  ['2.10.0', '2.9.9', true],
  ['2.9.9', '2.10', false],
  ['2.0', '2.0.0', false],
  ['2.0.0.1', '2.0', true],
])('%s is newer than %s: %s', (version, than, expected) => {
  expect(isNewerVersion(version, than)).toBe(expected);
});
