/*
 * Opens forty adverts through a real client and cache, leaves one page open, and checks which
 * adverts the cache still holds.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, Observable } from '@apollo/client';
import { trackOpenAdvert } from './evictOldAdverts';

// Idle work runs at once here, so a clean-up is over before `trackOpenAdvert` returns.
jest.mock('@/platform/idle', () => ({ whenIdle: (work: () => void) => work() }));

const advertQuery = gql`query Advert($input: Input) { advert(input: $input) { id } }`;

const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(({ variables }) =>
    Observable.of({ data: { advert: { __typename: 'Advert', id: variables.input.id } } }),
  ),
});

it('evicts the oldest adverts, but none whose page is still open', async () => {
  for (let id = 1; id <= 40; id += 1) {
    const close = trackOpenAdvert(client, `${id}`);
    await client.query({ query: advertQuery, variables: { input: { id: `${id}` } } });
    // The clean-up at the 40th opening drops 1 to 20 except 3, whose page never closed.
    if (id !== 3) close();
  }

  const held = Object.keys(client.cache.extract() as object).filter((key) => key.startsWith('Advert:'));
  expect(held).toEqual(['Advert:3', ...Array.from({ length: 20 }, (_, i) => `Advert:${i + 21}`)]);
});
