/*
 * Runs the hook in a real stack navigator, and judges it by the route in front and the number of
 * calls of `next`. Before each test SignIn is opened on top of Home, and its rendering puts the
 * hook's function into `leaveScreen`. The tests call it from outside, even after its screen is
 * gone.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useLeaveScreen } from './useLeaveScreen';

type Screens = { Home: undefined; SignIn: undefined; Rules: undefined; Form: undefined };

const navigation = createNavigationContainerRef<Screens>();
const Stack = createNativeStackNavigator<Screens>();
const next = jest.fn();
let leaveScreen: ReturnType<typeof useLeaveScreen>;

function SignIn() {
  leaveScreen = useLeaveScreen();
  return null;
}

const Blank = () => null;

beforeEach(() => {
  next.mockReset();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Blank} />
        <Stack.Screen name="SignIn" component={SignIn} />
        <Stack.Screen name="Rules" component={Blank} />
        <Stack.Screen name="Form" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('SignIn'));
});

const answer = () => act(() => leaveScreen(next));
const shown = () => [navigation.getCurrentRoute()?.name, next.mock.calls.length];

it('closes the front screen, then runs the next step', () => {
  next.mockImplementation(() => navigation.navigate('Form'));
  answer();
  expect(shown()).toEqual(['Form', 1]);
  // Going back from Form leads to Home, so SignIn was removed before Form was opened.
  act(() => navigation.goBack());
  expect(shown()).toEqual(['Home', 1]);
});

it('does nothing after the user has left the screen', () => {
  act(() => navigation.goBack());
  act(() => navigation.navigate('Form'));
  answer();
  // This is a new SignIn screen: its focus doesn't reach the listener that the closed one has
  // added.
  act(() => navigation.navigate('SignIn'));
  expect(shown()).toEqual(['SignIn', 0]);
});

it('waits until covering screens are closed, and closes once after several answers', () => {
  act(() => navigation.navigate('Form'));
  act(() => navigation.goBack());
  act(() => navigation.navigate('Rules'));
  answer();
  answer();
  expect(shown()).toEqual(['Rules', 0]);
  // Each answer has left a focus listener. The first closes SignIn and runs `next`; the second
  // then finds the screen no longer in front, and waits in vain.
  act(() => navigation.goBack());
  expect(shown()).toEqual(['Home', 1]);
});

it('closes several screens, and returns whether the screen still exists', () => {
  act(() => navigation.goBack());
  act(() => navigation.navigate('Form'));
  act(() => navigation.navigate('SignIn'));
  act(() => navigation.navigate('Rules'));
  let isThere = false;
  act(() => {
    isThere = leaveScreen(next, 2);
  });
  // This closes Rules only. The focus of SignIn then pops two screens, SignIn and Form, which
  // leaves Home.
  act(() => navigation.goBack());
  expect([isThere, ...shown()]).toEqual([true, 'Home', 1]);
  expect(leaveScreen(next, 2)).toBe(false);
});
