import { type ApolloClient, useApolloClient, useReactiveVar } from '@apollo/client';
import { type Ads_FilterValue, type Filter, FilterType } from '@/config/schemaTypes';
import { type Option_FragmentFragment, Option_FragmentFragmentDoc } from '@/graphql/generated';
import { filtersLocalState } from '@/state/filters';

/** Titles of options from whatever answer brought them. */
const optionTitles = ({ cache }: ApolloClient<object>, chosen: Ads_FilterValue[]) =>
  chosen
    .flatMap(({ optionIds }) => optionIds ?? [])
    .map((id) =>
      cache.readFragment<Option_FragmentFragment>({
        id: cache.identify({ __typename: 'Option', id }),
        fragment: Option_FragmentFragmentDoc,
        fragmentName: 'Option_Fragment',
      }),
    )
    .flatMap((option) => option?.title?.translated ?? []);

const featureTitles = ({ features }: Filter, chosen: Ads_FilterValue[]) =>
  (features ?? [])
    .filter(({ id }) => chosen.some(({ featureId }) => featureId === id))
    .map(({ title }) => title?.translated ?? '');

/** What is chosen in a filter, in words. */
export function useSelector(item: Filter) {
  const client = useApolloClient() as ApolloClient<object>;
  const { filters } = useReactiveVar(filtersLocalState);
  const chosen = filters.find(({ filterId }) => filterId === item.id)?.features ?? [];

  return (
    item.type === FilterType.FilterTypeOptions ? optionTitles(client, chosen) : featureTitles(item, chosen)
  ).join(', ');
}
