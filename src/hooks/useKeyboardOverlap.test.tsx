/*
 * Drives the hook with a mocked keyboard listener and a hand-made view, so that each overlap
 * follows from fixed numbers.
 */
import { act, renderHook } from '@testing-library/react';
import { onKeyboardToggle } from '@/platform/keyboard';
import { useKeyboardOverlap } from './useKeyboardOverlap';

jest.mock('@/platform/keyboard', () => ({ onKeyboardToggle: jest.fn(() => () => {}) }));

it('returns the height that the keyboard covers', () => {
  const { result } = renderHook(() => useKeyboardOverlap(true));
  const measureInWindow = (tell: (...frame: number[]) => void) => tell(0, 100, 390, 700);
  Object.assign(result.current.view, { current: { measureInWindow } });
  const [toggle] = jest.mocked(onKeyboardToggle).mock.calls[0]!;

  // The view reaches from 100 to 800. A keyboard top at 500 covers 300 of it; one at 900 gives
  // -100, which is cut to 0.
  const overlaps = [500, 900].map((top) => {
    act(() => toggle(true, top));
    return result.current.overlap;
  });
  expect(overlaps).toEqual([300, 0]);
  act(() => toggle(true, 500));
  act(() => toggle(false, 0));
  expect(result.current.overlap).toBe(0);
});
