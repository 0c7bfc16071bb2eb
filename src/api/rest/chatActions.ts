/*
 * Sends the user's chat actions to the service: messages, typing, reading, blocking and removing a
 * talk. Path placeholders are filled from the arguments, and `input`, where there is one, becomes
 * the request body. The answers don't contain the cached lists of contacts and messages, so those
 * are changed separately by the helpers in chatCache.ts.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { ANSWERED_MESSAGE_SELECTION, type SentMessage } from './chat';

/**
 * Sent as the request body. The mutation doesn't rename its keys, so they have to be the service's
 * own names.
 */
export type SendMessageInput = {
  token: string;
  receiver_user_id: string;
  text?: string;
  /** A picture's name on the media host. Such a message has no text. */
  file?: string;
  lang: string;
  topic_id?: string;
  topic_url?: string;
  topic_type?: 'ad';
  topic_title?: string;
};

/**
 * The shared selection has no message id, so it is added here as `id`, the name by which
 * addSentMessage finds the message's place.
 */
export const SEND_USER_MESSAGE: TypedDocumentNode<
  { sendUserMessage: { message: SentMessage | null } },
  { input: SendMessageInput }
> = gql`
  mutation SendUserMessage($input: Input!) {
    sendUserMessage(input: $input)
      @rest(
        endpoint: "chat"
        type: "Message"
        path: "/messages"
        method: "POST"
        bodySerializer: "formSimpleSerializer"
      ) {
      message {
        id: msg_id
        ${ANSWERED_MESSAGE_SELECTION}
        customLocalLoading
      }
    }
  }
`;

/**
 * The parameter must be the name of the mutation's root field: Success<'blockUserMessage'> is an
 * object with the key `blockUserMessage`, which holds `success`.
 */
type Success<Field extends string> = Record<Field, { success: boolean | null }>;

/**
 * The placeholder in the path has to use the argument's name, `contact_user_id`, and not the
 * variable's. `input` is a plain string here, not an object.
 */
export const SEND_TYPING_NOTIFICATION: TypedDocumentNode<
  Success<'sendTypingNotification'>,
  { contactUserId: string; input: string }
> = gql`
  mutation SendTypingNotification($contactUserId: String!, $input: String) {
    sendTypingNotification(contact_user_id: $contactUserId, input: $input)
      @rest(
        endpoint: "chat"
        type: "SendTypingNotification"
        path: "/contacts/{args.contact_user_id}/typing"
        method: "POST"
      ) {
      success
    }
  }
`;

export const SET_MESSAGE_READED: TypedDocumentNode<
  Success<'setMessageReaded'>,
  { messageId: number; input: { token: string } }
> = gql`
  mutation setMessageReaded($messageId: Int!, $input: Input!) {
    setMessageReaded(messageId: $messageId, input: $input)
      @rest(
        endpoint: "chat"
        type: "BlockUser"
        path: "/messages/{args.messageId}/read"
        method: "POST"
        bodySerializer: "formSimpleSerializer"
      ) {
      success
    }
  }
`;

export const BLOCK_USER_MESSAGE: TypedDocumentNode<
  Success<'blockUserMessage'>,
  { input: { user_id: string } }
> = gql`
  mutation BlockUserMessage($input: Input!) {
    blockUserMessage(input: $input)
      @rest(
        endpoint: "chat"
        type: "BlockUser"
        path: "/blacklist"
        method: "POST"
        bodySerializer: "formSimpleSerializer"
      ) {
      success
    }
  }
`;

/**
 * Names the user in the path, while blocking sends `user_id` in the body.
 */
export const UNBLOCK_USER_MESSAGE: TypedDocumentNode<
  Success<'unblockUserMessage'>,
  { contactUserId: string }
> = gql`
  mutation UnblockUserMessage($contactUserId: String!) {
    unblockUserMessage(contact_user_id: $contactUserId)
      @rest(
        endpoint: "chat"
        type: "UnblockUser"
        path: "/blacklist/{args.contact_user_id}"
        method: "DELETE"
      ) {
      success
    }
  }
`;

/**
 * The answer is found under `removeUserMessage`, not under the constant's name. The contact's row
 * stays in the cached list until removeContact takes it out.
 */
export const REMOVE_USER_CHAT: TypedDocumentNode<
  { removeUserMessage: { message: unknown } },
  { contactUserId: string }
> = gql`
  mutation removeUserMessage($contactUserId: String!) {
    removeUserMessage(contact_user_id: $contactUserId)
      @rest(
        endpoint: "chat"
        type: "Message"
        path: "/contacts/{args.contact_user_id}"
        method: "DELETE"
      ) {
      message
    }
  }
`;
