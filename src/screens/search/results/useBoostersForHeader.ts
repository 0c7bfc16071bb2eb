/*
 * Requests the promoted adverts for the shown search and holds the last loaded ones in a ref,
 * which outlives the renders in which new ones are loading.
 */
import { useRef } from 'react';
import type { PromotedAdvert } from '@/adverts/promoted/fetchChunk';
import { useBoosters } from '@/adverts/promoted/useBoosters';
import { useShownSearch } from '@/state/shownSearch';
import { promotedInput } from './promotedInput';

/** The promoted adverts above the results. The previous ones stay while others are loading. */
export function useBoostersForHeader() {
  const search = useShownSearch();
  const { chunks, chunksLoading, refetchBoosters } = useBoosters({
    variables: promotedInput('header', search),
    autoSendImpression: true,
  });
  const boosters = useRef<readonly PromotedAdvert[]>(undefined);
  // Set before the return, so the same render already gives the new adverts. A load that ends
  // without chunks gives an empty list, while `undefined` means that none has ended yet.
  if (!chunksLoading) boosters.current = chunks[0]?.ads ?? [];

  return { boosters: boosters.current, boostersLoading: chunksLoading, refetchBoosters };
}
