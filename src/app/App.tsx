import { useFonts } from 'expo-font';
import { useState } from 'react';
import { useColorScheme } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProvider } from 'styled-components/native';
import { NewestAdverts } from '@/screens/newest/NewestAdverts';
import { darkTheme, lightTheme } from '@/theme/themes';

export function App() {
  const [fontsLoaded, fontsError] = useFonts({
    'Onest-regular': require('../../assets/fonts/Onest-Regular.ttf'),
    'Onest-medium': require('../../assets/fonts/Onest-Medium.ttf'),
    'Onest-bold': require('../../assets/fonts/Onest-Bold.ttf'),
  });
  const isDark = useColorScheme() === 'dark';

  if (!fontsLoaded && !fontsError) return null;

  return (
    <SafeAreaProvider>
      <ThemeProvider theme={isDark ? darkTheme : lightTheme}>
          <NewestAdverts />
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
