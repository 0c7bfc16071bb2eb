import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { ChatMessage } from '@/api/rest/chat';
import { announce } from '@/platform/announce';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useMessageText } from '../useMessageText';

type Props = {
  /** Undefined until the first page is loaded. */
  messages?: readonly ChatMessage[];
  /** Whether the newest message is loaded. If not, scrolling loads messages that aren't new. */
  hasNewest: boolean;
  isInFront: boolean;
};

/** The answer to an offer changes the message that contains the offer. */
const wasAnswered = (message: ChatMessage, previousMessages: readonly ChatMessage[]) => {
  const previous = message.bid && previousMessages.find(({ id }) => id === message.id);
  return !!previous && previous.bid?.status !== message.bid?.status;
};

/**
 * Announces to screen readers what the contact writes, that the user's message has arrived, and how an offer was
 * answered. Otherwise the user wouldn't notice, since the focus is usually in the text field.
 */
export function useMessageAnnouncements({ messages, hasNewest, isInFront }: Props) {
  const { t } = useTranslation();
  const textOf = useMessageText();
  const previous = useRef<{ messages: readonly ChatMessage[]; hasNewest: boolean }>(undefined);

  const announceChanges = useEffectEvent((current: readonly ChatMessage[]) => {
    const before = previous.current;
    previous.current = { messages: current, hasNewest };
    if (!before?.hasNewest || !isInFront) return;
    const lastId = before.messages.at(-1)?.id ?? 0;
    const newMessages = current.filter(({ id }) => id > lastId);
    const received = newMessages.filter(({ direction }) => direction !== 'outgoing');
    const texts = current.filter((message) => wasAnswered(message, before.messages)).map(textOf);
    if (received[0]) texts.push(`${received[0].contactLogin}: ${received.map(textOf).join('\n')}`);
    if (newMessages.length > received.length) texts.push(t('message_sent'));
    if (texts.length) announce(texts.join('\n'));
  });

  useEffect(() => {
    if (messages) announceChanges(messages);
  }, [messages]);
}
