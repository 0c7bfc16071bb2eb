import { type ApolloError, useApolloClient } from '@apollo/client';
import { useContext, useRef, useState } from 'react';
import type { SuggestedPrice } from '@/adverts/offers/BidModal';
import { ACCEPT_BID, type AnswerBidInput, REBID_BID, REFUSE_BID } from '@/api/rest/bids';
import type { ChatBid, ChatMessage } from '@/api/rest/chat';
import { addSentMessage, answerOffer } from '@/api/rest/chatCache';
import { getErrorMessageUser } from '@/i18n/getErrorMessageUser';
import { useAuth } from '@/platform/account/auth';
import { sideOf } from '../../bids';
import { ConversationActionsContext } from '../ConversationActions';

type Props = { bid: ChatBid; message: ChatMessage };

export function useBidWrapper({ bid, message }: Props) {
  const { showError, goToEnd } = useContext(ConversationActionsContext);
  const client = useApolloClient();
  const { currentUser } = useAuth();
  const [isAsking, setIsAsking] = useState(false);
  const [pending, setPending] = useState<'accept' | 'refuse' | 'rebid'>();
  const isBusy = useRef(false);
  const side = sideOf(bid, currentUser?.id);
  const contactUserId = message.direction === 'outgoing' ? message.receiverUserId : message.senderUserId;
  const input: AnswerBidInput = {
    token: currentUser?.token ?? '',
    receiver_user_id: contactUserId,
    root_category_id: bid.root_category_id,
    subcategory_id: bid.subcategory_id,
    bid_id: bid.id,
    message_id: message.id,
  };

  /** One answer at a time: an offer can't be accepted and refused. */
  const answer = async (kind: typeof pending, send: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setPending(kind);
    try {
      await send();
    } catch (error) {
      showError(getErrorMessageUser((error as ApolloError).networkError));
    }
    isBusy.current = false;
    setPending(undefined);
  };

  const accept = () =>
    answer('accept', async () => {
      await client.mutate({ mutation: ACCEPT_BID, variables: { input } });
      answerOffer(client.cache, contactUserId, message, { status: 'ACCEPTED_BID', owner: side });
    });

  const refuse = () =>
    answer('refuse', async () => {
      await client.mutate({ mutation: REFUSE_BID, variables: { input } });
      answerOffer(client.cache, contactUserId, message, { status: 'REFUSED_BID', owner: side });
    });

  const suggest = ({ amount, currency }: SuggestedPrice) => {
    setIsAsking(false);
    return answer('rebid', async () => {
      const { data } = await client.mutate({
        mutation: REBID_BID,
        variables: { input: { ...input, bid_price: amount, bid_currency: currency } },
      });
      const offer = data?.rebidBid?.message;
      if (offer) addSentMessage(client.cache, contactUserId, offer);
      goToEnd();
    });
  };

  return { userId: currentUser?.id, side, accept, refuse, suggest, pending, isAsking, setIsAsking };
}
