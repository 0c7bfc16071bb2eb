/*
 * Checks where resultRows puts promoted pairs and banners for different numbers of adverts.
 */
import { type FoundAdvert, resultRows } from './resultRows';

/**
 * Only ids are filled in, and the result keeps the number of adverts and the positions of the
 * other rows.
 */
const places = (count: number) => {
  const rows = resultRows(Array.from({ length: count }, (_, i) => ({ id: `${i}` }) as FoundAdvert));
  const of = (type: string) => rows.filter((row) => row.type === type).map(({ position }) => position);
  return { adverts: of('advert').length, promoted: of('promoted'), banners: of('banner') };
};

// A promoted pair takes two positions, so the next one follows after 30 adverts plus 2: 30, 62,
// 94. Banner positions grow by 30 and stop after the fourth, even with 180 adverts.
it.each([
  ['a short page', 12, [], []],
  ['one full page', 30, [30], [30]],
  ['a list that ends where a banner would follow', 58, [30], [30]],
  ['two full pages', 60, [30, 62], [30, 60]],
  ['more than four banners’ worth', 180, [30, 62, 94, 126, 158, 190], [30, 60, 90, 120]],
])('puts promoted adverts and banners into %s', (_, adverts, promoted, banners) => {
  expect(places(adverts)).toEqual({ adverts, promoted, banners });
});
