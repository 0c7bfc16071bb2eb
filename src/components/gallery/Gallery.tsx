/// <reference types="expo/types/metro-require" />
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import styled, { ThemeProvider } from 'styled-components/native';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import { Headline6 } from '@/components/text/Typography';
import { i18n, languageReady } from '@/i18n/i18n';
import { styleNavigationBar } from '@/platform/navigationBar';
import { firstFonts, laterFonts } from '@/theme/fontFaces';
import { darkTheme, lightTheme } from '@/theme/themes';
import type { GalleryEntry } from './entry';

/**
 * Created once at module level, since a new navigator on each render would remount its screens.
 */
const Stack = createNativeStackNavigator();

// all files in this folder that export an `entry`
const files = require.context('.', false, /^(?!.*Gallery).*\.tsx$/);
/**
 * Files without an `entry`, such as `Case.tsx`, yield `undefined` here and are dropped. The
 * pattern leaves out names with `Gallery`, so this module doesn't load itself.
 */
const kit = files
  .keys()
  .map((name) => (files(name) as { entry?: GalleryEntry }).entry)
  .filter((entry) => entry !== undefined);

/**
 * Read once when the module loads, so a change of the parameters needs a page load.
 */
const query = new URLSearchParams(location.search);
const only = query.get('only');
/**
 * Any other value, or none, gives the light theme.
 */
const isDark = query.get('theme') === 'dark';

/**
 * The UI kit in all its states, for the browser: `?gallery`, with `theme=dark`, `lang=ru` and
 * `only=` one title. Rooms above the kit hand in the entries of their own components.
 */
export function Gallery({ entries = [] }: { entries?: GalleryEntry[] }) {
  const [areFontsLoaded] = useFonts({ ...firstFonts, ...laterFonts });
  const [isLanguageSet, setIsLanguageSet] = useState(false);

  // The language is changed after `languageReady`, so that the initial setup can't come later and
  // undo the choice. Without `lang` it is Romanian.
  useEffect(() => {
    styleNavigationBar(isDark);
    languageReady
      .then(() => i18n.changeLanguage(query.get('lang') ?? 'ro'))
      .then(() => setIsLanguageSet(true));
  }, []);

  // Nothing is drawn until both are ready, so no section appears with fallback fonts or in another
  // language.
  if (!areFontsLoaded || !isLanguageSet) return null;

  // `only` must equal a title exactly, as in `only=Button`; without it all are shown. Spreading
  // makes a new array, so sorting leaves `kit` and `entries` in their order.
  const shown = [...kit, ...entries]
    .filter(({ title }) => !only || title === only)
    .sort((one, other) => one.title.localeCompare(other.title));

  // The providers and the one-screen navigator give the components the context that they would
  // have in an app.
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <ThemeProvider theme={isDark ? darkTheme : lightTheme}>
          <NavigationContainer documentTitle={{ formatter: () => 'Gallery' }}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="gallery">{() => <Entries entries={shown} />}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/**
 * Titles must be unique, as they serve as keys and as test ids, such as `gallery-Button`. `Cases`
 * is rendered as a component, so its hooks belong to its own section.
 */
function Entries({ entries }: { entries: GalleryEntry[] }) {
  return (
    <PageBackgroundScrollView>
      {entries.map(({ title, Cases }) => (
        <Section key={title} testID={`gallery-${title}`}>
          <Title weight="bold">{title}</Title>
          <Cases />
        </Section>
      ))}
    </PageBackgroundScrollView>
  );
}

const Section = styled.View`
  padding: 16px;
`;

const Title = styled(Headline6)`
  margin-bottom: 12px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
