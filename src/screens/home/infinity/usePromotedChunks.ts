/*
 * Fetches promoted adverts in chunks and stores them by number. `requestChunk` returns the number
 * at once and the adverts appear under it later, so a page can be laid out before they are known.
 * A request excludes the adverts of the last chunk that arrived with any.
 */
import { useApolloClient } from '@apollo/client';
import { useRef, useState } from 'react';
import { fetchChunk } from '@/adverts/promoted/fetchChunk';
import { BOOSTER_RESTRICTED_CATEGORIES } from '@/adverts/promoted/useBoosters';
import { BoosterPlacementData, SOURCE } from '@/config/adverts';
import type { NewAdvert } from './feedRows';

const { placement, size } = BoosterPlacementData.HOMEPAGE_INLINE;

/** Milliseconds after which a page is shown without promoted adverts. */
const TIME_LIMIT = 5000;

const timeOut = () => new Promise<never>((_, reject) => setTimeout(reject, TIME_LIMIT));

/** Promoted adverts for the pages of the feed, by the number that `requestChunk` returned. */
export function usePromotedChunks() {
  const client = useApolloClient();
  const [chunks, setChunks] = useState<Record<number, NewAdvert[]>>({});
  // Numbers start at 1, so callers can use 0 or false for no chunk.
  const asked = useRef(0);
  const shownLast = useRef<NewAdvert[]>([]);

  const request = async () => {
    const filter = {
      excludedCategoryIds: BOOSTER_RESTRICTED_CATEGORIES,
      excludedSubcategoryIds: BOOSTER_RESTRICTED_CATEGORIES,
      excludeIds: shownLast.current.map(({ id }) => ({ id })),
    };
    const chunk = await fetchChunk(client, { placement, limit: size, source: SOURCE, filter });
    return chunk?.ads?.flatMap(({ ad }) => ad ?? []) ?? [];
  };

  const requestChunk = () => {
    asked.current += 1;
    const chunk = asked.current;
    // A failure or a timeout ends as an empty list, so the number gets an entry either way;
    // without one its places would wait forever.
    Promise.race([request(), timeOut()])
      .catch(() => [])
      .then((adverts) => {
        if (adverts.length) shownLast.current = adverts;
        // Adds to the latest state, so chunks that arrive close together do not overwrite each
        // other.
        setChunks((others) => ({ ...others, [chunk]: adverts }));
      });
    return chunk;
  };

  return { chunks, requestChunk };
}
