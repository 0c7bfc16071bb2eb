import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { useIsConnected } from '@/platform/reachability';
import { useAskAgain } from './useAskAgain';
import { useFreshOnReturn } from './useFreshOnReturn';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';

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

const askSum = jest.fn(() => Promise.resolve(60));

function Balance() {
  useFreshOnReturn(askSum);
  return null;
}

it('asks again for a sum whose answer is lost, until there is one', async () => {
  jest.useFakeTimers();
  askSum.mockRejectedValueOnce(new Error('lost'));
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Wallet" component={Balance} />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('Other'));
  act(() => navigation.goBack());
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(askSum).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

const [ask, askInVain] = [jest.fn(), jest.fn()];

function Count() {
  useAskAgain(true, ask);
  useAskAgain(false, askInVain);
  return null;
}

it('asks again for what has failed, when the network returns and when the user does', () => {
  const app = () => (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Wallet">{() => <Count />}</Stack.Screen>
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  const { rerender } = render(app());
  ask.mockClear();
  for (const isConnected of [false, true]) {
    jest.mocked(useIsConnected).mockReturnValue(isConnected);
    rerender(app());
  }
  expect(ask).toHaveBeenCalledTimes(1);
  act(() => navigation.navigate('Other'));
  act(() => navigation.goBack());
  expect(ask).toHaveBeenCalledTimes(2);
  expect(askInVain).not.toHaveBeenCalled();
});
