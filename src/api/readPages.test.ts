/*
 * Checks when readPages stops asking, by counting the requests it makes for lists with different
 * page sizes.
 */
import { readPages } from './readPages';

const all = [1, 2, 3, 4, 5];

// With pages of two, the skips are 0, 2, 4 and 5. The page [5] is too short for isEnough, so an
// empty fourth page ends the reading.
test.each<[string, (skip: number) => number[], number[], number]>([
  ['all pages, whatever their size', (skip) => all.slice(skip, skip + 2), all, 4],
  ['no page after the one that is enough', (skip) => all.slice(skip, skip + 3), all, 2],
  ['the same page no more than twice', () => [1, 2], [1, 2], 2],
])('reads %s', async (_, pageFrom, rows, requests) => {
  const ask = jest.fn(async (skip: number) => pageFrom(skip));
  const isEnough = (page: readonly number[]) => page.length === 2 && page.includes(5);
  expect(await readPages(ask, { idOf: (row) => row, isEnough })).toEqual(rows);
  expect(ask).toHaveBeenCalledTimes(requests);
});
