/*
 * Follows the hook from an empty ref to a view that has a height only at its third measurement.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { useMeasureRef } from './useMeasureRef';

test('a view is measured once it is rendered and has a size', async () => {
  const heights = [0, 0, 40];
  const view = {
    measureInWindow: (tell: (x: number, y: number, width: number, height: number) => void) =>
      tell(0, 300, 100, heights.shift() ?? 40),
  };
  const target: { current: typeof view | null } = { current: null };
  const { result } = await renderHook(() => useMeasureRef(target));
  expect(result.current.height).toBe(0);
  // Filling a ref renders nothing, so only the measuring repeated in each frame can find the view.
  target.current = view;
  await waitFor(() => expect(result.current).toEqual({ x: 0, y: 300, width: 100, height: 40 }));
});
