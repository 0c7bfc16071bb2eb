import type { ApolloClient, ObservableQuery, Operation } from '@apollo/client';
import { currentLanguage } from '@/i18n/i18n';
import { getInMemoryUser } from '@/platform/account/auth';
import { personNow } from '@/platform/account/own';
import { currentSession } from '@/platform/account/session';
import { holdWaiting } from './waitingQueries';

type Client = ApolloClient<object>;

/**
 * Queries that are on their way for the former person, or in the former language, are given up. Returns what sends them
 * once more.
 */
const holdOutdated = async () => {
  const token = (await getInMemoryUser())?.token;
  return holdWaiting((operation: Operation) => {
    const { headers, asker, staysWithAsker } = operation.getContext();
    // a visitor's questions become theirs who sign in
    if (staysWithAsker && asker && asker !== personNow()) return false;
    if (!headers || (headers.auth === token && headers.lang === currentLanguage())) return false;
    // the chat is told by an argument whose conversations it is asked for
    if (operation.variables.token) operation.variables = { ...operation.variables, token };
    return true;
  });
};

// a query that fails again shows its own error
const askActive = (client: Client) => void client.reFetchObservableQueries().catch(() => {});

/**
 * What is out of sight may hold the former person's token for a while: its answer would count as seen by them, and be kept
 * as the next person's.
 */
const letFormerPersonsRest = (client: Client) => {
  const token = currentSession().currentUser?.token;
  for (const { options } of client.getObservableQueries().values())
    if (options.variables?.token && options.variables.token !== token) options.fetchPolicy = 'standby';
};

/** At once when a person leaves or somebody else signs in, while the former person's screens are still there. */
export const forgetFormerPerson = (client: Client) => {
  letFormerPersonsRest(client);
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
 * Queries that say `isByLot` in their context get other adverts each time, the same for everybody. Whoever signs in to
 * mark one of them has to find it again.
 */
const askWithoutLots = (client: Client) => {
  const wake = rest(client, ({ options }) => options.context?.isByLot);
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

/** For when somebody else is signed in: the former person's data leaves the screens at once. */
export async function startAfresh(client: Client) {
  letFormerPersonsRest(client);
  const wake = rest(client);
  const sendAnew = await forgetEverything(client);
  // what was typed on a screen that has closed mustn't leave in the next person's name
  await untilLetGo();
  sendAnew();
  wake();
  askWithoutLots(client);
  // biome-ignore lint/complexity/useLiteralKeys: private, but nothing else tells screens that a query lost its data
  for (const query of client.getObservableQueries().values()) query['observe']();
}

/** For when the language, or something of the person, is another: what the screens show stays until it is answered anew. */
export async function refreshAnswers(client: Client) {
  const sendAnew = await forgetEverything(client);
  sendAnew();
  askActive(client);
}
