import { useApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { type AdvertPage, useAdvertPages } from '@/adverts/list/useAdvertPages';
import { SOURCE } from '@/config/adverts';
import { Ad_State } from '@/config/schemaTypes';
import { GetAdsDocument, type GetAdsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { useEffectEvent } from '@/platform/useEffectEvent';
import type { FiltersLocalState } from '@/state/filters';
import { useShownSearch } from '@/state/shownSearch';
import { type FoundAdvert, PAGE_SIZE } from './resultRows';

type FoundPage = AdvertPage<FoundAdvert> & {
  /** How many the search finds. */
  count: number;
  /** How many of the answer's adverts stood in the list already: new ones push the others down. */
  repeated: number;
};

const NOTHING: never[] = [];

// a category alone names the search, but doesn't narrow it
const inputOf = ({ subcategory, sort, search, filters }: FiltersLocalState) => ({
  subCategoryId: subcategory.id,
  sort,
  hideDuplicates: true,
  source: SOURCE,
  query: search.query,
  filters,
});

/** How many adverts of the server's list lie behind us; an own one that was hidden has left it. */
const seenOn = (pages: readonly FoundPage[]) =>
  pages.reduce(
    (sum, { rows, repeated }) =>
      sum + repeated + rows.filter(({ state }) => state !== Ad_State.AdStateHidden).length,
    0,
  );

/** What the present search finds, page by page. */
export function useFoundAdverts() {
  const client = useApolloClient();
  const state = useShownSearch();
  const input = inputOf(state);

  const ask = async (skip: number) => {
    const { data } = await client.query<GetAdsQuery>(
      onGateway({
        query: GetAdsDocument,
        variables: { input: { ...input, pagination: { skip, limit: PAGE_SIZE } } },
        fetchPolicy: 'no-cache',
      }),
    );
    const adverts = data?.searchAds?.ads;
    const count = data?.searchAds?.count ?? 0;
    // a server may leave out a list that is empty, but not the adverts that it counts
    if (!data?.searchAds || (!adverts && skip < count)) throw new Error('No answer to the search');
    return { adverts: adverts ?? [], count };
  };

  const askPage = async (held: readonly FoundPage[]): Promise<FoundPage> => {
    const known = new Set(held.flatMap(({ rows }) => rows.map(({ id }) => id)));
    let repeated = 0;
    for (;;) {
      const skip = seenOn(held) + repeated;
      const { adverts, count } = await ask(skip);
      const rows = adverts.filter(({ id }) => !known.has(id));
      // a server that counts only so far may answer with its last page for ever
      const isLast = adverts.length < PAGE_SIZE || (!rows.length && skip + adverts.length >= count);
      repeated += adverts.length - rows.length;
      if (rows.length || isLast) return { rows, count, repeated, isLast };
    }
  };

  const list = useAdvertPages<FoundPage>({ askPage, subject: JSON.stringify(input), keepsFormer: true });
  const { failure, isFormer, isLoading, isRefreshing, refresh } = list;

  const tryAgain = useEffectEvent(() => {
    if (failure) refresh();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search writes a new record, also one for the same words
  useEffect(() => tryAgain(), [state.search]);

  return {
    ...list,
    // what the former search has found says nothing of this one
    ...(failure && isFormer && { rows: NOTHING, pages: NOTHING, isFormer: false, error: failure }),
    isLoading: isLoading || (isRefreshing && !!failure),
  };
}
