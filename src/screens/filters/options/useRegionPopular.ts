import { FilterIdsEnum } from '@/config/catalogue';
import { api } from '@/graphql/api';
import { useShownSearch } from '@/state/shownSearch';

export function useRegionPopular() {
  const { subcategory } = useShownSearch();
  const { data, previousData } = api.filters.GetFeature({
    variables: {
      input: {
        id: FilterIdsEnum.CITY,
        categoryId: subcategory.id,
        parentId: FilterIdsEnum.MUN_CHISINAU,
      },
    },
    fetchPolicy: 'no-cache',
  });
  const localities = (data ?? previousData)?.feature;
  const chisinauFeature = localities?.options?.find(({ id }) => id === FilterIdsEnum.CHISINAU);

  return {
    /** The capital's part of the tree of places. It is built here, since the whole tree may have failed to load. */
    feature: {
      id: FilterIdsEnum.MUNICIPALITY,
      options: [{ id: FilterIdsEnum.MUN_CHISINAU, feature: localities }],
    },
    chisinauFeature,
    customOptions: chisinauFeature?.feature?.options ?? [],
  };
}
