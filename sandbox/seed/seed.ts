/*
 * Assembles the whole starting state: accounts first, then adverts, then the activity, wallets and
 * account services that are built from them. A single start time is handed to every step that
 * needs one, so their dates agree.
 */
import { now } from '../store/clock.ts';
import type { State } from '../store/types.ts';
import { createAccountService } from './accountService.ts';
import { createAccounts, createBuyers } from './accounts.ts';
import { createActivity, createWallets } from './activity.ts';
import { createAdverts } from './adverts.ts';
import { lengthenLists } from './longLists.ts';
import { createRemoteState } from './remoteState.ts';

/** For benchmarks: also lengthens the lists of the dealer "motors". By default there are some 200 adverts. */
const wantedAdverts = Number(process.env.SANDBOX_ADVERTS) || undefined;

export function createSeed(adverts = wantedAdverts): State {
  const start = now();
  const accounts = createAccounts(start);
  const buyers = createBuyers(start);
  const allAccounts = [...accounts, ...buyers];
  // Buyers are not passed here, so they are no candidates for sellers, though they do get wallets.
  const created = createAdverts(accounts, start, adverts);

  const state: State = {
    accounts: Object.fromEntries(allAccounts.map((account) => [account.id, account])),
    sessions: {},
    registrations: {},
    devices: {},
    adverts: Object.fromEntries(created.map((advert) => [advert.id, advert])),
    ...createActivity(accounts, created, start),
    wallets: createWallets(allAccounts, start),
    ...createAccountService(accounts, buyers, created, start),
    complaints: [],
    viewedCategories: [],
    views: {},
    promotion: { tokens: {}, impressions: [], clicks: [] },
    sale: { factor: 1, offSale: [] },
    feeds: {},
    clusters: {},
    uploads: {},
    lastId: 90_900_000,
    ...createRemoteState(),
  };
  // Decided by the environment variable alone: an advert count passed as an argument does not
  // lengthen the lists.
  return wantedAdverts ? lengthenLists(state, start) : state;
}
