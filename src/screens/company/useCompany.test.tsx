/*
 * Checks how `useCompany` pages through adverts when the service's pages shift, repeat or promise
 * too much. Each test runs the real hook on an Apollo client whose link plays the service and
 * answers by page number. After each step `settled` has to be awaited, as the hook's rows change
 * only once the answers have come in.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { languageReady } from '@/i18n/i18n';
import { useCompany } from './useCompany';

beforeAll(() => languageReady);

// Each row holds the service's pages, its total and the expected ids. With 21 adverts and pages of
// 10, the first case asks for page 2, finds only known ids, and goes on to page 3 within the same
// `loadMore`, where 30 >= 21 ends the list.
it.each([
  ['new adverts have pushed a whole page down', ['a b', 'a b', 'c'], 21, 'a b c'],
  ['the service counts more than it has', ['a b'], 1000, 'a b'],
  ['the service repeats its last page', ['a b', 'a b', 'a b', 'a b'], 31, 'a b'],
])('loads all pages, and stops after the last: %s', async (_, pages, totalCounter, rows) => {
  let asked = 0;
  const service = new ApolloLink(({ variables: { page } }) => {
    asked += 1;
    // A page past the end is an empty list, which ends the loading even when the total promises
    // 1000 adverts.
    const ads = (pages[page - 1]?.split(' ') ?? []).map((id) => ({ id }));
    return Observable.of({ data: { companyResponse: { company: { ads: { totalCounter, ads } } } } });
  });
  const client = new ApolloClient({ link: service, cache: new InMemoryCache() });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(() => useCompany('1'), { wrapper });
  // The timer fires after the pending promise callbacks, and `act` applies the state changes they
  // cause.
  const settled = () => act(() => new Promise((resolve) => setTimeout(resolve)));
  await settled();
  act(() => result.current.list.loadMore());
  await settled();
  const { list } = result.current;
  expect([list.rows.map(({ id }) => id).join(' '), list.isComplete]).toEqual([rows, true]);
  // At least two requests are made, since none of the totals lets page 1 be the last. With four
  // pages and a total of 31, it takes all four: 30 < 31, but 40 >= 31.
  expect(asked).toBe(Math.max(pages.length, 2));
});

it('skips no advert after loaded ones were removed', async () => {
  let ads = Array.from({ length: 25 }, (_, i) => ({ id: `${i}` }));
  const service = new ApolloLink(({ variables: { page } }) => {
    const shown = { totalCounter: ads.length, ads: ads.slice((page - 1) * 10, page * 10) };
    return Observable.of({ data: { companyResponse: { company: { ads: shown } } } });
  });
  const client = new ApolloClient({ link: service, cache: new InMemoryCache() });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(() => useCompany('1'), { wrapper });
  const settled = () => act(() => new Promise((resolve) => setTimeout(resolve)));
  await settled();
  // The total falls from 25 to 23, so adverts 10 and 11 move up into page 1. The hook sees the
  // drop on page 2, goes back to page 1 for these two, then takes 10 from page 2 and 3 from page
  // 3.
  ads = ads.filter(({ id }) => !['2', '3'].includes(id));
  while (!result.current.list.isComplete) {
    act(() => result.current.list.loadMore());
    await settled();
  }
  // The two removed adverts stay in the rows that were loaded before: 10 + 2 + 10 + 3 = 25.
  expect(result.current.list.rows).toHaveLength(25);
});
