/*
 * Answers advert searches and an endless list of adverts from the store's state. A search may also
 * be noted in the account's history, while the endless list saves its order of ids in
 * `state.feeds` under a marker. The client has to send that marker back to get further pages of
 * the same list.
 */
import { now } from '../../store/clock.ts';
import { page, searchAdverts } from '../../store/search.ts';
import type { FilterEntry, State } from '../../store/types.ts';
import type { Context, Input, Pagination, Resolvers } from './context.ts';

type Search = {
  subCategoryId?: number | null;
  sort?: string | null;
  pagination?: Pagination;
  hideDuplicates?: boolean | null;
  query?: string | null;
  filters?: FilterEntry[] | null;
};

/** Adds the query to the user's search history, only with the first page of results. */
function addToHistory({ state, account }: Context, query: string, pagination: Pagination | undefined) {
  // A `skip` of 0 counts as the first page, but a search without any pagination isn't recorded.
  if (!account || !query || !pagination || pagination.skip) return;
  // Removing the same query of this account first keeps one entry per query, with the latest on
  // top.
  const others = state.searchQueries.filter(
    (known) => known.accountId !== account.id || known.query !== query,
  );
  state.searchQueries = [{ accountId: account.id, query, date: now() }, ...others];
}

/** All pages of an endless list keep the order of its first request, even if adverts are republished later. */
function endlessList(state: State, limit: number, skip: number, marker: string | undefined) {
  // An unknown marker doesn't fail: it starts a new list, named after the current time.
  const reseted = marker && state.feeds[marker] ? marker : String(now());
  state.feeds[reseted] ??= searchAdverts(state, {}).map(({ id }) => id);
  const ids = state.feeds[reseted];
  return { ads: ids.slice(skip, skip + limit).map((id) => state.adverts[id]), count: ids.length, reseted };
}

export const searchResolvers: Resolvers = {
  Query: {
    searchAds(_, { input }: Input<Search>, context) {
      const query = input.query?.trim() ?? '';
      addToHistory(context, query, input.pagination);
      const ads = searchAdverts(context.state, { ...input, query, categoryId: input.subCategoryId });
      // `count` covers all matches, not only the returned page.
      return { ads: page(ads, input.pagination), count: ads.length };
    },
    infiniteScrollAds: (
      _,
      { input }: Input<{ limit?: number; skip?: number; reseted?: string }>,
      { state },
    ) => endlessList(state, input.limit ?? 8, input.skip ?? 0, input.reseted),
  },
};
