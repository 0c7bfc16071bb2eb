import { useReactiveVar } from '@apollo/client';
import { api } from '@/graphql/api';
import { filtersLocalState } from '@/state/filters';

export function useGetCategory() {
  const { subcategory } = useReactiveVar(filtersLocalState);
  const { id } = subcategory;
  const { data } = api.categories.GetCategory({
    variables: { input: { id } },
    fetchPolicy: 'no-cache',
    skip: !id,
  });
  // whoever has just chosen it knows its name: a row that came later would push the filters away
  return data?.category ?? (subcategory.title ? subcategory : undefined);
}
