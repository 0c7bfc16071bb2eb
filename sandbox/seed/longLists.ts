/*
 * Replaces the dealer's lists in a finished state with long ones, about 1000 entries each where
 * the seed has enough material. Existing adverts, transactions and notifications serve as
 * templates that repeat by index, while dates step back from now. The given state is not changed:
 * a new one is returned that shares its untouched parts.
 */
import { day, hour } from '../store/clock.ts';
import type { Seconds, State } from '../store/types.ts';
import { accountId } from './accounts.ts';

const LENGTH = 1000;
const CONTACTS = 400;

const times = <Item>(count: number, create: (i: number) => Item) =>
  Array.from({ length: count }, (_, i) => create(i));

/** For benchmarks: fills all lists of the dealer "motors". */
export function lengthenLists(state: State, now: Seconds): State {
  // The state must already hold accounts 1 and 3, the dealer's wallet and at least one public
  // advert of the dealer.
  const dealer = state.accounts[accountId(3)]!;
  // Expired adverts count too, since they keep AD_STATE_PUBLIC and differ only in their dates.
  const adverts = Object.values(state.adverts).filter((advert) => advert.state === 'AD_STATE_PUBLIC');
  const own = adverts.filter(({ ownerId }) => ownerId === dealer.id);
  const others = adverts.filter(({ ownerId }) => ownerId !== dealer.id).slice(0, LENGTH);
  const { transactions, balance } = state.wallets[dealer.id]!;
  // Shallow copies of account 1; just id and login are their own.
  const customers = times(CONTACTS, (i) => ({
    ...state.accounts[accountId(1)]!,
    id: accountId(5000 + i),
    login: `client${i}`,
  }));

  // Lists run newest first, but chat messages run oldest first: the first is 400 days old, the
  // last one day.
  return {
    ...state,
    accounts: {
      ...state.accounts,
      ...Object.fromEntries(customers.map((customer) => [customer.id, customer])),
    },
    wallets: {
      ...state.wallets,
      [dealer.id]: {
        balance,
        transactions: times(LENGTH, (i) => ({
          ...transactions[i % transactions.length]!,
          id: `long${i}`,
          date: now - i * 3 * hour,
        })),
      },
    },
    favourites: others.map(({ id }, i) => {
      const date = now - i * hour;
      return { accountId: dealer.id, advertId: id, note: '', date, updated: date };
    }),
    viewedAdverts: others.map(({ id }, i) => ({ viewer: dealer.id, advertId: id, date: now - i * hour })),
    searchQueries: times(LENGTH, (i) => ({
      accountId: dealer.id,
      query: `tractor ${i}`,
      date: now - i * hour,
    })),
    events: times(LENGTH, (i) => ({
      accountId: dealer.id,
      advertId: own[i % own.length]!.id,
      type: 'EVENT_TYPE_AD_REPUBLISH',
      date: now - i * hour,
      ip: '93.116.12.40',
    })),
    notifications: times(LENGTH, (i) => ({
      ...state.notifications[i % state.notifications.length]!,
      accountId: dealer.id,
      date: now - i * hour,
      unread: i < 5,
    })),
    chat: {
      ...state.chat,
      messages: customers.map(({ id }, i) => ({
        id: i + 1,
        senderId: id,
        receiverId: dealer.id,
        type: 'text',
        text: 'Bună ziua! Mașina mai este disponibilă?',
        file: null,
        call: null,
        bid: null,
        topic: null,
        sent: now - (CONTACTS - i) * day,
        read: i % 3 > 0,
      })),
    },
  };
}
