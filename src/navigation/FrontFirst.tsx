import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useDeferredValue } from 'react';
import { ThemeContext, useTheme } from 'styled-components/native';

/** Wraps each screen: after a change of theme the screen in front is rendered first, the covered ones in idle time. */
export function FrontFirst({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const theme = useTheme();
  const laterTheme = useDeferredValue(theme);

  return <ThemeContext.Provider value={isFocused ? theme : laterTheme}>{children}</ThemeContext.Provider>;
}
