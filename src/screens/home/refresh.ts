import { type ApolloClient, NetworkStatus, type ObservableQuery } from '@apollo/client';
import { sendWaitingAnew } from '@/api/client/waitingQueries';

/** The names of the blocks' requests. The category tree is as good as fixed, so only a failure asks for it again. */
const refreshedQueries = ['GetBanners', 'GetHomepageAds', 'GetInfinityScrollAds'];
// without a tracking id nothing is recommended to somebody who isn't signed in
const homeQueries = [...refreshedQueries, 'CategoryTree', 'GetUserTrackingID'];

type Client = Pick<ApolloClient<object>, 'refetchQueries'>;

export const isHomeQuery = (name = '') => homeQueries.includes(name);

const hasFailed = (query: ObservableQuery) =>
  query.getCurrentResult(false).networkStatus === NetworkStatus.error;

/** Nobody waits for the answers: each block deals with the failure of its own request. */
const refetch = (client: Client, isMeant: (query: ObservableQuery) => boolean) =>
  client
    .refetchQueries({
      include: 'active',
      onQueryUpdated: (query) => isHomeQuery(query.queryName) && isMeant(query),
    })
    .catch(() => {});

/** Also asks anew for what is still awaited. */
export const refreshHome = (client: Client) => {
  sendWaitingAnew(({ operationName }) => isHomeQuery(operationName));
  return refetch(client, (query) => refreshedQueries.includes(query.queryName ?? '') || hasFailed(query));
};

/** What has arrived stays, the further pages of the new adverts too. */
export const repeatFailedRequests = (client: Client) => refetch(client, hasFailed);
