import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { TestIdsEnum } from '@/components/testIds';
import { ScreenNamesEnum } from '@/config/screenNames';
import { isSecondOfDoublePress } from '@/platform/pressHistory';
import { openRoute } from '@/routes/openRoute';
import { beginSearch } from '@/state/filters';
import { HistoryList } from './HistoryList';
import { HistoryRow } from './HistoryRow';
import { idOf, type Search, useHistorySearchesProps } from './useHistorySearchesProps';

/** The text alone comes back, over all categories. */
const searchAgain = (query: string) => {
  // the screen that has opened would show the first of two searches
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
      // some scenarios know the rows of all tabs by this one
      testID={`${TestIdsEnum.HISTORY_EVENTS_ITEM}_${index}`}
    />
  );
};

const testIdOf = (_: Search, index: number) => `${TestIdsEnum.HISTORY_SEARCHES_ITEM}_${index}`;

/** What the person has searched for. */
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
