import { useMemo } from 'react';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { TestIdsEnum } from '@/components/testIds';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import type { OwnSearchQueriesQuery } from '@/graphql/generated';
import { useHeldPages } from '@/hooks/useHeldPages';
import { openRoute } from '@/routes/openRoute';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { HistoryList } from './HistoryList';
import { HistoryRow } from './HistoryRow';

type Search = NonNullable<
  NonNullable<NonNullable<OwnSearchQueriesQuery['ownSearchQueries']>['searchQueries']>[number]
>;

const PAGE_SIZE = 10;

const rowsOf = ({ ownSearchQueries }: OwnSearchQueriesQuery) =>
  ownSearchQueries && (ownSearchQueries.searchQueries ?? []);
/** Once it is cleared nothing has to be asked. */
const hasNext = (held: number, { ownSearchQueries }: OwnSearchQueriesQuery) =>
  held > 0 || ownSearchQueries?.count !== 0;
const idOf = ({ searchQuery, date }: Search) => `${searchQuery}-${date}`;

/** The text alone comes back, over all categories. */
const searchAgain = (query: string) => {
  patch(filtersLocalState, { category: {}, subcategory: {}, filters: [], search: { query } });
  openRoute(ScreenNamesEnum.SEARCH_RESULTS);
};

const renderRow = ({ searchQuery }: Search) => {
  const text = searchQuery ?? '';
  return <HistoryRow title={text} onPress={() => searchAgain(text)} />;
};

const testIdOf = (_: Search, index: number) => `${TestIdsEnum.HISTORY_SEARCHES_ITEM}_${index}`;

/** What the person has searched for. */
export function HistorySearch() {
  const query = api.history.GetSearchHistory({
    variables: { input: { pagination: { skip: 0, limit: PAGE_SIZE } } },
  });
  const held = useHeldPages(query, { rowsOf, idOf, hasNext });
  // searches by filters alone have no text to come back to
  const rows = useMemo(() => held.rows.filter(({ searchQuery }) => searchQuery), [held.rows]);

  return (
    <HistoryList
      list={{ ...held, rows }}
      renderRow={renderRow}
      keyOf={idOf}
      testIdOf={testIdOf}
      skeletons={<LoadingIndicator size="large" />}
      emptyTextWidth={350}
    />
  );
}
