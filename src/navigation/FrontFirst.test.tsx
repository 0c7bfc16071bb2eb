/*
 * Checks the order in which a theme change gets to two screens, one focused and one not. Focus
 * comes from a mocked hook that reads a context, so both cases fit into one tree.
 */
import { act, render } from '@testing-library/react';
import { createContext, useContext, useEffect } from 'react';
import { ThemeProvider, useTheme } from 'styled-components/native';
import { darkTheme, lightTheme, type Theme } from '@/theme/themes';
import { FrontFirst } from './FrontFirst';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockFocus = createContext(true);
const mockUseContext = useContext;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockUseContext(mockFocus) }));

const drawn: string[] = [];

function Screen({ name }: { name: string }) {
  const theme = useTheme();
  useEffect(() => {
    // Only the dark theme is recorded, so the first render with the light one leaves the list
    // empty.
    if (theme === darkTheme) drawn.push(name);
  }, [theme, name]);
  return null;
}

test('a new theme reaches the screen in front before the covered ones', async () => {
  // The covered screen comes first in the tree, so effects run in plain tree order would give the
  // opposite result.
  const screens = (
    <>
      <mockFocus.Provider value={false}>
        <FrontFirst>
          <Screen name="covered" />
        </FrontFirst>
      </mockFocus.Provider>
      <FrontFirst>
        <Screen name="front" />
      </FrontFirst>
    </>
  );
  const app = (theme: Theme) => <ThemeProvider theme={theme}>{screens}</ThemeProvider>;
  const { rerender } = render(app(lightTheme));
  await act(async () => rerender(app(darkTheme)));
  expect(drawn).toEqual(['front', 'covered']);
});
