/*
 * Checks the filter row through its DOM: which handler a press reaches, which text is shown and
 * which pressed state is exposed. The tests share `show`, whose defaults make an expandable row
 * that each case overrides.
 */
import { fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { render } from '@/testing/render';
import { FilterItemButton } from './FilterItemButton';

const show = (props: ComponentProps<typeof FilterItemButton>) =>
  render(<FilterItemButton title="Brand" expandable testId="row" {...props} />);

it('has separate actions for the row and its arrow, and disables only the row', () => {
  const action = jest.fn();
  const expandOption = jest.fn();
  const { rerender } = show({ action, expandOption });
  // Clicks the row, then its arrow, and returns the total calls so far. The mocks aren't reset, so
  // after the second round a disabled row still has 1 while the arrow has 2.
  const press = () => {
    for (const button of screen.getAllByRole('button')) fireEvent.click(button);
    return [action.mock.calls.length, expandOption.mock.calls.length];
  };

  expect(press()).toEqual([1, 1]);
  rerender(
    <FilterItemButton title="Brand" expandable disabled action={action} expandOption={expandOption} />,
  );
  expect(press()).toEqual([1, 2]);
});

it('shows the value of a region instead of its title', () => {
  show({ isRegion: true, selectedItems: 'Chișinău' });
  expect(screen.getByTestId('row').textContent).toContain('Chișinău');
  expect(screen.queryByText('Brand')).toBeNull();
});

it.each([
  ['selected', { isSelected: true, isChildrenChecked: true }, 'true'],
  ['partly selected', { isSelected: false, isChildrenChecked: true }, 'mixed'],
  ['not selected', { isSelected: false, expandable: false }, 'false'],
  ['not selectable', {}, null],
])('tells screen readers that a row is %s', (_, props, state) => {
  // Without `expandOption` the arrow lies inside the row, so `getByRole` finds exactly one button.
  show({ action: () => {}, ...props });
  expect(screen.getByRole('button').getAttribute('aria-pressed')).toBe(state);
});
