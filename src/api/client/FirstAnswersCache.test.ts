/*
 * Runs the cache behind a real Apollo client whose link answers from fixed data and notes the name
 * of each requested operation. Every test starts from `setUp`, which leaves one deferred answer
 * about advert 1 and a subscribed query, and then checks what is stored or what the subscriber has
 * seen.
 */
import { ApolloClient, ApolloLink, gql, Observable } from '@apollo/client';
import { FirstAnswersCache } from './FirstAnswersCache';

const first = gql`query First($id: ID) { advert(id: $id) { id title } }`;
const other = gql`query Other { newest { id title } }`;
const title = gql`fragment Title on Advert { title }`;

const advertCalled = (name: string) => ({ __typename: 'Advert', id: '1', title: name });

const setUp = async () => {
  const asked: string[] = [];
  const cache = new FirstAnswersCache();
  // Has to come before the request, because `write` defers an answer only if its operation name is
  // registered by then.
  cache.deferWritesOf(first);
  const client = new ApolloClient({
    cache,
    link: new ApolloLink(({ operationName }) => {
      asked.push(operationName);
      return Observable.of({
        data:
          operationName === 'First' ? { advert: advertCalled('car') } : { newest: [advertCalled('boat')] },
      });
    }),
  });
  const seen: string[] = [];
  const variables = { id: '1' };
  // a component that is rendered before the answer comes
  const watched = client.watchQuery({ query: first, variables });
  watched.getCurrentResult();
  await client.query({ query: first, variables });
  watched.subscribe(({ data }) => data && seen.push(data.advert.title));
  await settled();
  return { asked, cache, client, seen };
};

/**
 * The timer fires after the promise callbacks that are already queued, so pending answers have
 * been delivered by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

it('passes on the first answers without a second request, and then later changes', async () => {
  const { asked, cache, seen } = await setUp();
  // `extract` doesn't write the deferred answers, so it shows the store as it is.
  expect(cache.extract()).toEqual({});

  cache.writeDeferred();
  await settled();
  expect(cache.extract()['Advert:1']).toMatchObject({ title: 'car' });

  cache.modify({ id: 'Advert:1', fields: { title: () => 'bus' } });
  await settled();
  expect({ asked, seen }).toEqual({ asked: ['First'], seen: ['car', 'bus'] });
});

// Each act has to store 'car' first: 'boat' and 'bus' then replace it, while the reading leaves
// it.
it.each<[string, (from: Awaited<ReturnType<typeof setUp>>) => unknown, string]>([
  ['another answer', ({ client }) => client.query({ query: other }), 'boat'],
  ['a change', ({ cache }) => cache.modify({ id: 'Advert:1', fields: { title: () => 'bus' } }), 'bus'],
  ['a reading', ({ cache }) => cache.readFragment({ id: 'Advert:1', fragment: title }), 'car'],
])('writes deferred answers before %s', async (_, act, expected) => {
  const { cache, client, seen } = await setUp();

  await act({ cache, client, seen, asked: [] });
  await settled();

  expect(cache.extract()['Advert:1']).toMatchObject({ title: expected });
  expect(seen.at(-1)).toBe(expected);
});

it('keeps no deferred answer for the next user', async () => {
  const { cache } = await setUp();
  // The deferred answer is written and then cleared with the rest, so none stays queued for a
  // later write.
  await cache.reset();
  expect(cache.extract()).toEqual({});
});
