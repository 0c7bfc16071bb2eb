/*
 * Holds what a list of reviews lets its user do: react, edit, answer and delete. The actions for
 * the items either pass a call on or open one of two windows, whose state lives here and in
 * useAnswerEditor; answers and deletions are sent only from there. After a success the cached
 * review or topic is changed in place, while a failed deletion or reaction reloads the list.
 */
import type { ApolloCache } from '@apollo/client';
import { useMemo, useRef, useState } from 'react';
import { reviewId } from '@/api/client/cachePolicies';
import { alertFailure } from '@/api/failures';
import { api } from '@/graphql/api';
import { ReviewResponseFragmentDoc, ReviewsTopicDocument } from '@/graphql/generated';
import { useOneRequest } from '@/hooks/useOneRequest';
import { announceDone } from '@/i18n/announceDone';
import { useAuth } from '@/platform/account/auth';
import type { ReviewActions } from './ReviewItem';
import { type Review, type ReviewedUser, topicOf } from './reviewModel';
import { useAnswerEditor } from './useAnswerEditor';
import { useReaction } from './useReaction';

/** The form in which the user's own review is edited. */
export type ReviewForm = { edit: (review: Review) => void; reset: () => void };

type Options = {
  /** The reviewed seller; by default the signed-in user. */
  user?: ReviewedUser;
  /** Reloads the reviews. */
  refetch: () => void;
  /** Without it, reviews can't be edited. */
  form?: ReviewForm;
};

/** What the user is asked to confirm: deleting their answer to `answeredId`'s review, or else their own review. */
type Deletion = { isOpen: boolean; answeredId?: string };

/**
 * Whole seconds, as the dates of an answer are stored: 1700000000999 milliseconds become
 * 1700000000.
 */
const now = () => Math.floor(Date.now() / 1000);

export function useReviewActions({ user, refetch, form }: Options) {
  const { currentUser } = useAuth();
  const { mutate: deleteReview } = api.reviews.DeleteReview();
  const { mutate: upsertResponse } = api.reviews.UpsertResponse();
  const { mutate: deleteResponse } = api.reviews.DeleteResponse();
  // the question stays while its window fades out
  const [deletion, setDeletion] = useState<Deletion>({ isOpen: false });
  const { run } = useOneRequest(deletion.answeredId);

  // The requests and the cache ids are both built from this id. If they differed, a change would
  // succeed on the server but miss the review on the screen.
  const topicId = user?.id ?? currentUser?.id ?? '';
  const topic = topicOf(topicId);
  const react = useReaction(topicId, user, refetch);

  // the server's answer lacks the author and the creation date
  const keepResponse = (cache: ApolloCache<unknown>, authorId: string, text?: string, createdAt = now()) =>
    cache.writeFragment({
      id: reviewId(authorId, topicId),
      fragment: ReviewResponseFragmentDoc,
      data: {
        response:
          text === undefined
            ? null
            : {
                __typename: 'Reviews_Response',
                text,
                login: currentUser?.login,
                userId: currentUser?.userId,
                createdAt,
                updatedAt: now(),
              },
      },
    });

  const editor = useAnswerEditor(async ({ userId, response }, text) => {
    const { data } = await upsertResponse({
      variables: { input: { ...topic, reviewUserId: userId, text } },
      update: (cache, answer) => {
        // An edited answer keeps its first date: "1700000000" becomes the number 1700000000. A
        // missing, zero or unreadable date becomes undefined, so that the default now() applies.
        if (answer.data?.upsertResponse)
          keepResponse(cache, userId, text, Number(response?.createdAt) || undefined);
      },
    });
    return data?.upsertResponse;
  });

  const removeReview = async () => {
    const { data } = await deleteReview({
      variables: { input: topic },
      update: (cache, answer) => {
        if (!answer.data?.deleteReview) return;
        // Lists may still refer to the evicted review; Apollo leaves such references out when it
        // reads them, unless a field policy says otherwise. The gc call then drops objects that
        // nothing reaches any more.
        cache.evict({ id: reviewId(currentUser?.id, topicId) });
        cache.gc();
        // The topic refers to the user's own review separately. With null there, useReviews
        // reports isRepliedByMe as false and a new review can be written. A topic that isn't
        // cached is left alone.
        cache.updateQuery({ query: ReviewsTopicDocument, variables: { input: topic } }, (held) =>
          held?.reviewsTopic ? { reviewsTopic: { ...held.reviewsTopic, currentUserReview: null } } : held,
        );
      },
    });
    // The form is reset only after a confirmed deletion, so a failure doesn't cost the user their
    // text.
    if (data?.deleteReview) form?.reset();
    return data?.deleteReview;
  };

  const removeAnswer = async (answeredId: string) => {
    const { data } = await deleteResponse({
      variables: { input: { ...topic, reviewUserId: answeredId } },
      update: (cache, answer) => {
        // Called without a text, keepResponse stores null: the review stays in the list and loses
        // only its answer.
        if (answer.data?.deleteResponse) keepResponse(cache, answeredId);
      },
    });
    return data?.deleteResponse;
  };

  // answeredId has to stay. Without it the question would turn from the answer to the review while
  // the window is still visible.
  const cancelDeletion = () => setDeletion((current) => ({ ...current, isOpen: false }));

  const confirmDeletion = async () => {
    // A second press while the window fades out finds it closed and sends nothing.
    if (!deletion.isOpen) return;
    cancelDeletion();
    const { answeredId } = deletion;
    const outcome = await run<unknown>(() => (answeredId ? removeAnswer(answeredId) : removeReview()), {
      showFailure: (error) => {
        alertFailure(error);
        // it may have been deleted although the answer was lost
        refetch();
      },
    });
    if (outcome) announceDone('deleted');
  };

  // Renewed at each render. The memoized actions below would otherwise keep calling the functions
  // of the first render, with its user and form.
  const latest = useRef({ react, edit: form?.edit, answer: editor.open });
  latest.current = { react, edit: form?.edit, answer: editor.open };

  // memoized, so that typing doesn't render all reviews again
  const actions = useMemo<ReviewActions>(
    () => ({
      react: (...args) => latest.current.react(...args),
      edit: (review) => latest.current.edit?.(review),
      // Replaces the whole state, so that an answeredId left from an earlier question can't turn
      // this into the deletion of an answer.
      remove: () => setDeletion({ isOpen: true }),
      answer: (review) => latest.current.answer(review),
      removeAnswer: ({ userId }) => setDeletion({ isOpen: true, answeredId: userId }),
    }),
    [],
  );

  return {
    actions,
    editor,
    deletion,
    confirmDeletion,
    cancelDeletion,
    currentUserId: currentUser?.userId ?? '',
    isOwnTopic: !!currentUser && topicId === currentUser.userId,
  };
}
