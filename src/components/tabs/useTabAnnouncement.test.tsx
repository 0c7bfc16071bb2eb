/*
 * Moves through tabs 1, 2 and 0 and collects what was announced.
 */
import { renderHook } from '@testing-library/react';
import { announce } from '@/platform/announce';
import { useTabAnnouncement } from './useTabAnnouncement';

jest.mock('@/platform/announce', () => ({ announce: jest.fn() }));

it('announces a tab that a link has opened, but not a pressed one', () => {
  const { result, rerender } = renderHook(({ place }) => useTabAnnouncement(place, `tab ${place}`), {
    initialProps: { place: 0 },
  });
  rerender({ place: 1 });
  // Noting the press before the tab changes makes 2 count as announced already, so only 1 and 0
  // are spoken.
  result.current(2);
  rerender({ place: 2 });
  rerender({ place: 0 });
  expect(jest.mocked(announce).mock.calls.flat()).toEqual(['tab 1', 'tab 0']);
});
