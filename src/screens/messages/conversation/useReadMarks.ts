import { useApolloClient, useMutation } from '@apollo/client';
import { useEffect, useRef } from 'react';
import type { ChatMessage } from '@/api/rest/chat';
import { SET_MESSAGE_READED } from '@/api/rest/chatActions';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { refreshContacts } from '../refreshContacts';

type Props = {
  token: string;
  /** Nothing before the first page has come. */
  messages?: readonly ChatMessage[];
  /** Whether somebody has the last of them in front of them. */
  isSeen: boolean;
  /** What the opener knows of the message that it leads to: its id, and whether it has been read. */
  openedId?: number;
  isNotReaded?: boolean;
  /** The list of conversations leads to all that is new, other screens to what they are about. */
  isForNews: boolean;
};

const newestReceived = (messages: readonly ChatMessage[]) =>
  messages.findLast(({ direction }) => direction !== 'outgoing');

/** Tells the service what has been read: the last message at the opening, and then whatever comes in. */
export function useReadMarks({ token, messages, isSeen, openedId, isNotReaded, isForNews }: Props) {
  const client = useApolloClient();
  const [setRead] = useMutation(SET_MESSAGE_READED);
  const isOpened = useRef(false);
  /** Up to this message nobody has to say what is read. */
  const readId = useRef(0);

  const markRead = async (messageId: number) => {
    const before = readId.current;
    readId.current = messageId;
    try {
      await setRead({ variables: { messageId, input: { token } } });
    } catch {
      // the next change of the conversation brings another chance
      readId.current = before;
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
    if (!isOpened.current && !isForNews) readId.current = newest?.id ?? 0;
    isOpened.current = true;
    if (isSeen && newest && !newest.isRead && newest.id > readId.current) markNewest(newest.id);
  }, [messages, isSeen, isForNews]);
}
