import { api } from '@/graphql/api';
import { useShownSearch } from '@/state/shownSearch';

export function useGetCategory() {
  const { subcategory } = useShownSearch();
  const { id } = subcategory;
  const { data } = api.categories.GetCategory({
    variables: { input: { id } },
    fetchPolicy: 'no-cache',
    skip: !id,
  });
  // whoever has just chosen it knows its name: a row that came later would push the filters away
  return data?.category ?? (subcategory.title ? subcategory : undefined);
}
