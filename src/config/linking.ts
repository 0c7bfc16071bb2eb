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

/** Parts of the site that the app has no screens for. */
const refusedPaths = ['/rent', '/booking', '/cabinet/applications', '/cabinet/payments'];

type PathTable = {
  [Route in ScreenNamesEnum]?:
    | string
    | { path?: string; alias?: string[]; initialRouteName?: ScreenNamesEnum; screens?: PathTable };
};

// Between two patterns of one shape the earlier wins. A navigator's initial route lies beneath a linked screen.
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
          // adverts have numbers: any other word there names a page of the site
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

type OtherThanText<Params> = {
  [Name in keyof Params as string extends Params[Name] ? never : Name]-?: (text: string) => Params[Name];
} & { [Name in keyof Params]?: (text: string) => Params[Name] };

const leftOut = () => undefined;
const advert = { images: leftOut, index: leftOut };

/** A link's query can fill any parameter, and always with text: this is what becomes of those of another kind. */
const readFromText: { [Route in keyof ScreenParams]?: OtherThanText<ScreenParams[Route]> } = {
  [ScreenNamesEnum.SUBCATEGORY_AD]: advert,
  [ScreenNamesEnum.SUBCATEGORY_AD_WITHOUT_LANG]: advert,
  [ScreenNamesEnum.SELLER_PROFILE]: {
    screen: (text) => (['ads', 'reviews', 'contacts'] as const).find((tab) => tab === text),
  },
  [ScreenNamesEnum.DEEPLINK_NAVIGATION]: { filters: leftOut },
  [ScreenNamesEnum.MESSAGES_LIST]: { chatNotification: leftOut },
  // the site has one page there, and names it itself
  [ScreenNamesEnum.PROJECT_POLICY_PAGE]: { path: leftOut, title: leftOut },
  [ScreenNamesEnum.LOGIN]: { registration: Boolean, onCompleted: leftOut },
};

type LinkedState = NonNullable<ReturnType<typeof getStateFromPath>>;

const soundParams = (route: string, params: object) => {
  const readers: Record<string, (text: string) => unknown> = { ...readFromText[route as keyof ScreenParams] };
  return Object.fromEntries(
    Object.entries(params).map(([name, given]) => {
      // a query may name a parameter twice, or give it no value
      const text: string | null | undefined = [given].flat()[0];
      // every object has members that a link can name as well
      const read = Object.hasOwn(readers, name) ? readers[name] : undefined;
      return [name, text && read ? read(text) : (text ?? undefined)];
    }),
  );
};

const withSoundParams = ({ routes, ...state }: LinkedState): LinkedState =>
  ({
    ...state,
    routes: routes.map((route) => ({
      ...route,
      ...(route.params && { params: soundParams(route.name, route.params) }),
      ...(route.state && { state: withSoundParams(route.state) }),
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

/** What follows the app's part of an address, if it has one. */
function pathAfter(prefixes: string[], url: string) {
  // browsers hand the app's own scheme over in small letters
  const prefix = prefixes.find((candidate) => url.toLowerCase().startsWith(candidate.toLowerCase()));
  if (prefix === undefined) return undefined;

  const path = url.slice(prefix.length);
  // the scheme alone only brings the app to the front, as a bank's page does after a payment
  if (prefix === appDomainPrefix) return path || undefined;
  const endsInsideHost = /^[^/?#]/.test(path);
  return endsInsideHost ? undefined : path;
}

export const isSitePage = (url: string) => pathAfter(webDomainPrefixes, url) !== undefined;

/** The navigation state that a link opens, or nothing for a link that isn't the app's. */
export function stateFromLink(url: string) {
  const { prefixes, filter } = navigationContainerLinking;
  const path = pathAfter(prefixes, url);
  return path !== undefined && filter(url) ? stateFromPath(path) : undefined;
}

/** The same for a path of the site alone. */
export function stateFromPath(path: string) {
  const state = getStateFromPath(path.replace(/#.*/, ''), config);
  return state && withSoundParams(state);
}
