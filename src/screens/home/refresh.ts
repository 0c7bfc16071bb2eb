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

type Block = { refresh: () => unknown; repeatFailed?: () => unknown };

const blocks = new Set<Block>();

/** For blocks that keep their rows themselves instead of in the client's cache. Returns the way out. */
export const joinHomeRefresh = (block: Block) => {
  blocks.add(block);
  return () => {
    blocks.delete(block);
  };
};

/** Also asks anew for what is still awaited. */
export const refreshHome = (client: Client) => {
  sendWaitingAnew(({ operationName }) => isHomeQuery(operationName));
  return Promise.all([
    refetch(client, (query) => refreshedQueries.includes(query.queryName ?? '') || hasFailed(query)),
    ...[...blocks].map((block) => block.refresh()),
  ]);
};

/** What has arrived stays, the further pages of the new adverts too. */
export const repeatFailedRequests = (client: Client) =>
  Promise.all([refetch(client, hasFailed), ...[...blocks].map((block) => block.repeatFailed?.())]);
