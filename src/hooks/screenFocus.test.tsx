import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';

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
