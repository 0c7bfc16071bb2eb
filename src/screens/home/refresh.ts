import type { ApolloClient } from '@apollo/client';

/** The names of the blocks' requests. The category tree is missing: it is as good as fixed. */
const refreshedQueries = ['GetBanners', 'GetHomepageAds', 'GetInfinityScrollAds'];
const allQueries = [...refreshedQueries, 'CategoryTree'];

type Client = Pick<ApolloClient<object>, 'refetchQueries'>;

/** Nobody waits for the answers: each block deals with the failure of its own request. */
export const refreshHome = (client: Client) =>
  client.refetchQueries({ include: refreshedQueries }).catch(() => {});

/** After a start without network. What has arrived stays, the further pages of the new adverts too. */
export const repeatFailedRequests = (client: Client) =>
  client
    .refetchQueries({
      include: 'active',
      onQueryUpdated: (query) => allQueries.includes(query.queryName ?? '') && !!query.getLastError(),
    })
    .catch(() => {});
