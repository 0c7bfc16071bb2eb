/*
 * Scrolls a list of 100 rows and changes its data, checking that the drawn buttons stand in the
 * document in the order of their rows and that the focus is on the expected row. Measurements are
 * fixed and the clock is fake, so the same rows are drawn in each run. The order is read from the
 * document, because that is what the Tab key follows. The second test deletes a row while the
 * focus is in a window above the list.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Pressable, Text } from 'react-native';
import { FlashList } from './FlashList';
import { Modal } from './Modal';

/**
 * Jest moves `jest.mock` above the imports and accepts outer variables in its factory only if
 * their names begin with `mock`. Eight rows of 100 fit into the height of 800.
 */
const mockRow = 100;
const mockWindow = { x: 0, y: 0, width: 390, height: 800 };

// elements have no size in tests
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => mockWindow,
  measureFirstChildLayout: () => mockWindow,
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: mockRow }),
}));

Element.prototype.checkVisibility = () => true;

const drawRow = ({ item }: { item: string }) => (
  <Pressable role="button">
    <Text>{item}</Text>
  </Pressable>
);

const drawList = (rows: string[]) => (
  <FlashList
    data={rows}
    renderItem={drawRow}
    keyExtractor={(row) => row}
    testID="list"
    maintainVisibleContentPosition={{ disabled: true }}
  />
);

const rows = Array.from({ length: 100 }, (_, place) => `Row ${place}`);

/**
 * Throws if no button is drawn, so an empty list can't pass as ordered.
 */
const drawn = () => screen.getAllByRole('button').map(({ textContent }) => textContent);

const isInOrder = (list: string[]) => {
  // The rows must also be consecutive: if the first one drawn has place 7, the next must have 8,
  // then 9. A gap fails like a swap.
  const places = drawn().map((row) => list.indexOf(row!));
  expect(places).toEqual(places.map((_, i) => places[0]! + i));
};

/** Fixed, since the list renders more rows ahead the faster it is scrolled. */
const BETWEEN_SCROLLS = 50;

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

async function scrollTo(place: number) {
  await act(async () => void jest.advanceTimersByTime(BETWEEN_SCROLLS));
  const list = screen.getByTestId('list');
  list.scrollTop = place * mockRow;
  await act(async () => fireEvent.scroll(list));
}

const focus = (row: string) => act(async () => screen.getByText(row).parentElement!.focus());
const focused = () => document.activeElement?.textContent;

it('keeps cells in the order of their rows, and moves the focus out of reused cells', async () => {
  const { rerender } = render(drawList(rows));
  await act(async () => {});
  await focus('Row 3');
  // Each pair holds the place scrolled to and the row that must then have the focus. Row 3 keeps
  // it at 5, though it is above the visible part. On the way back up, the focus lands just below
  // the eight visible rows: 40 + 8 = 48.
  for (const [place, row] of [
    [5, 'Row 3'],
    [10, 'Row 10'],
    [11, 'Row 10'],
    [60, 'Row 60'],
    [40, 'Row 48'],
    [20, 'Row 28'],
  ] as const) {
    await scrollTo(place);
    await act(async () => fireEvent.keyDown(document.body, { key: 'Tab' }));
    isInOrder(rows);
    expect(focused()).toBe(row);
  }

  await focus('Row 25');
  // Row 25 moves from place 25 to 27, and the focus must follow the row, not the place.
  const withNewOnes = ['New 1', 'New 2', ...rows];
  await act(async () => rerender(drawList(withNewOnes)));
  await waitFor(() => isInOrder(withNewOnes));
  expect(focused()).toBe('Row 25');

  const withoutIt = withNewOnes.filter((row) => row !== 'Row 25');
  await act(async () => rerender(drawList(withoutIt)));
  await waitFor(() => isInOrder(withoutIt));
  expect(focused()).toBe('Row 26');

  // Enter is ignored until the user can have seen that the focus has moved to another row
  const isPressed = () => fireEvent.keyDown(document.activeElement!, { key: 'Enter' });
  await scrollTo(70);
  // `fireEvent` returns false if a handler has cancelled the event.
  expect(isPressed()).toBe(false);
  await waitFor(() => expect(isPressed()).toBe(true));
});

it('moves the focus to the next row when a window has deleted one', async () => {
  const draw = (list: string[], isOpen: boolean) => (
    <>
      {drawList(list)}
      <Modal visible={isOpen}>
        <Pressable role="button">
          <Text>Delete</Text>
        </Pressable>
      </Modal>
    </>
  );
  const { rerender } = render(draw(rows, false));
  await act(async () => {});
  await focus('Row 3');
  await act(async () => rerender(draw(rows, true)));
  await focus('Delete');
  const withoutIt = rows.filter((row) => row !== 'Row 3');
  // The row disappears in the same render that closes the window, so the focus can't return to Row
  // 3.
  await act(async () => rerender(draw(withoutIt, false)));
  await waitFor(() => expect(focused()).toBe('Row 4'));
});
