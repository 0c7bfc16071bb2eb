import { useCallback, useEffect, useRef, useState } from 'react';

const TYPING_TIME = 4500;

/** The contact who is typing. Reset a few seconds after the last event. */
export function useTypingContact() {
  const [typingId, setTypingId] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const showTyping = useCallback((contactUserId: unknown) => {
    clearTimeout(timer.current);
    setTypingId(String(contactUserId ?? ''));
    timer.current = setTimeout(() => setTypingId(''), TYPING_TIME);
  }, []);

  return { typingId, showTyping };
}
