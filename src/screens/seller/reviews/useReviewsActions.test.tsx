/*
 * Renders the review form's hook under an Apollo client and a signed-in account, and checks two
 * rules: a press during a pending request yields no result, and an unsent draft comes back only
 * for the writer who left it. Both tests share one client and one user. The drafts live outside
 * the rendered hook, and the second test depends on this.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { AuthContext, authActions } from '@/platform/account/auth';
import type { AccountUser } from '@/platform/account/types';
import { signInAs } from '@/testing/signInAs';
import { useReviewsActions } from './useReviewsActions';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
  useFocusEffect: () => {},
}));

const user = { id: 'me', userId: 'me', phones: [{ isVerified: true }] } as unknown as AccountUser;
const auth = { isInitialDataLoading: false, isLogined: true, connectedAccounts: [], ...authActions };
/**
 * The link's observable neither emits nor completes, so a request stays pending and
 * addReviewLoading can still be true at the assertion.
 */
const client = new ApolloClient({
  link: new ApolloLink(() => new Observable(() => {})),
  cache: new InMemoryCache(),
});
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>
    <AuthContext.Provider value={{ ...auth, currentUser: user }}>{children}</AuthContext.Provider>
  </ApolloProvider>
);

beforeAll(() => signInAs(user));

test('a double press does not report a pending review as sent', async () => {
  const { result } = renderHook(() => useReviewsActions({ userId: 'seller' }), { wrapper });
  act(() => result.current.setReviewText('Punctual'));
  await act(async () => {
    // Both presses use handlers from before the next render, where isRunning is still false, so
    // the second one also gets past that check in addReview.
    result.current.handleAddReview();
    result.current.handleAddReview();
  });
  expect(result.current).toMatchObject({ addReviewLoading: true, isResultShown: false });
});

test('an unsent review is kept for its author only', () => {
  const open = (writer: string) =>
    renderHook(() => useReviewsActions({ userId: 'seller', writer }), { wrapper });
  const first = open('me');
  act(() => first.result.current.setGrade(4));
  act(() => first.result.current.setReviewText('Punctual'));
  // Unmounting drops the hook's state, so grade 4 and its text can come back only from the kept
  // drafts.
  first.unmount();
  expect(open('somebody else').result.current).toMatchObject({ grade: 0, reviewText: '' });
  expect(open('me').result.current).toMatchObject({ grade: 4, reviewText: 'Punctual' });
});
