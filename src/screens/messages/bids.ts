import type { ChatBid } from '@/api/rest/chat';

export type Side = ChatBid['owner'];

/** Whether the user is the seller or the buyer. */
export const sideOf = (bid: Partial<ChatBid>, userId: string | undefined): Side =>
  userId && userId === bid.ad_owner_id ? 'SELLER' : 'BUYER';

export const otherSide = (side: Side): Side => (side === 'SELLER' ? 'BUYER' : 'SELLER');

/** For the side that has made or answered the offer, and for the other side. */
const titles: Record<string, [own: string, other: string]> = {
  'STARTED_BID BUYER': ['YOU_SUGGESTED_BUY', 'SUGGESTED_SELL'],
  'STARTED_BID SELLER': ['YOU_SUGGESTED_SELL', 'SUGGESTED_BUY'],
  'ACCEPTED_BID SELLER': ['YOU_ACCEPTED_TO_SELL', 'SELLER_ACCEPTED_TO_SELL'],
  'ACCEPTED_BID BUYER': ['YOU_ACCEPTED_TO_BUY', 'BUYER_ACCEPTED_TO_BUY'],
  'REFUSED_BID BUYER': ['YOUR_REFUSED_BUY', 'REFUSED_BUY'],
  'REFUSED_BID SELLER': ['YOUR_REFUSED_SELL', 'REFUSED_SELL'],
};

/** The text key that describes an offer's state to the user. */
export const composeBidTitle = (bid: ChatBid | null | undefined, userId: string | undefined) => {
  const { status = '', owner = '' } = bid ?? {};
  const [own, other] = titles[`${status} ${owner}`] ?? [status, status];
  return sideOf(bid ?? {}, userId) === owner ? own : other;
};
