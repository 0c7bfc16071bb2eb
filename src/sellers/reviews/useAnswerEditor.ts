import type { ApolloError } from '@apollo/client';
import { useRef, useState } from 'react';
import { alertFailure, failureText } from '@/api/alertWhenOffline';
import type { Review } from './reviewModel';

type Send = (review: Review, text: string) => Promise<unknown>;

/** The one window in which answers are written. A text stays with its review until it is sent. */
export function useAnswerEditor(send: Send) {
  const [review, setReview] = useState<Review>();
  const [drafts, setDrafts] = useState<Record<string, string | undefined>>({});
  const [sending, setSending] = useState<string>();
  const [failure, setFailure] = useState('');
  // an answer can come when another window is open, or none
  const opened = useRef<string>(undefined);

  const show = (next?: Review) => {
    opened.current = next?.userId;
    setReview(next);
    setFailure('');
  };
  const keep = (authorId: string, text?: string) => setDrafts((held) => ({ ...held, [authorId]: text }));

  const text = (review && (drafts[review.userId] ?? review.response?.text)) ?? '';

  const submit = async () => {
    if (!review || sending) return;
    const { userId } = review;
    if (!text.trim()) {
      keep(userId, '');
      return;
    }
    setSending(userId);
    setFailure('');
    try {
      await send(review, text);
      keep(userId);
      if (opened.current === userId) show();
    } catch (error) {
      if (opened.current === userId) setFailure(failureText(error as ApolloError));
      else alertFailure(error as ApolloError);
    }
    setSending(undefined);
  };

  return {
    isOpen: !!review,
    text,
    setText: (next: string) => review && keep(review.userId, next),
    isSending: !!sending,
    failure,
    open: show,
    close: () => show(),
    submit,
  };
}

export type AnswerEditor = ReturnType<typeof useAnswerEditor>;
