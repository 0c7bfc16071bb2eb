import { useApolloClient } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { INITIAL_MAP_POLYGON, MAP_MIN_ZOOM } from '@/config/map';
import { ClustersDocument, type ClustersQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { useRetry } from '@/hooks/useRetry';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useShownSearch } from '@/state/shownSearch';
import type { MapViewType } from '../MapView';
import type { ClusterPoint } from './makeShape';

export type AreaPoint = { lng: number; lat: number };

type View = { zoom: number; polygon: { points: AreaPoint[] } };

const noPoints: ClusterPoint[] = [];

/** The clusters of the current search, in the part of the map that was last loaded. */
export function useClusters(mapViewType: MapViewType) {
  const client = useApolloClient();
  const { category, subcategory, filters, search } = useShownSearch();
  const [points, setPoints] = useState<ClusterPoint[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const view = useRef<View>({ zoom: MAP_MIN_ZOOM, polygon: INITIAL_MAP_POLYGON });
  const requests = useRef(0);
  const requestsBeforeStyle = useRef(0);

  /** Keeps the previous markers until the latest request is answered, and when it fails. */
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
    setPoints(category.id ? found : noPoints);
    onAnswer?.();
  };
  useRetry(hasFailed, () => ask());

  // must run before the effect that loads the search, whose answer also serves the first style
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when a style is chosen
  useEffect(() => {
    requestsBeforeStyle.current = requests.current;
  }, [mapViewType]);

  // leaves out the sort order, which a map doesn't have
  const subject = JSON.stringify([category.id, subcategory.id, filters]);
  const loadSearch = useEffectEvent(() => void ask());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a repeated search for the same text loads again, too
  useEffect(() => loadSearch(), [search, subject]);

  return {
    points: (category.id && points) || noPoints,
    /** The first request is pending. */
    isLoading: !points && !hasFailed,
    ask,
    /** Call when a style is drawn. Loads unless another request was sent since the style was chosen. */
    askForStyle: () => {
      if (requests.current === requestsBeforeStyle.current) ask();
    },
  };
}
