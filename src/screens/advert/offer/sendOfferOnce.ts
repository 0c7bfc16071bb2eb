import { ApolloError } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { outcomeOf } from '@/api/outcomeOf';
import { tryRead } from '@/api/runChecked';
import { sameUserCheck } from '@/platform/account/session';

type Offer = {
  /** Identifies the user, the advert and the price. */
  key: string;
  send: () => Promise<unknown>;
  /** Whether the conversation with the seller has the offer. It can't be older than `sentAfter`. */
  find: (sentAfter: number) => Promise<boolean>;
};

/** Failed offers that may have arrived, with the time of their first attempt. Kept when the page is closed. */
const unconfirmed = new Map<string, number>();

/**
 * Sends an offer. After a failure it asks the chat service whether the offer has arrived, and rejects if it hasn't or
 * if the service can't tell. In that case the next attempt asks again before it sends.
 */
export async function sendOfferOnce({ key, send, find }: Offer) {
  const isSameUser = sameUserCheck();
  const firstSentAt = unconfirmed.get(key) ?? Date.now();
  const hasArrived = async () => {
    const isThere = await tryRead(() => find(firstSentAt));
    if (isThere === undefined) throw new ApolloError({ errorMessage: 'offer_in_doubt' });
    if (isThere) unconfirmed.delete(key);
    return isThere;
  };

  if (unconfirmed.has(key) && (await hasArrived())) return true;
  try {
    if (!(await send())) throw emptyAnswerError();
    unconfirmed.delete(key);
    return true;
  } catch (error) {
    if (outcomeOf(error) === 'refused') throw error;
    unconfirmed.set(key, firstSentAt);
    if (isSameUser() && (await hasArrived())) return true;
    throw error;
  }
}
