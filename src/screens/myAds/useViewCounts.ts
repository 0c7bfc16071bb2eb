/*
 * Loads view counts for a batch of adverts into the shared store of views, and keeps the ids whose
 * request failed. While there are such ids, useRetry loads them again as one batch.
 */
import { useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { AdsViewsDocument, type AdsViewsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { useRetry } from '@/hooks/useRetry';
import { addAdViewsInLocalStorage } from '@/state/adViews';

/** Returns a function that loads how often adverts were viewed. Until then their cards show 1. */
export function useViewCounts() {
  const client = useApolloClient();
  const [failedIds, setFailedIds] = useState<readonly string[]>([]);

  const loadViews = async (adIds: readonly string[]) => {
    if (!adIds.length) return;
    try {
      const { data } = await client.query<AdsViewsQuery>(
        onGateway({ query: AdsViewsDocument, variables: { input: { adIds } }, fetchPolicy: 'no-cache' }),
      );
      // Drops entries without an id, and counts a missing total as 0.
      addAdViewsInLocalStorage(
        (data?.adsViews?.views ?? []).flatMap(({ adId, total }) => (adId ? { adId, total: total ?? 0 } : [])),
        true,
      );
      // Returning the same empty array avoids a render after each success.
      setFailedIds((ids) => (ids.length ? ids.filter((id) => !adIds.includes(id)) : ids));
    } catch {
      // Batches may overlap, and the Set keeps each id once: 1, 2 and then 2, 3 give 1, 2, 3.
      setFailedIds((ids) => [...new Set([...ids, ...adIds])]);
    }
  };
  useRetry(failedIds.length > 0, () => loadViews(failedIds));

  return loadViews;
}
