import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react';
import type { ReactElement } from 'react';
import { render } from '@/testing/render';
import { patch } from './change';
import { beginSearch, filtersLocalState } from './filters';
import { SearchOfScreen, useChangeShownSearch, useShownSearch } from './shownSearch';

const shown: Record<string, string> = {};
let answerLate: ReturnType<typeof useChangeShownSearch>;

function Results() {
  shown.results = useShownSearch().search.query;
  answerLate = useChangeShownSearch();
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

it('keeps a screen from a search that is begun over it, and gives it its own back', () => {
  act(() => beginSearch({ search: { query: 'flat' } }));
  openFilters();
  expect(shown).toEqual({ results: 'bmw', filters: 'flat' });
  act(() => answerLate((current) => ({ ...current, search: { query: `${current.search.query} x5` } })));
  expect(shown).toEqual({ results: 'bmw x5', filters: 'flat' });
  expect(filtersLocalState().search.query).toBe('flat');
  goBack();
  expect(filtersLocalState().search.query).toBe('bmw x5');
});

it('gives another search to the open screen that is led to it, and to none below', () => {
  openFilters();
  act(() => {
    beginSearch({ search: { query: 'flat' } });
    navigation.dispatch(CommonActions.navigate('filters', {}));
  });
  expect(shown).toEqual({ results: 'bmw', filters: 'flat' });
  goBack();
  expect(filtersLocalState().search.query).toBe('bmw');
});
