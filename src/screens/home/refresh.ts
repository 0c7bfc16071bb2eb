import { type ApolloClient, NetworkStatus, type ObservableQuery } from '@apollo/client';
import { resendPendingQueries } from '@/api/client/pendingQueries';

/** Queries that a refresh repeats. The category tree hardly ever changes, so it is requested again only if it failed. */
const refreshedQueries = ['GetBanners', 'GetHomepageAds', 'GetInfinityScrollAds'];
// a visitor needs a tracking id to get recommendations
const homeQueries = [...refreshedQueries, 'CategoryTree', 'GetUserTrackingID'];

type Client = Pick<ApolloClient<object>, 'refetchQueries'>;

export const isHomeQuery = (name = '') => homeQueries.includes(name);

const hasFailed = (query: ObservableQuery) =>
  query.getCurrentResult(false).networkStatus === NetworkStatus.error;

/** Resolves to the error of a failed request, which its block also shows. */
const refetch = (client: Client, isIncluded: (query: ObservableQuery) => boolean) =>
  client
    .refetchQueries({
      include: 'active',
      onQueryUpdated: (query) => isHomeQuery(query.queryName) && isIncluded(query),
    })
    .then(
      () => undefined,
      (error: Error) => error,
    );

type Answer = Promise<Error | undefined>;
type Block = { refresh: () => Answer; repeatFailed?: () => Answer | undefined };

const blocks = new Set<Block>();

/** Registers a block that keeps its rows outside the client's cache. Returns the function that removes it. */
export const joinHomeRefresh = (block: Block) => {
  blocks.add(block);
  return () => {
    blocks.delete(block);
  };
};

/** Repeats the requests of all blocks, also pending ones. Resolves to the first error, if there is one. */
export const refreshHome = async (client: Client) => {
  resendPendingQueries(({ operationName }) => isHomeQuery(operationName));
  const answers = await Promise.all([
    refetch(client, (query) => refreshedQueries.includes(query.queryName ?? '') || hasFailed(query)),
    ...[...blocks].map((block) => block.refresh()),
  ]);
  return answers.find(Boolean);
};

/** Blocks that have loaded stay as they are, including further pages of new adverts. */
export const repeatFailedRequests = (client: Client) =>
  Promise.all([refetch(client, hasFailed), ...[...blocks].map((block) => block.repeatFailed?.())]);
