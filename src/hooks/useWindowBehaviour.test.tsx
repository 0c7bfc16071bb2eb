/*
 * Renders three screens in a native stack and follows the last behaviour that reaches the mocked
 * window module. Two screens ask for a behaviour through the hook and the third asks for none, so
 * the moves forward and back cover a replaced request, an empty list and a renewed request.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { setWindowBehaviour, type WindowBehaviour } from '@/platform/keyboardWindow';
import { useWindowBehaviour } from './useWindowBehaviour';

// Jest lifts this above the imports, so the hook already gets the mock when it loads.
jest.mock('@/platform/keyboardWindow', () => ({ setWindowBehaviour: jest.fn() }));

type Screens = { Chat: undefined; Reviews: undefined; Other: undefined };

const navigation = createNavigationContainerRef<Screens>();
const Stack = createNativeStackNavigator<Screens>();

const screenWith = (behaviour: WindowBehaviour) => () => {
  useWindowBehaviour(behaviour);
  return null;
};
const Chat = screenWith('shrink');
const Reviews = screenWith('still');

test('the window takes the behaviour of the front screen, also after going back', () => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Chat" component={Chat} />
        <Stack.Screen name="Reviews" component={Reviews} />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(setWindowBehaviour).toHaveBeenLastCalledWith('shrink');
  act(() => navigation.navigate('Reviews'));
  expect(setWindowBehaviour).toHaveBeenLastCalledWith('still');
  act(() => navigation.navigate('Other'));
  // With "still" removed on blur and nothing added by Other, `follow` falls back to "move".
  expect(setWindowBehaviour).toHaveBeenLastCalledWith('move');
  act(() => navigation.goBack());
  // Reviews was not mounted again: its focus effect ran once more and pushed a new request.
  expect(setWindowBehaviour).toHaveBeenLastCalledWith('still');
  act(() => navigation.goBack());
  expect(setWindowBehaviour).toHaveBeenLastCalledWith('shrink');
});
