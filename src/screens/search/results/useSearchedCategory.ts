import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { IS_IOS } from '@/config/device';
import { api } from '@/graphql/api';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { change } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { useShownSearch } from '@/state/useShownSearch';

/**
 * Completes the searched subcategory, of which a saved search or a link knows only the id, and gives the zone of its
 * advertising banners.
 */
export function useSearchedCategory() {
  const { subcategory } = useShownSearch();
  const { data } = api.categories.GetCategory({
    variables: { input: { id: subcategory.id } },
    skip: !subcategory.id,
  });
  const node = data?.category;
  const isBare = !subcategory.url;

  const complete = useEffectEvent(() => {
    const top = node?.parent?.parent ?? node?.parent;
    if (!node || !top) return;
    change(filtersLocalState, (current) => {
      const isComplete = current.subcategory === node && current.category === top;
      return isComplete || current.subcategory.id !== node.id
        ? current
        : { ...current, subcategory: node, category: top };
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same subcategory may be searched by its id once more
  useEffect(complete, [node, isBare]);
  // who has only looked into another category meanwhile has put it in the place of this one's
  useFocusEffect(complete);

  return node?.admixer?.[IS_IOS ? 'ios' : 'android']?.categoryZoneId ?? '';
}
