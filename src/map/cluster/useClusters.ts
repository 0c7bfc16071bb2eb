import { useApolloClient } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { INITIAL_MAP_POLYGON, MAP_MIN_ZOOM } from '@/config/map';
import { ClustersDocument, type ClustersQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useShownSearch } from '@/state/shownSearch';
import type { MapViewType } from '../MapView';
import type { ClusterPoint } from './makeShape';

export type AreaPoint = { lng: number; lat: number };

type View = { zoom: number; polygon: { points: AreaPoint[] } };

const none: ClusterPoint[] = [];

/** The clusters of the current search in the part of the map that was last asked for. */
export function useClusters(mapViewType: MapViewType) {
  const client = useApolloClient();
  const { category, subcategory, filters, search } = useShownSearch();
  const [points, setPoints] = useState<ClusterPoint[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const view = useRef<View>({ zoom: MAP_MIN_ZOOM, polygon: INITIAL_MAP_POLYGON });
  const requests = useRef(0);
  const requestsBeforeStyle = useRef(0);

  /** The markers stay as they are until the latest question is answered, and when that fails. */
  const ask = async (changes?: Partial<View>, onAnswer?: () => void) => {
    view.current = { ...view.current, ...changes };
    requests.current += 1;
    const request = requests.current;
    const input = {
      ...view.current,
      filters,
      categoryId: category.id,
      subcategoryId: subcategory.id,
      query: search.query,
    };
    const { data } = await client
      .query<ClustersQuery>(
        onGateway({ query: ClustersDocument, variables: { input }, fetchPolicy: 'no-cache' as const }),
      )
      .catch(() => ({ data: undefined }));
    if (request !== requests.current) return;

    const found = data?.clusters?.points;
    setHasFailed(!found);
    if (!found) return;
    setPoints(category.id ? found : none);
    onAnswer?.();
  };
  useAskAgain(hasFailed, () => ask());

  // before the search is asked for: that answer is there for the first style as well
  // biome-ignore lint/correctness/useExhaustiveDependencies: counts from the choice of a style on
  useEffect(() => {
    requestsBeforeStyle.current = requests.current;
  }, [mapViewType]);

  // what is searched, but not in which order: a map has none
  const subject = JSON.stringify([category.id, subcategory.id, filters]);
  const begin = useEffectEvent(() => void ask());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search is asked for, also one for the same words
  useEffect(() => begin(), [search, subject]);

  return {
    points: (category.id && points) || none,
    /** The first answer is on its way. */
    isLoading: !points && !hasFailed,
    ask,
    /** For when a style is in sight: asks, unless something else has done so since the style was chosen. */
    askForStyle: () => {
      if (requests.current === requestsBeforeStyle.current) ask();
    },
  };
}
