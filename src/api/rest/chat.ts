/*
 * Describes conversations on the `chat` endpoint and loads them: contacts with their last message,
 * the messages of one talk, search hits, the unread counter and blocked users. MessageParts holds
 * what a loaded message and the answer to a sent one have in common. Every query here passes the
 * user's `token` and puts its arguments into the query string under the argument names, which is
 * why some arguments are in snake_case while their variables aren't.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

/**
 * The queries select `bid` without subfields, so the service's JSON arrives whole and its keys
 * can't be renamed by aliases. That is why some names here are in snake_case.
 */
export type ChatBid = {
  /** The advert that the offer is about. */
  id: string;
  /**
   * Changes together with `owner`: when the seller accepts a buyer's offer, answerOffer turns
   * STARTED_BID and BUYER into ACCEPTED_BID and SELLER, and keeps the price and the other fields.
   */
  status: 'STARTED_BID' | 'ACCEPTED_BID' | 'REFUSED_BID';
  /** The side that made the offer, or that answered it. */
  owner: 'SELLER' | 'BUYER';
  title: string;
  price: number | string;
  currency: 'eur' | 'usd' | 'mdl';
  active: boolean;
  root_category_id: string;
  subcategory_id: string;
  ad_owner_id: string;
};

type ChatFile = { url: string; thumbnail_url: string };
export type ChatTopic = { id: string; title: string };
type SuspectUrl = { suspect: boolean; url: string };
type ChatContentType = 'text' | 'image' | 'call' | 'bid';

type MessageParts = {
  channelId: string;
  receiverUserId: string;
  senderUserId: string;
  text: string | null;
  contentType: ChatContentType;
  /**
   * Decides which message is newer when moveContactToTop orders the contacts. answerOffer also
   * uses it to recognise an offer as a contact's last message.
   */
  sentAt: number;
  files: ChatFile[] | null;
  topic: ChatTopic | null;
  /** "outgoing" when the user sent it; anything else means received. */
  direction: string;
  isRead: boolean;
  isReadByContact: boolean;
  bid: ChatBid | null;
  suspectUrl: SuspectUrl[] | null;
};

export type ChatMessage = MessageParts & {
  /**
   * Comes from `msg_id`. The cache code relies on its order: addSentMessage places a message after
   * the last held one with a lower id.
   */
  id: number;
  sendUserId: string | null;
  call: { callStatus: string | null; callDuration: number | null } | null;
  contactLogin: string | null;
  /** Set on the local copy of a message that is being sent. */
  customLocalLoading: boolean | null;
};

/**
 * `call` keeps the service's key names here, because ANSWERED_MESSAGE_SELECTION takes it whole.
 * GET_USER_MESSAGE selects its subfields with aliases, hence `callStatus` in ChatMessage. The two
 * forms can't be exchanged.
 */
type AnsweredMessage = MessageParts & {
  receiverLogin: string;
  senderLogin: string;
  call: { call_status: string; call_duration: number } | null;
};

/** The fields of the answer to every sent message. */
export const ANSWERED_MESSAGE_SELECTION = `
  channelId: channel_id
  isRead: is_read
  isReadByContact: is_read_by_contact
  receiverLogin: receiver_login
  receiverUserId: receiver_user_id
  senderLogin: sender_login
  senderUserId: sender_user_id
  suspectUrl: suspect_url
  sentAt: sent_at
  contentType: content_type
  call
  bid
  files
  direction
  text
  topic
`;

export type SentMessage = AnsweredMessage & { id: number; customLocalLoading: boolean | null };
/**
 * Has `msgId` but no `id`, so addSentMessage, which places messages by `id`, doesn't accept it.
 * moveContactToTop does, as it goes by `sentAt`.
 */
export type StartBidMessage = AnsweredMessage & { msgId: number };
export type RebidMessage = SentMessage & { msgId: number; contactLogin: string; sendUserId: string };

export type ChatContact = {
  /**
   * Null in a row that moveContactToTop built from a message. Identify contacts by `contactUserId`
   * instead.
   */
  id: string | null;
  channelId: string;
  isOnline: boolean;
  isBlocked: boolean;
  contactLogin: string;
  avatar: string | null;
  contactUserId: string;
  lastMessage: {
    text: string | null;
    contentType: ChatContentType;
    isRead: boolean;
    isReadByContact: boolean;
    direction: string;
    sentAt: number;
    /**
     * The `msg_id` of the last message, or null when the app itself put that message into the row.
     */
    updatedId: number | null;
    bid: ChatBid | null;
  } | null;
};

export type ChatSearchHit = {
  avatar: string | null;
  channelId: string;
  contactLogin: string;
  contactUserId: string;
  contentType: ChatContentType;
  text: string | null;
  isRead: boolean;
  sentAt: number;
  direction: string;
  isReadByContact: boolean;
  msgId: number;
  receiverLogin: string;
  receiverUserId: string;
  senderLogin: string;
  senderUserId: string;
};

export type BlockedUser = { avatar: string | null; login: string; userId: string };

/**
 * The cache works out `endReached` from the page size: in chatCache.test.ts three contacts written
 * with a limit of 3 are read back with false, and with a limit of 20 with true.
 */
export type UserMessageList = { contacts: ChatContact[] | null; endReached: boolean | null };

// `endReached` and `customLocalLoading` exist on the phone only. Don't mark them with `@client`: the library would
// remove them before the REST link fills them with null, and the cache would then treat each stored conversation as
// incomplete.

export const GET_USER_MESSAGE_LIST: TypedDocumentNode<
  /** Null when the service had no answer. */
  { userMessageList: UserMessageList | null },
  { token: string; skip?: number; limit?: number }
> = gql`
  query GetUserMessageList($skip: Int = 0, $limit: Int = 20, $token: String!) {
    userMessageList(skip: $skip, limit: $limit, token: $token)
      @rest(endpoint: "chat", type: "UserMessageList", path: "/contacts?{args}") {
      contacts {
        id
        channelId: channel_id
        isOnline: is_online
        isBlocked: is_blocked
        contactLogin: contact_login
        avatar
        contactUserId: contact_user_id
        lastMessage: last_message {
          text
          contentType: content_type
          isRead: is_read
          isReadByContact: is_read_by_contact
          direction
          sentAt: sent_at
          updatedId: msg_id
          bid
        }
      }
      endReached
    }
  }
`;

/**
 * GET_HELD_IDS in chatCache.ts reads the same cached field by `contact_user_id` alone. If the
 * field or that argument is renamed here, rename it there too, or sent messages will no longer
 * find their conversation.
 */
export const GET_USER_MESSAGE: TypedDocumentNode<
  { userMessage: { messages: ChatMessage[] | null } },
  {
    token: string;
    contactUserId: string;
    limit?: number;
    aroundMsgId?: number | null;
    beforeMsgId?: number | null;
    /**
     * Also tells the cache where a message belongs. With messages 1 and 3 held, addSentMessage
     * writes message 4 under an `afterMsgId` of 3, without a request.
     */
    afterMsgId?: number | null;
    lang?: string;
  }
> = gql`
  query UserMessage(
    $contactUserId: String
    $limit: Int = 20
    $aroundMsgId: Int
    $beforeMsgId: Int
    $afterMsgId: Int
    $token: String!
    $lang: String
  ) {
    userMessage(
      contact_user_id: $contactUserId
      limit: $limit
      around_msg_id: $aroundMsgId
      before_msg_id: $beforeMsgId
      after_msg_id: $afterMsgId
      token: $token
      lang: $lang
    ) @rest(endpoint: "chat", type: "UserMessage", path: "/messages?{args}") {
      messages {
        id: msg_id
        channelId: channel_id
        sendUserId: send_user_id
        receiverUserId: receiver_user_id
        senderUserId: sender_user_id
        text
        contentType: content_type
        sentAt: sent_at
        files
        topic
        direction
        isRead: is_read
        isReadByContact: is_read_by_contact
        bid
        call {
          callStatus: call_status
          callDuration: call_duration
        }
        contactLogin: contact_login
        suspectUrl: suspect_url {
          suspect
          url
        }
        customLocalLoading
      }
    }
  }
`;

export const GET_SEARCH_MESSAGES: TypedDocumentNode<
  { searchMessagesList: { messages: ChatSearchHit[] | null } },
  { token: string; query: string; limit?: number }
> = gql`
  query GetSearchMessages($token: String!, $query: String!, $limit: Int = 20) {
    searchMessagesList(token: $token, query: $query, limit: $limit)
      @rest(endpoint: "chat", type: "Chat", path: "/messages/search?{args}") {
      messages {
        avatar
        channelId: channel_id
        contactLogin: contact_login
        contactUserId: contact_user_id
        contentType: content_type
        text
        isRead: is_read
        sentAt: sent_at
        direction
        isReadByContact: is_read_by_contact
        msgId: msg_id
        receiverLogin: receiver_login
        receiverUserId: receiver_user_id
        senderLogin: sender_login
        senderUserId: sender_user_id
      }
    }
  }
`;

/**
 * Marking a message as read returns just `success`, so that answer doesn't change this cached
 * number.
 */
export const GET_UNREAD_MESSAGES_COUNT: TypedDocumentNode<
  { unreadMessagesCount: { unreadCounter: number | null } },
  { token: string }
> = gql`
  query GetUnreadMessagesCount($token: String!) {
    unreadMessagesCount(token: $token)
      @rest(endpoint: "chat", type: "UnreadMessagesCount", path: "/unread_counter?{args}") {
      unreadCounter: unread_counter
    }
  }
`;

/**
 * Pages with `skip` and `take`, unlike the contacts, which use `skip` and `limit`. Unblocking a
 * user takes the row out of this cached list by `userId`.
 */
export const GET_BLOCKED_USERS: TypedDocumentNode<
  { getBlockedUsers: { blacklist: BlockedUser[] | null } },
  { token: string; skip?: number; take?: number }
> = gql`
  query GetBlockedUsers($token: String!, $skip: Int = 0, $take: Int = 20) {
    getBlockedUsers(token: $token, skip: $skip, take: $take)
      @rest(endpoint: "chat", type: "BlockedUsers", path: "/blacklist?{args}") {
      blacklist {
        avatar
        login
        userId: user_id
      }
    }
  }
`;
