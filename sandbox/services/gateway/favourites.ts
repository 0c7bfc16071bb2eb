/*
 * Lists, counts, saves and deletes the favourites of the signed-in account. Favourites of all
 * accounts share one array in the state, so every query and mutation gets the account id from
 * signedIn, which throws for guests, and uses it to pick out the account's own. A favourite holds
 * just the advert's id, and the advert is looked up when it is needed. It may be gone by then, so
 * code that reads its title or category has to check first.
 */
import { catalogue, categoryById, topCategoryOf } from '../../catalogue/catalogue.ts';
import { now } from '../../store/clock.ts';
import { fold, page, titleOf } from '../../store/search.ts';
import type { Favourite, State } from '../../store/types.ts';
import { type Input, type Pagination, type Resolvers, refuse, signedIn } from './context.ts';

/** Newest first, including favourites whose adverts no longer exist. */
const ownFavourites = ({ favourites }: State, accountId: string) =>
  favourites.filter((favourite) => favourite.accountId === accountId).sort((a, b) => b.date - a.date);

/**
 * Call it only for a favourite whose advert still exists: the assertion hides a missing category
 * from the compiler, and callers use the result without a check.
 */
const categoryOf = (state: State, { advertId }: Favourite) =>
  categoryById(state.adverts[advertId]?.subcategoryId)!;

/**
 * Counts on two levels. Favourites in subcategories A, A and B of one top category give it a count
 * of 3, with A at 2 and B at 1 below it.
 */
function countCategories(state: State, favourites: Favourite[]) {
  const subcategories = favourites
    .filter(({ advertId }) => state.adverts[advertId])
    .map((favourite) => categoryOf(state, favourite));
  // Going through the catalogue keeps the top categories in its order, whatever the order of the
  // favourites. Those without favourites are dropped at the end.
  return catalogue
    .map((category) => {
      // Compares objects, not ids, so topCategoryOf has to return the very objects that the
      // catalogue contains.
      const below = subcategories.filter((subcategory) => topCategoryOf(subcategory) === category);
      const categories = [...new Set(below)].map((subcategory) => ({
        category: subcategory,
        count: below.filter((other) => other === subcategory).length,
        categories: [],
      }));
      return { category, count: below.length, categories };
    })
    .filter(({ count }) => count > 0);
}

type List = Input<{ query?: string | null; subCategoryId?: number | null; pagination?: Pagination }>;

export const favouriteResolvers: Resolvers = {
  Query: {
    favorites(_, { input }: List, context) {
      const { state } = context;
      const own = ownFavourites(state, signedIn(context).id);
      const text = fold(input.query ?? '');
      const fits = own.filter((favourite) => {
        const advert = state.adverts[favourite.advertId];
        // Without an advert there is no title or category to compare, so the favourite appears
        // only in the unfiltered list.
        if (!advert) return !text && !input.subCategoryId;
        const title = titleOf(advert);
        const category = categoryOf(state, favourite);
        // The chosen id may be the advert's own category or the top one above it. With no choice
        // the category is compared with itself and fits.
        const isWithin = [category.id, topCategoryOf(category).id].includes(
          input.subCategoryId ?? category.id,
        );
        return isWithin && fold(`${title.ro} ${title.ru} ${favourite.note}`).includes(text);
      });
      // The categories are counted from all own favourites, so they stay the same while the user
      // searches. The count covers all matches, not just the returned page.
      return {
        favorites: page(fits, input.pagination),
        categories: countCategories(state, own),
        count: fits.length,
      };
    },
    ownFavorites: (_, __, context) => ({
      favorites: ownFavourites(context.state, signedIn(context).id).map(({ advertId }) => advertId),
    }),
    checkFavorites(_, { input }: Input<{ adIds?: string[] }>, context) {
      const own = new Set(ownFavourites(context.state, signedIn(context).id).map(({ advertId }) => advertId));
      return { adIds: (input.adIds ?? []).filter((id) => own.has(id)) };
    },
  },
  Mutation: {
    upsertFavorite(_, { input }: Input<{ adId?: string; note?: string }>, context) {
      const { state } = context;
      const { id: accountId } = signedIn(context);
      const advertId = input.adId ?? '';
      if (!state.adverts[advertId]) throw refuse('ad_not_exist');
      const known = state.favourites.find(
        (other) => other.accountId === accountId && other.advertId === advertId,
      );
      // Changes the stored object in place and keeps its date, so editing a note doesn't move the
      // favourite to the top. A note that isn't sent stays as it was.
      if (known) return Object.assign(known, { note: input.note ?? known.note, updated: now() });
      const favourite = { accountId, advertId, note: input.note ?? '', date: now(), updated: now() };
      state.favourites.push(favourite);
      return favourite;
    },
    deleteFavorites(_, { input }: Input<{ adIds?: string[] }>, context) {
      const { id } = signedIn(context);
      // Keeps everything of other accounts. Without adIds nothing is deleted, and ids that aren't
      // favourites are ignored.
      context.state.favourites = context.state.favourites.filter(
        ({ accountId, advertId }) => accountId !== id || !input.adIds?.includes(advertId),
      );
      return true;
    },
  },
  Favorites_Favorite: {
    adId: ({ advertId }: Favourite) => advertId,
    ad: ({ advertId }: Favourite, _, { state }) => state.adverts[advertId],
  },
};
