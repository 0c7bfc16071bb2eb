import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { act } from '@testing-library/react';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { render } from '@/testing/render';
import { usePromotedPairs } from './usePromotedPairs';

let list: ReturnType<typeof usePromotedPairs>;

function List() {
  list = usePromotedPairs();
  return null;
}

const search = (query: string, link?: object) =>
  act(() => void patch(filtersLocalState, { search: { query }, link }));

it('asks for what fits the list, also while the search of a link covers it', () => {
  const asked: string[] = [];
  const link = new ApolloLink(({ variables }) => {
    asked.push(variables.input.filter.searchText);
    return new Observable(() => {});
  });
  render(<List />, { client: new ApolloClient({ link, cache: new InMemoryCache() }) });
  search('bmw');
  search('dacia', {});
  act(() => void list.askForPair('first'));
  expect(asked).toEqual(['bmw']);
});
