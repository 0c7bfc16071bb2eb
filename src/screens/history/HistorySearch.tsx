import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { TestIdsEnum } from '@/components/testIds';
import { ScreenNamesEnum } from '@/config/screenNames';
import { isSecondOfDoublePress } from '@/platform/pressHistory';
import { openRoute } from '@/routes/openRoute';
import { beginSearch } from '@/state/filters';
import { HistoryList } from './HistoryList';
import { HistoryRow } from './HistoryRow';
import { idOf, type Search, useHistorySearchesProps } from './useHistorySearchesProps';

/** Searches for the text in all categories, without the former filters. */
const searchAgain = (query: string) => {
  // the results that have just opened would still show the first press's search
  if (isSecondOfDoublePress()) return;
  beginSearch({ category: {}, subcategory: {}, filters: [], search: { query } });
  openRoute(ScreenNamesEnum.SEARCH_RESULTS);
};

const renderRow = ({ searchQuery }: Search, index: number) => {
  const text = searchQuery ?? '';
  return (
    <HistoryRow
      title={text}
      onPress={() => searchAgain(text)}
      // some tests find the rows of all tabs by this identifier
      testID={`${TestIdsEnum.HISTORY_EVENTS_ITEM}_${index}`}
    />
  );
};

const testIdOf = (_: Search, index: number) => `${TestIdsEnum.HISTORY_SEARCHES_ITEM}_${index}`;

/** The user's previous searches. */
export const HistorySearch = () => (
  <HistoryList
    list={useHistorySearchesProps()}
    renderRow={renderRow}
    keyOf={idOf}
    testIdOf={testIdOf}
    skeletons={<LoadingIndicator size="large" />}
    emptyTextWidth={350}
  />
);
