import type { ApolloClient } from '@apollo/client';
import type { Booster_ViewRequestInput } from '@/config/schemaTypes';
import { GetBoostersChunksDocument, type GetBoostersChunksQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';

/** One chunk of promoted adverts, drawn anew each time; nothing when none is to be had. */
export async function fetchChunk(client: ApolloClient<object>, input: Booster_ViewRequestInput) {
  const { data } = await client.query<GetBoostersChunksQuery>(
    onGateway({ query: GetBoostersChunksDocument, variables: { input }, fetchPolicy: 'no-cache' }),
  );
  return data.boostersRandomChunks?.chunks?.[0];
}

type PromotedChunk = NonNullable<Awaited<ReturnType<typeof fetchChunk>>>;
export type PromotedAdvert = NonNullable<PromotedChunk['ads']>[number];
