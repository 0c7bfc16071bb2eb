import { useEffect } from 'react';
import { api } from '@/graphql/api';
import { useRetry } from '@/hooks/useRetry';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useChangeShownSearch, useShownSearch } from '@/state/shownSearch';
import { categoryOf } from './categoryOf';

/** Loads the searched subcategory and completes the search with it: a saved search has only its id. */
export function useSearchedCategory() {
  const { subcategory } = useShownSearch();
  const changeSearch = useChangeShownSearch();
  const { data, error, refetch } = api.categories.GetCategory({
    variables: { input: { id: subcategory.id } },
    skip: !subcategory.id,
  });
  useRetry(!!error, () => refetch().catch(() => {}));
  const node = data?.category;
  const isIncomplete = !subcategory.url;

  const complete = useEffectEvent(() => {
    if (!node) return;
    changeSearch((current) => {
      if (current.subcategory.id !== node.id) return current;
      // a link may search a whole category, which has no parent
      return { ...current, subcategory: node, category: categoryOf(node) ?? current.category };
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same subcategory may be searched by its id again
  useEffect(complete, [node, isIncomplete]);

  return node;
}
