/*
 * Checks the order and uniqueness of a profile's rows, with one letter per advert and capitals for
 * promoted rows, so that a whole list reads as one string.
 */
import { profileRows } from './profileRows';

type Adverts = Parameters<typeof profileRows>[0];
/**
 * The cast lets bare ids pass for adverts: `profileRows` reads nothing but `id`.
 */
const adverts = (ids: string) => [...ids].map((id) => ({ id })) as unknown as Adverts;

it.each([
  ['the promoted ones first, and not again', 'abcd', 'cx', 0, 'CXabd'],
  ['each advert once, though pages overlap', 'abbc', '', 0, 'abc'],
  ['late promoted ones below what was in sight', 'abcd', 'cx', 2, 'abCXd'],
  ['no late promoted one that is in sight already', 'abcd', 'ax', 2, 'abXcd'],
])('lists %s', (_, ids, promoted, shownBefore, expected) => {
  const rows = profileRows(adverts(ids), adverts(promoted), shownBefore);
  expect(rows.map(({ ad, isPromoted }) => (isPromoted ? ad.id.toUpperCase() : ad.id)).join('')).toBe(
    expected,
  );
});
