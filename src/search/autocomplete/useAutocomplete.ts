/*
 * Holds the text of the search field and turns what the user does with it into a search. Typing
 * updates the text and asks `useSuggestions` for hits after a pause. Choosing a row or submitting
 * reports an analytics event, writes the new search to the shared filters state, goes to the
 * results and hides the overlay through `setVisibility`. A seller is the exception: the profile
 * opens and the stored search stays untouched.
 */
import { useCallback, useRef, useState } from 'react';
import type { CardAdvert } from '@/adverts/cards/gateway/cardAdvert';
import type { AnalyticsParams } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData } from '@/analytics/funnels';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { openRoute, returnToRoute } from '@/routes/openRoute';
import { beginSearch, type FiltersLocalState, filtersLocalState } from '@/state/filters';
import { categoryOf } from '../categoryOf';
import type { SubcategoryPick, SuggestionPick } from './suggestionTypes';
import { useSuggestions } from './useSuggestions';

type AutocompleteOptions = {
  setVisibility: (isVisible: boolean) => void;
  /** Given by the home screen only, where the field starts empty. */
  fromScreen?: ScreenNamesEnum;
};

/**
 * How many previous searches are requested. Fewer may be shown, since entries without text are
 * dropped afterwards.
 */
const HISTORY_LENGTH = 5;

const report = (params: AnalyticsParams) =>
  addPersistAnalyticsCreationAdData(AnalyticsEventsEnum.SEARCH, params, true);

/** Returns to the results if they are open below, as under the map. Filters that are open below keep their own search. */
const openResults = (query: string, where: Pick<FiltersLocalState, 'category' | 'subcategory'>) => {
  // The search is stored before navigating, so the results find it in place. `filters: []` drops
  // the filters of the previous search; `sort` isn't passed and stays.
  beginSearch({ ...where, filters: [], search: { query } });
  returnToRoute(ScreenNamesEnum.SEARCH_RESULTS, { analyticsLocation: AnalyticsLocationsEnum.SEARCH_RESULTS });
};

export function useAutocomplete({ setVisibility, fromScreen }: AutocompleteOptions) {
  const isFromHome = fromScreen === ScreenNamesEnum.HOME;
  // The stored query is read once, on the first render. Later changes to the filters state don't
  // overwrite what the user is typing.
  const [inputValue, storeInputValue] = useState(() => (isFromHome ? '' : filtersLocalState().search.query));
  const typedText = useRef(inputValue);

  const { isLogined } = useAuth();

  const { requestAfterPause, ...hits } = useSuggestions(inputValue);
  // Not requested for a user who isn't logged in; `data` is then undefined, and so is `history`.
  const { data } = api.history.GetSearchHistory({
    variables: { input: { pagination: { skip: 0, limit: HISTORY_LENGTH } } },
    fetchPolicy: 'no-cache',
    skip: !isLogined,
  });

  // The ref and the state must change together: callbacks that outlive a render read the ref,
  // while the field and the other handlers use the state. An empty text also goes to
  // `requestAfterPause`, which then cancels the waiting request.
  const setInputValue = (text: string) => {
    typedText.current = text;
    storeInputValue(text);
    requestAfterPause(text);
  };

  // Empty objects clear the category and subcategory of the previous search, while analytics gets
  // null for both.
  const searchText = (query: string, location: AnalyticsLocationsEnum) => {
    report({ location, query, category: null, subcategory: null });
    openResults(query, { category: {}, subcategory: {} });
  };

  // For sedans (3) in the group cars (2) in transport (1), the event and the search get category 1
  // and subcategory 3; the group is left out. Without a parent the category is `{}` and its
  // reported id undefined.
  const searchInSubcategory = (pick: SubcategoryPick) => {
    const subcategory = pick.element;
    const category = categoryOf(subcategory) ?? {};
    const ids = { category: categoryOf(subcategory)?.id, subcategory: subcategory.id };
    // Null tells analytics that no text was involved; the stored search needs a string, so null
    // becomes '' below.
    const query = pick.type === 'Subcategory' ? null : pick.text;
    const { CATEGORY, QUERY_IN_CATEGORY } = AnalyticsLocationsEnum;
    report({ location: pick.type === 'Subcategory' ? CATEGORY : QUERY_IN_CATEGORY, ...ids, query });
    openResults(query ?? '', { category, subcategory });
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
      // With an empty field the pick counts as a previous search, with text in it as a suggestion.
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
    // The results keep their query when the user goes back; from home, a text left by an earlier
    // search is cleared.
    if (isFromHome) beginSearch({ search: { query: '' } });
  };

  // reads the text from a ref: a new function per letter would render all cards again
  const sendAnalyticEventForBooster = useCallback(
    ({ subCategory }: CardAdvert) => {
      // Same rule as `categoryOf`: the grandparent if there is one, otherwise the parent.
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
    // searches by filters only have no text
    history: data?.ownSearchQueries?.searchQueries?.flatMap((entry) =>
      entry?.searchQuery?.trim() ? entry.searchQuery : [],
    ),
  };
}
