/*
 * Renders the tab bar with a fake navigation object and three routes, the first of them open, and
 * checks what a press emits, when it navigates and how counts are shown.
 */
import { fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { render } from '@/testing/render';
import { Tabs } from './Tabs';

type TabsProps = ComponentProps<typeof Tabs>;

const routes = ['ads', 'searches', 'sellers'].map((name) => ({ key: name, name }));
/**
 * Counts are looked up by title, not by route key, hence titles that differ from the keys.
 */
const descriptors = Object.fromEntries(
  routes.map(({ key }) => [key, { options: { title: `${key} title`, tabBarButtonTestID: key } }]),
);

/**
 * `defaultPrevented` plays a listener's answer to the `tabPress` event.
 */
const show = (defaultPrevented: boolean, props: Partial<TabsProps> = {}) => {
  const navigation = { emit: jest.fn(() => ({ defaultPrevented })), navigate: jest.fn() };
  render(
    <Tabs
      {...({
        name: 'favourites',
        state: { routes, index: 0 },
        descriptors,
        navigation,
      } as unknown as TabsProps)}
      {...props}
    />,
  );
  return navigation;
};

it('opens a tab that is not open yet', () => {
  const free = show(false);
  fireEvent.click(screen.getByTestId('ads'));
  // The open tab still emits its press, so listeners can react to it, but it doesn't navigate.
  expect(free.emit).toHaveBeenCalledWith({ type: 'tabPress', target: 'ads', canPreventDefault: true });
  expect(free.navigate).not.toHaveBeenCalled();
  fireEvent.click(screen.getByTestId('sellers'));
  expect(free.navigate).toHaveBeenCalledWith('sellers');
});

it('stays on its tab when a listener prevents the change', () => {
  const guarded = show(true);
  fireEvent.click(screen.getByTestId('sellers'));
  expect(guarded.navigate).not.toHaveBeenCalled();
});

it('shows no count of 0', () => {
  show(false, { counter: { 'ads title': 0, 'searches title': 7 } });
  const texts = screen.getAllByRole('tab').map(({ textContent }) => textContent);
  // The 7 follows its title without a space in the text, while the label separates them by a
  // comma; the 0 appears in neither.
  expect(texts).toEqual(['ads title', 'searches title7', 'sellers title']);
  expect(screen.getByRole('tab', { name: 'searches title, 7' })).toBeTruthy();
});
