/*
 * Checks the hook's open, close and reopen cycle against a fake sheet that records calls but never
 * reports its own dismissal. The test plays that part by calling `onDismiss` itself, so it decides
 * how late the report comes.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { renderHook } from '@testing-library/react';
import { useSheetVisibility } from './useSheetVisibility';

it('calls onClose only if the user has closed the sheet, and reopens it when the previous one is gone', () => {
  const sheet = { present: jest.fn(), dismiss: jest.fn() };
  const onClose = jest.fn();
  const { result, rerender } = renderHook(({ isShown }) => useSheetVisibility(isShown, onClose), {
    initialProps: { isShown: false },
  });
  // The effect has already run once with `isShown` false and needed no sheet, so the fake can be
  // attached now.
  result.current.ref.current = sheet as unknown as BottomSheetModal;

  rerender({ isShown: true });
  // the sheet keeps the `onDismiss` of this render until it is gone
  const { onDismiss } = result.current;
  rerender({ isShown: false });
  onDismiss();
  expect([sheet.present, sheet.dismiss, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0]);

  // The last `true` finds the state still `closing`, so `present` stays at two calls until
  // `onDismiss` runs.
  rerender({ isShown: true });
  rerender({ isShown: false });
  rerender({ isShown: true });
  expect(sheet.present).toHaveBeenCalledTimes(2);
  onDismiss();
  expect(sheet.present).toHaveBeenCalledTimes(3);

  onDismiss();
  expect([sheet.present.mock.calls.length, onClose.mock.calls.length]).toEqual([3, 1]);
});
