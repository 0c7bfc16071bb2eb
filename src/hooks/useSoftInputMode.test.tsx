/*
 * Walks a real native stack through three screens and checks the last mode handed to the mocked
 * `setSoftInputMode`. Chat and Reviews each request a mode through the hook, while Other requests
 * none. Going forward and then back shows that a mode follows focus, not mounting, since the
 * screens underneath stay mounted.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { type SoftInputMode, setSoftInputMode } from '@/platform/keyboardWindow';
import { useSoftInputMode } from './useSoftInputMode';

jest.mock('@/platform/keyboardWindow', () => ({ setSoftInputMode: jest.fn() }));

type Screens = { Chat: undefined; Reviews: undefined; Other: undefined };

const navigation = createNavigationContainerRef<Screens>();
const Stack = createNativeStackNavigator<Screens>();

/**
 * Runs once for each screen, at module level, so that the navigator gets the same component on
 * every render.
 */
const screenWith = (mode: SoftInputMode) => () => {
  useSoftInputMode(mode);
  return null;
};
const Chat = screenWith('resize');
const Reviews = screenWith('nothing');

test('Android uses the mode of the front screen, also after going back', () => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Chat" component={Chat} />
        <Stack.Screen name="Reviews" component={Reviews} />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(setSoftInputMode).toHaveBeenLastCalledWith('resize');
  act(() => navigation.navigate('Reviews'));
  expect(setSoftInputMode).toHaveBeenLastCalledWith('nothing');
  act(() => navigation.navigate('Other'));
  // Reviews has withdrawn its request on losing focus and Other adds none, so the empty list gives
  // the default.
  expect(setSoftInputMode).toHaveBeenLastCalledWith('pan');
  act(() => navigation.goBack());
  expect(setSoftInputMode).toHaveBeenLastCalledWith('nothing');
  act(() => navigation.goBack());
  expect(setSoftInputMode).toHaveBeenLastCalledWith('resize');
});
