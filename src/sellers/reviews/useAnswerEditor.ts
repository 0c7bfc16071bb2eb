import type { ApolloError } from '@apollo/client';
import { useRef, useState } from 'react';
import { alertFailure, failureText } from '@/api/alertWhenOffline';
import type { Review } from './reviewModel';

type Send = (review: Review, text: string) => Promise<unknown>;

/** The one window in which answers are written. A text stays with its review until it is sent. */
export function useAnswerEditor(send: Send) {
  // both stay while the window fades away
  const [review, setReview] = useState<Review>();
  const [text, setText] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [sending, setSending] = useState<string>();
  const [failure, setFailure] = useState('');
  const drafts = useRef(new Map<string, string>()).current;
  // an answer can come when another window is open, or none
  const opened = useRef<string>(undefined);

  const open = (next: Review) => {
    opened.current = next.userId;
    setReview(next);
    setText(drafts.get(next.userId) ?? next.response?.text ?? '');
    setFailure('');
    setIsOpen(true);
  };

  const close = () => {
    opened.current = undefined;
    setIsOpen(false);
  };

  const change = (next: string) => {
    if (review) drafts.set(review.userId, next);
    setText(next);
  };

  const submit = async () => {
    if (!review || sending) return;
    const { userId } = review;
    if (!text.trim()) {
      change('');
      return;
    }
    setSending(userId);
    setFailure('');
    try {
      await send(review, text);
      drafts.delete(userId);
      if (opened.current === userId) close();
    } catch (error) {
      if (opened.current === userId) setFailure(failureText(error as ApolloError));
      else alertFailure(error as ApolloError);
    }
    setSending(undefined);
  };

  return { isOpen, text, setText: change, isSending: !!sending, failure, open, close, submit };
}

export type AnswerEditor = ReturnType<typeof useAnswerEditor>;
