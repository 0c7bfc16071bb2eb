import { useRef } from 'react';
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
  const { catchUp, loadNewer, isLoaded } = conversation;
  const { typingId, showTyping } = useTypingContact();

  const hasBeenConnected = useRef(false);
  const askForMissed = () => {
    const isFirst = !hasBeenConnected.current;
    hasBeenConnected.current = true;
    // newer messages would push a found one away before its reader has seen it
    if (isFirst && opensAtFound) return;
    // the first connection comes right after the first page: what is on that can hardly have changed
    if (isFirst && isLoaded) loadNewer().catch(catchUp);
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
