/*
 * Checks with a fake clock that nothing shows while the first window closes, and that the second
 * one opens afterwards.
 */
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import type * as Phone from './Modal';

const { Modal } = jest.requireActual<typeof Phone>('./Modal.ios.tsx');

test('an iPhone opens a second window when the first one has closed', () => {
  jest.useFakeTimers();
  const draw = (isFirstOpen: boolean) => (
    <>
      <Modal visible={isFirstOpen}>
        <Text>first</Text>
      </Modal>
      <Modal visible={!isFirstOpen}>
        <Text>second</Text>
      </Modal>
    </>
  );
  const { rerender } = render(draw(true));
  // Even the first window opens from a timer, so the clock has to move.
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('first')).not.toBeNull();

  rerender(draw(false));
  // 400 is within the closing time of 500, and 400 + 200 is past it.
  act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText(/./)).toBeNull();
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByText('second')).not.toBeNull();
});
