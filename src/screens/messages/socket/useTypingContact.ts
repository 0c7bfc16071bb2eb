import { useCallback, useEffect, useRef, useState } from 'react';

const TYPING_TIME = 4500;

/** The contact who was last heard to be typing, for a few seconds. */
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
