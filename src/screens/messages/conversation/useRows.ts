// biome-ignore lint/style/noRestrictedImports: these variables belong to the mounted conversation
import { makeVar, useReactiveVar } from '@apollo/client';
import { useMemo, useRef, useState } from 'react';
import type { ChatMessage } from '@/api/rest/chat';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { type ConversationRow, toRows } from './rows';
import { isTextOf } from './sending/draft';

type Props = {
  messages: readonly ChatMessage[];
  isLoaded: boolean;
  readCached: () => readonly ChatMessage[];
};

type Unsent = {
  message: ChatMessage;
  /** The id of the last message before it. */
  afterId: number;
};

/** The socket may deliver a sent message before its request is answered. */
const isIncluded = (messages: readonly ChatMessage[], { message, afterId }: Unsent) =>
  messages.some(
    (loaded) =>
      loaded.id > afterId && loaded.direction === 'outgoing' && isTextOf(loaded, message.text ?? ''),
  );

/** The rows of the loaded messages, and of sent ones that aren't among them yet. */
export function useRows({ messages, isLoaded, readCached }: Props) {
  // reactive variables change in the same render as the cached messages, so a text is never shown twice
  const [unsentVar] = useState(() => makeVar<Unsent | undefined>(undefined));
  const [sentEarlyVar] = useState(() => makeVar<readonly ChatMessage[]>([]));
  const unsent = useReactiveVar(unsentVar);
  const sentEarly = useReactiveVar(sentEarlyVar);
  const previousRows = useRef<ConversationRow[]>([]);
  // until the first page is loaded, an old message may have the same text
  const lastCachedId = () => (isLoaded ? (readCached().at(-1)?.id ?? 0) : Number.POSITIVE_INFINITY);

  const rows = useMemo(() => {
    const newestId = messages.at(-1)?.id ?? 0;
    const isPending = unsent && !isIncluded(messages, unsent);
    const ownMessages = [
      ...sentEarly.filter(({ id }) => id > newestId),
      ...(isPending ? [unsent.message] : []),
    ];
    previousRows.current = toRows([...messages, ...ownMessages], previousRows.current);
    return previousRows.current;
  }, [messages, sentEarly, unsent]);

  return {
    rows,
    /**
     * Shows a text as pending, or removes it. It is replaced by the loaded message that has the same text and comes
     * after `afterId`.
     */
    setUnsent: useEffectEvent((message?: ChatMessage, afterId: number = lastCachedId()) => {
      unsentVar(message && { message, afterId });
    }),
    /** The first page may lack messages that were sent before it was loaded. */
    noteSent: useEffectEvent((message: ChatMessage) => {
      if (!isLoaded) sentEarlyVar([...sentEarlyVar(), message]);
    }),
  };
}
