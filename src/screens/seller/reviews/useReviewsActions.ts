import { useEffect, useRef, useState } from 'react';
import { askToSignIn, requireSignIn } from '@/account/requireSignIn';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { ReviewsListDocument } from '@/graphql/generated';
import { useOneRequest } from '@/hooks/useOneRequest';
import { useAuth } from '@/platform/account/auth';
import { perUser } from '@/platform/account/userScope';
import { openRoute } from '@/routes/openRoute';
import { DEFAULT_PER_PAGE, type Review, sortBy, topicOf } from '@/sellers/reviews/reviewModel';
import { useReviews } from '@/sellers/reviews/useReviews';

/** Milliseconds before the reason is shown, when the sign-in screen already covers the page. */
const NOTICE_DELAY = 500;

const nothingWritten = { grade: 0, reviewText: '', editMode: false };

/** Unsent reviews by seller. They outlast the form. */
const drafts = perUser(() => new Map<string, typeof nothingWritten>());

type Props = { userId: string; writer?: string };

/** The form for a review about one seller, and the reasons why the user can't write one. */
export function useReviewsActions({ userId, writer = '' }: Props) {
  const { currentUser } = useAuth();
  const topic = topicOf(userId);
  const reviews = useReviews({
    reviewsVariables: { ...topic, sortBy, pagination: { skip: 0, limit: DEFAULT_PER_PAGE } },
  });
  const { mutate: upsertReview } = api.reviews.UpsertReview();

  const kept = drafts(writer);
  const [form, setForm] = useState(kept.get(userId) ?? nothingWritten);
  useEffect(() => {
    if (form.grade || form.reviewText) kept.set(userId, form);
    else kept.delete(userId);
  }, [kept, userId, form]);
  const { run, isRunning, failure } = useOneRequest(userId);
  const [isResultShown, setIsResultShown] = useState(false);
  // hides the form until the reloaded data contains the new review: sending again would overwrite it
  const [isSent, setIsSent] = useState(false);
  const change = (part: Partial<typeof form>) => setForm((held) => ({ ...held, ...part }));

  const isMyProfile = userId === currentUser?.id;
  const editableReview = !!currentUser?.phones?.some(({ isVerified }) => isVerified);
  const { isRecipientDisabled, reviewsDeactivation, isMyAccountBlocked, isMyAccountPostingLimited } = reviews;
  const commentingIsDisabled =
    isRecipientDisabled || reviewsDeactivation || isMyAccountBlocked || isMyAccountPostingLimited;

  const noticeTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(noticeTimer.current), []);

  const handleNotEditableReview = () => {
    askToSignIn();
    clearTimeout(noticeTimer.current);
    if (!editableReview) noticeTimer.current = setTimeout(() => change({ editMode: true }), NOTICE_DELAY);
  };

  const send = async () => {
    const written = { rating: form.grade, text: form.reviewText };
    const request = async () => {
      const { data } = await upsertReview({
        variables: { input: { ...topic, ...written } },
        refetchQueries: [ReviewsListDocument],
      });
      return data?.upsertReview;
    };
    let reviewsNow: Awaited<ReturnType<typeof reviews.refetchReviews>>;
    const refresh = async () => {
      reviewsNow = await reviews.refetchReviews();
    };
    const isDone = () =>
      !!reviewsNow?.some(
        ({ userId: authorId, rating, text }) =>
          authorId === currentUser?.id && rating === written.rating && text === written.text,
      );
    const sent = await run(request, { check: { refresh, isDone } });
    if (!sent) return;
    setForm(nothingWritten);
    setIsSent(true);
    // the form may be unmounted by now
    kept.delete(userId);
    setIsResultShown(true);
  };
  // not after `run`: an ignored second press, or a sign-out, also returns nothing
  useEffect(() => {
    if (failure) setIsResultShown(true);
  }, [failure]);

  const addReview = () => {
    if (isRunning) return;
    if (form.reviewText.trim()) send();
    else change({ reviewText: '' });
    addAnalyticsEvent(AnalyticsEventsEnum.REVIEW_SENT, {
      rating: String(form.grade),
    });
  };

  return {
    ...reviews,
    ...form,
    isMyProfile,
    isLogined: !!currentUser,
    editableReview,
    commentingIsDisabled,
    userCanReview:
      !isMyProfile && !commentingIsDisabled && (form.editMode || !(reviews.isRepliedByMe || isSent)),
    setGrade: (grade: number) => (editableReview ? change({ grade }) : handleNotEditableReview()),
    setReviewText: (reviewText: string) => change({ reviewText }),
    editReview: ({ rating, text }: Review) =>
      setForm({ grade: rating ?? 0, reviewText: text ?? '', editMode: true }),
    cancelEditReview: () => setForm(nothingWritten),
    /** Call it after the review was deleted: a new one can be written. */
    beginAnew: () => {
      setForm(nothingWritten);
      setIsSent(false);
    },
    handleNotEditableReview,
    handleAddReview: () => requireSignIn(addReview),
    addReviewLoading: isRunning,
    signIn: askToSignIn,
    onPhoneConfirm: () => openRoute(ScreenNamesEnum.PHONE_CONFIRMATION, { step: 1 }),
    /** Opens the user's own profile, where they can allow reviews again. */
    navigateToOwnProfile: () =>
      openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: currentUser?.login ?? '', screen: 'reviews' }),
    failure,
    isResultShown,
    /** After a failure the form keeps its text. */
    closeResult: () => setIsResultShown(false),
  };
}

export type ReviewsActions = ReturnType<typeof useReviewsActions>;
