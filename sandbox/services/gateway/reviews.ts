/*
 * Serves the reviews that accounts write about each other, with statistics, reactions and the
 * reviewed user's response. A topic id is the id of the reviewed account, and a review is found by
 * its topic and author together. The mutations change the objects in `state.reviews` directly and
 * mostly return the stored review, which the `Reviews_Review` resolvers then turn into the fields
 * of the schema.
 */
import { day, now } from '../../store/clock.ts';
import { page } from '../../store/search.ts';
import type { Account, Review, State } from '../../store/types.ts';
import { type Context, type Input, type Pagination, type Resolvers, refuse, signedIn } from './context.ts';

type Topic = { topicId?: string };
type About = Topic & { reviewUserId?: string };

/**
 * The filter makes a new array, so callers may sort it without disturbing the store. The reviews
 * in it are the stored objects, so changing one changes the store.
 */
const byTopic = ({ reviews }: State, topicId: string | undefined) =>
  reviews.filter((review) => review.topicId === topicId);

const countReactions = ({ reactions }: Review, key: 1 | -1) =>
  Object.values(reactions).filter((reaction) => reaction === key).length;

/**
 * Sorts a copy, because `sort` works in place. For 5, 2, 4, 3 the sorted list is 2, 3, 4, 5 and
 * `middle` is 2, which gives (3 + 4) / 2 = 3.5. An empty list gives 0 through the two fallbacks.
 */
function median(ratings: number[]) {
  const sorted = [...ratings].sort((a, b) => a - b);
  const middle = Math.floor(sorted.length / 2);
  return sorted.length % 2 ? sorted[middle]! : ((sorted[middle - 1] ?? 0) + (sorted[middle] ?? 0)) / 2;
}

/**
 * Without the length check, the mean of no ratings would be 0 / 0, which is NaN. The histogram
 * lists all five keys, with 0 for a rating that nobody gave.
 */
const statistics = (ratings: number[]) => ({
  count: ratings.length,
  median: median(ratings),
  mean: ratings.length > 0 ? ratings.reduce((sum, rating) => sum + rating, 0) / ratings.length : 0,
  histogram: [1, 2, 3, 4, 5].map((key) => ({
    key,
    value: ratings.filter((rating) => rating === key).length,
  })),
});

const orders: Record<string, (a: Review, b: Review) => number> = {
  SORTING_TYPE_RATING: (a, b) => b.rating - a.rating,
  // Likes and dislikes count alike: two likes and three dislikes come before four likes.
  SORTING_TYPE_REACTIONS: (a, b) => Object.keys(b.reactions).length - Object.keys(a.reactions).length,
};

const reviewOf = ({ state }: Context, { topicId, reviewUserId }: About) => {
  const review = byTopic(state, topicId).find(({ authorId }) => authorId === reviewUserId);
  if (!review) throw refuse('error');
  return review;
};

const reviewsADay = 3;

/**
 * The window slides back from the present moment instead of starting at midnight. It looks at
 * `created`, so editing an old review doesn't use up the limit. A visitor matches no author and so
 * isn't limited.
 */
const isPostingLimited = ({ reviews }: State, account: Account | undefined) =>
  reviews.filter(({ authorId, created }) => authorId === account?.id && created > now() - day).length >=
  reviewsADay;

/** The review that the signed-in user answers. Only the reviewed user may. */
const reviewToAnswer = (context: Context, about: About) => {
  const review = reviewOf(context, about);
  if (review.topicId !== signedIn(context).id) throw refuse('error');
  return review;
};

const reactions = { REACTION_LIKE: 1, REACTION_DISLIKE: -1 } as const;

type ListInput = Topic & { sortBy?: string | null; pagination?: Pagination };

export const reviewResolvers: Resolvers = {
  Query: {
    reviewsTopic(_, { input }: Input<Topic>, { state, account }) {
      const reviews = byTopic(state, input.topicId);
      const isReviewed = reviews.some(({ authorId }) => authorId === account?.id);
      return {
        id: input.topicId,
        isDisabled: !!state.accounts[input.topicId ?? '']?.reviewsClosed,
        reviewsStats: statistics(reviews.map(({ rating }) => rating)),
        currentUserReview: isReviewed ? { status: 'accepted' } : null,
        reviewer: {
          isBlocked: !!account?.isSuspicious,
          isPostingLimited: isPostingLimited(state, account),
          isDisabled: !!account?.reviewsClosed,
        },
      };
    },
    reviewsList(_, { input }: Input<ListInput>, { state }) {
      // A missing or unknown `sortBy` falls back to the most recently updated first.
      const reviews = byTopic(state, input.topicId).sort(
        orders[input.sortBy ?? ''] ?? ((a, b) => b.updated - a.updated),
      );
      // `count` is the length of the full list, not of the returned page.
      return { reviews: page(reviews, input.pagination), count: reviews.length };
    },
  },
  Mutation: {
    upsertReview(_, { input }: Input<Topic & { rating?: number; text?: string }>, context) {
      const { state } = context;
      const author = signedIn(context);
      const topic = state.accounts[input.topicId ?? ''];
      if (!topic || topic.id === author.id || topic.reviewsClosed || author.isSuspicious)
        throw refuse('error');
      // The defaults apply to edits too: an edit that leaves out the rating sets it to 5.
      const { rating = 5, text = '' } = input;
      const known = byTopic(state, topic.id).find(({ authorId }) => authorId === author.id);
      // An author has one review per topic, so a second one overwrites the first and keeps its
      // `created`, reactions and response. This comes before the limit check, so a user who has
      // reached the limit can still edit.
      if (known) return Object.assign(known, { rating, text, updated: now() });
      if (isPostingLimited(state, author)) throw refuse('error');
      const written = {
        topicId: topic.id,
        authorId: author.id,
        rating,
        text,
        created: now(),
        updated: now(),
      };
      const review: Review = { ...written, reactions: {}, response: null };
      state.reviews.push(review);
      return review;
    },
    deleteReview(_, { input }: Input<Topic>, context) {
      const { id } = signedIn(context);
      const { state } = context;
      const before = state.reviews.length;
      // Puts a new array in the state, so a reference to the old `state.reviews` goes stale.
      state.reviews = state.reviews.filter(
        ({ topicId, authorId }) => topicId !== input.topicId || authorId !== id,
      );
      return state.reviews.length < before;
    },
    insertReaction(_, { input }: Input<About & { reaction?: string }>, context) {
      const { id } = signedIn(context);
      const review = reviewOf(context, input);
      const reaction = reactions[input.reaction as keyof typeof reactions];
      // Reactions are keyed by account, so a new one replaces the user's earlier one. A missing
      // name or one outside the table, such as REACTION_UNSPECIFIED, gives undefined and removes
      // it.
      if (reaction) review.reactions[id] = reaction;
      else delete review.reactions[id];
      return review;
    },
    upsertResponse(_, { input }: Input<About & { text?: string }>, context) {
      const review = reviewToAnswer(context, input);
      review.response = {
        text: input.text ?? '',
        created: review.response?.created ?? now(),
        updated: now(),
      };
      return review;
    },
    deleteResponse(_, { input }: Input<About>, context) {
      return Object.assign(reviewToAnswer(context, input), { response: null });
    },
    updateUserPolicy(_, { input }: Input<{ isDisabled?: boolean }>, context) {
      const account = signedIn(context);
      account.reviewsClosed = !!input.isDisabled;
      return { id: account.id, isDisabled: account.reviewsClosed };
    },
  },
  Reviews_Review: {
    userId: ({ authorId }: Review) => authorId,
    login: ({ authorId }: Review, _, { state }) => state.accounts[authorId]?.login,
    createdAt: ({ created }: Review) => created,
    updatedAt: ({ updated }: Review) => updated,
    reactionsStats: (review: Review) => ({
      histogram: ([1, -1] as const).map((key) => ({ key, value: countReactions(review, key) })),
    }),
    currentUserReaction({ reactions: given }: Review, _, { account }) {
      const own = given[account?.id ?? ''];
      return own === 1 ? 'REACTION_LIKE' : own === -1 ? 'REACTION_DISLIKE' : 'REACTION_UNSPECIFIED';
    },
    // A review without a response gives null. The responder is the reviewed account, so its id and
    // login come from `topicId`.
    response: ({ response, topicId }: Review, _, { state }) =>
      response && {
        text: response.text,
        userId: topicId,
        login: state.accounts[topicId]?.login,
        createdAt: response.created,
        updatedAt: response.updated,
      },
  },
};
