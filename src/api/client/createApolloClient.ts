import { ApolloClient, from, HttpLink } from '@apollo/client';
import { removeTypenameFromVariables } from '@apollo/client/link/remove-typename';
import { cacheSizes } from '@apollo/client/utilities';
import { backendHosts, HostsName } from '@/config/backends';
import { DefaultEndpointsDomains, type EndpointsDomains } from '@/config/endpointDomains';
import { clearCookies } from '@/platform/cookies';
import { appFetch } from '@/platform/fetch';
import { typePolicies } from './cachePolicies';
import { changesLink } from './changes';
import { errorLink } from './errorLink';
import { FirstAnswersCache } from './FirstAnswersCache';
import { headerLink } from './headerLink';
import { ignoreLateAnswers } from './ignoreLateAnswers';
import { ownAdvertsLink } from './ownAdvertsLink';
import { pendingQueriesLink } from './pendingQueries';
import { requiredDataLink } from './requiredDataLink';
import { createRestLink } from './restLink';

// version 3 is here to stay; without this it announces at every call what the next version takes away
Object.assign(globalThis, { [Symbol.for('apollo.deprecations')]: true });

// dealers have 1,000 adverts and more: once a list's parts don't fit any more, each page of it costs ten times as much
Object.assign(cacheSizes, {
  'inMemoryCache.executeSelectionSet': 500_000,
  'inMemoryCache.executeSubSelectedArray': 100_000,
});

const httpLink = new HttpLink({
  uri: ({ variables, getContext }) => {
    const host: HostsName = variables.host ?? getContext().host ?? HostsName.default;
    return backendHosts[host].url;
  },
  fetch: appFetch,
  // `host` travels on with the other variables
  includeUnusedVariables: true,
});

/** The one client of the app. The developer options replace it, and its whole cache, by building another. */
export const createApolloClient = (endpoints: EndpointsDomains = DefaultEndpointsDomains) => {
  clearCookies();
  return ignoreLateAnswers(
    new ApolloClient({
      link: from([
        // what screens send back may come from the cache, which names the type of every object
        removeTypenameFromVariables(),
        changesLink,
        requiredDataLink,
        ownAdvertsLink,
        pendingQueriesLink,
        headerLink,
        errorLink,
        createRestLink(endpoints),
        httpLink,
      ]),
      cache: new FirstAnswersCache({ typePolicies }),
    }),
  );
};
