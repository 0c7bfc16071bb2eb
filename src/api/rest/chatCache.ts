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

// What the app itself writes into the stored conversations and contacts. Where nothing is stored, nothing changes.

type Cache = ApolloCache<unknown>;

// the stored entries are the same whoever asks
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

/** An answer to a sent message as the conversation keeps it: the service words the two differently. */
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

// whoever has read far back holds thousands of messages: to read or write all of them stops the page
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
  // a reload may have brought the message before the answer to it came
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

  // stored messages carry the service's own names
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
 * Brings a contact to the top of the list with a newer message. One who isn't held yet comes in only where nobody is
 * missing before them: the next page, which counts the held rows, would leave somebody out.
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

/** The list of blocked people can only lose somebody here: whom it gains, only the service describes. */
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
