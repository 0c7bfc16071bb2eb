/*
 * Answers queries about what the signed-in account did: events on its adverts, adverts it viewed
 * and searches it made, and clears the last two. Each query filters a list in the shared state
 * down to that account, counts the result, then cuts out one page, so `count` is the total and not
 * the page's length. signedIn runs before any list is read or replaced.
 */
import { groupBy } from '../../store/groupBy.ts';
import { page, titleOf } from '../../store/search.ts';
import type { AdvertEvent } from '../../store/types.ts';
import { type Input, type Pagination, type Resolvers, signedIn } from './context.ts';

type Paged = Input<{ pagination?: Pagination }>;

export const historyResolvers: Resolvers = {
  Query: {
    ownEvents(_, { input }: Input<{ adId?: string | null; pagination?: Pagination }>, context) {
      const { id } = signedIn(context);
      const events = context.state.events.filter(
        ({ accountId, advertId }) => accountId === id && (!input.adId || advertId === input.adId),
      );
      return { events: page(events, input.pagination), count: events.length };
    },
    userViews(_, { input }: Paged, context) {
      const { state } = context;
      const { id } = signedIn(context);
      // Views of adverts that are gone from the state are dropped before counting, so the lookup
      // for `ads` below finds an advert for each id.
      const seen = state.viewedAdverts.filter(
        ({ viewer, advertId }) => viewer === id && state.adverts[advertId],
      );
      // `date` is in seconds, hence the factor 1000. toDateString drops the time, so visits at
      // 09:00 and 18:00 share a group. Only the page is grouped: a day that spans two pages
      // appears on both.
      const byDay = groupBy(page(seen, input.pagination), ({ date }) => new Date(date * 1000).toDateString());
      const viewedAds = byDay.map((visits) => ({
        adIds: visits.map(({ advertId }) => advertId),
        ads: visits.map(({ advertId }) => state.adverts[advertId]),
      }));
      return { viewedAds, count: seen.length };
    },
    ownSearchQueries(_, { input }: Paged, context) {
      const { id } = signedIn(context);
      const own = context.state.searchQueries.filter(({ accountId }) => accountId === id);
      const searchQueries = page(own, input.pagination).map(({ query, ...rest }) => ({
        ...rest,
        searchQuery: query,
      }));
      return { searchQueries, count: own.length };
    },
  },
  Mutation: {
    deleteViews(_, __, context) {
      const { id } = signedIn(context);
      // Puts a new array in the state and keeps the views of other accounts.
      context.state.viewedAdverts = context.state.viewedAdverts.filter(({ viewer }) => viewer !== id);
      return true;
    },
    clearOwnSearchQueries(_, __, context) {
      const { id } = signedIn(context);
      context.state.searchQueries = context.state.searchQueries.filter(({ accountId }) => accountId !== id);
      return true;
    },
  },
  Event: {
    ad_id: ({ advertId }: AdvertEvent) => advertId,
    title: ({ advertId }: AdvertEvent, _, { state }) => {
      const advert = advertId && state.adverts[advertId];
      return advert ? titleOf(advert) : null;
    },
  },
};
