import { useReactiveVar } from '@apollo/client';
import { useCallback, useRef } from 'react';
import { api } from '@/graphql/api';
import { useRefetchOnScreenFocus } from '@/hooks/useRefetchOnScreenFocus';
import { filtersLocalState } from '@/state/filters';
import type { OptionNode } from './selection';

/** The options below an opened one. */
export function useLevel({ id: parentId, feature }: OptionNode) {
  const { subcategory } = useReactiveVar(filtersLocalState);
  const skip = !feature?.id || !subcategory.id;
  const { data, loading, refetch } = api.filters.GetFeature({
    variables: { input: { id: feature?.id ?? 0, categoryId: subcategory.id, parentId, query: '' } },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    skip,
  });

  // the page stays while another is shown: opened again after a failure, it tries again
  const hasFailed = useRef(false);
  hasFailed.current = !skip && !loading && !data?.feature;
  useRefetchOnScreenFocus(
    useCallback(() => {
      if (hasFailed.current) refetch().catch(() => {});
    }, [refetch]),
  );

  return { options: data?.feature?.options ?? [], loading };
}
