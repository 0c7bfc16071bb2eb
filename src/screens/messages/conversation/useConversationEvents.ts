import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { isAuthorized, isEvent } from '../socket/frames';
import { useChatFrames } from '../socket/useChatFrames';
import { useTypingContact } from '../socket/useTypingContact';
import type { useConversation } from './useConversation';

const updateEvents = [
  'new_contact',
  'last_message_update',
  'contact_blocked',
  'contact_unblocked',
  'incoming_message',
  'unread_counter_update',
  'contact_last_seen_msg_id_update',
  'bid',
];

type Props = {
  token: string;
  contactUserId: string;
  opensAtFound: boolean;
  conversation: ReturnType<typeof useConversation>;
};

/** Loads what the chat service's events announce. Returns whether the contact is typing. */
export function useConversationEvents({ token, contactUserId, opensAtFound, conversation }: Props) {
  const { catchUp, loadNewer, isLoaded, isLoading } = conversation;
  const { typingId, showTyping } = useTypingContact();

  const hasBeenConnected = useRef(false);
  const needsNewer = useRef(false);
  const loadMissedMessages = () => {
    needsNewer.current = false;
    loadNewer().catch(catchUp);
  };
  const handleFirstPage = useEffectEvent(() => {
    if (needsNewer.current) loadMissedMessages();
  });
  useEffect(() => {
    if (isLoaded) handleFirstPage();
  }, [isLoaded]);

  const handleConnection = () => {
    const isFirst = !hasBeenConnected.current;
    hasBeenConnected.current = true;
    // newer messages would move the found one away before the user has seen it
    if (isFirst && opensAtFound) return;
    // the first page and the first connection arrive at about the same time, so only the latest messages can be
    // missing
    if (isFirst && isLoaded) loadMissedMessages();
    else if (isFirst && isLoading) needsNewer.current = true;
    else catchUp();
  };

  useChatFrames(token, (frame) => {
    if (isEvent(frame, 'typing_notification') && String(frame.data?.contact_user_id) === contactUserId)
      showTyping(contactUserId);
    if (isEvent(frame, ...updateEvents)) catchUp();
    if (isAuthorized(frame)) handleConnection();
  });

  return !!typingId;
}
