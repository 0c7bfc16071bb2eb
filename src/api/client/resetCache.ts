import type { ApolloClient, ObservableQuery, Operation } from '@apollo/client';
import { currentLanguage } from '@/i18n/i18n';
import { getInMemoryUser } from '@/platform/account/auth';
import { currentSession } from '@/platform/account/session';
import { currentUserId } from '@/platform/account/userScope';
import { pausePendingQueries } from './pendingQueries';

type Client = ApolloClient<object>;

/** Cancels the pending queries of the former user or in the former language. Returns a function that sends them again. */
const holdOutdated = async () => {
  const token = (await getInMemoryUser())?.token;
  return pausePendingQueries((operation: Operation) => {
    const { headers, senderId, onlyForSender } = operation.getContext();
    // a visitor's queries are sent again for the user who has signed in
    if (onlyForSender && senderId && senderId !== currentUserId()) return false;
    if (!headers || (headers.auth === token && headers.lang === currentLanguage())) return false;
    // the chat is told by an argument whose conversations it is asked for
    if (operation.variables.token) operation.variables = { ...operation.variables, token };
    return true;
  });
};

// a query that fails again shows its own error
const askActive = (client: Client) => void client.reFetchObservableQueries().catch(() => {});

/**
 * Queries of covered screens may have the former user's token among their variables. Their answers would be stored as the
 * next user's.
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

/** What rests asks for nothing, even if the cache loses its data. Returns what wakes it. */
const rest = (client: Client, isMeant: (query: ObservableQuery) => boolean = () => true) => {
  const resting = [...client.getObservableQueries().values()]
    .filter(isMeant)
    .map(({ options }) => ({ options, fetchPolicy: options.fetchPolicy }));
  for (const { options } of resting) options.fetchPolicy = 'standby';
  return () => {
    for (const { options, fetchPolicy } of resting) options.fetchPolicy = fetchPolicy;
  };
};

/**
 * Queries that say `isRandom` in their context get other adverts each time, the same for everybody. Whoever signs in to
 * mark one of them has to find it again.
 */
const askWithoutLots = (client: Client) => {
  const wake = rest(client, ({ options }) => options.context?.isRandom);
  askActive(client);
  wake();
};

/** The client's own `resetStore` would make every request that is on its way look failed. */
const forgetEverything = async (client: Client) => {
  await client.cache.reset({ discardWatches: false });
  return holdOutdated();
};

/** Closed screens let go of a query, the client then of its answer, and at last of its request: each a moment later. */
const untilLetGo = async () => {
  for (let moment = 0; moment < 3; moment += 1) await new Promise((resolve) => setTimeout(resolve));
};

/** For when another user has signed in: the former user's data leaves the screens at once. */
export async function resetForNewUser(client: Client) {
  pauseFormerUsersQueries(client);
  const wake = rest(client);
  const sendAnew = await forgetEverything(client);
  // a search that the former user typed on a closed screen mustn't be sent in the next user's name
  await untilLetGo();
  sendAnew();
  wake();
  askWithoutLots(client);
  // biome-ignore lint/complexity/useLiteralKeys: private, but nothing else tells screens that a query lost its data
  for (const query of client.getObservableQueries().values()) query['observe']();
}

/** For a new language, login or picture: screens keep their data until the new answers come. */
export async function refetchEverything(client: Client) {
  const sendAnew = await forgetEverything(client);
  sendAnew();
  askActive(client);
}
