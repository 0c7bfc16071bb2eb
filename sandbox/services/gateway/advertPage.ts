/*
 * Serves the page of a single advert: the advert itself, its views, currency rates and complaints.
 * Readers get adverts through isReadable, which is given the viewer's account id if there is one.
 * Views are kept in two places: a list of times per advert for counting, and a history of who saw
 * what. Complaints are checked against the daily limit both when the reasons are listed and when
 * one is sent, and are stored by id, with their other details looked up on reading.
 */
import { randomUUID } from 'node:crypto';
import { rates } from '../../catalogue/rates.ts';
import { isReadable } from '../../store/adverts.ts';
import { now } from '../../store/clock.ts';
import { advertViews } from '../../store/statistics.ts';
import type { Complaint, State } from '../../store/types.ts';
import { type Input, type Resolvers, refuse, signedIn } from './context.ts';

type AdId = Input<{ adId?: string | null }>;

const advertBy = (state: State, id: string | null | undefined) => state.adverts[id ?? ''];

/**
 * Holds the worth of each unit in lei, which makes lei the common base for the ratios below.
 */
const currencies = Object.entries(rates).map(([unit, lei]) => ({
  key: unit.replace('UNIT', 'RATES_MAIN_CURRENCY'),
  lei,
}));

/**
 * The map at the end fills in defaults, so a reason states just what differs: the first three need
 * no description and get ALLOWED_FILES_NOT_ALLOWED.
 */
const reasons = [
  { id: '1', title: { key: 'spam', ro: 'Spam', ru: 'Спам' } },
  { id: '2', title: { key: 'wrong_category', ro: 'Categorie greșită', ru: 'Неверная категория' } },
  { id: '3', title: { key: 'wrong_price', ro: 'Preț incorect', ru: 'Неверная цена' } },
  {
    id: '4',
    title: { key: 'fraud', ro: 'Înșelăciune', ru: 'Мошенничество' },
    requiredDescription: true,
    allowedFiles: 'REQUIRED',
  },
  {
    id: '5',
    title: { key: 'other', ro: 'Alt motiv', ru: 'Другая причина' },
    requiredDescription: true,
    allowedFiles: 'ALLOWED',
  },
].map(({ requiredDescription = false, allowedFiles = 'NOT_ALLOWED', ...reason }) => ({
  ...reason,
  requiredDescription,
  allowedFiles: `ALLOWED_FILES_${allowedFiles}`,
}));

/** Complaints by one user in a day. */
const complaintLimit = 5;

/**
 * The day is the last 86,400 seconds, not a calendar day. Four complaints in that time allow a
 * fifth, and five block the next until the oldest falls out. Without an account nothing matches,
 * so the answer is true, but addComplaint still requires signing in.
 */
const canComplain = ({ complaints }: State, accountId: string | undefined) =>
  complaints.filter(({ authorId, posted }) => authorId === accountId && posted > now() - 86_400).length <
  complaintLimit;

type ComplaintInput = { adId?: string; reasonId?: string; description?: string; files?: string[] };

export const advertPageResolvers: Resolvers = {
  Query: {
    // A missing advert and one the viewer may not read give the same error, so the answer doesn't
    // reveal which it was.
    advert(_, { input }: Input<{ id?: string | null }>, { state, account }) {
      const advert = advertBy(state, input.id);
      if (!advert || !isReadable(advert, account?.id)) throw refuse('ad_not_exist', { code: 'NOT_FOUND' });
      return advert;
    },
    // Unlike the single query, this silently drops adverts that are unknown or unreadable, so the
    // result can be shorter than the list of ids.
    getAdsByIds: (_, { input }: { input?: { ids?: string[] } }, { state, account }) => ({
      ads: (input?.ids ?? [])
        .flatMap((id) => advertBy(state, id) ?? [])
        .filter((advert) => isReadable(advert, account?.id)),
    }),
    adViews: (_, { input }: AdId, { state }) => {
      const advert = advertBy(state, input.adId);
      return advert && advertViews(state, advert);
    },
    // Gives every pair of currencies, including each with itself at 1. If one unit is worth 20 lei
    // and another 10, the first has a ratio of 20 / 10 = 2 to the second.
    getMainCurrenciesRates: () => ({
      mainCurrenciesRates: currencies.map(({ key, lei }) => ({
        key,
        ratios: currencies.map((other) => ({ key: other.key, value: lei / other.lei })),
      })),
    }),
    complaints_ReasonsList: (_, __, { state, account }) => ({
      reasons,
      canComplaint: canComplain(state, account?.id),
    }),
    getUserTrackingID: () => ({ userTrackingId: randomUUID() }),
  },
  Mutation: {
    // Each call adds a time, so repeated views by the same person all count. An unknown advert
    // records nothing and returns false.
    upsertView(_, { input }: AdId, { state }) {
      const advert = advertBy(state, input.adId);
      if (advert) state.views[advert.id] = [...(state.views[advert.id] ?? []), now()];
      return !!advert;
    },
    viewedAd(_, { input }: Input<{ adId?: string; userTrackingId?: string }>, { state, account }) {
      // The account id comes first, and the tracking id serves visitors who are not signed in.
      const viewer = account?.id ?? input.userTrackingId;
      const advertId = advertBy(state, input.adId)?.id;
      if (!viewer || !advertId) return false;
      // Removing the earlier entry before adding the new one keeps one entry per viewer and
      // advert, with the latest view in front.
      const others = state.viewedAdverts.filter(
        (seen) => seen.viewer !== viewer || seen.advertId !== advertId,
      );
      state.viewedAdverts = [{ viewer, advertId, date: now() }, ...others];
      return true;
    },
    // All refusals come before the counter is raised, so a refused complaint changes neither
    // lastId nor the list.
    addComplaint(_, { input }: Input<ComplaintInput>, context) {
      const { state } = context;
      const author = signedIn(context);
      const advert = advertBy(state, input.adId);
      if (!advert || !reasons.some(({ id }) => id === input.reasonId)) throw refuse('error');
      if (!canComplain(state, author.id)) throw refuse('complaint_limit');
      state.lastId += 1;
      const complaint: Complaint = {
        id: String(state.lastId),
        advertId: advert.id,
        authorId: author.id,
        reasonId: input.reasonId!,
        description: input.description ?? '',
        files: input.files ?? [],
        posted: now(),
      };
      state.complaints.push(complaint);
      return complaint;
    },
  },
  Complaints_Complaint: {
    adId: ({ advertId }: Complaint) => advertId,
    // Undefined once the advert is no longer in the state, though the complaint itself remains.
    adOwnerId: ({ advertId }: Complaint, _, { state }) => state.adverts[advertId]?.ownerId,
    complaintAuthor: ({ authorId }: Complaint, _, { state }) => ({
      userId: authorId,
      login: state.accounts[authorId]?.login,
    }),
    reason: ({ reasonId }: Complaint) => reasons.find(({ id }) => id === reasonId),
    // Counts complaints about the same advert by all authors, this one included.
    count: ({ advertId }: Complaint, _, { state }) =>
      state.complaints.filter((complaint) => complaint.advertId === advertId).length,
  },
};
