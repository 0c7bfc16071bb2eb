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

/** Each block shows the failure of its own request; the promise settles with it. */
const refetch = (client: Client, isMeant: (query: ObservableQuery) => boolean) =>
  client
    .refetchQueries({
      include: 'active',
      onQueryUpdated: (query) => isHomeQuery(query.queryName) && isMeant(query),
    })
    .then(
      () => undefined,
      (error: Error) => error,
    );

type Answer = Promise<Error | undefined>;
type Block = { refresh: () => Answer; repeatFailed?: () => Answer | undefined };

const blocks = new Set<Block>();

/** For blocks that keep their rows themselves instead of in the client's cache. Returns the way out. */
export const joinHomeRefresh = (block: Block) => {
  blocks.add(block);
  return () => {
    blocks.delete(block);
  };
};

/** Also asks anew for what is still awaited. Settles with the first failure, if there was one. */
export const refreshHome = async (client: Client) => {
  sendWaitingAnew(({ operationName }) => isHomeQuery(operationName));
  const answers = await Promise.all([
    refetch(client, (query) => refreshedQueries.includes(query.queryName ?? '') || hasFailed(query)),
    ...[...blocks].map((block) => block.refresh()),
  ]);
  return answers.find(Boolean);
};

/** What has arrived stays, the further pages of the new adverts too. */
export const repeatFailedRequests = (client: Client) =>
  Promise.all([refetch(client, hasFailed), ...[...blocks].map((block) => block.repeatFailed?.())]);
