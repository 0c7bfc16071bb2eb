import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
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

/** An offer is answered in the message that made it. */
const wasAnswered = (message: ChatMessage, before: readonly ChatMessage[]) => {
  const former = message.bid && before.find(({ id }) => id === message.id);
  return !!former && former.bid?.status !== message.bid?.status;
};

/**
 * Tells a screen reader what the contact writes meanwhile, that one's own message has arrived, and how an offer was
 * answered: its focus is mostly in the field.
 */
export function useReadAloud({ messages, isWhole, isInFront }: Props) {
  const { t } = useTranslation();
  const textOf = useMessageText();
  const known = useRef<{ held: readonly ChatMessage[]; isWhole: boolean }>(undefined);

  const tellNews = useEffectEvent((held: readonly ChatMessage[]) => {
    const before = known.current;
    known.current = { held, isWhole };
    if (!before?.isWhole || !isInFront) return;
    const lastId = before.held.at(-1)?.id ?? 0;
    const news = held.filter(({ id }) => id > lastId);
    const received = news.filter(({ direction }) => direction !== 'outgoing');
    const told = held.filter((message) => wasAnswered(message, before.held)).map(textOf);
    if (received[0]) told.push(`${received[0].contactLogin}: ${received.map(textOf).join('\n')}`);
    if (news.length > received.length) told.push(t('message_sent'));
    if (told.length) announce(told.join('\n'));
  });

  useEffect(() => {
    if (messages) tellNews(messages);
  }, [messages]);
}
