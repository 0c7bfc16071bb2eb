/*
 * Answers account switches by hand, to check the marked row and the loading state when answers
 * overlap or fail. Each call of `selectConnectedAccount` leaves its resolver in `answers`;
 * `choose` adds one, and `answer` settles the oldest.
 */
import { act, renderHook } from '@testing-library/react';
import { AuthContext, authActions } from '@/platform/account/auth';
import type { AccountSelection, AccountUser } from '@/platform/account/types';
import { showAlert } from '@/platform/alert';
import { useAccountSwitch } from './useAccountSwitch';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/hooks/useLeaveScreen', () => ({ useLeaveScreen: () => jest.fn() }));
// After a failure the hook reads the account to mark from the session, not from the context, so
// `ana` has to be here too.
jest.mock('@/platform/account/session', () => ({
  ...jest.requireActual('@/platform/account/session'),
  currentSession: () => ({ currentUser: { login: 'ana' }, connected: [] }),
}));
// The hook alerts about a missing network only on a focused screen.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));

it('marks the current account after a failure, but not after a later choice', async () => {
  const answers: ((selection: AccountSelection) => void)[] = [];
  const auth = {
    ...authActions,
    isLogined: true,
    isInitialDataLoading: false,
    connectedAccounts: [],
    currentUser: { login: 'ana' } as AccountUser,
    selectConnectedAccount: () => new Promise<AccountSelection>((resolve) => answers.push(resolve)),
  };
  const { result } = renderHook(() => useAccountSwitch(() => {}), {
    wrapper: ({ children }) => <AuthContext.Provider value={auth}>{children}</AuthContext.Provider>,
  });
  // `void` drops the handler's promise; otherwise `act` would wait for an answer that the test
  // gives only later.
  const choose = (login: string) => act(async () => void result.current.handleSelectAccount(login));
  const answer = (selection: AccountSelection) => act(async () => answers.shift()?.(selection));
  const shown = () => [result.current.selectedAccount, result.current.loading];

  await choose('ion');
  await choose('vlad');
  // This answers `ion`, press 1, when press 2 is already the last one: it is ignored, and `vlad`
  // stays marked and loading.
  await answer({ success: false });
  expect(shown()).toEqual(['vlad', true]);
  await answer({ success: false, reason: 'no_internet' });
  expect(shown()).toEqual(['ana', false]);
  // Only the `no_internet` answer alerts; the outdated one before it changed nothing.
  expect(showAlert).toHaveBeenCalledTimes(1);

  // another user has signed in meanwhile
  await choose('ion');
  await answer({ success: false });
  expect(shown()).toEqual(['ana', false]);
});
