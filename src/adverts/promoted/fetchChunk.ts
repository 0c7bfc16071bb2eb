/*
 * Fetches promoted adverts with a plain client call instead of a hook, and derives the advert's
 * type from the result, so that both follow the generated query.
 */
import type { ApolloClient } from '@apollo/client';
import type { Booster_ViewRequestInput } from '@/config/schemaTypes';
import { GetBoostersChunksDocument, type GetBoostersChunksQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';

/** A random chunk of promoted adverts; undefined if there is none. */
export async function fetchChunk(client: ApolloClient<object>, input: Booster_ViewRequestInput) {
  // `no-cache` makes each call go to the server rather than repeat a stored chunk.
  const { data } = await client.query<GetBoostersChunksQuery>(
    onGateway({ query: GetBoostersChunksDocument, variables: { input }, fetchPolicy: 'no-cache' }),
  );
  return data.boostersRandomChunks?.chunks?.[0];
}

type PromotedChunk = NonNullable<Awaited<ReturnType<typeof fetchChunk>>>;
export type PromotedAdvert = NonNullable<PromotedChunk['ads']>[number];
