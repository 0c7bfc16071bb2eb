import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useTheme } from 'styled-components/native';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { type AppOptions, type AppRoute, type AtSessionEnd, windowRoutes } from './routes';
import { remountingLayout, screenLayout } from './ScreenBoundary';
import { screenOf } from './screenOf';
import { ANIMATION_DURATION, DEFAULT_STACK_ANIMATION } from './transitions';

type Stack = ReturnType<typeof createNativeStackNavigator<ParamListBase>>;

export const createStack = (): Stack => createNativeStackNavigator<ParamListBase>();

/** The options of all stacks. Every screen renders its own header. */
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

const pagesOfOneThing: Route[] = [
  Route.SUBCATEGORY_AD,
  Route.SUBCATEGORY_AD_WITHOUT_LANG,
  Route.SELLER_PROFILE,
  Route.COMPANY_PAGE,
  Route.BLOG_ELEMENT,
];

type Opening = { params?: { openedBy?: string; contactUserId?: string; id?: string } };

/** A link or a push opens a new page above an open one of the same kind, so that back leads there. */
const idOfOpening = ({ params }: Opening) => params?.openedBy;

/** A message to the same user, as from their profile, returns to the open conversation with its unsent text. */
const idOfContact = ({ params }: Opening) => params?.contactUserId;

/** Each advert has its own report: a notification about one opens it above the report that is being bought. */
const idOfAdvert = ({ params }: Opening) => params?.id;

const idOf = (name: Route) => {
  if (name === Route.MESSAGE_USER) return idOfContact;
  if (name === Route.CADASTRAL_BUY) return idOfAdvert;
  return pagesOfOneThing.includes(name) ? idOfOpening : undefined;
};

type Place = {
  route: { key: string };
  navigation: { getState(): { routes: { key: string; name: string }[] } };
};

/** Keys of routes that opened as windows. An iPhone can't turn them into pages when the screens below them close. */
const openedOverWindows = new Set<string>();

/**
 * Opens a screen above a window as a window, too. By default an iPhone makes it a sheet, which begins below the status bar,
 * for which every screen already leaves room.
 */
const withinWindows = (options: AppOptions = {}) =>
  options.presentation
    ? options
    : ({ route, navigation }: Place): AppOptions => {
        const { routes } = navigation.getState();
        const below = routes.slice(
          0,
          Math.max(
            0,
            routes.findIndex(({ key }) => key === route.key),
          ),
        );
        if (below.some(({ name }) => windowRoutes.includes(name))) openedOverWindows.add(route.key);
        return { ...options, presentation: openedOverWindows.has(route.key) ? 'fullScreenModal' : undefined };
      };

/** `byDefault`: what happens to these screens when the session ends. */
export const stackScreens = (
  { Screen }: Stack,
  routes: readonly AppRoute[],
  sessionKey: string,
  byDefault: AtSessionEnd = 'remounts',
) =>
  routes.map((route) => {
    const {
      name,
      options,
      bottomInsetsRemove,
      atSessionEnd = byDefault,
    } = typeof route === 'string' ? { name: route } : route;
    return (
      <Screen
        key={name}
        navigationKey={atSessionEnd === 'closes' ? sessionKey : undefined}
        name={name}
        getComponent={screenOf(name)}
        options={withinWindows(options)}
        layout={atSessionEnd === 'remounts' ? remountingLayout : screenLayout}
        getId={idOf(name)}
        initialParams={bottomInsetsRemove === undefined ? undefined : { bottomInsetsRemove }}
      />
    );
  });
