import { makeVar, useReactiveVar } from '@apollo/client';
import { useMemo, useRef, useState } from 'react';
import type { ChatMessage } from '@/api/rest/chat';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { type ConversationRow, toRows } from './rows';

type Props = { messages: readonly ChatMessage[]; isLoaded: boolean };

/** The held messages as they are drawn, with those of the user's own that are not among them yet. */
export function useRows({ messages, isLoaded }: Props) {
  // variables of the client's kind change together with the stored messages: a text is never seen twice
  const [unsentVar] = useState(() => makeVar<ChatMessage | undefined>(undefined));
  const [earlyVar] = useState(() => makeVar<readonly ChatMessage[]>([]));
  const unsent = useReactiveVar(unsentVar);
  const early = useReactiveVar(earlyVar);
  const drawn = useRef<ConversationRow[]>([]);

  const rows = useMemo(() => {
    const newestId = messages.at(-1)?.id ?? 0;
    const own = [...early.filter(({ id }) => id > newestId), ...(unsent ? [unsent] : [])];
    drawn.current = toRows([...messages, ...own], drawn.current);
    return drawn.current;
  }, [messages, early, unsent]);

  return {
    rows,
    setUnsent: unsentVar,
    /** What was sent before the first page came may be missing in it. */
    noteSent: useEffectEvent((message: ChatMessage) => {
      if (!isLoaded) earlyVar([...earlyVar(), message]);
    }),
  };
}
