/*
 * Mounts two screens in a real native stack, each wrapped in `SearchOfScreen`, and checks which
 * search each of them shows while the applied search changes and the user moves between them. The
 * screens render nothing: they write their query to `shown` on every render, and the tests compare
 * that with `filtersLocalState`.
 */
import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react';
import type { ReactElement } from 'react';
import { render } from '@/testing/render';
import { patch } from './change';
import { beginSearch, filtersLocalState } from './filters';
import { SearchOfScreen, useChangeShownSearch, useShownSearch } from './shownSearch';

const shown: Record<string, string> = {};
/**
 * Kept outside the component so that a test can call it while the results are covered, as a late
 * answer would.
 */
let changeLate: ReturnType<typeof useChangeShownSearch>;

function Results() {
  shown.results = useShownSearch().search.query;
  changeLate = useChangeShownSearch();
  return null;
}

function Filters() {
  shown.filters = useShownSearch().search.query;
  return null;
}

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const layout = ({ route, children }: { route: { key: string; params?: object }; children: ReactElement }) => (
  <SearchOfScreen route={route}>{children}</SearchOfScreen>
);

const openFilters = () => act(() => navigation.dispatch(StackActions.push('filters')));
const goBack = () => act(() => navigation.goBack());

beforeEach(() => {
  // Has to precede the render: a screen takes the search that is applied when it first renders.
  patch(filtersLocalState, { search: { query: 'bmw' } });
  render(
    <Stack.Navigator screenLayout={layout}>
      <Stack.Screen name="results" component={Results} />
      <Stack.Screen name="filters" component={Filters} />
    </Stack.Navigator>,
    { navigation },
  );
});

it('gives screens of one search the same changes', () => {
  openFilters();
  act(() => void patch(filtersLocalState, { search: { query: 'dacia' } }));
  expect(shown).toEqual({ results: 'dacia', filters: 'dacia' });
  goBack();
  expect(filtersLocalState().search.query).toBe('dacia');
});

it("keeps a screen's search while another one is on top, and applies it again on the return", () => {
  act(() => beginSearch({ search: { query: 'flat' } }));
  openFilters();
  expect(shown).toEqual({ results: 'bmw', filters: 'flat' });
  // The applied search has another id by now, so this changes only the results' own copy.
  act(() => changeLate((current) => ({ ...current, search: { query: `${current.search.query} x5` } })));
  expect(shown).toEqual({ results: 'bmw x5', filters: 'flat' });
  expect(filtersLocalState().search.query).toBe('flat');
  goBack();
  expect(filtersLocalState().search.query).toBe('bmw x5');
});

it('gives a new search to the open screen that is navigated to, but to none below', () => {
  openFilters();
  act(() => {
    beginSearch({ search: { query: 'flat' } });
    // The new parameters object is what marks the open screen as navigated to. Without it the
    // screen would keep 'bmw'.
    navigation.dispatch(CommonActions.navigate('filters', {}));
  });
  expect(shown).toEqual({ results: 'bmw', filters: 'flat' });
  goBack();
  expect(filtersLocalState().search.query).toBe('bmw');
});
