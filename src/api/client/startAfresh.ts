import type { ApolloClient, Operation } from '@apollo/client';
import { currentLanguage } from '@/i18n/i18n';
import { getInMemoryUser } from '@/platform/account/auth';
import { sendWaitingAnew } from './waitingQueries';

type Client = ApolloClient<object>;

/** Queries that are on their way for the former person, or in the former language, leave once more. */
const correctWaiting = async () => {
  const token = (await getInMemoryUser())?.token;
  sendWaitingAnew((operation: Operation) => {
    const { headers } = operation.getContext();
    if (!headers || (headers.auth === token && headers.lang === currentLanguage())) return false;
    // the chat is told by an argument whose conversations it is asked for
    if (operation.variables.token) operation.variables = { ...operation.variables, token };
    return true;
  });
};

/** The client's own `resetStore` would make every request that is on its way look failed. */
const askForEverything = async (client: Client) => {
  await client.cache.reset({ discardWatches: false });
  await correctWaiting();
  // a query that fails again shows its own error
  client.reFetchObservableQueries().catch(() => {});
};

/** For when somebody else is signed in: the former person's data leaves the screens at once. */
export async function startAfresh(client: Client) {
  await askForEverything(client);
  // biome-ignore lint/complexity/useLiteralKeys: private, but nothing else tells screens that a query lost its data
  for (const query of client.getObservableQueries().values()) query['observe']();
}

/** For when the language, or something of the person, is another: what the screens show stays until it is answered anew. */
export const refreshAnswers = askForEverything;
