/*
 * Sends a like or dislike for a review and lets Apollo show it before the server answers. The
 * returned function names the review by its topic and author, while withReaction makes up the
 * expected answer from the review as it is shown. A failure calls onFailure for visitors too, but
 * an alert needs a signed-in user who is still the same.
 */
import { afterSignIn } from '@/account/requireSignIn';
import { alertFailure } from '@/api/failures';
import { Reviews_Reaction as Reaction } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { sameUserCheck } from '@/platform/account/session';
import { openRoute } from '@/routes/openRoute';
import { REVIEW_LIKE, REVIEW_UNLIKE, type Review, type ReviewedUser, topicOf } from './reviewModel';

const withReaction = (review: Review, reaction: Reaction) => {
  const { userId, topicId, reactionsStats } = review;
  const key = reaction === Reaction.ReactionLike ? REVIEW_LIKE : REVIEW_UNLIKE;
  const histogram = reactionsStats?.histogram ?? [];
  // A stored 3 is shown as 4. A missing entry or a null counts as 0 and gives 1.
  const value = (histogram.find((entry) => entry.key === key)?.value ?? 0) + 1;
  const counted = { __typename: 'Reviews_HistogramEntry', key, value };
  return {
    insertReaction: {
      __typename: 'Reviews_Review',
      userId,
      id: userId,
      topicId,
      currentUserReaction: reaction,
      reactionsStats: {
        __typename: 'Reviews_ReactionsStats',
        histogram: [...histogram.filter((entry) => entry.key !== key), counted],
      },
    },
  };
};

/** Marks a review as helpful or not, and shows that at once. `onFailure` has to reload the reviews, which removes the mark. */
export function useReaction(topicId: string, user: ReviewedUser | undefined, onFailure: () => void) {
  const { currentUser } = useAuth();
  const { mutate: insertReaction } = api.reviews.InsertReaction();

  return (review: Review, reaction: Reaction) => {
    const variables = { input: { ...topicOf(topicId), reviewUserId: review.userId, reaction } };
    // A visitor's request is still sent below, but without an optimistic answer.
    if (!currentUser)
      afterSignIn(() => openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: user?.login ?? '' }));
    // Taken before the request, so that the catch can tell whether the user changed while it was
    // under way.
    const isSameUser = sameUserCheck();
    insertReaction({
      variables,
      optimisticResponse: currentUser && withReaction(review, reaction),
    }).catch((error) => {
      onFailure();
      // visitors are led to the sign-in instead
      if (currentUser && isSameUser()) alertFailure(error);
    });
  };
}
