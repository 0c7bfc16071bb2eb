import { useRef, useState } from 'react';
import { useOneRequest } from '@/hooks/useOneRequest';
import type { Review } from './reviewModel';

/** Resolves to the stored answer. */
type Send = (review: Review, text: string) => Promise<unknown>;

/** The state of the window in which answers to reviews are written. Each review keeps its draft until it is sent. */
export function useAnswerEditor(send: Send) {
  // both stay while the window fades out
  const [review, setReview] = useState<Review>();
  const [text, setText] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const { run, isRunning, failure } = useOneRequest(isOpen ? review?.userId : undefined);
  const drafts = useRef(new Map<string, string>()).current;

  const open = (next: Review) => {
    setReview(next);
    setText(drafts.get(next.userId) ?? next.response?.text ?? '');
    setIsOpen(true);
  };

  const close = () => setIsOpen(false);

  const change = (next: string) => {
    if (review) drafts.set(review.userId, next);
    setText(next);
  };

  const submit = async () => {
    if (!review) return;
    if (!text.trim()) {
      change('');
      return;
    }
    const sent = await run(() => send(review, text));
    if (!sent) return;
    drafts.delete(review.userId);
    if (!sent.isLate) close();
  };

  return { isOpen, text, setText: change, isSending: isRunning, failure, open, close, submit };
}

export type AnswerEditor = ReturnType<typeof useAnswerEditor>;
