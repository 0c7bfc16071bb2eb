/*
 * Checks two calculations on the rows: how many feed adverts a number of rows stands for, and
 * which places the promoted adverts take.
 */
import { fillPlaceholders, type NewAdvert, sentAdverts } from './rows';

// Ten rows hold two promoted adverts and eight others, so 23 rows are 16 adverts and three more.
test.each([
  [0, 0],
  [10, 8],
  [20, 16],
  [23, 19],
])('%i stored rows came from %i adverts', (rows, adverts) => {
  expect(sentAdverts(rows)).toBe(adverts);
});

test.each([
  ['a pair', '+ + 1 2', 'a b', 'a b 1 2'],
  ['pairs of later pages', 'a b 1 + + 2', 'c d', 'a b 1 c d 2'],
  ['a chunk of one advert', '+ + 1', 'a', 'a + 1'],
  ['a pair behind a short page', '1 2 3 + + 4', 'a b', '1 2 3 a b 4'],
])('%s', (_, rows, promoted, filled) => {
  // A placeholder has no id, so it reads as `+` again in the result.
  const row = (id: string) =>
    (id === '+' ? { __typename: 'Ads_Placeholder' } : { id }) as unknown as NewAdvert;
  const result = fillPlaceholders(
    rows.split(' ').map(row),
    promoted.split(' ').map((id) => ({ ad: row(id) })),
  );
  expect(result.map(({ id }) => id ?? '+').join(' ')).toBe(filled);
});
