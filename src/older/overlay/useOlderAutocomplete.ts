/*
 * Holds the state and the actions of the older search window. The typed text is local and drives
 * the autocomplete query, while visibility and filters are reactive variables shared with other
 * screens. Picking something changes the filters, opens a screen, hides the window and then
 * reports the event. A host screen may also keep its own open flag, which has to be cleared along
 * with the shared one.
 */
import { useQuery, useReactiveVar } from '@apollo/client';
import { useEffect, useState } from 'react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { type CategoryHit, GET_AUTOCOMPLETE, GET_USER_HISTORY_SEARCH } from '@/api/rest/search';
import { SOURCE } from '@/config/device';
import { ScreenNamesEnum } from '@/config/screenNames';
import { ENDPOINT_CONFIGURATION_KEYWORD } from '@/config/services';
import useCloseModalOnScreenBlur from '@/hooks/useCloseModalOnScreenBlur';
import { currentLanguage } from '@/i18n/i18n';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { change } from '@/state/change';
import { autocompleteVisibility, type CategoriesFilters, setCategoriesFilters } from '@/state/filters';
import { searchInSubcategory, searchSubcategory, searchSuggestion, searchTyped } from './olderSearches';

const { CATEGORY, HISTORY, MAIN, PHONE_RESULTS, QUERY_IN_CATEGORY, SUGGESTED_RESULTS, USER_PROFILE_RESULTS } =
  AnalyticsLocationsEnum;

export type AutocompleteProps = {
  /** Whether the screen below has opened the overlay by its own state. */
  autocomplete?: boolean;
  setAutocomplete?: (isOpen: boolean) => void;
  /** Whether typing a keyword opens the developer options. */
  enableEndpointConfigurator?: boolean;
};

export function useOlderAutocomplete({
  autocomplete: isHostOpen = false,
  setAutocomplete,
  enableEndpointConfigurator = false,
}: AutocompleteProps) {
  const isVisible = useReactiveVar(autocompleteVisibility);
  const { search, categories, isMarketplace } = useReactiveVar(setCategoriesFilters);
  const { isLogined } = useAuth();
  const [text, setText] = useState(search.query);
  // The initial state is read only once, so this effect brings in a search that was changed
  // elsewhere.
  useEffect(() => setText(search.query), [search.query]);

  const lang = currentLanguage();
  const hits = useQuery(GET_AUTOCOMPLETE, {
    variables: { query: text, lang, source: SOURCE },
    fetchPolicy: 'network-only',
    skip: !isVisible || !text,
  });
  // Previous searches are requested only for a signed-in user, and not before the window is
  // visible.
  const history = useQuery(GET_USER_HISTORY_SEARCH, {
    variables: { pageSize: 5, lang },
    fetchPolicy: 'network-only',
    skip: !isVisible || !isLogined,
  });
  // While a new text loads, `data` is undefined; the previous answer keeps the rows from vanishing
  // at each keystroke.
  const results = (hits.data ?? hits.previousData)?.autocomplete?.results;

  const hide = () => autocompleteVisibility(false);
  const closeHost = () => {
    if (isHostOpen) setAutocomplete?.(false);
  };

  // A missing id becomes NaN, which `|| undefined` turns into an absent value, as it does with 0.
  const report = (location: string, hit?: CategoryHit) =>
    addAnalyticsEvent(AnalyticsEventsEnum.SEARCH, {
      location,
      query: text,
      category: Number(hit?.categoryId) || undefined,
      subcategory: Number(hit?.subcategoryId) || undefined,
    });

  // The filters change before the route opens, so the new screen starts with the new selection.
  const open = (
    route: ScreenNamesEnum.SEARCH_RESULTS | ScreenNamesEnum.FILTERS,
    next: (current: CategoriesFilters) => CategoriesFilters,
  ) => {
    change(setCategoriesFilters, next);
    openRoute(route);
    hide();
  };

  // Discards unsent typing: with "dacia" applied and "dacia lo" typed, the field returns to
  // "dacia". Under a host's flag it is emptied instead.
  const handleClose = () => {
    hide();
    setText(isHostOpen ? '' : search.query);
    if (!isHostOpen || !setAutocomplete) return;
    setAutocomplete(false);
    // The values stay the same, but the objects are new, and a reactive variable compares by
    // identity.
    change(setCategoriesFilters, (current) => ({ ...current, search: { ...current.search } }));
  };
  useCloseModalOnScreenBlur(handleClose);

  // A text of spaces alone searches nothing. The host's flag is cleared with or without a search,
  // but not after the keyword, which returns early.
  const handleNavigation = () => {
    const typed = text.trim();
    if (enableEndpointConfigurator && typed === ENDPOINT_CONFIGURATION_KEYWORD) {
      openRoute(ScreenNamesEnum.ENDPOINT_CONFIGURATION);
      hide();
      return;
    }
    if (typed) {
      open(ScreenNamesEnum.SEARCH_RESULTS, searchTyped(text));
      report(MAIN);
    }
    setAutocomplete?.(false);
  };

  return {
    isVisible,
    isMarketplace,
    text,
    setText,
    results,
    history: history.data?.userHistorySearch?.searchQueries,
    handleClose,
    handleNavigation,
    handleOpenFilters: () => {
      // Filters belong to a category, so without a selected one the user is sent to choose it
      // first.
      openRoute(categories.categoryIsSelected ? ScreenNamesEnum.FILTERS : ScreenNamesEnum.ALL_CATEGORIES);
      hide();
      closeHost();
    },
    pickSuggestion: (suggestion: string) => {
      open(ScreenNamesEnum.SEARCH_RESULTS, searchSuggestion(suggestion));
      report(SUGGESTED_RESULTS);
    },
    pickPrevious: (query: string) => {
      open(ScreenNamesEnum.SEARCH_RESULTS, searchSuggestion(query));
      report(HISTORY);
    },
    pickSubcategory: (hit: CategoryHit) => {
      open(ScreenNamesEnum.FILTERS, searchSubcategory(hit));
      report(CATEGORY, hit);
    },
    pickInSubcategory: (hit: CategoryHit) => {
      open(ScreenNamesEnum.SEARCH_RESULTS, searchInSubcategory(hit, results?.mostPopular));
      report(QUERY_IN_CATEGORY, hit);
    },
    // Leaves the filters alone and therefore doesn't go through `open`. A phone number leads to
    // the same profile screen; only the reported location differs.
    pickSeller: (userLogin: string, isPhone: boolean) => {
      openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin });
      hide();
      report(isPhone ? PHONE_RESULTS : USER_PROFILE_RESULTS);
    },
  };
}
