import { sessionVar } from './scopedVars';

type FavoritesStorage = {
  /** Ids of the signed-in user's favourite adverts. */
  favorites: string[];
  lastUpdated: Date;
};

export const favoritesStorageLocal = sessionVar<FavoritesStorage>({ favorites: [], lastUpdated: new Date() });

export const storeFavorites = (favorites: string[]) =>
  favoritesStorageLocal({ favorites, lastUpdated: new Date() });

const without = (ids: readonly string[]) =>
  favoritesStorageLocal().favorites.filter((id) => !ids.includes(id));

/** These update all favourite buttons of the adverts. */
export const unmarkFavorites = (ids: readonly string[]) => storeFavorites(without(ids));
export const markFavorite = (id: string) => storeFavorites([...without([id]), id]);

// Multi-selection modes of the three favourites lists.
export const setMultiActionFavorites = sessionVar(false);
export const setMultiActionSubscriptionsSearch = sessionVar(false);
export const setMultiActionSubscriptionsUser = sessionVar(false);
