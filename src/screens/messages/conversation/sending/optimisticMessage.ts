import type { ChatMessage } from '@/api/rest/chat';

export type Contact = { contactUserId: string; contactLogin: string };

/** How a text looks in the conversation while it is on its way. */
export const optimisticMessage = (text: string, { contactUserId, contactLogin }: Contact): ChatMessage => {
  const now = Math.floor(Date.now() / 1000);
  return {
    // far above every real one: never ask for messages by it
    id: now,
    channelId: 'mockedChannelId',
    sendUserId: '',
    senderUserId: '',
    receiverUserId: contactUserId,
    text,
    contentType: 'text',
    sentAt: now,
    files: [],
    topic: null,
    direction: 'outgoing',
    isRead: true,
    isReadByContact: false,
    bid: null,
    call: null,
    contactLogin,
    suspectUrl: [],
    customLocalLoading: true,
  };
};
