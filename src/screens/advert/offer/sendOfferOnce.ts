import { ApolloError } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { outcomeOf } from '@/api/outcomeOf';
import { tryRead } from '@/api/runChecked';
import { sameUserCheck } from '@/platform/account/session';

type Offer = {
  /** Who offers what for which advert. */
  key: string;
  send: () => Promise<unknown>;
  /** Whether it stands in the conversation with the seller, where it can't stand before that moment. */
  find: (sentAfter: number) => Promise<boolean>;
};

/**
 * Nobody knows whether these have arrived, which were first sent at that moment. They outlive their pages: whoever comes
 * back would send them once more.
 */
const inDoubt = new Map<string, number>();

/**
 * Sends an offer, or finds that it has arrived before, though its answer got lost. Rejects when it hasn't arrived, and
 * when nobody can tell: then the next press looks before it sends.
 */
export async function sendOfferOnce({ key, send, find }: Offer) {
  const isBuyerHere = sameUserCheck();
  const firstSentAt = inDoubt.get(key) ?? Date.now();
  const hasArrived = async () => {
    const isThere = await tryRead(() => find(firstSentAt));
    if (isThere === undefined) throw new ApolloError({ errorMessage: 'offer_in_doubt' });
    if (isThere) inDoubt.delete(key);
    return isThere;
  };

  if (inDoubt.has(key) && (await hasArrived())) return true;
  try {
    if (!(await send())) throw unanswered();
    inDoubt.delete(key);
    return true;
  } catch (error) {
    if (outcomeOf(error) === 'refused') throw error;
    inDoubt.set(key, firstSentAt);
    if (isBuyerHere() && (await hasArrived())) return true;
    throw error;
  }
}
