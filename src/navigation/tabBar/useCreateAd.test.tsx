/*
 * Checks what a press on the create button does: which routes open, what the advert form is filled
 * with and which analytics steps are sent. Each test builds a navigation state with tabsShowing
 * and hands it to press, which renders the hook for a given user and runs its handler once.
 * Routes, alerts and analytics are mocked, while the filter and form states are real, so
 * beforeEach fills the filters again for each test.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { initialCreationVars } from '@/config/adForm';
import { Ad_ProductState, PackageAlias } from '@/config/schemaTypes';
import { AuthContext, authActions } from '@/platform/account/auth';
import * as session from '@/platform/account/session';
import type { AccountUser } from '@/platform/account/types';
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/routes/navigationRef';
import { openRoute, pushRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { useCreateAd } from './useCreateAd';

jest.mock('@/analytics/analytics', () => ({ addAnalyticsEvent: jest.fn() }));
jest.mock('@/platform/alert');
jest.mock('@/routes/openRoute');

const location = 'icon_post_ad_mobile';

/**
 * The inner state has no index, so the hook falls back to the last route, which is homeTop. The
 * outer index is the focused tab: 0 is the home tab, 1 the other one.
 */
const tabsShowing = (homeTop: string, index = 0) =>
  ({
    index,
    routes: [{ name: 'home-tab', state: { routes: [{ name: 'home' }, { name: homeTop }] } }, { name: 'x' }],
  }) as BottomTabBarProps['state'];

/**
 * Without a user the press is that of a visitor. The same user goes into both the mocked session
 * and the auth context, so code that reads either of them sees the same account. The returned
 * promise has to be awaited, because the handler checks for a draft before it does anything else.
 */
const press = (state: BottomTabBarProps['state'], user?: Partial<AccountUser>) => {
  const currentUser = user as AccountUser;
  jest
    .spyOn(session, 'currentSession')
    .mockReturnValue({ connected: [], isRestoring: false, currentUser, sessionNumber: 0 });
  const auth = {
    ...authActions,
    connectedAccounts: [],
    isInitialDataLoading: false,
    isLogined: !!user,
    currentUser,
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <AuthContext.Provider value={auth}>{children}</AuthContext.Provider>
  );
  return renderHook(() => useCreateAd(state), { wrapper }).result.current.onPressCreateAd();
};

const reportedSteps = () =>
  jest.mocked(addAnalyticsEvent).mock.calls.map(([, params]) => [params?.action, params?.with_subcategory]);

beforeEach(() => {
  jest.clearAllMocks();
  // A complete search is present in each test, so the cases that must not use it show that it is
  // ignored and not merely absent.
  patch(filtersLocalState, {
    category: { id: 5, url: 'transport', title: { translated: 'Transport' } },
    subcategory: { id: 77, url: 'cars', title: { translated: 'Automobile' } },
    filters: [{ filterId: 16, features: [{ featureId: 1, optionIds: [912] }] }],
  });
});

it('starts a new advert from the search in sight, without what an edited advert left behind', async () => {
  const selectedPackage = {
    state: Ad_ProductState.AdProductStateActive,
    alias: PackageAlias.PackageAliasTurbo,
    renew: true,
  };
  // Stands for the package of an advert edited earlier; the new advert must not inherit it.
  patch(setAdFormVars, { selectedPackage });

  await press(tabsShowing('search-results'), { userId: 'ana' });

  expect(jest.mocked(pushRoute).mock.calls).toEqual([
    ['ad-creation-select-category', { location }],
    ['ad-form-all-steps'],
  ]);
  // Option 912 of the filter arrives as the text '912'. The language is not listed, so the
  // expected one is that of initialCreationVars, and currentLanguage() has to agree with it.
  expect(setAdFormVars()).toEqual({
    ...initialCreationVars,
    category: { id: 5, title: 'Transport', url: 'transport' },
    subcategory: { id: 77, title: 'Automobile', url: 'cars' },
    offerType: '912',
  });
  expect(reportedSteps()).toEqual([
    ['start', 1],
    ['category', 1],
    ['subcategory', 1],
  ]);
});

// In the first case the home tab still has a search on top but another tab is focused: the three
// search steps are reported, yet the form is not filled in. In the second no search is on top, so
// only the start is reported.
it.each([
  ['from another tab', tabsShowing('search-results', 1), 3],
  ['outside a search', tabsShowing('seller-profile'), 1],
])('opens the choice of a category %s', async (_place, state, steps) => {
  await press(state, { userId: 'ana' });

  expect(pushRoute).not.toHaveBeenCalled();
  expect(openRoute).toHaveBeenCalledWith('ad-creation-select-category', { location });
  expect(reportedSteps()).toHaveLength(steps);
});

it('stops a suspicious user, and asks a visitor to sign in first', async () => {
  await press(tabsShowing('home'), { userId: 'vlad', isSuspicious: true, isVerified: false });
  expect(showAlert).toHaveBeenCalled();
  expect(openRoute).not.toHaveBeenCalled();

  await press(tabsShowing('home'));
  // The suspicious user opened no route, so the first recorded call belongs to the visitor.
  const [route, params] = jest.mocked(openRoute).mock.calls[0]!;
  expect(route).toBe('multi-accounting');
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(undefined);
  // Plays the part of the sign-in screen. Only after this callback, which looks for a draft again,
  // does the category choice open.
  await (params as { onCompleted: () => unknown }).onCompleted();
  expect(openRoute).toHaveBeenLastCalledWith('ad-creation-select-category', { location });
});
