import { useReactiveVar } from '@apollo/client';
import { FilterIdsEnum } from '@/config/catalogue';
import { api } from '@/graphql/api';
import { filtersLocalState } from '@/state/filters';

export function useRegionPopular() {
  const { subcategory } = useReactiveVar(filtersLocalState);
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
  const localities = (data ?? previousData)?.feature?.options;
  const chisinauFeature = localities?.find(({ id }) => id === FilterIdsEnum.CHISINAU);

  return { chisinauFeature, customOptions: chisinauFeature?.feature?.options ?? [] };
}
