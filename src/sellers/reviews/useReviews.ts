import { sameUserFailureAlert } from '@/api/failures';
import type { Reviews_ListRequestInput } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { ReviewsTopicDocument } from '@/graphql/generated';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { projectTitle } from './reviewModel';

/** The reviews about one person, page by page, and what the signed-in person may do there. */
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
          // what was refreshed meanwhile begins with its first page again
          if (before.length !== skip) return held;
          const page = fetchMoreResult.reviewsList?.reviews ?? [];
          const known = new Set(before.map(({ id }) => id));
          const all = [...before, ...page.filter(({ id }) => !known.has(id))];
          // behind a page that isn't full there is nothing, though more were counted before some were deleted
          const isLast = page.length < (pagination?.limit ?? 0);
          const count = isLast ? all.length : (held.reviewsList?.count ?? 0);
          return { reviewsList: { ...held.reviewsList!, count, reviews: all } };
        },
      })
      .catch(sameUserFailureAlert());
  };

  /** Whether the signed-in person receives and writes reviews: changes when the server has confirmed it. */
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
    /** Only until the first answer after the opening: what was typed stays in sight when the topic is asked again. */
    topicLoading: topic.loading,
    /** Why nothing is known about the person; the reviews may have come all the same. */
    topicError: topic.data ? undefined : topic.error,
    reviewsLoading: list.loading,
    /** Why there are no reviews. */
    reviewsError: reviewsArray.length ? undefined : list.error,
    /** After a failure; what else is known of the person may be missing too. */
    repeat: () => Promise.all([topic.refetch(), list.refetch()]),
    /** Comes to the latest ones. */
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
    /** Nobody writes before it is known whether there is a review already. */
    isRepliedByMe: !about || !!about.currentUserReview,
    reviewsDeactivation,
    handleReviewSwitcher,
    isSwitching: policy.loading,
  };
}
