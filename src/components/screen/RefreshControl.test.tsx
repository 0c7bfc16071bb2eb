/*
 * Plays a mouse press, its moves and the click after it on a button inside the control, and counts
 * the clicks that reach the button.
 */
import { fireEvent, screen } from '@testing-library/react';
import { render } from '@/testing/render';
import { RefreshControl } from './RefreshControl';

it.each([
  ['presses a row without a drag', [], 1],
  ['presses nothing after a drag', [{ clientX: 100, clientY: 20 }], 0],
  [
    'presses nothing after a drag back to its start',
    [
      { clientX: 200, clientY: 100 },
      { clientX: 100, clientY: 100 },
    ],
    0,
  ],
])('a mouse %s', (_, moves, presses) => {
  const onPress = jest.fn();
  render(
    <RefreshControl refreshing={false}>
      <button type="button" onClick={onPress} />
    </RefreshControl>,
  );
  const row = screen.getByRole('button');
  const start = { clientX: 100, clientY: 100 };
  fireEvent.mouseDown(row, { buttons: 1, ...start });
  for (const move of moves) fireEvent.mouseMove(row, { buttons: 1, ...move });
  fireEvent.mouseUp(row, moves.at(-1) ?? start);
  // Sent by hand, as fired mouse events make no click of their own. It must follow the mouseup,
  // which sets up the listener that stops it.
  fireEvent.click(row);
  expect(onPress).toHaveBeenCalledTimes(presses);
});
