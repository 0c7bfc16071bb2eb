import { useReactiveVar } from '@apollo/client';
import { api } from '@/graphql/api';
import { filtersLocalState } from '@/state/filters';

export function useGetCategory() {
  const { id } = useReactiveVar(filtersLocalState).subcategory;
  const { data } = api.categories.GetCategory({
    variables: { input: { id } },
    fetchPolicy: 'no-cache',
    skip: !id,
  });
  return data?.category;
}
