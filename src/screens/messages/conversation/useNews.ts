import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { isAbout, isAuthorized } from '../socket/frames';
import { useChatFrames } from '../socket/useChatFrames';
import { useTypingContact } from '../socket/useTypingContact';
import type { useConversation } from './useConversation';

const changes = [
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

/** Follows what the chat service tells of a conversation; gives whether the contact is typing. */
export function useNews({ token, contactUserId, opensAtFound, conversation }: Props) {
  const { catchUp, loadNewer, isLoaded, isLoading } = conversation;
  const { typingId, showTyping } = useTypingContact();

  const hasBeenConnected = useRef(false);
  const missesNewer = useRef(false);
  const askForNewer = () => {
    missesNewer.current = false;
    loadNewer().catch(catchUp);
  };
  const onFirstPage = useEffectEvent(() => {
    if (missesNewer.current) askForNewer();
  });
  useEffect(() => {
    if (isLoaded) onFirstPage();
  }, [isLoaded]);

  const askForMissed = () => {
    const isFirst = !hasBeenConnected.current;
    hasBeenConnected.current = true;
    // newer messages would push a found one away before its reader has seen it
    if (isFirst && opensAtFound) return;
    // the first connection comes at about the same time as the first page: only newer messages can be missing on it
    if (isFirst && isLoaded) askForNewer();
    else if (isFirst && isLoading) missesNewer.current = true;
    else catchUp();
  };

  useChatFrames(token, (frame) => {
    if (isAbout(frame, 'typing_notification') && String(frame.data?.contact_user_id) === contactUserId)
      showTyping(contactUserId);
    if (isAbout(frame, ...changes)) catchUp();
    if (isAuthorized(frame)) askForMissed();
  });

  return !!typingId;
}
