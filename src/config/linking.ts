import { getStateFromPath } from '@react-navigation/native';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { getInitialUrl, onUrl } from '@/platform/links';
import { settings } from '@/platform/settings';
import { ScreenNamesEnum } from './screenNames';
import type { ScreenParams } from './screenParams';

export const webDomainPrefixes = [
  `https://${settings.SITE_HOST}`,
  `https://m.${settings.SITE_HOST}`,
  `http://m.${settings.SITE_HOST}`,
  `http://${settings.SITE_HOST}`,
];
export const appDomainPrefix = 'reactNativeAppTavlo://';

/** Pages of the site without a screen in the app. */
const refusedPaths = ['/rent', '/booking', '/cabinet/applications', '/cabinet/payments'];

type PathTable = {
  [Route in ScreenNamesEnum]?:
    | string
    | { path?: string; alias?: string[]; initialRouteName?: ScreenNamesEnum; screens?: PathTable };
};

// If two patterns match, the first one wins. The initial route of a navigator is opened below the linked screen.
const screens: PathTable = {
  [ScreenNamesEnum.MAIN_TABS]: {
    initialRouteName: ScreenNamesEnum.HOME_TAB,
    screens: {
      [ScreenNamesEnum.HOME_TAB]: {
        initialRouteName: ScreenNamesEnum.HOME,
        screens: {
          [ScreenNamesEnum.SELLER_PROFILE]: ':lang/profile/:userLogin',
          // articles are shared without a language
          [ScreenNamesEnum.BLOG_ELEMENT]: { path: ':lang/blog/:itemId', alias: ['blog/:itemId'] },
          // ids of adverts start with a digit, other words are pages of the site
          [ScreenNamesEnum.SUBCATEGORY_AD]: ':lang/:externalId(\\d.*)',
          [ScreenNamesEnum.SUBCATEGORY_AD_WITHOUT_LANG]: ':id(\\d.*)',
          [ScreenNamesEnum.HOME]: { path: 'cabinet/subscriptions', alias: ['', 'ro', 'ru'] },
          [ScreenNamesEnum.DEEPLINK_NAVIGATION]: ':lang/category/:categoryFullUrl',
          [ScreenNamesEnum.NOT_FOUND_BY_LINKS]: '*',
        },
      },
      [ScreenNamesEnum.PROFILE_TAB]: {
        initialRouteName: ScreenNamesEnum.PROFILE,
        screens: {
          [ScreenNamesEnum.PROFILE]: ':lang/cabinet',
          [ScreenNamesEnum.MY_ADS]: ':lang/cabinet/items/:login?',
          [ScreenNamesEnum.FAVORITES]: {
            initialRouteName: ScreenNamesEnum.FAVORITE_ADS,
            screens: {
              [ScreenNamesEnum.FAVORITE_ADS]: ':lang/cabinet/favorites',
              [ScreenNamesEnum.SUBSCRIPTIONS_SEARCH]: ':lang/cabinet/subscriptions',
            },
          },
          [ScreenNamesEnum.HISTORY]: {
            initialRouteName: ScreenNamesEnum.HISTORY_ADS,
            screens: {
              [ScreenNamesEnum.HISTORY_ADS]: ':lang/cabinet/history/views',
              [ScreenNamesEnum.HISTORY_SEARCH]: ':lang/cabinet/history/search',
              [ScreenNamesEnum.HISTORY_EVENTS]: ':lang/cabinet/history/events',
            },
          },
          [ScreenNamesEnum.BLOG]: { path: 'blog', alias: [':lang/blog'] },
          [ScreenNamesEnum.VIBER_BOT]: 'chatbot/activate/:token',
          [ScreenNamesEnum.NOTIFICATIONS_LIST]: 'zidaveza/notifications',
        },
      },
      [ScreenNamesEnum.MESSAGES_TAB]: {
        screens: { [ScreenNamesEnum.MESSAGES_LIST]: 'zidaveza/chat' },
      },
    },
  },
  [ScreenNamesEnum.INFO_WEB_PACKAGES]: 'landing/packages',
  [ScreenNamesEnum.LOGIN]: 'user/login',
  [ScreenNamesEnum.AD_CREATION_SELECT_CATEGORY]: { path: 'add', alias: [':lang/add'] },
  [ScreenNamesEnum.PROJECT_POLICY_PAGE]: 'info/rules',
};

/** A reader for each parameter. Only parameters that take a string may go without one. */
type ParamReaders<Params> = {
  [Name in keyof Params as string extends Params[Name] ? never : Name]-?: (text: string) => Params[Name];
} & { [Name in keyof Params]?: (text: string) => Params[Name] };

const ignored = () => undefined;
const advert = { images: ignored, index: ignored };

/** The query of a link can set any parameter, but only as a string: converts or ignores those of other types. */
const paramReaders: { [Route in keyof ScreenParams]?: ParamReaders<ScreenParams[Route]> } = {
  [ScreenNamesEnum.SUBCATEGORY_AD]: advert,
  [ScreenNamesEnum.SUBCATEGORY_AD_WITHOUT_LANG]: advert,
  [ScreenNamesEnum.SELLER_PROFILE]: {
    screen: (text) => (['ads', 'reviews', 'contacts'] as const).find((tab) => tab === text),
  },
  [ScreenNamesEnum.DEEPLINK_NAVIGATION]: { filters: ignored },
  [ScreenNamesEnum.MESSAGES_LIST]: { chatNotification: ignored },
  // a link may not choose another page or title
  [ScreenNamesEnum.PROJECT_POLICY_PAGE]: { path: ignored, title: ignored },
  [ScreenNamesEnum.LOGIN]: { registration: Boolean, onCompleted: ignored },
};

type LinkedState = NonNullable<ReturnType<typeof getStateFromPath>>;

const readParams = (route: string, params: object) => {
  const readers: Record<string, (text: string) => unknown> = { ...paramReaders[route as keyof ScreenParams] };
  return Object.fromEntries(
    Object.entries(params).map(([name, given]) => {
      // a query may name a parameter twice, or give it no value
      const text: string | null | undefined = [given].flat()[0];
      // a link may contain names such as "constructor", which every object has
      const read = Object.hasOwn(readers, name) ? readers[name] : undefined;
      return [name, text && read ? read(text) : (text ?? undefined)];
    }),
  );
};

const withReadParams = ({ routes, ...state }: LinkedState): LinkedState =>
  ({
    ...state,
    routes: routes.map((route) => ({
      ...route,
      ...(route.params && { params: readParams(route.name, route.params) }),
      ...(route.state && { state: withReadParams(route.state) }),
    })),
  }) as LinkedState;

const config = { initialRouteName: ScreenNamesEnum.MAIN_TABS, screens };

export const navigationContainerLinking = {
  prefixes: [...webDomainPrefixes, appDomainPrefix],
  config,
  async getInitialURL() {
    try {
      const link = await dynamicLinks.getInitialLink();
      return link ? link.url : await getInitialUrl();
    } catch {
      return null;
    }
  },
  subscribe(listener: (url: string) => void) {
    const subscriptions = [dynamicLinks.onLink(({ url }) => listener(url)), onUrl(listener)];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  },
  filter: (url: string) => !refusedPaths.some((path) => url.includes(path)),
};

/** The path of an address that starts with one of the prefixes. */
function pathAfter(prefixes: string[], url: string) {
  // browsers convert the app's scheme to lower case
  const prefix = prefixes.find((candidate) => url.toLowerCase().startsWith(candidate.toLowerCase()));
  if (prefix === undefined) return undefined;

  const path = url.slice(prefix.length);
  // the scheme alone only brings the app to the foreground, as a bank's page does after a payment
  if (prefix === appDomainPrefix) return path || undefined;
  const endsInsideHost = /^[^/?#]/.test(path);
  return endsInsideHost ? undefined : path;
}

export const isSitePage = (url: string) => pathAfter(webDomainPrefixes, url) !== undefined;

/** The navigation state that a link opens. Undefined for a link that the app doesn't handle. */
export function stateFromLink(url: string) {
  const { prefixes, filter } = navigationContainerLinking;
  const path = pathAfter(prefixes, url);
  return path !== undefined && filter(url) ? stateFromPath(path) : undefined;
}

/** The same for a path without its host. */
export function stateFromPath(path: string) {
  const state = getStateFromPath(path.replace(/#.*/, ''), config);
  return state && withReadParams(state);
}
