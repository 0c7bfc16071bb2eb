/*
 * Pins down two helpers behind the spending statistics: which categories are listed, and how
 * amounts become arcs of a ring.
 */
import { categoriesToShow } from './categoriesToShow';
import { ringSlices } from './ringSlices';

it("shows known services, in the server's order", () => {
  const spent = ['vip', 'wide_card', 'Tavlo_business', 'tavlo_business', 'booster'].map((categoryName) => ({
    categoryName,
    amount: 12.5,
    percent: 20,
  }));

  // `vip` and the lower-case `tavlo_business` drop out, so case matters.
  expect(categoriesToShow(spent).map(({ name }) => name)).toEqual(['wide_card', 'Tavlo_business', 'booster']);
  expect(categoriesToShow(null)).toEqual([]);
});

// Each non-zero amount gives up one degree as a gap, so 1 and 3 share 358 degrees: 89.5 and 268.5.
it.each([
  ['nothing', [], []],
  [
    'zeros',
    [0, 0],
    [
      [0, 0],
      [0, 0],
    ],
  ],
  ['one service, with its gap', [7], [[0, 359]]],
  [
    'a quarter and the rest, a free service between them',
    [1, 0, 3],
    [
      [0, 89.5],
      [90.5, 0],
      [90.5, 268.5],
    ],
  ],
] as const)('divides the ring: %s', (_name, amounts, slices) => {
  expect(ringSlices([...amounts]).map(({ start, sweep }) => [start, sweep])).toEqual(slices);
});
