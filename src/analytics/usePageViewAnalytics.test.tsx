/*
 * Renders a one-screen navigator under a hand-made auth context and counts the calls of a mocked
 * `addAnalyticsEvent`, so that the page view hook runs with real focus handling. The same tree is
 * rendered three times with different auth values, and the count is cumulative, since nothing
 * clears the mock in between.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { AuthContext } from '@/platform/account/auth';
import { addAnalyticsEvent } from './analytics';
import { AnalyticsLocationsEnum } from './events';
import { usePageViewAnalytics } from './usePageViewAnalytics';

jest.mock('./analytics', () => ({ addAnalyticsEvent: jest.fn() }));

const Stack = createNativeStackNavigator();

function History() {
  usePageViewAnalytics(AnalyticsLocationsEnum.HISTORY);
  return null;
}

const screenOf = (auth: object) => (
  <AuthContext.Provider value={auth as ContextType<typeof AuthContext>}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="History" component={History} />
      </Stack.Navigator>
    </NavigationContainer>
  </AuthContext.Provider>
);

it('reports a page once it is known who is signed in, and again after a sign-in', () => {
  const reported = () => jest.mocked(addAnalyticsEvent).mock.calls.length;

  const { rerender } = render(screenOf({ isInitialDataLoading: true }));
  expect(reported()).toBe(0);
  rerender(screenOf({ isInitialDataLoading: false }));
  expect(reported()).toBe(1);
  // The user's id goes from null to '7', which gives the hook a new focus callback, and that runs
  // although the screen has kept its focus.
  rerender(screenOf({ isInitialDataLoading: false, currentUser: { userId: '7' } }));
  expect(reported()).toBe(2);
});
