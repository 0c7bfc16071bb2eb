/*
 * Runs the real `useAutocomplete` against the real filters state, with routing, analytics,
 * account, history and suggestions mocked. The table of picks types a text, chooses a row or
 * submits, then compares the stored search, the analytics event and the opened route. The other
 * tests cover the starting text, going back and the history. The filters state is shared by the
 * tests, so it is written anew before each one.
 */
import { act, renderHook } from '@testing-library/react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { Ads_Sort } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { filtersLocalState } from '@/state/filters';
import type { Subcategory, SuggestionPick } from './suggestionTypes';
import { useAutocomplete } from './useAutocomplete';

jest.mock('@/analytics/analytics', () => ({ addAnalyticsEvent: jest.fn() }));
// Both functions are one mock, so a single list of calls shows the navigation whichever of them
// was used. It is created inside the factory because jest lifts `jest.mock` above the other
// statements.
jest.mock('@/routes/openRoute', () => {
  const openRoute = jest.fn();
  return { openRoute, returnToRoute: openRoute };
});
jest.mock('@/platform/account/auth', () => ({
  useAuth: () => ({ isLogined: true, currentUser: { id: 'ana' } }),
}));
// An entry with text, one with an empty text and a null entry: only the first may reach `history`.
// The mock ignores its options, so `skip` has no effect here.
jest.mock('@/graphql/api', () => {
  const searchQueries = [{ searchQuery: 'octavia' }, { searchQuery: '' }, null];
  const answer = { data: { ownSearchQueries: { searchQueries } } };
  return { api: { history: { GetSearchHistory: () => answer } } };
});
// `setInputValue` calls `requestAfterPause`, so the stub has to provide it; no timer or request
// starts.
jest.mock('./useSuggestions', () => ({ useSuggestions: () => ({ requestAfterPause: () => {} }) }));

/**
 * Three levels: sedans lie in the group cars, which lies in transport. For sedans the category is
 * the grandparent, id 1; for cars, whose parent has no parent, it is the parent, also id 1.
 */
const transport = { id: 1, parent: null };
const cars = { id: 2, parent: transport };
const sedans = { id: 3, parent: cars };
const node = (category: object) => category as unknown as Subcategory;

const filters = [{ filterId: 7, features: [] }];
/**
 * The search that is stored before each test. Expected states are spread over it, so members that
 * a case doesn't name, such as `sort`, must survive. The seller case names none: opening a profile
 * leaves the whole search as it was.
 */
const before = {
  category: node(transport),
  subcategory: node(cars),
  filters,
  sort: Ads_Sort.SortAdsPriceAsc,
  search: { query: 'bicicletă' },
};

const results = [ScreenNamesEnum.SEARCH_RESULTS, { analyticsLocation: 'search_results' }];
const noCategory = { category: null, subcategory: null };
/**
 * A search by text alone expects an empty list of filters, so the stored filter 7 has to be gone.
 */
const textSearch = (query: string) => ({ category: {}, subcategory: {}, filters: [], search: { query } });

const open = (fromScreen?: ScreenNamesEnum) => {
  const setVisibility = jest.fn();
  const { result } = renderHook(() => useAutocomplete({ setVisibility, fromScreen }));
  return { result, setVisibility };
};

beforeEach(() => {
  jest.clearAllMocks();
  filtersLocalState(before);
});

// Columns: name, typed text, pick, changes to the stored search, analytics event, arguments of the
// route call. The first two rows make the same pick and differ only in the typed text, which
// decides between 'suggested_results' and 'history'.
it.each<[string, string, SuggestionPick | 'submit', object, object, unknown[]]>([
  [
    'a suggestion',
    'octa',
    { type: 'suggestion', element: 'octavia' },
    textSearch('octavia'),
    { location: 'suggested_results', query: 'octavia', ...noCategory },
    results,
  ],
  [
    'a previous search',
    '',
    { type: 'suggestion', element: 'octavia' },
    textSearch('octavia'),
    { location: 'history', query: 'octavia', ...noCategory },
    results,
  ],
  [
    'a subcategory in a group',
    'sed',
    { type: 'Subcategory', element: node(sedans) },
    { category: transport, subcategory: sedans, filters: [], search: { query: '' } },
    { location: 'category', category: 1, subcategory: 3, query: null },
    results,
  ],
  [
    'a text in a subcategory right below its category',
    'octa',
    { type: 'InSubcategories', element: node(cars), text: 'octavia' },
    { category: transport, subcategory: cars, filters: [], search: { query: 'octavia' } },
    { location: 'query_in_category', category: 1, subcategory: 2, query: 'octavia' },
    results,
  ],
  [
    'a seller',
    'mot',
    { type: 'user', element: 'motors' },
    {},
    { location: 'user_profile_results', query: 'motors', ...noCategory },
    [ScreenNamesEnum.SELLER_PROFILE, { userLogin: 'motors' }],
  ],
  [
    'the typed text with its spaces',
    ' octa ',
    'submit',
    textSearch(' octa '),
    { location: 'main', query: ' octa ', ...noCategory },
    results,
  ],
])('searches for %s and closes', (_, typed, pick, stored, event, route) => {
  // Typing and choosing need an `act` each: the handlers close over `inputValue`, so they must be
  // read from `result.current` after the new text has been rendered.
  const { result, setVisibility } = open(ScreenNamesEnum.HOME);
  act(() => result.current.setInputValue(typed));
  act(() =>
    pick === 'submit' ? result.current.onSubmitEditing() : result.current.handleSelectSuggestion(pick),
  );

  expect(filtersLocalState()).toMatchObject({ ...before, ...stored });
  // Comparing the whole list of calls also fails if an event is sent twice.
  expect(jest.mocked(addAnalyticsEvent).mock.calls).toEqual([['search', event]]);
  expect(jest.mocked(openRoute).mock.calls).toEqual([route]);
  expect(setVisibility).toHaveBeenCalledWith(false);
});

// From home the field starts empty and going back clears the stored text. From the results it
// starts with 'bicicletă', and going back leaves that in place.
it.each([
  ['the home screen', ScreenNamesEnum.HOME, '', ''],
  ['the results', undefined, 'bicicletă', 'bicicletă'],
])('opened from %s, starts and goes back with the right text', (_, fromScreen, text, left) => {
  const { result, setVisibility } = open(fromScreen);
  expect(result.current.inputValue).toBe(text);

  act(() => result.current.handleBackAction());
  expect(filtersLocalState()).toMatchObject({ ...before, search: { query: left } });
  expect(setVisibility).toHaveBeenCalledWith(false);
});

it('offers previous searches that had a text', () => {
  expect(open(ScreenNamesEnum.HOME).result.current.history).toEqual(['octavia']);
});
