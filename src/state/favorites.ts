import { ownVar } from './kept';

type FavoritesStorage = {
  /** Ids of the signed-in user's favourite adverts. */
  favorites: string[];
  lastUpdated: Date;
};

export const favoritesStorageLocal = ownVar<FavoritesStorage>({ favorites: [], lastUpdated: new Date() });

export const keepFavorites = (favorites: string[]) =>
  favoritesStorageLocal({ favorites, lastUpdated: new Date() });

const without = (ids: readonly string[]) =>
  favoritesStorageLocal().favorites.filter((id) => !ids.includes(id));

/** Every heart of these adverts follows. */
export const unmarkFavorites = (ids: readonly string[]) => keepFavorites(without(ids));
export const markFavorite = (id: string) => keepFavorites([...without([id]), id]);

// Multi-selection modes of the three favourites lists.
export const setMultiActionFavorites = ownVar(false);
export const setMultiActionSubscriptionsSearch = ownVar(false);
export const setMultiActionSubscriptionsUser = ownVar(false);
