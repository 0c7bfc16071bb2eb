/*
 * Checks which requests a refresh and a repeat send. Two queries stay active on one client, whose
 * link logs their names and fails while `isDown` is set; the steps build on each other, so their
 * order matters.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, Observable } from '@apollo/client';
import { refreshHome, repeatFailedRequests } from './refresh';

let isDown: boolean;
let asked: string[];
const answers = { GetInfinityScrollAds: { adverts: 1 }, CategoryTree: { tree: 1 } };

const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(({ operationName }) => {
    asked.push(operationName);
    return isDown
      ? new Observable((observer) => observer.error(new Error('down')))
      : Observable.of({ data: answers[operationName as keyof typeof answers] });
  }),
});

/**
 * A timer runs after the promise callbacks already queued, so their requests are in the log by
 * then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));
const asksAt = async (action: (from: typeof client) => Promise<unknown>) => {
  asked = [];
  await action(client);
  await settled();
  // Sorted, so the order of sending does not matter.
  return asked.sort().join();
};

it('repeats only requests that have failed, also that of the category tree', async () => {
  asked = [];
  isDown = true;
  for (const query of [gql`query GetInfinityScrollAds { adverts }`, gql`query CategoryTree { tree }`]) {
    const watched = client.watchQuery({ query });
    const watch = () => {
      // An error ends the subscription, and a query without a subscriber is no longer active for
      // `refetchQueries`, so each error subscribes again.
      watched.subscribe({ error: () => watched.resubscribeAfterError({ error: watch }) });
    };
    watch();
  }
  await settled();

  expect(await asksAt(repeatFailedRequests)).toBe('CategoryTree,GetInfinityScrollAds');
  expect((await refreshHome(client))?.message).toBe('down');
  isDown = false;
  // The tree is included because its last request failed; after this success, the next refresh
  // leaves it out.
  expect(await asksAt(refreshHome)).toBe('CategoryTree,GetInfinityScrollAds');
  expect(await asksAt(refreshHome)).toBe('GetInfinityScrollAds');
  expect(await asksAt(repeatFailedRequests)).toBe('');
});
