/*
 * Loads the options one level below an opened one by sending its id as the parent. The query is
 * skipped while the feature or the subcategory has no id, and the list is then empty.
 */
import { api } from '@/graphql/api';
import { useShownSearch } from '@/state/shownSearch';
import type { OptionNode } from './selection';

/** The options below an opened one. */
export function useLevel({ id: parentId, feature }: OptionNode) {
  const { subcategory } = useShownSearch();
  const { data, loading, error, refetch } = api.filters.GetFeature({
    variables: { input: { id: feature?.id ?? 0, categoryId: subcategory.id, parentId, query: '' } },
    fetchPolicy: 'no-cache',
    context: { needs: 'feature' },
    notifyOnNetworkStatusChange: true,
    skip: !feature?.id || !subcategory.id,
  });

  return { options: data?.feature?.options ?? [], loading, error, refetch };
}
