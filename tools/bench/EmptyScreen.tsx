// The baseline for the app's start: the same libraries around a list with one row.
import { ApolloClient, ApolloProvider, InMemoryCache } from '@apollo/client';
import { GrowthBook, GrowthBookProvider } from '@growthbook/growthbook-react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { init, wrap } from '@sentry/react-native';
import { FlashList } from '@shopify/flash-list';
import { registerRootComponent } from 'expo';
import i18next from 'i18next';
import { I18nextProvider, initReactI18next, useTranslation } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import styled, { ThemeProvider } from 'styled-components/native';

// Has to run before the first render. The texts are given inline, so nothing is fetched for them,
// and the key "ready" reads "Tavlo".
i18next.use(initReactI18next).init({ lng: 'ro', resources: { ro: { translation: { ready: 'Tavlo' } } } });

// Disabled, so the library is loaded and can wrap the app, but sends no events.
init({ dsn: 'http://key@localhost/1', enabled: false });

const growthbook = new GrowthBook();
/**
 * No query is made here; the client only adds the work of creating it and its cache.
 */
const client = new ApolloClient({ cache: new InMemoryCache() });
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

/**
 * Styles an animated view, so one row exercises both libraries. The colour is read from the theme:
 * without a provider that has `colors`, drawing the row would throw.
 */
const Row = styled(Animated.View)`
  padding: 16px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Text = styled.Text`
  font-size: 16px;
`;

/**
 * The only item, "ready", is also the translation key. The list draws the row, so its test id
 * appears only once the list has rendered an item.
 */
function Screen() {
  const { t } = useTranslation();
  return (
    <FlashList
      data={['ready']}
      renderItem={({ item }) => (
        <Row testID="ready">
          <Text>{t(item as never)}</Text>
        </Row>
      )}
    />
  );
}

const Home = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="screen" component={Screen} />
  </Tabs.Navigator>
);

/**
 * The theme holds just the one colour that Row reads, and `as never` gets it past the type of the
 * full theme. A style that reads another value needs it added here.
 */
const App = () => (
  <SafeAreaProvider>
    <ThemeProvider theme={{ colors: { white: 'white' } } as never}>
      <NavigationContainer>
        <ApolloProvider client={client}>
          <GrowthBookProvider growthbook={growthbook}>
            <I18nextProvider i18n={i18next}>
              <GestureHandlerRootView style={{ flex: 1 }}>
                <Stack.Navigator screenOptions={{ headerShown: false }}>
                  <Stack.Screen name="home" component={Home} />
                </Stack.Navigator>
              </GestureHandlerRootView>
            </I18nextProvider>
          </GrowthBookProvider>
        </ApolloProvider>
      </NavigationContainer>
    </ThemeProvider>
  </SafeAreaProvider>
);

registerRootComponent(wrap(App));
