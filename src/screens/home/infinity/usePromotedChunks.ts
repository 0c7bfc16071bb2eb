import { useApolloClient } from '@apollo/client';
import { useRef, useState } from 'react';
import { fetchChunk } from '@/adverts/promoted/fetchChunk';
import { BOOSTER_RESTRICTED_CATEGORIES } from '@/adverts/promoted/useBoosters';
import { BoosterPlacementData, SOURCE } from '@/config/adverts';
import type { NewAdvert } from './rows';

const { placement, size } = BoosterPlacementData.HOMEPAGE_INLINE;

/** How long a page waits for its promoted adverts, in ms. */
const PATIENCE = 5000;

const tooLate = () => new Promise<never>((_, reject) => setTimeout(reject, PATIENCE));

/** Promoted adverts for the pages of the feed, by the number that `askForChunk` gave out. */
export function usePromotedChunks() {
  const client = useApolloClient();
  const [chunks, setChunks] = useState<Record<number, NewAdvert[]>>({});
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

  const askForChunk = () => {
    asked.current += 1;
    const chunk = asked.current;
    Promise.race([request(), tooLate()])
      // the page does without
      .catch(() => [])
      .then((adverts) => {
        if (adverts.length) shownLast.current = adverts;
        setChunks((others) => ({ ...others, [chunk]: adverts }));
      });
    return chunk;
  };

  return { chunks, askForChunk };
}
