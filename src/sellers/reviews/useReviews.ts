import { sameUserFailureAlert } from '@/api/failures';
import type { Reviews_ListRequestInput } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { ReviewsTopicDocument } from '@/graphql/generated';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { projectTitle } from './reviewModel';

/** The reviews about one user, loaded by pages, and what the signed-in user may do there. */
export function useReviews({ reviewsVariables }: { reviewsVariables: Reviews_ListRequestInput }) {
  const { topicId, pagination } = reviewsVariables;
  const topicVariables = { input: { topicId, projectTitle } };

  const topic = api.reviews.ReviewsTopic({
    variables: topicVariables,
    fetchPolicy: 'cache-and-network',
    context: { needs: 'reviewsTopic' },
  });
  useFreshAnswer(topic.refetch, { queryField: 'reviewsTopic' });
  const list = api.reviews.ReviewsList({
    variables: { input: reviewsVariables },
    fetchPolicy: 'cache-and-network',
    context: { needs: 'reviewsList' },
    notifyOnNetworkStatusChange: true,
  });
  const { mutate: updatePolicy, result: policy } = api.reviews.UpdateReviewUserPolicy();

  const about = topic.data?.reviewsTopic;
  const reviewsArray = list.data?.reviewsList?.reviews ?? [];
  const count = list.data?.reviewsList?.count ?? 0;
  const hasMoreReviews = reviewsArray.length < count;
  const reviewsDeactivation = !!about?.reviewer?.isDisabled;

  const loadMoreReviews = () => {
    if (!hasMoreReviews || list.loading) return;
    const skip = reviewsArray.length;
    const input = { ...reviewsVariables, pagination: { ...pagination, skip } };
    list
      .fetchMore({
        variables: { input },
        updateQuery: (held, { fetchMoreResult }) => {
          const before = held.reviewsList?.reviews ?? [];
          // the list was refreshed meanwhile: this page no longer fits
          if (before.length !== skip) return held;
          const page = fetchMoreResult.reviewsList?.reviews ?? [];
          const known = new Set(before.map(({ id }) => id));
          const all = [...before, ...page.filter(({ id }) => !known.has(id))];
          // a short page is the last one: the count may still include deleted reviews
          const isLast = page.length < (pagination?.limit ?? 0);
          const count = isLast ? all.length : (held.reviewsList?.count ?? 0);
          return { reviewsList: { ...held.reviewsList!, count, reviews: all } };
        },
      })
      .catch(sameUserFailureAlert());
  };

  /** Switches reviews on or off for the signed-in user: both receiving and writing them. */
  const handleReviewSwitcher = () => {
    if (policy.loading) return;
    updatePolicy({
      variables: { input: { projectTitle, isDisabled: !reviewsDeactivation } },
      update: (cache, { data }) => {
        const isDisabled = data?.updateUserPolicy?.isDisabled;
        if (isDisabled == null) return;
        cache.updateQuery({ query: ReviewsTopicDocument, variables: topicVariables }, (held) =>
          held?.reviewsTopic
            ? {
                reviewsTopic: {
                  ...held.reviewsTopic,
                  reviewer: { ...held.reviewsTopic.reviewer, isDisabled },
                },
              }
            : held,
        );
      },
    }).catch(sameUserFailureAlert());
  };

  return {
    count,
    reviewsArray,
    hasMoreReviews,
    /** True only until the first answer: a reload must not hide a review that is being written. */
    topicLoading: topic.loading,
    /** Why the statistics and permissions are missing. The reviews may be loaded all the same. */
    topicError: topic.data ? undefined : topic.error,
    reviewsLoading: list.loading,
    /** Why there are no reviews. */
    reviewsError: reviewsArray.length ? undefined : list.error,
    /** For the button after a failure. */
    repeat: () => Promise.all([topic.refetch(), list.refetch()]),
    /** Resolves to the latest reviews. */
    refetchReviews: () =>
      list.refetch().then(
        ({ data }) => data.reviewsList?.reviews,
        () => undefined,
      ),
    loadMoreReviews,
    reviewsStats: about?.reviewsStats,
    isRecipientDisabled: !!about?.isDisabled,
    isMyAccountBlocked: !!about?.reviewer?.isBlocked,
    isMyAccountPostingLimited: !!about?.reviewer?.isPostingLimited,
    /** Also true while it is unknown, so that no existing review is overwritten. */
    isRepliedByMe: !about || !!about.currentUserReview,
    reviewsDeactivation,
    handleReviewSwitcher,
    isSwitching: policy.loading,
  };
}
