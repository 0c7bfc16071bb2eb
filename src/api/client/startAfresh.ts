import { type ApolloClient, NetworkStatus, type Operation } from '@apollo/client';
import { currentLanguage } from '@/i18n/i18n';
import { getInMemoryUser } from '@/platform/account/auth';
import { sendWaitingAnew } from './waitingQueries';

type Client = ApolloClient<object>;

/** Queries that are on their way for the former person, or in the former language, leave once more. */
const correctWaiting = async () => {
  const token = (await getInMemoryUser())?.token;
  sendWaitingAnew((operation: Operation) => {
    const { headers } = operation.getContext();
    return !!headers && (headers.auth !== token || headers.lang !== currentLanguage());
  });
};

/**
 * For when somebody else is signed in: the former person's data leaves the screens, and everything is asked for anew.
 * The client's own `resetStore` would make every request that is on its way look failed.
 */
export async function startAfresh(client: Client) {
  await client.cache.reset({ discardWatches: false });
  await correctWaiting();
  for (const query of client.getObservableQueries().values()) {
    const { fetchPolicy } = query.options;
    if (fetchPolicy === 'cache-only') continue;
    query.resetLastResults();
    // unlike `refetch` this tells the screen at once that nothing is left
    query.reobserve(
      {
        fetchPolicy: fetchPolicy === 'no-cache' ? fetchPolicy : 'network-only',
        notifyOnNetworkStatusChange: true,
      },
      NetworkStatus.refetch,
    );
  }
}

/** For when the language is another: what the screens show stays until the servers have answered in the new one. */
export async function translateAnswers(client: Client) {
  await client.cache.reset({ discardWatches: false });
  await correctWaiting();
  // a query that fails again shows its own error
  await client.reFetchObservableQueries().catch(() => {});
}
