import { ApolloError } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { sendWaitingAnew } from '@/api/client/waitingQueries';
import { findInTime, isRefusal } from '@/api/lostAnswers';
import type { TextKey } from '@/i18n/textOf';

export type Payment<Answer> = {
  /** What is bought: "republication", "label". */
  service: string;
  adIds: string[];
  /** An answer without a result counts as lost. */
  send: () => Promise<Answer | null | undefined>;
  /**
   * Asks the servers anew which of the adverts have by now what `send` was to bring them. It may be asked long after
   * the press, so it compares with what was shown then.
   */
  findPaid: () => Promise<string[]>;
  /**
   * Of several adverts only these are paid: they leave the flow, and the rest waits for another press. Without it another
   * press sends all of them again, which only a setting can bear.
   */
  onPartlyPaid?: (adIds: string[]) => void;
  /** What the seller is told when it has worked, be it for a part of the adverts. */
  news?: TextKey;
};

type Attempt = Pick<Payment<unknown>, 'service' | 'adIds' | 'findPaid'> & {
  /** Which of its adverts it has paid, or nothing when its answer got lost. */
  end: Promise<string[] | undefined>;
};

/**
 * Payments on their way, and those of which nobody knows whether they have worked. They outlive their screens: whoever
 * leaves and comes back would pay once more.
 */
const attempts = new Set<Attempt>();

const findAttempts = ({ service, adIds }: Payment<unknown>) =>
  [...attempts].filter(
    (attempt) => attempt.service === service && attempt.adIds.some((id) => adIds.includes(id)),
  );

/** Which of these attempts' adverts are paid by now. */
async function settle(earlier: Attempt[]) {
  const paid = await Promise.all(
    earlier.map(async ({ end, findPaid }) => (await end) ?? (await findInTime(findPaid))),
  );
  if (paid.includes(undefined)) throw unanswered();
  for (const attempt of earlier) attempts.delete(attempt);
  return paid.flat();
}

async function takeMoney<Answer>(payment: Payment<Answer>): Promise<{ answer?: Answer }> {
  const { service, adIds, send, findPaid, onPartlyPaid, news } = payment;

  const isAllPaid = (paid: string[]) => {
    if (onPartlyPaid && paid.length > 0 && paid.length < adIds.length) {
      onPartlyPaid(paid);
      throw new ApolloError({ errorMessage: news });
    }
    return paid.length === adIds.length;
  };

  let isRepeated = false;
  // another screen may have begun to pay while this one was asking
  for (let earlier = findAttempts(payment); earlier.length > 0; earlier = findAttempts(payment)) {
    const settled = await settle(earlier);
    const paid = adIds.filter((id) => settled.includes(id));
    if (isAllPaid(paid)) return {};
    isRepeated = true;
  }

  const sending = send().then((answer) => {
    if (!answer) throw unanswered();
    return answer;
  });
  const end = sending.then(
    () => adIds,
    (error) => (isRefusal(error) ? [] : undefined),
  );
  const attempt = { service, adIds, findPaid, end };
  attempts.add(attempt);
  try {
    const answer = await sending;
    attempts.delete(attempt);
    return { answer };
  } catch (error) {
    const isRefused = isRefusal(error);
    // the one before may have been slow, not lost: then a service refuses what it has just sold
    const canBePaid = !isRefused || isRepeated;
    const isPaid = canBePaid && isAllPaid((await findInTime(findPaid)) ?? []);
    if (isRefused || isPaid) attempts.delete(attempt);
    if (isPaid) return {};
    throw error;
  }
}

/**
 * Takes the money once, whatever becomes of the answer. Comes to the answer, or to none when the money had left without
 * one, and rejects when not everything is paid. Unless the service refused, the next payment for one of these adverts
 * first asks what became of this one, and sends nothing before it knows.
 */
export async function payOnce<Answer>(payment: Payment<Answer>) {
  try {
    return await takeMoney(payment);
  } finally {
    // what is on its way knows the wallet and the adverts as they were before
    sendWaitingAnew();
  }
}
