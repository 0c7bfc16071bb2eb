/*
 * Checks in a real navigation stack when useInterruptedSearch restores a screen's search on
 * return. Each case starts with 'bmw', covers the results with another screen, changes the stored
 * query to 'dacia' and goes back.
 */
import { createNavigationContainerRef, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { render } from '@/testing/render';
import { useInterruptedSearch } from './useInterruptedSearch';

function Results() {
  useInterruptedSearch();
  return null;
}

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

// The hook compares links by identity. In the first case { link: {} } is a new object, unlike the
// undefined set at the start, so 'bmw' is applied again. In the second, link stays undefined on
// both sides and 'dacia' is kept.
it.each([
  ['gives a search back that a link has interrupted', { link: {} }, 'bmw'],
  ['keeps what another screen has changed in the search', {}, 'dacia'],
])('%s', (_, begun, shown) => {
  patch(filtersLocalState, { search: { query: 'bmw' }, link: undefined });
  render(
    <Stack.Navigator>
      <Stack.Screen name="search-results" component={Results} />
      <Stack.Screen name="filters">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    { navigation },
  );
  act(() => navigation.dispatch(StackActions.push('filters')));
  // Has to run while 'filters' is on top, so that the results screen still holds 'bmw' as its
  // shown search.
  act(() => void patch(filtersLocalState, { search: { query: 'dacia' }, ...begun }));
  expect(filtersLocalState().search.query).toBe('dacia');
  act(() => navigation.goBack());
  expect(filtersLocalState().search.query).toBe(shown);
});
