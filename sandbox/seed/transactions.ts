/*
 * Invents a wallet's history backwards from its balance: payments come first, then top-ups large
 * enough to cover both them and the balance. Amounts are in cents, and payments are negative.
 */
import { day } from '../store/clock.ts';
import type { Account, Seconds, Transaction } from '../store/types.ts';
import { type ServiceName, services } from '../store/wallet.ts';
import { createRandom } from './random.ts';

/** Services that users pay for in turn, with prices in cents. */
const purchases: [ServiceName, number][] = [
  ['booster', 1275],
  ['packages', 4900],
  ['republish', 500],
  ['label', 600],
  ['autorepublish', 2850],
  ['frame', 500],
  ['animation', 700],
];

/** The number of payments by login; other users have one. */
const paymentCounts: Record<string, number> = { ana: 6, ion: 12, motors: 64 };

/** Payments and top-ups that add up to the wallet's balance. */
export function createTransactions({ login, id }: Account, balance: number, now: Seconds): Transaction[] {
  // Seeding with the balance makes the dates repeatable.
  const random = createRandom(balance);
  const spent = Array.from({ length: paymentCounts[login] ?? 1 }, (_, i): Omit<Transaction, 'id'> => {
    const [service, amount] = purchases[i % purchases.length]!;
    const date = now - Math.round((i * 0.8 + random.next() * 0.5) * day) - 3600;
    return { amount: -amount, title: services[service], service, date, advertId: null };
  });
  // Subtracting negative amounts adds them: a balance of 5000 and payments of 10,625 need top-ups
  // of 15,625.
  const total = spent.reduce((sum, { amount }) => sum - amount, balance);
  const topUps = Math.ceil(spent.length / 2);
  const received = Array.from({ length: topUps }, (_, i): Omit<Transaction, 'id'> => {
    const part = Math.floor(total / topUps / 100) * 100;
    // The last top-up takes the remainder: 15,625 in three parts gives 5200, 5200 and 5225.
    return {
      amount: i === topUps - 1 ? total - part * (topUps - 1) : part,
      title: services.topUp,
      service: 'topUp',
      date: now - Math.round((i * 1.6 + 1.2) * day),
      advertId: null,
    };
  });
  // Newest first, with ids counting down so that the oldest gets t1.
  return [...spent, ...received]
    .sort((a, b) => b.date - a.date)
    .map((transaction, i, { length }) => ({ ...transaction, id: `t${length - i}-${id.slice(-4)}` }));
}
