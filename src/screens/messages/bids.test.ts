/*
 * Checks the title keys of an offer as each side reads them, for offers made by either side.
 */
import type { ChatBid } from '@/api/rest/chat';
import { composeBidTitle } from './bids';

/**
 * The advert's owner is fixed as 'seller', so that user id reads as the seller and any other as
 * the buyer.
 */
const offer = (status: string, owner: string) => ({ status, owner, ad_owner_id: 'seller' }) as ChatBid;

// SOLD has no entry among the titles, so both sides get the status itself.
test.each([
  ['STARTED_BID', 'BUYER', 'SUGGESTED_SELL', 'YOU_SUGGESTED_BUY'],
  ['STARTED_BID', 'SELLER', 'YOU_SUGGESTED_SELL', 'SUGGESTED_BUY'],
  ['ACCEPTED_BID', 'SELLER', 'YOU_ACCEPTED_TO_SELL', 'SELLER_ACCEPTED_TO_SELL'],
  ['ACCEPTED_BID', 'BUYER', 'BUYER_ACCEPTED_TO_BUY', 'YOU_ACCEPTED_TO_BUY'],
  ['REFUSED_BID', 'BUYER', 'REFUSED_BUY', 'YOUR_REFUSED_BUY'],
  ['REFUSED_BID', 'SELLER', 'YOUR_REFUSED_SELL', 'REFUSED_SELL'],
  ['SOLD', 'SELLER', 'SOLD', 'SOLD'],
])('%s by the %s reads %s to the seller and %s to the buyer', (status, owner, toSeller, toBuyer) => {
  expect(composeBidTitle(offer(status, owner), 'seller')).toBe(toSeller);
  expect(composeBidTitle(offer(status, owner), 'buyer')).toBe(toBuyer);
});

// Without an offer the status defaults to an empty string, which is then returned as the title.
test('a missing offer has no title', () => {
  expect(composeBidTitle(null, undefined)).toBe('');
});
