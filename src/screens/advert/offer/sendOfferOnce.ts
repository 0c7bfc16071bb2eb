import { ApolloError } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { findInTime, isRefusal } from '@/api/lostAnswers';

type Offer = {
  /** Who offers what for which advert. */
  key: string;
  send: () => Promise<unknown>;
  /** Whether it stands in the conversation with the seller. */
  find: () => Promise<boolean>;
};

/** Nobody knows whether these have arrived. They outlive their pages: whoever comes back would send them once more. */
const inDoubt = new Set<string>();

/**
 * Sends an offer, or finds that it has arrived before, though its answer got lost. Rejects when it hasn't arrived, and
 * when nobody can tell: then the next press looks before it sends.
 */
export async function sendOfferOnce({ key, send, find }: Offer) {
  const hasArrived = async () => {
    const isThere = await findInTime(find);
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
    if (isRefusal(error)) throw error;
    inDoubt.add(key);
    if (await hasArrived()) return true;
    throw error;
  }
}
