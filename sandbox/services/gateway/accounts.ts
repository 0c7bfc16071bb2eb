/*
 * Answers account queries of the gateway and changes the one profile setting that can be edited
 * here. Lookups by login scan the accounts, while lookups by id index them directly. Queries about
 * one's own profile go through signedIn, and the others take the account from the input. The last
 * resolvers derive fields from stored accounts and phones.
 */
import { page, searchAdverts } from '../../store/search.ts';
import type { Account, Phone } from '../../store/types.ts';
import { type Input, type Pagination, type Resolvers, refuse, signedIn } from './context.ts';

const profile = ({ id, currency, coverImage, hideAutoRepublishPopup }: Account) => ({
  id,
  currency,
  coverImage,
  hideAutoRepublishPopup,
});

type ProfileAds = { login?: string; sort?: string | null; pagination?: Pagination };

/**
 * Shared by the two account types below. Verification is stored as one date, where null means not
 * verified.
 */
const person = {
  createdDate: ({ created }: Account) => created,
  verification: ({ verified }: Account) => ({ isVerified: verified !== null, date: verified }),
};

export const accountResolvers: Resolvers = {
  Query: {
    getAccountByLogin: (_, { input }: Input<string>, { state }) =>
      Object.values(state.accounts).find(({ login }) => login === input),
    getAccountById: (_, { input }: Input<string>, { state }) => state.accounts[input],
    profile(_, { input }: Input<{ id?: string }>, { state }) {
      const account = state.accounts[input.id ?? ''];
      return account && profile(account);
    },
    ownProfile: (_, __, context) => profile(signedIn(context)),
    // Unverified numbers are left out, and an unknown account gives an empty list instead of an
    // error.
    userPhoneNumbers: (_, { input }: Input<string>, { state }) => ({
      phoneNumbers: (state.accounts[input]?.phones ?? []).filter(({ verified }) => verified),
    }),
    // The count covers all adverts found for the seller, not just the returned page.
    profileAds(_, { input = {} }: { input?: ProfileAds }, { state }) {
      const seller = Object.values(state.accounts).find(({ login }) => login === input.login);
      if (!seller) throw refuse(`Nobody is called "${input.login}"`);
      const ads = searchAdverts(state, { ownerId: seller.id, sort: input.sort });
      return { ads: page(ads, input.pagination), count: ads.length };
    },
  },
  Mutation: {
    upsertProfile(_, { input }: Input<{ hideAutoRepublishPopup?: boolean }>, context) {
      const account = signedIn(context);
      // With ?? an explicit false is stored, while an omitted value keeps the current setting.
      account.hideAutoRepublishPopup = input.hideAutoRepublishPopup ?? account.hideAutoRepublishPopup;
      return profile(account);
    },
  },
  Account: person,
  Subscriptions_SubjectUser: person,
  Accounts_PhoneNumber: {
    verificationDate: ({ verified }: Phone) => verified,
    isInternational: ({ countryCode }: Phone) => countryCode !== '373',
  },
};
