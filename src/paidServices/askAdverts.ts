import type { ApolloClient } from '@apollo/client';
import { emptyAnswerError, refusalError } from '@/api/failures';
import { Ad_State } from '@/config/schemaTypes';
import { GetSmallAdsByIdsDocument, type GetSmallAdsByIdsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { announceOwnAdverts } from '@/state/ownAdverts';

const question = (ids: string[]) =>
  onGateway({ query: GetSmallAdsByIdsDocument, variables: { input: { ids } } });

/** What `askAdverts` has learnt last: an answer that got lost would have said the same. */
export const askedAdverts = (client: ApolloClient<object>, ids: string[]) =>
  client
    .readQuery<GetSmallAdsByIdsQuery>(question(ids))
    ?.getAdsByIds?.ads?.flatMap((advert) => advert ?? []) ?? [];

/**
 * The adverts as the gateway has them now, to see what became of a request whose answer got lost. All lists hear of it,
 * as they would have by that answer.
 */
export async function askAdverts(client: ApolloClient<object>, ids: string[]) {
  const { data } = await client.query<GetSmallAdsByIdsQuery>({
    ...question(ids),
    fetchPolicy: 'network-only',
  });
  // an empty answer doesn't say that nothing has changed
  if (!data.getAdsByIds?.ads) throw emptyAnswerError();
  const adverts = data.getAdsByIds.ads.flatMap((advert) => advert ?? []);
  // together: each announcement has the lists ordered and asked for anew, and there may be hundreds of adverts
  for (const state of new Set(adverts.map((advert) => advert.state))) {
    const ids = adverts.flatMap((advert) => (advert.id && advert.state === state ? advert.id : []));
    if (state && ids.length) announceOwnAdverts({ ids, state, areRenewed: true });
  }
  return adverts;
}

/**
 * The states of these adverts on the server; those that it doesn't know any more are deleted. The cache isn't changed: it
 * shows a hidden advert before the server has hidden it.
 */
export async function askAdvertStates(client: ApolloClient<object>, ids: string[]) {
  const { data } = await client.query<GetSmallAdsByIdsQuery>({ ...question(ids), fetchPolicy: 'no-cache' });
  const adverts = data.getAdsByIds?.ads;
  if (!adverts) throw emptyAnswerError();
  return new Map(
    ids.map((id) => [id, adverts.find((advert) => advert?.id === id)?.state ?? Ad_State.AdStateRemoved]),
  );
}

type Shown = { id?: string | null; state?: Ad_State | null };

/** Whether an advert was hidden since the screen has shown it. What is paid for would do nothing, or publish it again. */
export const isHiddenSince = (shown: Shown, state?: Ad_State | null) =>
  state === Ad_State.AdStateHidden && shown.state !== state;

/** Rejects when one of the adverts was hidden meanwhile, as on another phone. */
export async function checkNotHidden(client: ApolloClient<object>, shown: Shown[]) {
  const states = await askAdvertStates(
    client,
    shown.flatMap(({ id }) => id ?? []),
  );
  if (shown.some((advert) => isHiddenSince(advert, states.get(advert.id ?? ''))))
    throw refusalError('hidden_meanwhile');
}
