import { useEffect } from 'react';
import { api } from '@/graphql/api';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useChangeShownSearch, useShownSearch } from '@/state/shownSearch';
import { categoryOf } from './autocomplete/picks';

/** The searched subcategory. It completes the search, as a saved one knows only the id. */
export function useSearchedCategory() {
  const { subcategory } = useShownSearch();
  const changeSearch = useChangeShownSearch();
  const { data, error, refetch } = api.categories.GetCategory({
    variables: { input: { id: subcategory.id } },
    skip: !subcategory.id,
  });
  useAskAgain(!!error, () => refetch().catch(() => {}));
  const node = data?.category;
  const isBare = !subcategory.url;

  const complete = useEffectEvent(() => {
    if (!node) return;
    changeSearch((current) => {
      if (current.subcategory.id !== node.id) return current;
      // a link may search a whole category, which has none above it
      return { ...current, subcategory: node, category: categoryOf(node) ?? current.category };
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same subcategory may be searched by its id once more
  useEffect(complete, [node, isBare]);

  return node;
}
