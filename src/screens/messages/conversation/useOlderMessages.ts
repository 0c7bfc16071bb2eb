import { useEffect, useRef, useState } from 'react';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import type { useMessagePages } from './useMessagePages';

/** Leads back to the first message ever written. */
export function useOlderMessages(
  { messages, isLoaded, readHeld, askPage }: ReturnType<typeof useMessagePages>,
  opensAtFound: boolean,
) {
  const [older, setOlder] = useState<'idle' | 'loading' | 'failed'>('idle');
  const [firstMessageId, setFirstMessageId] = useState<number>();
  const wasEmpty = useRef(!opensAtFound);
  const oldestId = messages[0]?.id;

  useEffect(() => {
    if (!isLoaded) return;
    // nothing is older than a short page of the newest, or than what somebody has just begun to write
    if (oldestId && wasEmpty.current && messages.length < DEFAULT_PAGE_SIZE) setFirstMessageId(oldestId);
    wasEmpty.current = !oldestId;
  }, [isLoaded, oldestId, messages.length]);

  const loadOlder = async () => {
    const anchor = readHeld()[0]?.id;
    if (!isLoaded || older === 'loading' || !anchor || anchor === firstMessageId) return;
    setOlder('loading');
    try {
      const page = await askPage({ beforeMsgId: anchor });
      page.keep();
      if (page.isLast) setFirstMessageId(anchor);
      setOlder('idle');
    } catch {
      setOlder('failed');
    }
  };

  return { older, loadOlder, firstMessageId };
}
