/*
 * Checks how many rows the table shows as its button is pressed, and after its data changes.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { render } from '@/testing/render';
import { Cell, TableTwoColumns } from './TableTwoColumns';

const table = (rows: number) => (
  <TableTwoColumns
    titles={{ title1: 'Time', title2: 'Views' }}
    items={Array.from({ length: rows }, (_, i) => ({ column1: <Cell>row {i}</Cell>, column2: null }))}
    loading={false}
    showPerPage={6}
    total="0"
  />
);

// With 7 rows the steps are 6, then 7 because a limit of 12 exceeds the data, then 6 again. With 6
// rows there is no button.
it.each([
  [6, [6]],
  [7, [6, 7, 6]],
  [24, [6, 12, 18, 24, 6]],
])('shows %i rows in steps', (rows, steps) => {
  render(table(rows));
  const shown = steps.map(() => {
    const count = screen.getAllByText(/^row/).length;
    const control = screen.queryByRole('button');
    if (control) act(() => fireEvent.click(control));
    return count;
  });

  expect(shown).toEqual(steps);
});

it('keeps the number of shown rows when the data changes', () => {
  const { rerender } = render(table(24));
  act(() => fireEvent.click(screen.getByRole('button')));
  // The press raised the limit to 12, so all 10 rows fit; a reset to 6 would show fewer.
  rerender(table(10));
  expect(screen.getAllByText(/^row/)).toHaveLength(10);
});
