import { CommonActions, createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { act, screen } from '@testing-library/react';
import { useContext, useState } from 'react';
import { Text } from 'react-native';
import { IsFromPreviousSession, useSessionKey } from '@/platform/account/sessionScope';
import { currentUserId } from '@/platform/account/userScope';
import { render } from '@/testing/render';
import { expireSignIn, signInAs } from '@/testing/signInAs';
import { type AppRoute, nameOf, publicRoutes, signedInRoutes, type TabRoutes, tabRoutes } from './routes';
import { createStack, stackScreens } from './stackScreens';

/** Stands for any state of a screen. */
function Held({ route }: { route: { name: string } }) {
  // The initializer runs on mounting only: a kept screen still names the former user, a remounted
  // one the present user.
  const [holder] = useState(currentUserId);
  const origin = useContext(IsFromPreviousSession) ? ' of a previous session' : '';
  return <Text>{`${route.name}${origin} of ${holder}`}</Text>;
}
/**
 * Jest lifts the mock call above the imports and lets its factory use outer variables whose names
 * begin with `mock`. The inner function reads this one later, at render.
 */
const mockScreen = Held;
jest.mock('./screenOf', () => ({ screenOf: () => () => mockScreen }));

const signIn = (id: string) => act(async () => void signInAs({ id }));

/**
 * Created once, since a new navigator with each render would lose all open screens.
 */
const Stack = createStack();
const navigation = createNavigationContainerRef<ParamListBase>();

function Screens({ always, signedIn = [] }: TabRoutes) {
  const sessionKey = useSessionKey();
  return (
    <Stack.Navigator>
      {stackScreens(Stack, always, sessionKey)}
      {stackScreens(Stack, signedIn, sessionKey, 'closes')}
    </Stack.Navigator>
  );
}

/**
 * The pattern is anchored at the end, so "home of a previous session of ion" counts for ion and
 * yields "home".
 */
const holdersOf = (login: string) =>
  screen.queryAllByText(new RegExp(` of ${login}$`)).map((text) => text.textContent?.split(' ')[0]);

it.each<[string, TabRoutes, string[]]>([
  [
    'over the tabs',
    { always: publicRoutes, signedIn: signedInRoutes },
    ['login', 'multi-accounting', 'session-expired', 'multi-accounting-modal'],
  ],
  ['home', tabRoutes['home-tab'], ['home']],
  ['messages', tabRoutes['messages-tab'], []],
  ['notifications', tabRoutes['notifications-tab'], []],
  ['profile', tabRoutes['profile-tab'], []],
])('passes no state of open screens on to the next user: %s', async (_place, routes, passedOn) => {
  await signIn('ana');
  render(<Screens {...routes} />, { navigation });
  const names = [...routes.always, ...(routes.signedIn ?? [])].map((route) => nameOf(route as AppRoute));
  act(() => navigation.dispatch(CommonActions.reset({ routes: names.map((name) => ({ name })) })));
  // Proves that covered screens are mounted too; otherwise the empty lists expected later would
  // prove nothing.
  expect(holdersOf('ana')).toHaveLength(names.length);

  // an expired sign-in ends no session
  await act(async () => void expireSignIn());
  await signIn('ana');
  expect(holdersOf('ana')).toHaveLength(names.length);

  await signIn('ion');
  expect(holdersOf('ana').sort()).toEqual(passedOn.sort());
  // covered screens wait
  const shown = navigation.getCurrentRoute()?.name ?? '';
  // Above the tabs, `MULTI_ACCOUNTING_MODAL` ends on top and keeps ana's state, so ion holds
  // nothing.
  expect(holdersOf('ion')).toEqual([shown].filter((name) => !passedOn.includes(name)));
});

it('knows whether the former or the present user has opened a page', async () => {
  await signIn('ana');
  render(<Screens always={publicRoutes} />, { navigation });
  act(() => navigation.dispatch(CommonActions.reset({ routes: [{ name: 'seller-profile' }] })));
  await signIn('ion');
  // Mounted again for ion, but the route itself was opened under ana.
  expect(screen.getByText('seller-profile of a previous session of ion')).toBeTruthy();
  act(() => navigation.dispatch(CommonActions.navigate('seller-profile', { userLogin: 'vlad' })));
  expect(screen.getByText('seller-profile of ion')).toBeTruthy();
});

it('keeps a window after the screens below it have closed, since an iPhone cannot turn it into a page', async () => {
  await signIn('ana');
  render(<Screens always={publicRoutes} />, { navigation });
  const open = (...names: string[]) =>
    act(() => navigation.dispatch(CommonActions.reset({ routes: names.map((name) => ({ name })) })));
  const shownAs = () => (navigation.getCurrentOptions() as { presentation?: string }).presentation;

  open('seller-profile', 'login');
  expect(shownAs()).toBeUndefined();
  // The map is a window, so the login above it opens as one.
  open('seller-profile', 'map', 'login');
  await signIn('ion');
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['seller-profile', 'login']);
  // The map has closed, but the login's route key is remembered.
  expect(shownAs()).toBe('fullScreenModal');
});
