/*
 * Puts together the reviews tab of a seller's profile: the user's own rules, notices, the form,
 * the list and a window with the result of sending. `useReviewsActions` holds the state for all of
 * them, and each part gets the same `reviews` object. The page's scroll belongs to the parent, so
 * it arrives as a ref for the keyboard and as a callback for editing.
 */
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import NotificationCard from '@/components/rows/NotificationCard';
import { PageArea } from '@/components/screen/PageArea';
import ErrorPage from '@/components/states/ErrorPage';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body1, Body2 } from '@/components/text/Typography';
import Alert from '@/components/windows/Alert';
import CustomModal from '@/components/windows/CustomModal';
import type { AccountFragmentFragment } from '@/graphql/generated';
import { MoreReviews } from '@/sellers/reviews/MoreReviews';
import { UserReviews } from '@/sellers/reviews/UserReviews';
import { atTabStart } from '../SellerTabs';
import { ReviewForm } from './ReviewForm';
import { ReviewResponseRules } from './ReviewResponseRules';
import { type PageScroll, useKeyboardBehaviour } from './useKeyboardBehaviour';
import { type ReviewsActions, useReviewsActions } from './useReviewsActions';

type Props = {
  user: AccountFragmentFragment;
  scrollToTop: () => void;
  /**
   * Read when the keyboard opens, to find the current offset and scroll the field into view.
   */
  scrollViewRef: RefObject<PageScroll | null>;
  /** The id of the user who writes the review. */
  writer?: string;
};

export function SellerReviews({ user, scrollToTop, scrollViewRef, writer }: Props) {
  const reviews = useReviewsActions({ userId: user.id, writer });
  // Called before the early return below, because hooks must run in the same order on each render.
  // The refs stay null until the form is mounted.
  const { reviewInputRef, reviewInputWrapperRef } = useKeyboardBehaviour(scrollViewRef);
  const { isMyProfile, reviewsDeactivation, isMyAccountBlocked, commentingIsDisabled } = reviews;

  // Nothing is drawn before the topic is there, so the form and the notices don't jump in above
  // the reviews.
  if (reviews.topicLoading) return <LoadingIndicator size="small" style={atTabStart} />;

  // A failed topic has its own block only if the reviews loaded, since the error page below
  // already offers the same `repeat`. That page takes the place of `MoreReviews`, not of the list,
  // so loaded reviews remain. On their own profile, users can't comment if their reviews are off
  // or their account is blocked; elsewhere the hook's `commentingIsDisabled` decides.
  return (
    <>
      {!reviews.topicError && <ReviewResponseRules reviews={reviews} />}
      {/* without the topic the form and the reasons for its absence are missing */}
      {reviews.topicError && !reviews.reviewsError && (
        <FailedBlock error={reviews.topicError} retry={reviews.repeat} />
      )}
      <Content>
        {!isMyProfile && <Notices reviews={reviews} />}
        {reviews.userCanReview && (
          <ReviewForm reviews={reviews} inputRef={reviewInputRef} wrapperRef={reviewInputWrapperRef} />
        )}
        <UserReviews
          stats={reviews.reviewsStats}
          reviews={reviews.reviewsArray}
          user={user}
          refetch={reviews.refetchReviews}
          form={{
            // The form stands above the list, so the page scrolls up to it; otherwise a review
            // picked far down would be edited out of sight.
            edit: (review) => {
              reviews.editReview(review);
              scrollToTop();
            },
            reset: reviews.beginAnew,
          }}
          commentingIsDisabled={
            isMyProfile ? reviewsDeactivation || isMyAccountBlocked : commentingIsDisabled
          }
        />
        {reviews.reviewsError ? (
          <PageArea>
            <ErrorPage error={reviews.reviewsError} refetch={reviews.repeat} />
          </PageArea>
        ) : (
          <MoreReviews reviews={reviews} />
        )}
      </Content>
      <Result reviews={reviews} />
    </>
  );
}

/**
 * Explains on someone else's profile why a review can't be written. The first notice needs
 * `editMode` as well, so it isn't shown to those who merely read.
 */
function Notices({ reviews }: { reviews: ReviewsActions }) {
  const { t } = useTranslation();
  const { isLogined, editableReview, editMode, reviewsDeactivation } = reviews;
  // Both cases share one text. If commenting is disabled for another reason, the text about
  // limited posting appears instead. Reviews that the user turned off are left out below, as
  // `ReviewResponseRules` has its own alert for them.
  const isForbidden = reviews.isRecipientDisabled || reviews.isMyAccountBlocked;

  // The notice offers the next step: signed-in users confirm their phone, visitors sign in.
  return (
    <>
      {!editableReview && editMode && (
        <NotificationCard
          type="error"
          text={t(isLogined ? 'review_without_number' : 'review_not_logined')}
          link={
            isLogined
              ? { text: t('verify_phone'), onPress: reviews.onPhoneConfirm }
              : { text: t('enter_button'), onPress: reviews.signIn }
          }
          mb={12}
        />
      )}
      {reviews.commentingIsDisabled && !reviewsDeactivation && (
        <FullWidth>
          <Alert text={t(isForbidden ? 'disabled_reviews' : 'posting_limited_reviews')} />
        </FullWidth>
      )}
    </>
  );
}

/**
 * Tells how sending ended. The button and the window's own dismissal both go through
 * `closeResult`, so the state is reset in one place.
 */
function Result({ reviews }: { reviews: ReviewsActions }) {
  const { t } = useTranslation();
  // Empty after a success. If it is just the general error text, it isn't repeated below the
  // heading, which already says the same.
  const { failure } = reviews;

  return (
    <CustomModal modalVisibility={reviews.isResultShown} setModalVisibility={reviews.closeResult}>
      <ResultContent>
        <ResultLine role="alert">{t(failure ? 'error' : 'review_is_sended')}</ResultLine>
        {!!failure && failure !== t('error') && <Reason role="alert">{failure}</Reason>}
      </ResultContent>
      <ResultAction>
        <SimpleButton
          type="light"
          text={t('continue')}
          onPress={reviews.closeResult}
          testID="review-result-continue"
        />
      </ResultAction>
    </CustomModal>
  );
}

const Content = styled.View`
  padding: 0 16px 24px;
`;

// the notice has margins of its own
const FullWidth = styled.View`
  margin: 0 -16px;
`;

const ResultContent = styled.View`
  padding: 24px 16px;
`;

const ResultLine = styled(Body1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Reason = styled(Body2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const ResultAction = styled.View`
  height: 40px;
  margin: 0 12px;
`;
