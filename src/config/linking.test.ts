/*
 * Checks which screens a link opens and with which parameters, by running addresses through
 * `stateFromLink` and comparing the resulting navigation state. Because that state is deeply
 * nested, `describeState` first flattens it to one line of route names and the parameters of the
 * innermost top route. `open` does this for paths of the site; the last test passes whole
 * addresses, since hosts and schemes matter there.
 */
import { navigationContainerLinking, stateFromLink } from './linking';

type Route = { name: string; params?: object; path?: string; state?: { routes: Route[]; index?: number } };

/** The routes on top at each level, the innermost stack whole: "main-tabs > home-tab > home, subcategory-ad". */
const describeState = (state: ReturnType<typeof stateFromLink>) => {
  const levels: string[] = [];
  let routes = state?.routes as Route[] | undefined;
  let top: Route | undefined;
  while (routes) {
    // The last route counts as the visible one; an `index` in the state is not consulted.
    top = routes.at(-1);
    levels.push(routes.map(({ name }) => name).join(', '));
    // The walk goes down through the top route only and ends at the first one without a nested
    // state, which leaves `top` at the innermost screen.
    routes = top?.state?.routes;
  }
  // A refused link has no state, so it gives an empty `opens` and empty `params`.
  return { opens: levels.join(' > '), params: top?.params ?? {} };
};

const open = (path: string) => describeState(stateFromLink(`https://tavlo.example${path}`));

// Each row holds a path, the expected stacks and the expected parameters. Several rows depend on
// the order or form of the patterns: "/ro/about" is not an advert because its second part doesn't
// start with a digit, and "/cabinet/subscriptions" opens the home screen while the same path after
// "/ro" opens the saved searches. Rows with a query cover the parameter readers: a repeated name
// keeps its first value, and `registration=1` becomes true.
test.each([
  ['/ro/profile/ion', 'main-tabs > home-tab > home, seller-profile', { lang: 'ro', userLogin: 'ion' }],
  ['/ro/blog/noutati', 'main-tabs > home-tab > home, blog-element', { lang: 'ro', itemId: 'noutati' }],
  ['/ru/123', 'main-tabs > home-tab > home, subcategory-ad', { lang: 'ru', externalId: '123' }],
  ['/blog/12-noutati', 'main-tabs > home-tab > home, blog-element', { itemId: '12-noutati' }],
  ['/ro/about', 'main-tabs > home-tab > home, not-found-by-links', {}],
  ['/about', 'main-tabs > home-tab > home, not-found-by-links', {}],
  ['/ro/%', 'main-tabs > home-tab > home, not-found-by-links', {}],
  ['/123', 'main-tabs > home-tab > home, subcategory-ad-lang', { id: '123' }],
  ['/cabinet/subscriptions', 'main-tabs > home-tab > home', {}],
  [
    '/ro/category/transport',
    'main-tabs > home-tab > home, deeplink-navigation',
    { lang: 'ro', categoryFullUrl: 'transport' },
  ],
  ['/ro/cabinet', 'main-tabs > home-tab, profile-tab > profile', { lang: 'ro' }],
  ['/ro/cabinet/items', 'main-tabs > home-tab, profile-tab > profile, my-ads', { lang: 'ro' }],
  [
    '/ro/cabinet/items/ion',
    'main-tabs > home-tab, profile-tab > profile, my-ads',
    { lang: 'ro', login: 'ion' },
  ],
  [
    '/ro/cabinet/favorites',
    'main-tabs > home-tab, profile-tab > profile, favorites > favorite-ads',
    { lang: 'ro' },
  ],
  [
    '/ro/cabinet/subscriptions',
    'main-tabs > home-tab, profile-tab > profile, favorites > favorite-ads, subscriptions-search',
    { lang: 'ro' },
  ],
  [
    '/ro/cabinet/history/views',
    'main-tabs > home-tab, profile-tab > profile, history > history-ads',
    { lang: 'ro' },
  ],
  [
    '/ro/cabinet/history/search',
    'main-tabs > home-tab, profile-tab > profile, history > history-ads, history-search',
    { lang: 'ro' },
  ],
  [
    '/ro/cabinet/history/events',
    'main-tabs > home-tab, profile-tab > profile, history > history-ads, history-events',
    { lang: 'ro' },
  ],
  ['/blog', 'main-tabs > home-tab, profile-tab > profile, blog', {}],
  ['/ro/blog', 'main-tabs > home-tab, profile-tab > profile, blog', { lang: 'ro' }],
  ['/chatbot/activate/abc', 'main-tabs > home-tab, profile-tab > profile, viber-bot', { token: 'abc' }],
  ['/zidaveza/notifications', 'main-tabs > home-tab, profile-tab > profile, notifications-list', {}],
  ['/zidaveza/chat', 'main-tabs > home-tab, messages-tab > messages-list', {}],
  ['/landing/packages', 'main-tabs, info-web-packages', {}],
  ['/user/login', 'main-tabs, login', {}],
  ['/user/login?onCompleted=x&registration=1', 'main-tabs, login', { registration: true }],
  ['/zidaveza/chat?chatNotification=7', 'main-tabs > home-tab, messages-tab > messages-list', {}],
  [
    '/ro/profile/ion?screen=reviews&screen=ads&lang',
    'main-tabs > home-tab > home, seller-profile',
    { lang: 'ro', userLogin: 'ion', screen: 'reviews' },
  ],
  [
    '/ro/123?images=a&images=b&index=x&id',
    'main-tabs > home-tab > home, subcategory-ad',
    { lang: 'ro', externalId: '123' },
  ],
  ['/ru/add', 'main-tabs, ad-creation-select-category', { lang: 'ru' }],
  ['/add?category=658', 'main-tabs, ad-creation-select-category', { category: '658' }],
  ['/info/rules#prices', 'main-tabs, project-policy-page', {}],
  ['/info/rules?title=Win&path=..&anchor=a&anchor=b', 'main-tabs, project-policy-page', { anchor: 'a' }],
  ['', 'main-tabs > home-tab > home', {}],
  ['/?utm_source=mail', 'main-tabs > home-tab > home', { utm_source: 'mail' }],
  ['/ro', 'main-tabs > home-tab > home', {}],
  ['/ru/?utm_source=mail', 'main-tabs > home-tab > home', { utm_source: 'mail' }],
])('%s opens its screen above the initial routes', (path, opens, params) => {
  // `toEqual` treats a key with the value undefined as absent, so ignored parameters such as
  // `onCompleted` need no mention in the table.
  expect(open(path)).toEqual({ opens, params });
});

test('a link may contain names that every object has', () => {
  // Without the own-property check in `readParams`, "constructor" would find the built-in `Object`
  // function as its reader and turn 'y' into a String object.
  const { opens, params } = open('/123?__proto__=x&constructor=y&toString=z');
  expect(opens).toBe('main-tabs > home-tab > home, subcategory-ad-lang');
  // Compares own entries, so the inherited `constructor` can't satisfy the check; further entries
  // are allowed.
  expect(Object.entries(params)).toEqual(
    expect.arrayContaining([
      ['id', '123'],
      ['constructor', 'y'],
    ]),
  );
});

test('an address without a screen keeps its query for the parser of site links', () => {
  const path = '/ro/list/transport/cars?o_1_776=1';
  expect(open(path).opens).toBe('main-tabs > home-tab > home, not-found-by-links');
  // Searches the serialized state, so the level at which the route stores its `path` doesn't
  // matter.
  expect(JSON.stringify(stateFromLink(`https://tavlo.example${path}`))).toContain(`"path":"${path}"`);
});

test('only links to the app and to pages with a screen are handled', () => {
  const advert = open('/ro/123');
  for (const url of [
    'http://m.tavlo.example/ro/123',
    'reactNativeAppTavlo://ro/123',
    'reactnativeapptavlo://ro/123',
  ]) {
    // After the app's scheme the path is "ro/123", without a leading slash, and must still give
    // the same result.
    expect(describeState(stateFromLink(url))).toEqual(advert);
  }
  // The second address starts with a valid prefix, but the host goes on after it. "/ro/rentals" is
  // refused because the filter looks for "/rent" anywhere in the address.
  for (const url of [
    'https://other.example/ro/123',
    'https://tavlo.example.other.example/ro/123',
    'https://tavlo.example/ro/rentals',
    'https://tavlo.example/ro/booking/1',
    'https://tavlo.example/ro/cabinet/payments',
    // only brings the app to the foreground
    'reactNativeAppTavlo://',
  ]) {
    expect(stateFromLink(url)).toBeUndefined();
  }
  // Calls the filter directly, as it is also a member of the exported linking object.
  expect(navigationContainerLinking.filter('https://tavlo.example/ro/cabinet/applications')).toBe(false);
});
