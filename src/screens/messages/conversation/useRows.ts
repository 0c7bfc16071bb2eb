// biome-ignore lint/style/noRestrictedImports: these variables go with their conversation, which closes
import { makeVar, useReactiveVar } from '@apollo/client';
import { useMemo, useRef, useState } from 'react';
import type { ChatMessage } from '@/api/rest/chat';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { type ConversationRow, toRows } from './rows';
import { isTextOf } from './sending/draft';

type Props = { messages: readonly ChatMessage[]; isLoaded: boolean; readHeld: () => readonly ChatMessage[] };

type Unsent = {
  message: ChatMessage;
  /** The last message before it. */
  afterId: number;
};

/** News may bring a message before the answer to it comes. */
const isAmong = (messages: readonly ChatMessage[], { message, afterId }: Unsent) =>
  messages.some(
    (held) => held.id > afterId && held.direction === 'outgoing' && isTextOf(held, message.text ?? ''),
  );

/** The held messages as they are drawn, with those of the user's own that are not among them yet. */
export function useRows({ messages, isLoaded, readHeld }: Props) {
  // variables of the client's kind change together with the stored messages: a text is never seen twice
  const [unsentVar] = useState(() => makeVar<Unsent | undefined>(undefined));
  const [earlyVar] = useState(() => makeVar<readonly ChatMessage[]>([]));
  const unsent = useReactiveVar(unsentVar);
  const early = useReactiveVar(earlyVar);
  const drawn = useRef<ConversationRow[]>([]);
  // until the first page is there, it may hold the same text from long ago
  const lastHeldId = () => (isLoaded ? (readHeld().at(-1)?.id ?? 0) : Number.POSITIVE_INFINITY);

  const rows = useMemo(() => {
    const newestId = messages.at(-1)?.id ?? 0;
    const isOnItsWay = unsent && !isAmong(messages, unsent);
    const own = [...early.filter(({ id }) => id > newestId), ...(isOnItsWay ? [unsent.message] : [])];
    drawn.current = toRows([...messages, ...own], drawn.current);
    return drawn.current;
  }, [messages, early, unsent]);

  return {
    rows,
    /** Shows a text as on its way, or takes it away again. It is among the messages once these hold it after `afterId`. */
    setUnsent: useEffectEvent((message?: ChatMessage, afterId: number = lastHeldId()) => {
      unsentVar(message && { message, afterId });
    }),
    /** What was sent before the first page came may be missing in it. */
    noteSent: useEffectEvent((message: ChatMessage) => {
      if (!isLoaded) earlyVar([...earlyVar(), message]);
    }),
  };
}
