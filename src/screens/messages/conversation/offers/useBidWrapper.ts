/*
 * Lets the user accept or refuse a price offer or suggest another price, and keeps the cached
 * conversation in step. All three answers go through sendOnce, which blocks a second answer to the
 * same message, sends the request and supplies a check on the server for when the response is
 * lost. The pending answer is shared through a reactive variable, so it outlives the component,
 * while the state of the modal does not.
 */
import { type ApolloCache, useApolloClient, useReactiveVar } from '@apollo/client';
import { useContext, useState } from 'react';
import type { SuggestedPrice } from '@/adverts/offers/useBidModalContent';
import { ACCEPT_BID, type AnswerBidInput, REBID_BID, REFUSE_BID } from '@/api/rest/bids';
import { type ChatBid, type ChatMessage, GET_USER_MESSAGE } from '@/api/rest/chat';
import { addSentMessage, answerOffer } from '@/api/rest/chatCache';
import { checkOnServer } from '@/api/runChecked';
import { readNewestMessages } from '@/chat/readNewestMessages';
import { useOneRequest } from '@/hooks/useOneRequest';
import { useAuth } from '@/platform/account/auth';
import { patch } from '@/state/change';
import { sessionVar } from '@/state/scopedVars';
import { sideOf } from '../../bids';
import { ConversationActionsContext } from '../ConversationActions';

/**
 * The status is what the offer has after the answer. It is both written to the cache and looked
 * for when checking whether a lost answer has arrived.
 */
const answers = {
  accept: { mutation: ACCEPT_BID, status: 'ACCEPTED_BID' },
  refuse: { mutation: REFUSE_BID, status: 'REFUSED_BID' },
} as const;

type AnswerResult = Partial<Record<'acceptBid' | 'refuseBid', { message: unknown } | null>> | null;
/**
 * The response has the field of whichever mutation was sent. A null field or a missing message
 * gives a falsy result, which doesn't count as a confirmation.
 */
const replyIn = (data?: AnswerResult) => (data?.acceptBid ?? data?.refuseBid)?.message;

type Answer = 'accept' | 'refuse' | 'rebid';

/** The pending answers by message id. Kept when the user closes and reopens the conversation. */
const pendingVar = sessionVar<Readonly<Record<number, Answer | undefined>>>({});

type Props = { bid: ChatBid; message: ChatMessage };

export function useBidWrapper({ bid, message }: Props) {
  const { showFailure, goToEnd, catchUp, readCached } = useContext(ConversationActionsContext);
  const client = useApolloClient();
  const { currentUser } = useAuth();
  const [isModalOpen, setIsModalOpen] = useState(false);
  const pending = useReactiveVar(pendingVar)[message.id];
  const { run } = useOneRequest();
  const side = sideOf(bid, currentUser?.id);
  // The contact is whoever is at the other end of the message, so the field to read depends on its
  // direction.
  const contactUserId = message.direction === 'outgoing' ? message.receiverUserId : message.senderUserId;
  // Shared by the three mutations; a new price only adds its amount and currency.
  const input: AnswerBidInput = {
    token: currentUser?.token ?? '',
    receiver_user_id: contactUserId,
    root_category_id: bid.root_category_id,
    subcategory_id: bid.subcategory_id,
    bid_id: bid.id,
    message_id: message.id,
  };

  /**
   * Sends one answer at a time, so that an offer can't be both accepted and refused. Resolves to whether it has
   * arrived. If the response is lost, asks the service, since the offer's message may not be among the cached ones.
   */
  const sendOnce = async (kind: Answer, send: () => Promise<unknown>, hasArrived: () => Promise<boolean>) => {
    // Reads the variable itself, not the value from the last render: two quick presses can come
    // before a re-render, and both would see nothing pending. Nothing is awaited between this line
    // and the next, so no other call can slip in.
    if (pendingVar()[message.id]) return false;
    patch(pendingVar, { [message.id]: kind });
    const outcome = await run(send, { check: checkOnServer(hasArrived, catchUp), showFailure });
    // Only this message's entry is cleared, so answers pending for other offers stay.
    patch(pendingVar, { [message.id]: undefined });
    return !!outcome;
  };

  const acceptOrRefuse = (kind: 'accept' | 'refuse') => () => {
    const { mutation, status } = answers[kind];
    // Also makes the user's side the owner of the offer, since the latest answer is now theirs.
    const show = (cache: ApolloCache<unknown>) =>
      answerOffer(cache, contactUserId, message, { status, owner: side });
    const send = async () => {
      const { data } = await client.mutate({
        mutation,
        variables: { input },
        update: (cache, result) => {
          // The cached offer changes only on a confirmed answer; an empty reply leaves its buttons
          // in place.
          if (replyIn(result.data)) show(cache);
        },
      });
      return replyIn(data);
    };
    // Asks for the messages around the offer rather than the newest ones, so it is found however
    // many have followed. The response bypasses the cache, and only the new status is then written
    // there.
    const isAnswered = async () => {
      const { data } = await client.query({
        query: GET_USER_MESSAGE,
        variables: { token: input.token, contactUserId, aroundMsgId: message.id },
        context: { needs: 'userMessage.messages' },
        fetchPolicy: 'no-cache',
      });
      const now = data.userMessage.messages?.find(({ id }) => id === message.id);
      // Only the status that this answer leads to counts. If the user accepted but the offer is
      // now REFUSED_BID, the acceptance has not arrived.
      if (now?.bid?.status !== status) return false;
      // The mutation's own cache update didn't run without a response, so the change is made here.
      show(client.cache);
      return true;
    };
    return sendOnce(kind, send, isAnswered);
  };

  const suggest = ({ amount, currency }: SuggestedPrice) => {
    setIsModalOpen(false);
    // Noted before sending, to tell the new offer from earlier ones. With no cached messages it is
    // 0, and the id then excludes no message with a positive id.
    const lastId = readCached().at(-1)?.id ?? 0;
    const send = async () => {
      const { data } = await client.mutate({
        mutation: REBID_BID,
        variables: { input: { ...input, bid_price: amount, bid_currency: currency } },
        update: (cache, sent) => {
          const offer = sent.data?.rebidBid?.message;
          if (offer) addSentMessage(cache, contactUserId, offer);
        },
      });
      goToEnd();
      return data?.rebidBid?.message;
    };
    const hasArrived = async () => {
      const conversation = { client, token: input.token, contactUserId };
      const messages = await readNewestMessages(conversation, ({ id }) => id <= lastId);
      // The service returns no request id to look for, so the offer is recognised by its content.
      // If the last id was 40, an equal price in message 40 is an old one, while the same price in
      // an outgoing message 41 is the one just sent. Number makes "100" and "100.00" equal.
      return messages.some(
        ({ id, direction, bid: now }) =>
          id > lastId &&
          direction === 'outgoing' &&
          now?.id === bid.id &&
          Number(now.price) === Number(amount) &&
          now.currency === currency,
      );
    };
    return sendOnce('rebid', send, hasArrived);
  };

  return {
    userId: currentUser?.id,
    side,
    accept: acceptOrRefuse('accept'),
    refuse: acceptOrRefuse('refuse'),
    suggest,
    pending,
    isModalOpen,
    setIsModalOpen,
  };
}
