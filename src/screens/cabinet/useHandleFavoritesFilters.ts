/*
 * Offers two handlers for the shared favourites filters: one changes a single field, the other
 * restores the initial state.
 */
import { patch } from '@/state/change';
import { favoritesFiltersInitialState, setFavoritesFilters } from '@/state/favorites';

type Filters = typeof favoritesFiltersInitialState;

/** What the favourites are narrowed to. */
export const useHandleFavoritesFilters = () => ({
  // Field ties the value's type to the chosen filter.
  handleChangeFavoritesFilters: <Field extends keyof Filters>(field: Field, value: Filters[Field]) =>
    patch(setFavoritesFilters, { [field]: value }),
  handleClearFavoritesFilters: () => setFavoritesFilters(favoritesFiltersInitialState),
});
