import { ApolloError } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { outcomeOf } from '@/api/outcomeOf';
import { tryRead } from '@/api/runChecked';
import { sameUserCheck } from '@/platform/account/session';

type Offer = {
  /** Who offers what for which advert. */
  key: string;
  send: () => Promise<unknown>;
  /** Whether the conversation with the seller holds the offer. It was sent after that moment. */
  find: (sentAfter: number) => Promise<boolean>;
};

/** Failed offers that may have arrived, with the time of the first attempt. They outlive their page. */
const unconfirmed = new Map<string, number>();

/**
 * Sends an offer. After a failure it asks the chat service whether the offer has arrived all the same, and rejects if not.
 * It also rejects when the service doesn't tell; the next attempt then asks again before it sends.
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
