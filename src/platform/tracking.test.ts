/*
 * Plays changes of a faked `AppState` to check that `requestTrackingPermission` waits until the
 * app is active before it asks.
 */
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';

jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: jest.fn(async () => ({ granted: true })),
}));

// by its full name: tests resolve to the browser's file otherwise
const { requestTrackingPermission } = jest.requireActual('./tracking.ts');

it('asks only when no other permission dialog is open', async () => {
  // Replaced by the listener that the tested code registers, so calling it changes the app's
  // state.
  let tell = (_state: string) => {};
  const remove = jest.fn();
  jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('inactive');
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    tell = listener as typeof tell;
    return { remove };
  });

  const answer = requestTrackingPermission();
  tell('background');
  // Lets waiting promise callbacks run first, so that a request made too early would be noticed.
  await Promise.resolve();
  expect(requestTrackingPermissionsAsync).not.toHaveBeenCalled();
  tell('active');
  expect(await answer).toBe(true);
  expect(remove).toHaveBeenCalledTimes(1);
});
