import type { ApolloClient } from '@apollo/client';
import { emptyAnswerError, refusalError } from '@/api/failures';
import { Ad_State } from '@/config/schemaTypes';
import { GetSmallAdsByIdsDocument, type GetSmallAdsByIdsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { announceOwnAdverts } from '@/state/ownAdverts';

const question = (ids: string[]) =>
  onGateway({ query: GetSmallAdsByIdsDocument, variables: { input: { ids } } });

/** The last result of `fetchAdverts`, in place of a lost answer. */
export const cachedAdverts = (client: ApolloClient<object>, ids: string[]) =>
  client
    .readQuery<GetSmallAdsByIdsQuery>(question(ids))
    ?.getAdsByIds?.ads?.flatMap((advert) => advert ?? []) ?? [];

/**
 * Loads the adverts to find out whether a request without an answer has worked. All lists of own adverts are told, as
 * they would have been after the answer.
 */
export async function fetchAdverts(client: ApolloClient<object>, ids: string[]) {
  const { data } = await client.query<GetSmallAdsByIdsQuery>({
    ...question(ids),
    fetchPolicy: 'network-only',
  });
  // an empty answer doesn't mean that nothing has changed
  if (!data.getAdsByIds?.ads) throw emptyAnswerError();
  const adverts = data.getAdsByIds.ads.flatMap((advert) => advert ?? []);
  // one announcement for each state, since each makes the lists reload, and there may be hundreds of adverts
  for (const state of new Set(adverts.map((advert) => advert.state))) {
    const ids = adverts.flatMap((advert) => (advert.id && advert.state === state ? advert.id : []));
    if (state && ids.length) announceOwnAdverts({ ids, state, areRenewed: true });
  }
  return adverts;
}

/**
 * The states of these adverts on the server. Unknown adverts count as deleted. The cache isn't updated, since it shows
 * an advert as hidden before the server has hidden it.
 */
export async function fetchAdvertStates(client: ApolloClient<object>, ids: string[]) {
  const { data } = await client.query<GetSmallAdsByIdsQuery>({ ...question(ids), fetchPolicy: 'no-cache' });
  const adverts = data.getAdsByIds?.ads;
  if (!adverts) throw emptyAnswerError();
  return new Map(
    ids.map((id) => [id, adverts.find((advert) => advert?.id === id)?.state ?? Ad_State.AdStateRemoved]),
  );
}

type Shown = { id?: string | null; state?: Ad_State | null };

/**
 * Whether the advert was hidden after the screen had loaded it. A paid service would have no effect then, or publish it
 * again.
 */
export const isHiddenSince = (shown: Shown, state?: Ad_State | null) =>
  state === Ad_State.AdStateHidden && shown.state !== state;

/** Rejects if one of the adverts was hidden meanwhile, for example on another phone. */
export async function checkNotHidden(client: ApolloClient<object>, shown: Shown[]) {
  const states = await fetchAdvertStates(
    client,
    shown.flatMap(({ id }) => id ?? []),
  );
  if (shown.some((advert) => isHiddenSince(advert, states.get(advert.id ?? ''))))
    throw refusalError('hidden_meanwhile');
}
