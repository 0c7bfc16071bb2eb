/*
 * Shows the statistics, the reviews and two windows: the question before a deletion and the editor
 * for answers. It keeps no state itself: useReviewActions does, the items call its actions, and
 * these open the windows. The whole list shares one window of each kind, so the hook has to
 * remember which review is meant.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import ConfirmModal from '@/components/windows/ConfirmModal';
import { AnswerWindow } from './AnswerWindow';
import { ReviewItem } from './ReviewItem';
import { ReviewsStats } from './ReviewsStats';
import type { Review, ReviewedUser, ReviewsStats as Stats } from './reviewModel';
import { type ReviewForm, useReviewActions } from './useReviewActions';

type Props = {
  stats: Stats | undefined;
  /**
   * The list uses userId as the key, so an author may appear only once.
   */
  reviews: Review[];
  /** Reloads the reviews. */
  refetch: () => void;
  /** The reviewed seller; by default the signed-in user. */
  user?: ReviewedUser;
  /** Without it, reviews can't be edited. */
  form?: ReviewForm;
  commentingIsDisabled?: boolean;
};

/** The reviews about a user, with the answers. */
export function UserReviews({ stats, reviews, commentingIsDisabled = false, ...options }: Props) {
  const { t } = useTranslation();
  // The rest, currentUserId and isOwnTopic, is passed to each item.
  const { actions, editor, deletion, confirmDeletion, cancelDeletion, ...person } = useReviewActions(options);

  return (
    <>
      <ReviewsStats stats={stats} />
      <List>
        {reviews.map((review) => (
          <ReviewItem key={review.userId} {...{ review, actions, commentingIsDisabled }} {...person} />
        ))}
      </List>
      <ConfirmModal
        visibility={deletion.isOpen}
        setVisibility={cancelDeletion}
        onConfirm={confirmDeletion}
        text={t(deletion.answeredId ? 'delete_response' : 'delete_review')}
      />
      <AnswerWindow editor={editor} />
    </>
  );
}

const List = styled.View`
  gap: 8px;
  margin-top: 16px;
`;
