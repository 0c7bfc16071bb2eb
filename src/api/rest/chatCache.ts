import { type ApolloCache, gql, type StoreObject, type TypedDocumentNode } from '@apollo/client';
import {
  type ChatBid,
  type ChatContact,
  type ChatMessage,
  GET_BLOCKED_USERS,
  GET_USER_MESSAGE,
  GET_USER_MESSAGE_LIST,
  type RebidMessage,
  type SentMessage,
  type StartBidMessage,
} from './chat';

// The app's own changes of cached conversations and contacts. What isn't cached stays so.

type Cache = ApolloCache<unknown>;

// a required variable that isn't part of the cache keys
const token = '';

const changeContacts = (
  cache: Cache,
  change: (contacts: ChatContact[], isComplete: boolean) => ChatContact[],
) =>
  cache.updateQuery({ query: GET_USER_MESSAGE_LIST, variables: { token } }, (data) => {
    const list = data?.userMessageList;
    if (!list?.contacts) return undefined;
    const changed = change(list.contacts, !!list.endReached);
    return changed === list.contacts ? undefined : { userMessageList: { ...list, contacts: changed } };
  });

/** Converts the answer to a sent message into a message of the conversation, whose fields have other names. */
const storedMessage = (answer: SentMessage | RebidMessage, contactUserId: string): ChatMessage => ({
  id: answer.id,
  channelId: answer.channelId,
  sendUserId: '',
  receiverUserId: contactUserId,
  senderUserId: answer.senderUserId,
  text: answer.text,
  contentType: answer.contentType,
  sentAt: answer.sentAt,
  files: answer.files,
  topic: answer.topic,
  direction: 'outgoing',
  isRead: answer.isRead,
  isReadByContact: false,
  bid: answer.bid,
  call: { callStatus: '', callDuration: 1 },
  contactLogin: answer.receiverLogin,
  suspectUrl: answer.suspectUrl,
  customLocalLoading: null,
});

// a conversation may have thousands of loaded messages: reading or writing all of their fields would block the app
const GET_HELD_IDS: TypedDocumentNode<
  { userMessage: { messages: { id: number }[] | null } | null },
  { contactUserId: string }
> = gql`
  query GetHeldMessageIds($contactUserId: String) {
    userMessage(contact_user_id: $contactUserId) {
      messages {
        id: msg_id
      }
    }
  }
`;

export const addSentMessage = (cache: Cache, contactUserId: string, answer: SentMessage | RebidMessage) => {
  const sent = storedMessage(answer, contactUserId);
  const held = cache.readQuery({ query: GET_HELD_IDS, variables: { contactUserId } })?.userMessage?.messages;
  // a refresh may have loaded the message before the answer to its request came
  if (held && !held.some(({ id }) => id === sent.id)) {
    const afterMsgId = held.findLast(({ id }) => id < sent.id)?.id;
    const variables = { token, contactUserId, afterMsgId };
    cache.writeQuery({ query: GET_USER_MESSAGE, variables, data: { userMessage: { messages: [sent] } } });
  }
  return sent;
};

type BidAnswer = Pick<ChatBid, 'status' | 'owner'>;

/** Marks an offer as accepted or refused, in its conversation and where it is the contact's last message. */
export const answerOffer = (
  cache: Cache,
  contactUserId: string,
  { id: messageId, sentAt }: Pick<ChatMessage, 'id' | 'sentAt'>,
  answer: BidAnswer,
) => {
  const answered = <Message extends { bid: ChatBid | null }>(message: Message): Message =>
    message.bid ? { ...message, bid: { ...message.bid, ...answer } } : message;

  // stored messages have the service's field names
  cache.modify<{ userMessage: { messages: (StoreObject & { bid: ChatBid | null })[] } }>({
    fields: {
      userMessage: (held) =>
        'messages' in held
          ? {
              ...held,
              messages: held.messages.map((message) =>
                message.msg_id === messageId ? answered(message) : message,
              ),
            }
          : held,
    },
  });
  changeContacts(cache, (contacts) =>
    contacts.map((contact) => {
      const { lastMessage } = contact;
      const isOffer = contact.contactUserId === contactUserId && lastMessage?.sentAt === sentAt;
      return isOffer ? { ...contact, lastMessage: answered(lastMessage) } : contact;
    }),
  );
};

export type ContactDetails = Pick<ChatContact, 'avatar' | 'contactLogin' | 'contactUserId'>;
export type KnownMessage = ChatMessage | SentMessage | StartBidMessage;

/**
 * Moves a contact with a newer message to the top of the list. A contact who isn't loaded yet is added only if the
 * message is newer than the last loaded contact's, or all are loaded. Otherwise the next page, which is requested by
 * the number of loaded rows, would skip a contact.
 */
export const moveContactToTop = (cache: Cache, message: KnownMessage, details: ContactDetails) =>
  changeContacts(cache, (contacts, isComplete) => {
    const held = contacts.find(({ contactUserId }) => contactUserId === details.contactUserId);
    const rival = held ?? (isComplete ? undefined : contacts.at(-1));
    if ((rival?.lastMessage?.sentAt ?? -1) >= message.sentAt) return contacts;

    const { bid, contentType, direction, isRead, isReadByContact, sentAt, text, channelId } = message;
    const moved: ChatContact = {
      id: null,
      channelId,
      isOnline: false,
      isBlocked: false,
      ...details,
      lastMessage: { bid, contentType, direction, isRead, isReadByContact, sentAt, text, updatedId: null },
    };
    return [moved, ...contacts.filter((contact) => contact !== held)];
  });

export const removeContact = (cache: Cache, contactUserId: string) =>
  changeContacts(cache, (contacts) => contacts.filter((contact) => contact.contactUserId !== contactUserId));

/**
 * Removes an unblocked contact from the list of blocked users. A blocked one is added only when the service is asked
 * again.
 */
export function setContactBlocked(cache: Cache, contactUserId: string, isBlocked: boolean) {
  changeContacts(cache, (contacts) =>
    contacts.map((contact) =>
      contact.contactUserId === contactUserId ? { ...contact, isBlocked } : contact,
    ),
  );
  if (isBlocked) return;
  cache.updateQuery({ query: GET_BLOCKED_USERS, variables: { token } }, (data) => {
    const blacklist = data?.getBlockedUsers?.blacklist?.filter(({ userId }) => userId !== contactUserId);
    return blacklist && { getBlockedUsers: { ...data!.getBlockedUsers, blacklist } };
  });
}
