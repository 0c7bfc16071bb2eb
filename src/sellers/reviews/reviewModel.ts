import {
  Reviews_ProjectTitle,
  Reviews_SortingType,
  type Reviews_GetTopicRequestInput as TopicInput,
} from '@/config/schemaTypes';
import type { ReviewsListQuery, ReviewsTopicQuery } from '@/graphql/generated';

export type Review = NonNullable<NonNullable<ReviewsListQuery['reviewsList']>['reviews']>[number];
export type ReviewsStats = NonNullable<ReviewsTopicQuery['reviewsTopic']>['reviewsStats'];

/** The user whom the reviews are about. */
export type ReviewedUser = { id: string; login: string | null };

/** The reviews service keeps several projects apart. */
export const projectTitle = Reviews_ProjectTitle.ProjectTitle_Tavlo;

export const sortBy = Reviews_SortingType.SortingTypeDate;

export const DEFAULT_PER_PAGE = 10;
/** For answers to reviews. Longer texts can be typed or pasted, but have to be shortened before they are sent. */
export const MAX_REVIEW_LENGTH = 500;
export const MAX_TYPED_LENGTH = 1000;

/** The keys by which the server counts reactions. */
export const REVIEW_LIKE = 1;
export const REVIEW_UNLIKE = -1;

export const reviewStars = [1, 2, 3, 4, 5];

/** All reviews about one user form a topic with the user's id. */
export const topicOf = (topicId: string) => ({ topicId, projectTitle }) satisfies TopicInput;

type HistogramEntry = { key?: number | null; value?: number | null };

/** Reads the numbers of likes and dislikes from a review's reactions. */
export function convertHistogramValues(histogram: HistogramEntry[]) {
  const counters = { likesCounter: 0, dislikesCounter: 0 };
  for (const { key, value } of histogram) {
    if (key === REVIEW_LIKE) counters.likesCounter = value ?? 0;
    if (key === REVIEW_UNLIKE) counters.dislikesCounter = value ?? 0;
  }
  return counters;
}
