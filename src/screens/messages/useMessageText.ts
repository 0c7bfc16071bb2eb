/*
 * Picks a message's text by its content type: plain text for texts, a title with price and
 * currency for bids, and fixed translated labels for the rest.
 */
import { useTranslation } from 'react-i18next';
import type { ChatBid, ChatMessage } from '@/api/rest/chat';
import { textOf } from '@/i18n/textOf';
import { useAuth } from '@/platform/account/auth';
import { composeBidTitle } from './bids';
import { plainText } from './plainText';

type Said = Partial<Pick<ChatMessage, 'contentType' | 'text' | 'bid'>>;

/** Returns a function that describes a message in one line of text. */
export function useMessageText() {
  const { t } = useTranslation();
  const userId = useAuth().currentUser?.id;

  const offerText = (bid: ChatBid | null | undefined) =>
    bid
      ? `${textOf(t, composeBidTitle(bid, userId))} ${t('buy_for')}  ${bid.price} ${bid.currency}`
      : t('price_offer');

  return ({ contentType, text, bid }: Said) => {
    switch (contentType) {
      case 'text':
        return plainText(text);
      case 'call':
        return t('videocall');
      case 'bid':
        return offerText(bid);
      default:
        // Also the result when `contentType` is missing, since all fields of `Said` are optional.
        return t('photo');
    }
  };
}
