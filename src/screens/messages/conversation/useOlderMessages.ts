import { useEffect, useRef, useState } from 'react';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import type { useMessagePages } from './useMessagePages';

/** Loads older messages, up to the first one of the conversation. */
export function useOlderMessages(
  { messages, isLoaded, readCached, loadPage }: ReturnType<typeof useMessagePages>,
  opensAtFound: boolean,
) {
  const [older, setOlder] = useState<'idle' | 'loading' | 'failed'>('idle');
  const [firstMessageId, setFirstMessageId] = useState<number>();
  const wasEmpty = useRef(!opensAtFound);
  const oldestId = messages[0]?.id;

  useEffect(() => {
    if (!isLoaded) return;
    // no older messages exist if the newest page isn't full, or if the conversation was empty before
    if (oldestId && wasEmpty.current && messages.length < DEFAULT_PAGE_SIZE) setFirstMessageId(oldestId);
    wasEmpty.current = !oldestId;
  }, [isLoaded, oldestId, messages.length]);

  const loadOlder = async () => {
    const anchor = readCached()[0]?.id;
    if (!isLoaded || older === 'loading' || !anchor || anchor === firstMessageId) return;
    setOlder('loading');
    try {
      const page = await loadPage({ beforeMsgId: anchor });
      page.store();
      if (page.isLast) setFirstMessageId(anchor);
      setOlder('idle');
    } catch {
      setOlder('failed');
    }
  };

  return { older, loadOlder, firstMessageId };
}
