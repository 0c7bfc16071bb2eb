/*
 * Tests the phone's `ScreenFocus` in a real native stack, with faked timers and a list of the
 * headings that the screen reader is sent to. One screen has its headings at once, the other gets
 * its heading late, and the return to the first must add nothing.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Body1 } from '@/components/text/Typography';
import type * as Phone from './ScreenFocus';

/**
 * The file extension selects the phone's implementation and not `ScreenFocus.web.tsx`.
 */
const { ScreenFocus } = jest.requireActual<typeof Phone>('./ScreenFocus.tsx');

type Screens = { First: undefined; Late: undefined };

const navigation = createNavigationContainerRef<Screens>();
const Stack = createNativeStackNavigator<Screens>();

function Late() {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    // 2000 ms is longer than the 700 ms of `ARRIVAL`, so this heading appears when the screen is
    // already open and has to be announced on its own arrival.
    const timer = setTimeout(() => setIsLoading(false), 2000);
    return () => clearTimeout(timer);
  }, []);
  return isLoading ? null : <Body1 role="heading">late</Body1>;
}

test('a phone’s screen reader is led to the heading of each new screen, once', () => {
  jest.useFakeTimers();
  const led: (string | null)[] = [];
  // The test renders to the DOM, so the heading is an HTML element here and its text can be read.
  AccessibilityInfo.sendAccessibilityEvent = (heading) =>
    led.push((heading as unknown as HTMLElement).textContent);
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenLayout={({ children }) => <ScreenFocus>{children}</ScreenFocus>}>
        <Stack.Screen name="First">
          {() => (
            <>
              <Body1 role="heading">first</Body1>
              <Body1 role="heading">below</Body1>
            </>
          )}
        </Stack.Screen>
        <Stack.Screen name="Late" component={Late} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => jest.advanceTimersByTime(1000));
  // The timer has fired after 700 ms. Only the heading met first is kept, so 'below' is missing.
  expect(led).toEqual(['first']);

  act(() => navigation.navigate('Late'));
  act(() => jest.advanceTimersByTime(3000));
  expect(led).toEqual(['first', 'late']);

  act(() => navigation.goBack());
  // Long enough for a second announcement, had the return started a new timer.
  act(() => jest.advanceTimersByTime(3000));
  expect(led).toEqual(['first', 'late']);
});
