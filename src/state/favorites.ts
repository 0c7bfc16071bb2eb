import { makeVar } from '@apollo/client';

type FavoritesStorage = {
  /** Ids of the signed-in user's favourite adverts. */
  favorites: string[];
  lastUpdated: Date;
};

export const favoritesStorageLocal = makeVar<FavoritesStorage>({ favorites: [], lastUpdated: new Date() });

export const keepFavorites = (favorites: string[]) =>
  favoritesStorageLocal({ favorites, lastUpdated: new Date() });

// Multi-selection modes of the three favourites lists.
export const setMultiActionFavorites = makeVar(false);
export const setMultiActionSubscriptionsSearch = makeVar(false);
export const setMultiActionSubscriptionsUser = makeVar(false);

export const favoritesFiltersInitialState = {
  query: '',
  subcategoryId: '',
  categoriesModalVisibility: false,
};

export const setFavoritesFilters = makeVar(favoritesFiltersInitialState);
