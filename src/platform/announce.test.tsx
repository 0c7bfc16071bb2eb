/*
 * Renders the phone version of the hook inside a fake navigation screen, whose focus the test
 * controls, and collects the announced texts in a list.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import type * as Phone from './announce';

/**
 * The file extension picks the phone implementation, even where module resolution would prefer the
 * web one.
 */
const { useAnnouncement } = jest.requireActual<typeof Phone>('./announce.ts');

type Screen = ComponentProps<typeof NavigationContext>['value'];

test('a covered screen announces its text once, when it is shown again', () => {
  const told: string[] = [];
  AccessibilityInfo.announceForAccessibilityWithOptions = (text) => told.push(text);
  const comings = new Set<() => void>();
  let isFocused = false;
  const screen = {
    isFocused: () => isFocused,
    addListener: (_event: string, come: () => void) => {
      comings.add(come);
      return () => comings.delete(come);
    },
  } as unknown as Screen;
  const { rerender } = renderHook(useAnnouncement, {
    initialProps: 'no messages yet',
    wrapper: ({ children }) => <NavigationContext value={screen}>{children}</NavigationContext>,
  });
  const come = () =>
    act(() => {
      for (const listener of comings) listener();
    });
  expect(told).toEqual([]);

  isFocused = true;
  come();
  // The first focus event has removed the listener, so this second one announces nothing.
  come();
  expect(told).toEqual(['no messages yet']);

  // The screen is in focus now, so the new text is announced without waiting for an event.
  rerender('one message');
  expect(told).toEqual(['no messages yet', 'one message']);
});
