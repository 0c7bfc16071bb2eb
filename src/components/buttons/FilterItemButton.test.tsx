import { fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { render } from '@/testing/render';
import { FilterItemButton } from './FilterItemButton';

const show = (props: ComponentProps<typeof FilterItemButton>) =>
  render(<FilterItemButton title="Brand" expandable testId="row" {...props} />);

it('tells a press on the row from one on its arrow, which a disabled row leaves alive', () => {
  const action = jest.fn();
  const expandOption = jest.fn();
  const { rerender } = show({ action, expandOption });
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

it('puts the value of a region in the place of its title', () => {
  show({ isRegion: true, selectedItems: 'Chișinău' });
  expect(screen.getByTestId('row').textContent).toContain('Chișinău');
  expect(screen.queryByText('Brand')).toBeNull();
});

it.each([
  ['chosen', { isSelected: true, isChildrenChecked: true }, 'true'],
  ['partly chosen', { isSelected: false, isChildrenChecked: true }, 'mixed'],
  ['free', { isSelected: false, expandable: false }, 'false'],
  ['no choice itself', {}, null],
])('tells who hears it that a row is %s', (_, props, told) => {
  show({ action: () => {}, ...props });
  expect(screen.getByRole('button').getAttribute('aria-pressed')).toBe(told);
});
