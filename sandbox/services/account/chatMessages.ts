/*
 * Turns stored chat messages into what one of their two parties gets. Nearly everything here
 * depends on the side from which a message is seen, so callers pass the account id and contactOf
 * finds the other party. messagesOf picks the visible messages, messageFor shapes one for a reply,
 * and isBlocked answers for one direction of a block. Nothing here changes the state.
 */
import { escapeHtml } from '../../server/page.ts';
import type { ChatMessage } from '../../store/accountTypes.ts';
import type { State } from '../../store/types.ts';

/**
 * The host must be one of these two or a subdomain, followed by a slash or the end. A longer host
 * that merely starts with one, or a host with a port, counts as suspect.
 */
const trusted = /^https?:\/\/([\w-]+\.)*(tavlo\.example|exemplu\.md)(\/|$)/;
const links = /https?:\/\/[^\s<>"]+/g;

export const contactOf = (accountId: string, { senderId, receiverId }: ChatMessage) =>
  senderId === accountId ? receiverId : senderId;

/**
 * Sorting gives both directions the same id: endings b2c3 and 09ff yield 09ff-b2c3 whoever writes.
 */
export const channelOf = ({ senderId, receiverId }: Pick<ChatMessage, 'senderId' | 'receiverId'>) =>
  [senderId, receiverId]
    .map((id) => id.slice(-4))
    .sort()
    .join('-');

export const avatarAddress = (origin: string, avatar: string | null | undefined) =>
  avatar ? `${origin}/media/grelda/avatars/200x200/${avatar}` : null;

/** A message as its sender or its receiver gets it. */
export const messageFor = (accountId: string, message: ChatMessage, { accounts }: State, origin: string) => {
  // The stored read flag belongs to the receiver, so the sender's own copy counts as read and
  // shows the flag as is_read_by_contact instead.
  const outgoing = message.senderId === accountId;
  return {
    msg_id: message.id,
    channel_id: channelOf(message),
    send_user_id: message.senderId,
    sender_user_id: message.senderId,
    sender_login: accounts[message.senderId]?.login,
    receiver_user_id: message.receiverId,
    receiver_login: accounts[message.receiverId]?.login,
    contact_login: accounts[contactOf(accountId, message)]?.login,
    text: escapeHtml(message.text),
    content_type: message.type,
    sent_at: message.sent,
    files: message.file
      ? [
          {
            url: `${origin}/media/chat/full/${message.file}`,
            thumbnail_url: `${origin}/media/chat/thumbnail/${message.file}`,
          },
        ]
      : [],
    topic: message.topic && { ...message.topic, title: escapeHtml(message.topic.title) },
    direction: outgoing ? 'outgoing' : 'incoming',
    is_read: outgoing || message.read,
    is_read_by_contact: !outgoing || message.read,
    bid: message.bid,
    call: message.call && { call_status: message.call.status, call_duration: message.call.duration },
    suspect_url: (message.text.match(links) ?? []).map((url) => ({ suspect: !trusted.test(url), url })),
  };
};

/** All messages that the user sees, oldest first, or only those with one contact. */
export const messagesOf = ({ chat }: State, accountId: string, contactId?: string) =>
  chat.messages.filter((message) => {
    // Must come first, because contactOf takes any account that isn't the sender for the receiver.
    if (message.senderId !== accountId && message.receiverId !== accountId) return false;
    // A removed conversation is stored as a message id per user and contact. With 40 stored,
    // message 40 stays hidden and 41 shows, while the contact still sees both.
    const contact = contactOf(accountId, message);
    return (
      (!contactId || contact === contactId) && message.id > (chat.removed[`${accountId}:${contact}`] ?? 0)
    );
  });

/**
 * Tells whether accountId has blocked userId; swap the two ids to ask about the reverse.
 */
export const isBlocked = ({ chat }: State, accountId: string, userId: string) =>
  chat.blocked.some((entry) => entry.accountId === accountId && entry.userId === userId);
