import {
  Reviews_ProjectTitle,
  Reviews_SortingType,
  type Reviews_GetTopicRequestInput as TopicInput,
} from '@/config/schemaTypes';
import type { ReviewsListQuery, ReviewsTopicQuery } from '@/graphql/generated';

export type Review = NonNullable<NonNullable<ReviewsListQuery['reviewsList']>['reviews']>[number];
export type ReviewsStats = NonNullable<ReviewsTopicQuery['reviewsTopic']>['reviewsStats'];

/** Whom the reviews are about. */
export type ReviewedUser = { id: string; login: string | null };

/** The reviews service keeps several projects apart. */
export const projectTitle = Reviews_ProjectTitle.ProjectTitle_Tavlo;

export const sortBy = Reviews_SortingType.SortingTypeDate;

export const DEFAULT_PER_PAGE = 10;
/** Of an answer to a review. More can be typed, so that a text can be put in and shortened. */
export const MAX_REVIEW_LENGTH = 500;
export const MAX_TYPED_LENGTH = 1000;

/** What the servers count reactions by. */
export const REVIEW_LIKE = 1;
export const REVIEW_UNLIKE = -1;

export const reviewStars = [1, 2, 3, 4, 5];

/** All reviews about one person are that person's topic. */
export const topicOf = (topicId: string) => ({ topicId, projectTitle }) satisfies TopicInput;
