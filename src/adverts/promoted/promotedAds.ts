import type { GetBoostersChunksQuery } from '@/graphql/generated';

type BoosterChunk = NonNullable<
  NonNullable<GetBoostersChunksQuery['boostersRandomChunks']>['chunks']
>[number];

/** The adverts of all chunks in one list, each with the token that reports its impression. */
export const promotedAds = (chunks: BoosterChunk[]) =>
  chunks.flatMap(({ ads, token }) =>
    (ads ?? []).flatMap(({ ad, ...item }) => (ad ? [{ ...item, ad, impressionToken: token }] : [])),
  );

export type PromotedAd = ReturnType<typeof promotedAds>[number];
