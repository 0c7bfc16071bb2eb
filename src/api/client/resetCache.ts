import type { ApolloClient, ObservableQuery, Operation } from '@apollo/client';
import { currentLanguage } from '@/i18n/i18n';
import { getInMemoryUser } from '@/platform/account/auth';
import { currentSession } from '@/platform/account/session';
import { currentUserId } from '@/platform/account/userScope';
import { pausePendingQueries } from './pendingQueries';

type Client = ApolloClient<object>;

/**
 * Cancels the pending queries of the former user or in the former language. Returns a function that sends them again.
 */
const pauseOutdatedQueries = async () => {
  const token = (await getInMemoryUser())?.token;
  return pausePendingQueries((operation: Operation) => {
    const { headers, senderId, onlyForSender } = operation.getContext();
    // a visitor's queries are sent again for the user who has signed in
    if (onlyForSender && senderId && senderId !== currentUserId()) return false;
    if (!headers || (headers.auth === token && headers.lang === currentLanguage())) return false;
    // chat queries have the user's token among their variables
    if (operation.variables.token) operation.variables = { ...operation.variables, token };
    return true;
  });
};

// a failed query shows its own error
const refetchActive = (client: Client) => void client.reFetchObservableQueries().catch(() => {});

/**
 * Queries of covered screens may have the former user's token among their variables. Their answers would be stored in
 * the next user's cache.
 */
const pauseFormerUsersQueries = (client: Client) => {
  const token = currentSession().currentUser?.token;
  for (const { options } of client.getObservableQueries().values())
    if (options.variables?.token && options.variables.token !== token) options.fetchPolicy = 'standby';
};

/** Runs when the session ends, while the former user's screens are still mounted. */
export const clearUserData = (client: Client) => {
  pauseFormerUsersQueries(client);
  client.cache.reset({ discardWatches: false });
};

/** Paused queries send nothing, even if the cache loses their data. Returns a function that resumes them. */
const pauseQueries = (client: Client, isMeant: (query: ObservableQuery) => boolean = () => true) => {
  const paused = [...client.getObservableQueries().values()]
    .filter(isMeant)
    .map(({ options }) => ({ options, fetchPolicy: options.fetchPolicy }));
  for (const { options } of paused) options.fetchPolicy = 'standby';
  return () => {
    for (const { options, fetchPolicy } of paused) options.fetchPolicy = fetchPolicy;
  };
};

/**
 * Queries with `isRandom` in their context get other adverts each time. They aren't refetched: a visitor who
 * signs in to save one of these adverts has to find it again.
 */
const refetchExceptRandom = (client: Client) => {
  const resume = pauseQueries(client, ({ options }) => options.context?.isRandom);
  refetchActive(client);
  resume();
};

/** The client's own `resetStore` would fail all pending requests. */
const clearCache = async (client: Client) => {
  await client.cache.reset({ discardWatches: false });
  return pauseOutdatedQueries();
};

/** A closed screen's request is cancelled in three steps, each in a later task: the query, its result, the request. */
const untilClosedQueriesEnd = async () => {
  for (let task = 0; task < 3; task += 1) await new Promise((resolve) => setTimeout(resolve));
};

/**
 * For when another user has signed in: the former user's data leaves the screens at once. Relies on private parts of the
 * GraphQL client: check it when the client is updated.
 */
export async function resetForNewUser(client: Client) {
  pauseFormerUsersQueries(client);
  const resume = pauseQueries(client);
  const resend = await clearCache(client);
  // a search that the former user typed on a closed screen must not be sent for the next user
  await untilClosedQueriesEnd();
  resend();
  resume();
  refetchExceptRandom(client);
  // biome-ignore lint/complexity/useLiteralKeys: private, but nothing else tells screens that a query lost its data
  for (const query of client.getObservableQueries().values()) query['observe']();
}

/** For a new language, login or picture: screens keep their data until the new answers come. */
export async function refetchEverything(client: Client) {
  const resend = await clearCache(client);
  resend();
  refetchActive(client);
}
