/*
 * Runs useReviews on a real Apollo client with the app's cache policies, whose link plays the
 * server from three variables: authors, isOff and failing. The helper open mounts the hook and
 * waits for the first answers; its run performs an action and waits again. Between runs the tests
 * change the variables, as other users or an outage would, and beforeEach puts them back.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { typePolicies } from '@/api/client/cachePolicies';
import { showAlert } from '@/platform/alert';
import { signInAs } from '@/testing/signInAs';
import { sortBy, topicOf } from './reviewModel';
import { useReviews } from './useReviews';

jest.mock('@/platform/alert');
// The hook runs without a navigator: its screen counts as focused, and focus effects do nothing.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
  useFocusEffect: () => {},
}));

/**
 * With five authors this makes pages of 2, 2 and 1.
 */
const LIMIT = 2;
const empty = { text: '', rating: 5, login: '', createdAt: 1, updatedAt: 1, currentUserReaction: null };
const reviewBy = (userId: string) => ({
  ...empty,
  __typename: 'Reviews_Review',
  id: userId,
  userId,
  topicId: 'seller',
  reactionsStats: null,
  response: null,
});

let authors: string[];
let isOff: boolean;
/**
 * The operation that fails, one at a time; undefined lets all succeed.
 */
let failing: string | undefined;

const answers: Record<string, (input: { pagination: { skip: number }; isDisabled: boolean }) => object> = {
  ReviewsTopic: () => ({
    reviewsTopic: {
      __typename: 'Reviews_Topic',
      id: 'seller',
      isDisabled: false,
      reviewsStats: null,
      currentUserReview: null,
      reviewer: { isBlocked: false, isPostingLimited: false, isDisabled: isOff },
    },
  }),
  ReviewsList: ({ pagination: { skip } }) => ({
    reviewsList: { count: authors.length, reviews: authors.slice(skip, skip + LIMIT).map(reviewBy) },
  }),
  UpdateUserPolicy: ({ isDisabled }) => {
    // Kept outside the cache, so that later answers about the topic report it too.
    isOff = isDisabled;
    return { updateUserPolicy: { __typename: 'Reviews_Policy', id: 'me', isDisabled } };
  },
};

const link = new ApolloLink(({ operationName, variables: { input } }) => {
  return new Observable((observer) => {
    // Answers come after the calling code has finished, so calls can overlap. The variables are
    // read when the answer is due, not when the request is made.
    setTimeout(() => {
      if (failing === operationName) {
        observer.error(new Error('down'));
        return;
      }
      observer.next({ data: answers[operationName]!(input) });
      observer.complete();
    });
  });
});

/**
 * The link's timers have no delay, so 20 milliseconds outlast them, and act applies the renders
 * that follow.
 */
const wait = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

const open = async () => {
  const client = new ApolloClient({ link, cache: new InMemoryCache({ typePolicies }) });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const reviewsVariables = { ...topicOf('seller'), sortBy, pagination: { skip: 0, limit: LIMIT } };
  const { result } = renderHook(() => useReviews({ reviewsVariables }), { wrapper });
  // Before the first answer it is unknown whether a review exists, which counts as yes.
  expect(result.current.isRepliedByMe).toBe(true);
  await wait();
  return {
    reviews: () => result.current,
    written: () => result.current.reviewsArray.map(({ userId }) => userId).join(' '),
    run: async (action: (reviews: ReturnType<typeof useReviews>) => void) => {
      act(() => {
        action(result.current);
      });
      await wait();
    },
  };
};

beforeEach(() => {
  jest.clearAllMocks();
  [authors, isOff, failing] = [['a', 'b', 'c', 'd', 'e'], false, undefined];
});

test('further reviews are loaded page by page, each once', async () => {
  const { reviews, written, run } = await open();
  // Both calls come from one render in which nothing is loading, so both ask with skip 2. The
  // first answer makes the list 4 long; the second no longer fits, because 4 is not 2, and is
  // dropped.
  await run(({ loadMoreReviews }) => {
    loadMoreReviews();
    loadMoreReviews();
  });
  expect(written()).toBe('a b c d');

  // a new review was written meanwhile
  authors.unshift('new');
  // Everything has moved by one, so skip 4 now brings d and e. The known d is left out.
  await run(({ loadMoreReviews }) => loadMoreReviews());
  expect(written()).toBe('a b c d e');

  await run(({ refetchReviews }) => refetchReviews());
  expect(written()).toBe('new a');
  failing = 'ReviewsList';
  // The failed page leaves the list and its count of 6 as they were, so there is still more to
  // load.
  await run(({ loadMoreReviews }) => loadMoreReviews());
  expect(written()).toBe('new a');
  expect(reviews().hasMoreReviews).toBe(true);
  expect(showAlert).toHaveBeenCalledTimes(1);

  // others have taken theirs back: a button for more would lead nowhere
  [authors, failing] = [['new', 'a', 'b'], undefined];
  // Skip 2 brings only b. One review is fewer than LIMIT, so the count becomes 3, the length of
  // the list, instead of the 6 held since the reload.
  await run(({ loadMoreReviews }) => loadMoreReviews());
  expect(written()).toBe('new a b');
  expect(reviews().hasMoreReviews).toBe(false);
});

test('reviews are switched off once the server has confirmed it', async () => {
  const { reviews, run } = await open();
  failing = 'UpdateUserPolicy';
  await run(({ handleReviewSwitcher }) => handleReviewSwitcher());
  expect(reviews().reviewsDeactivation).toBe(false);
  // With the topic failing, the new state can only come from the answer to the switch, which is
  // written to the cache.
  failing = 'ReviewsTopic';
  await run(({ handleReviewSwitcher }) => handleReviewSwitcher());
  expect(reviews().reviewsDeactivation).toBe(true);

  jest.mocked(showAlert).mockClear();
  failing = 'UpdateUserPolicy';
  // The user changes before the link's timer fires, so the failure arrives when somebody else is
  // signed in.
  await run(({ handleReviewSwitcher }) => {
    handleReviewSwitcher();
    signInAs({ id: 'next' });
  });
  // nothing is told to the next user
  expect(showAlert).not.toHaveBeenCalled();
});
