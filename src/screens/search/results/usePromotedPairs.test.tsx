/*
 * Checks which search a request for promoted adverts is made with when a later search has begun,
 * by rendering the hook in a real stack navigator whose layout ties a search to the route.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react';
import { patch } from '@/state/change';
import { beginSearch, filtersLocalState } from '@/state/filters';
import { SearchOfScreen } from '@/state/shownSearch';
import { render } from '@/testing/render';
import { usePromotedPairs } from './usePromotedPairs';

let list: ReturnType<typeof usePromotedPairs>;

function List() {
  list = usePromotedPairs();
  return null;
}

it('requests adverts for the search of its own screen, also while another one covers it', () => {
  const asked: string[] = [];
  const link = new ApolloLink(({ variables }) => {
    asked.push(variables.input.filter.searchText);
    // Never answers: the test needs only the text that was asked for.
    return new Observable(() => {});
  });
  const Stack = createNativeStackNavigator();
  render(
    <Stack.Navigator>
      <Stack.Screen
        name="results"
        component={List}
        layout={({ route, children }) => <SearchOfScreen route={route}>{children}</SearchOfScreen>}
      />
    </Stack.Navigator>,
    { client: new ApolloClient({ link, cache: new InMemoryCache() }) },
  );
  // The first change belongs to the search of this screen, and `beginSearch` then starts another.
  // Reading the newest search would ask for `dacia`.
  act(() => void patch(filtersLocalState, { search: { query: 'bmw' } }));
  act(() => void beginSearch({ search: { query: 'dacia' } }));
  act(() => void list.requestPair('first'));
  expect(asked).toEqual(['bmw']);
});
