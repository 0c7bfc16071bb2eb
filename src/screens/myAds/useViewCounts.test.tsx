/*
 * Checks that useViewCounts remembers the ids of failed requests and asks for them again together.
 * The link records the ids of each request, fails the first two and answers the third. Fake timers
 * stand in for the wait before the retry.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { adViewsLocalStorage } from '@/state/adViews';
import { useViewCounts } from './useViewCounts';

test('view counts that failed to load are requested again', async () => {
  jest.useFakeTimers();
  const sent: string[][] = [];
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(({ variables: { input } }) => {
      sent.push(input.adIds);
      // The current request is already in sent, so lengths 1 and 2 fail and 3 succeeds.
      if (sent.length < 3) return new Observable((observer) => observer.error(new Error('lost')));
      const views = input.adIds.map((adId: string) => ({ adId, total: 28 }));
      return Observable.of({ data: { adsViews: { views } } });
    }),
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContainer>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </NavigationContainer>
  );
  const { result } = renderHook(useViewCounts, { wrapper });

  await act(() => result.current(['1', '2']));
  await act(() => result.current(['3']));
  // Enough fake time for the retry to fire. The exact comparison below also proves that no request
  // follows the success.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(sent).toEqual([['1', '2'], ['3'], ['1', '2', '3']]);
  expect(adViewsLocalStorage().map(({ total }) => total)).toEqual([28, 28, 28]);
});
