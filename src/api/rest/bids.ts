/*
 * Starts, accepts, refuses and repeats a price offer in the chat. Each step is a REST mutation
 * that posts its input as a form, so the input types use the server's spelling. Starting needs the
 * details of the advert, while the later steps point to the bid and to a message by their ids.
 * Starting and repeating return a message with the chat's shared selection, whereas accepting and
 * refusing return one of unknown shape.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { ANSWERED_MESSAGE_SELECTION, type ChatBid, type RebidMessage, type StartBidMessage } from './chat';

/**
 * Has no message_id, unlike the answers below. The status and owner are literal types, so only a
 * buyer's started bid can be sent.
 */
type StartBidInput = {
  token: string;
  receiver_user_id: string;
  ad_owner_id: string;
  bid_id: string;
  bid_title: string;
  root_category_id: string;
  subcategory_id: string;
  bid_status: 'STARTED_BID';
  bid_owner: 'BUYER';
  /**
   * Text, not a number, so a numeric price has to be converted first.
   */
  bid_price: string;
  bid_currency: ChatBid['currency'];
  bid_url: string;
};

/**
 * Accepting and refusing take exactly the same input, and only the path tells them apart. Passing
 * it to the wrong mutation would compile.
 */
export type AnswerBidInput = {
  token: string;
  receiver_user_id: string;
  root_category_id: string;
  subcategory_id: string;
  bid_id: string;
  message_id: number;
};

/**
 * An answer with a new price added, so what is built for accepting can be extended for this.
 */
type RebidInput = AnswerBidInput & { bid_price: string; bid_currency: ChatBid['currency'] };

export const START_CHAT_BID: TypedDocumentNode<
  { startBid: { message: StartBidMessage | null } },
  { input: StartBidInput }
> = gql`
  mutation StartChatBid($input: Input!) {
    startBid(input: $input)
      @rest(
        endpoint: "chat"
        type: "StartBid"
        path: "/start_bid"
        method: "POST"
        bodySerializer: "formSimpleSerializer"
      ) {
      message {
        msgId: msg_id
        ${ANSWERED_MESSAGE_SELECTION}
      }
    }
  }
`;

/**
 * The message is selected whole and typed unknown, so a caller can't read its fields without a
 * check.
 */
export const ACCEPT_BID: TypedDocumentNode<{ acceptBid: { message: unknown } }, { input: AnswerBidInput }> =
  gql`
    mutation AcceptBid($input: Input!) {
      acceptBid(input: $input)
        @rest(
          endpoint: "chat"
          type: "AcceptBid"
          path: "/accept_bid"
          method: "POST"
          bodySerializer: "formSimpleSerializer"
        ) {
        message
      }
    }
  `;

export const REFUSE_BID: TypedDocumentNode<{ refuseBid: { message: unknown } }, { input: AnswerBidInput }> =
  gql`
    mutation RefuseBid($input: Input!) {
      refuseBid(input: $input)
        @rest(
          endpoint: "chat"
          type: "RefuseBid"
          path: "/refuse_bid"
          method: "POST"
          bodySerializer: "formSimpleSerializer"
        ) {
        message
      }
    }
  `;

/**
 * Selects msg_id twice, so a message 7 has both id 7 and msgId 7. Starting a bid gives msgId here
 * but adds no id of its own.
 */
export const REBID_BID: TypedDocumentNode<
  { rebidBid: { message: RebidMessage | null } },
  { input: RebidInput }
> = gql`
  mutation RebidBid($input: Input!) {
    rebidBid(input: $input)
      @rest(
        endpoint: "chat"
        type: "RebidBid"
        path: "/rebid"
        method: "POST"
        bodySerializer: "formSimpleSerializer"
      ) {
      message {
        id: msg_id
        msgId: msg_id
        contactLogin: receiver_login
        sendUserId: sender_user_id
        ${ANSWERED_MESSAGE_SELECTION}
        customLocalLoading
      }
    }
  }
`;
