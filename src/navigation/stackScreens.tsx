import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useTheme } from 'styled-components/native';
import type { AppRoute } from './routes';
import { screenLayout } from './ScreenBoundary';
import { screenOf } from './screenOf';
import { ANIMATION_DURATION, DEFAULT_STACK_ANIMATION } from './transitions';

type Stack = ReturnType<typeof createNativeStackNavigator<ParamListBase>>;

export const createStack = (): Stack => createNativeStackNavigator<ParamListBase>();

/** What all stacks share: every screen draws a header of its own. */
export function useStackOptions(): NativeStackNavigationOptions {
  const { colors } = useTheme();

  return {
    headerShown: false,
    contentStyle: { backgroundColor: colors.pageBackground },
    animation: DEFAULT_STACK_ANIMATION,
    animationDuration: ANIMATION_DURATION,
    fullScreenGestureEnabled: true,
    animationMatchesGesture: true,
  };
}

export const stackScreens = ({ Screen }: Stack, routes: readonly AppRoute[]) =>
  routes.map((route) => {
    const { name, options, bottomInsetsRemove } = typeof route === 'string' ? { name: route } : route;
    return (
      <Screen
        key={name}
        name={name}
        getComponent={screenOf(name)}
        options={options}
        layout={screenLayout}
        initialParams={bottomInsetsRemove === undefined ? undefined : { bottomInsetsRemove }}
      />
    );
  });
