/*
 * Draws an element for a test inside the providers of theme, navigation, Apollo, sign-in and safe
 * area, so that its hooks find a context. The options decide who is signed in, which client
 * answers and which ref gets the navigation container.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { render as draw } from '@testing-library/react';
import type { ReactElement, ReactNode, Ref } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ThemeProvider } from 'styled-components/native';
import '@/i18n/i18n';
import { AuthContext, authActions } from '@/platform/account/auth';
import type { AccountUser } from '@/platform/account/types';
import { lightTheme } from '@/theme/themes';

type Options = {
  /** By default, requests stay pending. */
  client?: ApolloClient<object>;
  /** The signed-in user. */
  user?: Partial<AccountUser>;
  navigation?: Ref<unknown>;
};

/**
 * The observable never emits, fails or completes. A client made for each call also has its own
 * empty cache, so results can't leak between tests.
 */
const unansweredClient = () =>
  new ApolloClient({ link: new ApolloLink(() => new Observable(() => {})), cache: new InMemoryCache() });

const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** Renders an element inside the app's providers. */
export function render(
  element: ReactElement,
  { client = unansweredClient(), user, navigation }: Options = {},
) {
  // The wrapper adds the rest from `user`: without one isLogined is false, but even an empty
  // object counts as signed in.
  const auth = { isInitialDataLoading: false, connectedAccounts: [], ...authActions };
  // Made once per call, so a rerender keeps the component's identity and the state below it.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ThemeProvider theme={lightTheme}>
      <NavigationContainer ref={navigation as Ref<NavigationContainerRef<ParamListBase>>}>
        <ApolloProvider client={client}>
          <AuthContext.Provider value={{ ...auth, isLogined: !!user, currentUser: user as AccountUser }}>
            <SafeAreaInsetsContext.Provider value={noInsets}>{children}</SafeAreaInsetsContext.Provider>
          </AuthContext.Provider>
        </ApolloProvider>
      </NavigationContainer>
    </ThemeProvider>
  );
  return draw(element, { wrapper });
}
