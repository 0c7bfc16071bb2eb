/*
 * Flattens promoted chunks into one list of adverts and leads a position in that list back to the
 * token of its chunk.
 */
import { useMemo } from 'react';
import type { Booster_ViewRequestInput } from '@/config/schemaTypes';
import { promotedAds } from './promotedAds';
import { useBoosters } from './useBoosters';

/** Promoted adverts for an `AdsCarousel`, one in each chunk. */
export function usePromotedCarousel(variables: Booster_ViewRequestInput) {
  // The caller's variables come last, so a `chunkSize` among them wins over 1.
  const { chunks, chunksLoading, hasFailed, handleTokenRegisterImpression } = useBoosters({
    variables: { chunkSize: 1, ...variables },
  });
  const ads = useMemo(() => promotedAds(chunks), [chunks]);

  // Looks in `ads`, since chunks without an advert are missing there and positions can differ from
  // chunk indexes.
  const handleRegisterImpression = (position: number) => {
    const token = ads[position]?.impressionToken;
    if (token) handleTokenRegisterImpression(token);
  };

  return { ads, loading: chunksLoading, hasFailed, handleRegisterImpression };
}
