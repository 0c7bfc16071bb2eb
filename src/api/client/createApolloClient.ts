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

// the app stays on version 3: this turns off its warnings about version 4
Object.assign(globalThis, { [Symbol.for('apollo.deprecations')]: true });

// dealers have 1,000 adverts and more: when a list outgrows these caches, each of its pages takes ten times as long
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
  // no document declares the variable `host`
  includeUnusedVariables: true,
});

/** The app's only client. The developer options replace it, with its cache, by a new one. */
export const createApolloClient = (endpoints: EndpointsDomains = DefaultEndpointsDomains) => {
  clearCookies();
  return ignoreLateAnswers(
    new ApolloClient({
      link: from([
        // variables may hold objects from the cache, which have a `__typename`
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
