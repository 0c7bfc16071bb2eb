/*
 * Mounts the focus, freshness and retry hooks in a real native stack and counts their calls to
 * mocks while the test moves between two screens. The shared `navigation` ref drives whichever
 * container is rendered. Tests with timed retries install fake timers before rendering, so that
 * timers started by the hooks are caught.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { outdate } from '@/api/client/changes';
import { useIsConnected } from '@/platform/reachability';
import { useFreshAnswer } from './useFreshAnswer';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';
import { useRetry } from './useRetry';

jest.mock('@/platform/reachability', () => ({ useIsConnected: jest.fn(() => true) }));

type Screens = { Wallet: undefined; Other: undefined };

const navigation = createNavigationContainerRef<Screens>();
const Stack = createNativeStackNavigator<Screens>();
const refetch = jest.fn();

function Wallet() {
  useRefetchOnScreenFocus(refetch);
  return null;
}

it('refetches each time the user comes back, not when the screen opens', () => {
  // StrictMode runs effects twice on mounting in development, so the zero below also holds for a
  // repeated subscription.
  render(
    <StrictMode>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Wallet" component={Wallet} />
          <Stack.Screen name="Other">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </StrictMode>,
  );
  expect(refetch).not.toHaveBeenCalled();

  act(() => navigation.navigate('Other'));
  expect(refetch).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  expect(refetch).toHaveBeenCalledTimes(1);
});

const askSum = jest.fn();

function Balance({ onEachReturn }: { onEachReturn: boolean }) {
  useFreshAnswer(askSum, { queryField: 'walletBalance', onEachReturn });
  return null;
}

/**
 * The async variant lets promises settle between timers, so a rejected request can lead to its
 * retry within the same step.
 */
const takeTime = () => act(() => jest.advanceTimersByTimeAsync(20_000));
const leave = () => act(() => navigation.navigate('Other'));
const comeBack = () => act(() => navigation.goBack());
const pay = () => act(() => outdate(['walletBalance']));
const save = () => act(() => outdate(['subscriptions']));

// Each pair is a step and the calls expected during that step alone. A change made while away
// costs nothing until the return: `pay` gives 0, then `comeBack` 1. `save` gives 0 because it
// outdates another field than the hook's `queryField`.
it.each([
  [
    'once more when that fails',
    true,
    [
      [leave, 0],
      [comeBack, 2],
      [pay, 1],
    ],
  ],
  [
    'only after a change',
    false,
    [
      [pay, 2],
      [save, 0],
      [leave, 0],
      [comeBack, 0],
      [leave, 0],
      [pay, 0],
      [comeBack, 1],
    ],
  ],
] as const)('reloads a balance: %s', async (_, onEachReturn, steps) => {
  jest.useFakeTimers();
  // `mockReset` also drops the answers set by the previous case, which `mockClear` would keep.
  askSum.mockReset().mockRejectedValueOnce(new Error('lost')).mockResolvedValue({});
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Wallet">{() => <Balance onEachReturn={onEachReturn} />}</Stack.Screen>
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  for (const [step, count] of steps) {
    askSum.mockClear();
    step();
    await takeTime();
    expect(askSum).toHaveBeenCalledTimes(count);
  }
  jest.useRealTimers();
});

const [retry, neverFailed] = [jest.fn(), jest.fn()];

function Counters() {
  useRetry(true, retry);
  useRetry(false, neverFailed);
  return null;
}

it('retries when the network returns, when the user returns, and once after a pause', () => {
  jest.useFakeTimers();
  // Builds new elements each time: React skips rendering for an identical element, and the mocked
  // connection is read during rendering.
  const app = () => (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Wallet">{() => <Counters />}</Stack.Screen>
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  const { rerender } = render(app());
  retry.mockClear();
  for (const isConnected of [false, true]) {
    jest.mocked(useIsConnected).mockReturnValue(isConnected);
    rerender(app());
  }
  expect(retry).toHaveBeenCalledTimes(1);
  act(() => navigation.navigate('Other'));
  act(() => navigation.goBack());
  expect(retry).toHaveBeenCalledTimes(2);
  // Totals add up since `mockClear`: 1 for the reconnection, 2 with the return, 3 with the pause.
  // One call in 50 seconds shows that the timed retry doesn't loop.
  act(() => jest.advanceTimersByTime(50_000));
  expect(retry).toHaveBeenCalledTimes(3);
  expect(neverFailed).not.toHaveBeenCalled();
  jest.useRealTimers();
});
