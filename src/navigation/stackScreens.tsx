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

const pagesOfOneThing: Route[] = [
  Route.SUBCATEGORY_AD,
  Route.SUBCATEGORY_AD_WITHOUT_LANG,
  Route.SELLER_PROFILE,
  Route.COMPANY_PAGE,
  Route.BLOG_ELEMENT,
];

type Opening = { params?: { openedBy?: string; contactUserId?: string; id?: string } };

/** What a link or a push opens lies over an open page of its kind and all that followed it: back leads there. */
const idOfOpening = ({ params }: Opening) => params?.openedBy;

/** Whoever writes to somebody from their profile comes back to the open conversation, with all that is typed there. */
const idOfContact = ({ params }: Opening) => params?.contactUserId;

/** The news of a bought report opens it above the report of another advert, which may be bought next. */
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

/** An iPhone can't turn an open window into a page when the screens below it close, as at the end of a session. */
const openedOverWindows = new Set<string>();

/**
 * What is opened over a window is one itself. By default an iPhone makes it a sheet, which begins below the status bar, for
 * which every screen leaves room by itself.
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
