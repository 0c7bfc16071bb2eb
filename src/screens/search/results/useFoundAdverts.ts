import { useApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { type CountedPage, loadNextAdverts } from '@/adverts/list/loadNextAdverts';
import { useAdvertPages } from '@/adverts/list/useAdvertPages';
import { SOURCE } from '@/config/adverts';
import { GetAdsDocument, type GetAdsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { pageContext } from '@/hooks/pagedLists/pageVariables';
import { useEffectEvent } from '@/platform/useEffectEvent';
import type { FiltersLocalState } from '@/state/filters';
import { useShownSearch } from '@/state/shownSearch';
import { type FoundAdvert, PAGE_SIZE } from './resultRows';

const NOTHING: never[] = [];

// the server filters by subcategory; the category is only shown in the header
const inputOf = ({ subcategory, sort, search, filters }: FiltersLocalState) => ({
  subCategoryId: subcategory.id,
  sort,
  hideDuplicates: true,
  source: SOURCE,
  query: search.query,
  filters,
});

/** The results of the current search, loaded page by page. */
export function useFoundAdverts() {
  const client = useApolloClient();
  const state = useShownSearch();
  const input = inputOf(state);

  const ask = async (skip: number) => {
    const { data } = await client.query<GetAdsQuery>(
      onGateway({
        query: GetAdsDocument,
        variables: { input: { ...input, pagination: { skip, limit: PAGE_SIZE } } },
        context: pageContext,
        fetchPolicy: 'no-cache',
      }),
    );
    const adverts = data?.searchAds?.ads;
    const count = data?.searchAds?.count ?? 0;
    // the server may leave out an empty list: a missing one is a failure if it counts more results
    if (!data?.searchAds || (!adverts && skip < count)) throw new Error();
    return { adverts: adverts ?? [], count, isLast: (adverts?.length ?? 0) < PAGE_SIZE };
  };

  const list = useAdvertPages<CountedPage<FoundAdvert>>({
    askPage: (loaded) => loadNextAdverts(loaded, ask),
    subject: JSON.stringify(input),
    keepPreviousData: true,
  });
  const { failure, isPreviousData, isLoading, isRefreshing, refresh } = list;

  const retry = useEffectEvent(() => {
    if (failure) refresh();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search sets a new object, also for the same words, which retries a failed one
  useEffect(() => retry(), [state.search]);

  return {
    ...list,
    // after a failure, the previous search's results would look like those of this one
    ...(failure &&
      isPreviousData && { rows: NOTHING, pages: NOTHING, isPreviousData: false, error: failure }),
    isLoading: isLoading || (isRefreshing && !!failure),
  };
}
