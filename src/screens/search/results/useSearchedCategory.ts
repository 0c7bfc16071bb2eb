import { useEffect } from 'react';
import { IS_IOS } from '@/config/device';
import { api } from '@/graphql/api';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { categoryOf } from '@/search/autocomplete/picks';
import { useChangeShownSearch, useShownSearch } from '@/state/shownSearch';

/**
 * Completes the searched subcategory, of which a saved search or a link knows only the id, and gives the zone of its
 * advertising banners.
 */
export function useSearchedCategory() {
  const { subcategory } = useShownSearch();
  const changeSearch = useChangeShownSearch();
  const { data } = api.categories.GetCategory({
    variables: { input: { id: subcategory.id } },
    skip: !subcategory.id,
  });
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

  return node?.admixer?.[IS_IOS ? 'ios' : 'android']?.categoryZoneId ?? '';
}
