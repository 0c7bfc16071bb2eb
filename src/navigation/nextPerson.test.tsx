/*
 * Checks what open screens keep when another person signs in. Each route's component is replaced
 * by `Held`, which remembers who was signed in when it was mounted, so its text shows whether a
 * screen was kept or mounted again. The tests put routes on the stack with a reset, change the
 * person with `signIn`, and then read the texts or the navigation state.
 */
import { CommonActions, createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { act, screen } from '@testing-library/react';
import { useContext, useState } from 'react';
import { Text } from 'react-native';
import { personNow } from '@/platform/account/own';
import { changeSignIns } from '@/platform/account/session';
import { IsTakenOver, useTurn } from '@/platform/account/turn';
import { render } from '@/testing/render';
import { type AppRoute, nameOf, publicRoutes, signedInRoutes, type TabRoutes, tabRoutes } from './routes';
import { createStack, stackScreens } from './stackScreens';

/** Stands for all that a screen holds: what was typed there, or read once. */
function Held({ route }: { route: { name: string } }) {
  // `personNow` is passed uncalled, so React calls it only at mounting. A text ending in 'of ana'
  // after ion's sign-in therefore means that the screen was kept.
  const [holder] = useState(personNow);
  const origin = useContext(IsTakenOver) ? ' taken over' : '';
  return <Text>{`${route.name}${origin} of ${holder}`}</Text>;
}
/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with 'mock'. The innermost function reads this one when it is called, not when
 * the mock is set up.
 */
const mockScreen = Held;
jest.mock('./screenOf', () => ({ screenOf: () => () => mockScreen }));

const tokens = { ana: 'a', ion: 'b' };
/**
 * `held` maps each person's id to a token. An undefined token leaves the person in the list, but
 * without a valid sign-in; an undefined `currentId` means that nobody is current.
 */
const signIn = (currentId?: string, held: Record<string, string | undefined> = tokens) =>
  act(async () => {
    const connected = Object.entries(held).map(([id, token]) => ({ token, user: { id } }) as never);
    changeSignIns({ currentId, connected });
  });

const Stack = createStack();
const navigation = createNavigationContainerRef<ParamListBase>();

/**
 * The routes for signed-in users are declared without asking whether somebody is signed in, so
 * what happens to them comes from `stackScreens` and its 'closes' argument alone.
 */
function Screens({ always, signedIn = [] }: TabRoutes) {
  const turn = useTurn();
  return (
    <Stack.Navigator>
      {stackScreens(Stack, always, turn)}
      {stackScreens(Stack, signedIn, turn, 'closes')}
    </Stack.Navigator>
  );
}

/**
 * Gives the names of the routes, not of the persons: 'home taken over of ion' matches for ion and
 * yields 'home'.
 */
const holdersOf = (person: string) =>
  screen.queryAllByText(new RegExp(` of ${person}$`)).map((text) => text.textContent?.split(' ')[0]);

// Each row has a label, the routes to open, and the names of those that may still show the first
// person's state after the change. An empty list means that no screen may keep it.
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
])('leaves nothing of one person on open screens for the next: %s', async (_place, routes, passedOn) => {
  await signIn('ana');
  render(<Screens {...routes} />, { navigation });
  const names = [...routes.always, ...(routes.signedIn ?? [])].map((route) => nameOf(route as AppRoute));
  // Opens all the routes at once, one above the other, with the last one in front.
  act(() => navigation.dispatch(CommonActions.reset({ routes: names.map((name) => ({ name })) })));
  // Makes sure that every screen was really mounted for ana; otherwise the later checks could pass
  // because nothing was drawn.
  expect(holdersOf('ana')).toHaveLength(names.length);

  // who only has to sign in again finds all as it was
  await signIn(undefined, { ...tokens, ana: undefined });
  await signIn('ana');
  expect(holdersOf('ana')).toHaveLength(names.length);

  await signIn('ion');
  // Both lists are sorted, since the order on the stack may differ from the order in the row.
  expect(holdersOf('ana').sort()).toEqual(passedOn.sort());
  // what is covered asks for nothing in the name of somebody who hasn't seen it
  const shown = navigation.getCurrentRoute()?.name ?? '';
  // Only the screen in front may be mounted for ion. If it is one of those that keep their state,
  // it still shows ana and the expected list is empty.
  expect(holdersOf('ion')).toEqual([shown].filter((name) => !passedOn.includes(name)));
});

it('tells a page that the next person finds open from one that they open', async () => {
  await signIn('ana');
  render(<Screens always={publicRoutes} />, { navigation });
  act(() => navigation.dispatch(CommonActions.reset({ routes: [{ name: 'seller-profile' }] })));
  await signIn('ion');
  expect(screen.getByText('seller-profile taken over of ion')).toBeTruthy();
  // The route is already open and only gets new parameters. That counts as an opening by ion, so '
  // taken over' disappears.
  act(() => navigation.dispatch(CommonActions.navigate('seller-profile', { userLogin: 'vlad' })));
  expect(screen.getByText('seller-profile of ion')).toBeTruthy();
});

it('leaves a window one when what lay below it closes: an iPhone could not make a page of it', async () => {
  await signIn('ana');
  render(<Screens always={publicRoutes} />, { navigation });
  const open = (...names: string[]) =>
    act(() => navigation.dispatch(CommonActions.reset({ routes: names.map((name) => ({ name })) })));
  // Reads the options of the screen in front, here the sign-in screen.
  const shownAs = () => (navigation.getCurrentOptions() as { presentation?: string }).presentation;

  open('seller-profile', 'login');
  // Directly above an ordinary page the sign-in screen has no `presentation` set, so it is a page
  // itself.
  expect(shownAs()).toBeUndefined();
  open('seller-profile', 'map', 'login');
  await signIn('ion');
  // The change of person closes the map, so the sign-in screen now lies directly above the
  // profile, just as in the first case.
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['seller-profile', 'login']);
  // Judged by its new neighbour it would become a page; it has to keep the presentation that it
  // was opened with.
  expect(shownAs()).toBe('fullScreenModal');
});
