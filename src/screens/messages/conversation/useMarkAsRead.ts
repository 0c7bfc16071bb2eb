import { useApolloClient, useMutation } from '@apollo/client';
import { useEffect, useRef } from 'react';
import type { ChatMessage } from '@/api/rest/chat';
import { SET_MESSAGE_READED } from '@/api/rest/chatActions';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { refreshContacts } from '../refreshContacts';

type Props = {
  token: string;
  /** Undefined until the first page is loaded. */
  messages?: readonly ChatMessage[];
  /** Whether the user sees the last message. */
  isSeen: boolean;
  /** The message that the conversation was opened with, and whether it has been read. */
  openedId?: number;
  isNotReaded?: boolean;
  /** Opened from the list of conversations, to read new messages. Other screens open it for another reason. */
  isOpenedForNew: boolean;
};

const newestReceived = (messages: readonly ChatMessage[]) =>
  messages.findLast(({ direction }) => direction !== 'outgoing');

/** Marks messages as read: the last one when the conversation opens, then each new one. */
export function useMarkAsRead({ token, messages, isSeen, openedId, isNotReaded, isOpenedForNew }: Props) {
  const client = useApolloClient();
  const [setRead] = useMutation(SET_MESSAGE_READED);
  const isOpened = useRef(false);
  /** Messages up to this id need not be marked. */
  const readId = useRef(0);

  const markRead = async (messageId: number) => {
    const previousId = readId.current;
    readId.current = messageId;
    try {
      await setRead({ variables: { messageId, input: { token } } });
    } catch {
      // the next change of the conversation tries again
      readId.current = previousId;
      return;
    }
    refreshContacts(client).catch(() => {});
  };

  const markOpened = useEffectEvent(() => {
    if (openedId) markRead(openedId);
  });
  useEffect(() => {
    if (isNotReaded !== true) markOpened();
  }, [isNotReaded]);

  const markNewest = useEffectEvent(markRead);
  useEffect(() => {
    if (!messages) return;
    const newest = newestReceived(messages);
    if (!isOpened.current && !isOpenedForNew) readId.current = newest?.id ?? 0;
    isOpened.current = true;
    if (isSeen && newest && !newest.isRead && newest.id > readId.current) markNewest(newest.id);
  }, [messages, isSeen, isOpenedForNew]);
}
