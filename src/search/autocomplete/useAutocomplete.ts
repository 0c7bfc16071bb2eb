import { useCallback, useRef, useState } from 'react';
import type { CardAdvert } from '@/adverts/cards/gateway/cardAdvert';
import type { AnalyticsParams } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData } from '@/analytics/funnels';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { openRoute, returnToRoute } from '@/routes/openRoute';
import { patch } from '@/state/change';
import { beginSearch, type FiltersLocalState, filtersLocalState } from '@/state/filters';
import { categoryOf, type SubcategoryPick, type SuggestionPick } from './picks';
import { useSuggestions } from './useSuggestions';

type AutocompleteOptions = {
  setVisibility: (isVisible: boolean) => void;
  /** Only the home screen names itself: its window starts with an empty text. */
  fromScreen?: ScreenNamesEnum;
};

const HISTORY_LENGTH = 5;

const report = (params: AnalyticsParams) =>
  addPersistAnalyticsCreationAdData(AnalyticsEventsEnum.SEARCH, params, true);

// from the map, the results below it come up again
const openResults = () =>
  returnToRoute(ScreenNamesEnum.SEARCH_RESULTS, { analyticsLocation: AnalyticsLocationsEnum.SEARCH_RESULTS });

export function useAutocomplete({ setVisibility, fromScreen }: AutocompleteOptions) {
  const isFromHome = fromScreen === ScreenNamesEnum.HOME;
  const [inputValue, storeInputValue] = useState(() => (isFromHome ? '' : filtersLocalState().search.query));
  const typedText = useRef(inputValue);

  /** The home screen has no search to go on with. */
  const storeQuery = (query: string, others?: Partial<FiltersLocalState>) => {
    const members = { ...others, search: { query } };
    if (isFromHome) beginSearch(members);
    else patch(filtersLocalState, members);
  };

  const { isLogined } = useAuth();

  const { askAfterPause, ...hits } = useSuggestions(inputValue);
  const { data } = api.history.GetSearchHistory({
    variables: { input: { pagination: { skip: 0, limit: HISTORY_LENGTH } } },
    fetchPolicy: 'no-cache',
    skip: !isLogined,
  });

  const setInputValue = (text: string) => {
    typedText.current = text;
    storeInputValue(text);
    askAfterPause(text);
  };

  const searchText = (query: string, location: AnalyticsLocationsEnum) => {
    storeQuery(query, { category: {}, subcategory: {}, filters: [] });
    report({ location, query, category: null, subcategory: null });
    openResults();
  };

  const searchInSubcategory = (pick: SubcategoryPick) => {
    const subcategory = pick.element;
    const category = categoryOf(subcategory) ?? {};
    const ids = { category: categoryOf(subcategory)?.id, subcategory: subcategory.id };
    if (pick.type === 'Subcategory') {
      storeQuery('', { category, subcategory, filters: [] });
      report({ location: AnalyticsLocationsEnum.CATEGORY, ...ids, query: null });
    } else {
      const { text: query } = pick;
      storeQuery(query ?? '', { category, subcategory, filters: [] });
      report({ location: AnalyticsLocationsEnum.QUERY_IN_CATEGORY, ...ids, query });
    }
    openResults();
  };

  const openSeller = (userLogin: string) => {
    report({
      location: AnalyticsLocationsEnum.USER_PROFILE_RESULTS,
      query: userLogin,
      category: null,
      subcategory: null,
    });
    openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin });
  };

  const handleSelectSuggestion = (pick: SuggestionPick) => {
    if (pick.type === 'user') openSeller(pick.element);
    else if (pick.type === 'suggestion') {
      const { SUGGESTED_RESULTS, HISTORY } = AnalyticsLocationsEnum;
      searchText(pick.element, inputValue ? SUGGESTED_RESULTS : HISTORY);
    } else searchInSubcategory(pick);
    setVisibility(false);
  };

  const onSubmitEditing = () => {
    searchText(inputValue, AnalyticsLocationsEnum.MAIN);
    setVisibility(false);
  };

  const handleBackAction = () => {
    setVisibility(false);
    if (isFromHome) storeQuery('');
  };

  // the same function for every text: the cards don't draw again with each letter
  const sendAnalyticEventForBooster = useCallback(
    ({ subCategory }: CardAdvert) => {
      const parent = subCategory?.parent;
      report({
        location: AnalyticsLocationsEnum.BOOSTER_SEARCH_RECOMMEND,
        category: parent?.parent?.id ?? parent?.id,
        subcategory: subCategory?.id,
        query: typedText.current,
      });
      setVisibility(false);
    },
    [setVisibility],
  );

  return {
    ...hits,
    inputValue,
    setInputValue,
    handleBackAction,
    handleSelectSuggestion,
    sendAnalyticEventForBooster,
    onSubmitEditing,
    // searches by filters alone have no text to come back to
    history: data?.ownSearchQueries?.searchQueries?.flatMap((entry) =>
      entry?.searchQuery?.trim() ? entry.searchQuery : [],
    ),
  };
}
