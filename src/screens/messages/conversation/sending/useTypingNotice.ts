import { useMutation } from '@apollo/client';
import { useRef } from 'react';
import { SEND_TYPING_NOTIFICATION } from '@/api/rest/chatActions';

const PAUSE = 5000;

/** Lets the contact know that somebody is typing, not at every letter. */
export function useTypingNotice(contactUserId: string) {
  const [send] = useMutation(SEND_TYPING_NOTIFICATION);
  const lastSent = useRef(0);

  return () => {
    if (Date.now() - lastSent.current < PAUSE) return;
    lastSent.current = Date.now();
    send({ variables: { contactUserId, input: contactUserId } }).catch(() => {});
  };
}
