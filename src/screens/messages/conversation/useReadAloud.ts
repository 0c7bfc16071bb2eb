import { useEffect, useRef } from 'react';
import type { ChatMessage } from '@/api/rest/chat';
import { announce } from '@/platform/announce';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useMessageText } from '../useMessageText';

type Props = {
  /** Nothing before the first page has come. */
  messages?: readonly ChatMessage[];
  /** Whether they go on to the newest one: what a reader brings by scrolling isn't news. */
  isWhole: boolean;
  isInFront: boolean;
};

/** Tells a screen reader what the contact writes meanwhile: its focus is mostly in the field. */
export function useReadAloud({ messages, isWhole, isInFront }: Props) {
  const textOf = useMessageText();
  const known = useRef<{ lastId: number; isWhole: boolean }>(undefined);

  const tellNews = useEffectEvent((held: readonly ChatMessage[]) => {
    const before = known.current;
    known.current = { lastId: held.at(-1)?.id ?? 0, isWhole };
    if (!before?.isWhole || !isInFront) return;
    const news = held.filter(({ id, direction }) => id > before.lastId && direction !== 'outgoing');
    if (news[0]) announce(`${news[0].contactLogin}: ${news.map(textOf).join('\n')}`);
  });

  useEffect(() => {
    if (messages) tellNews(messages);
  }, [messages]);
}
