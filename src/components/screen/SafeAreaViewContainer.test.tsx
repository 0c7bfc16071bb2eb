/*
 * Checks what decides about the padding for the bottom inset: first the property, then the route's
 * parameter, and no padding if neither is given. Each case renders the container as a screen of a
 * navigator, because it reads the parameter from its route.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ThemeProvider } from 'styled-components/native';
import { lightTheme } from '@/theme/themes';
import SafeAreaViewContainer from './SafeAreaViewContainer';

const Stack = createNativeStackNavigator();
/**
 * Provided inside the screen, so these values replace any from further out. Only the 34 may show
 * up as bottom padding.
 */
const insets = { top: 47, bottom: 34, left: 0, right: 0 };

// The last two cases set both sources against each other: property false and parameter true give
// 34px, so a false property is not taken for a missing one.
it.each([
  { prop: undefined, param: undefined, bottom: '0px' },
  { prop: undefined, param: false, bottom: '34px' },
  { prop: true, param: false, bottom: '0px' },
  { prop: false, param: true, bottom: '34px' },
])(
  'pads the bottom by $bottom with the property $prop and the route parameter $param',
  ({ prop, param, bottom }) => {
    render(
      <ThemeProvider theme={lightTheme}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="screen" initialParams={{ bottomInsetsRemove: param }}>
              {() => (
                <SafeAreaInsetsContext.Provider value={insets}>
                  <SafeAreaViewContainer bottomInsetsRemove={prop} />
                </SafeAreaInsetsContext.Provider>
              )}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ThemeProvider>,
    );
    expect(screen.getByTestId('safe-view-wrapper').style.paddingBottom).toBe(bottom);
  },
);
