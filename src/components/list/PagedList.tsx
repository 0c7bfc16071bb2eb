import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type RefObject, useCallback, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { PageArea } from '@/components/screen/PageArea';
import { RefreshControl } from '@/components/screen/RefreshControl';
import { RestWhenCovered } from '@/components/screen/RestWhenCovered';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import EmptyPage from '@/components/states/EmptyPage';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import ErrorPage from '@/components/states/ErrorPage';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useRestoredScroll } from '@/hooks/useRestoredScroll';
import { FlashList } from '@/platform/FlashList';
import { columnsOf } from './columns';
import { NextFailure } from './NextFailure';
import { useSteadyRows } from './useSteadyRows';

/** The rows of a paged list, its state, and how to ask for more: from `useCachedPages` or `useAdvertPages`. */
export type Pages<Row> = {
  rows: readonly Row[];
  /** The rows are of a former search. */
  isPreviousData: boolean;
  isLoading: boolean;
  isRefreshing: boolean;
  isLoadingMore: boolean;
  /** Why there are no rows. */
  error?: Error;
  /** Why the last start or refresh has brought nothing, rows or not. */
  failure?: Error;
  /** Why the last next page failed. */
  nextFailure?: Error;
  /** Asking for more would bring nothing. */
  isComplete: boolean;
  loadMore: () => void;
  refresh: () => Promise<unknown>;
};

type PagedListProps<Row> = {
  list: Pages<Row>;
  /** Draws the row; its place in the list is there already. Nothing takes no room. */
  renderRow: (row: Row, index: number) => ReactElement | null;
  /** Names the row wherever it stands: by it the list follows rows that move. */
  keyOf: (row: Row, index: number) => string;
  testIdOf?: (row: Row, index: number) => string | undefined;
  /** Two columns. */
  isGrid?: boolean;
  /** Rows that take the grid's whole width: banners, pairs of promoted adverts. */
  isWide?: (row: Row) => boolean;
  /** Cells that scroll away are used again for rows of the same type; without it wide rows are one. */
  typeOf?: (row: Row) => string;
  /** How many screens before the end the next page is asked for. */
  threshold?: number;
  /** Beside the rows, 16 without it. */
  margin?: number;
  /** Below each row, 8 without it. */
  gap?: number;
  /** What scrolls above the rows. */
  header?: ReactElement;
  /** Stands below the rows while the next page is awaited; unless it is given, two adverts' skeletons. */
  foot?: ReactElement | null;
  /** Always stands below the rows, and asks for the next page itself: scrolling doesn't. */
  footer?: ReactElement;
  /** What waits for the first rows: a number of adverts' skeletons, or something else. */
  skeletons?: number | ReactElement;
  /** Without it, a list that has nothing to show or has failed draws nothing. */
  emptyText?: string;
  emptyTextWidth?: number;
  /** A failed start or refresh takes the place of the rows that are held. */
  showsErrorOverRows?: boolean;
  /** Room above the first row. */
  topRoom?: number;
  /** Room below the last row, for what floats over the list. */
  bottomRoom?: number;
  /** What stands above the list moves it: presses wait. */
  isMoving?: boolean;
  /** For screens that refresh more than the list. */
  refreshing?: boolean;
  onRefresh?: () => void;
  scrollRef?: RefObject<FlashListRef<Row> | null>;
  testID?: string;
};

/**
 * Every list that comes page by page, as rows or as a grid:
 *
 *     <PagedList list={useSellers()} renderRow={drawSeller} keyOf={idOf} emptyText="empty_list" />
 *
 * `renderRow`, `keyOf`, `testIdOf` and `isWide` should be the same functions each time, or all rows in sight are drawn
 * again. Cells are used again for other rows: what keeps a state of its own, as a swiped row does, needs its row's key.
 */
export const PagedList = <Row,>(props: PagedListProps<Row>) => (
  <RestWhenCovered>
    {/* the cells of rows don't fit into a grid */}
    <Rows key={props.isGrid ? 'grid' : 'rows'} {...props} />
  </RestWhenCovered>
);

const NO_ROWS: readonly never[] = [];

function Rows<Row>({
  list,
  renderRow,
  keyOf,
  testIdOf,
  isGrid = false,
  isWide,
  typeOf = isWide && ((row) => (isWide(row) ? 'wide' : 'single')),
  threshold = 0.8,
  margin = 16,
  gap = 8,
  header,
  foot,
  footer,
  emptyText,
  emptyTextWidth,
  showsErrorOverRows = false,
  skeletons = 10,
  topRoom = 0,
  bottomRoom = 0,
  isMoving = false,
  refreshing = list.isRefreshing,
  onRefresh = list.refresh,
  scrollRef,
  testID,
}: PagedListProps<Row>) {
  const { colors } = useTheme();
  const ownRef = useRef<FlashListRef<Row>>(null);
  const listRef = scrollRef ?? ownRef;
  useRestoredScroll(listRef);

  const { isComplete, isLoadingMore, loadMore, nextFailure } = list;
  useAskAgain(!!nextFailure, loadMore);
  const error = showsErrorOverRows ? list.failure : list.error;
  const rows = error ? NO_ROWS : list.rows;
  const { haveMoved, keepPlace } = useSteadyRows(listRef, rows, keyOf);
  const columns = useMemo(() => (isGrid ? columnsOf(rows, isWide) : undefined), [isGrid, rows, isWide]);

  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => {
      const card = renderRow(item, index);
      return (
        card && (
          // a row that can't be drawn leaves the others in sight
          <ErrorBoundary place="row of a list" subject={item}>
            <Cell $column={columns?.[index]} $margin={margin} $gap={gap} testID={testIdOf?.(item, index)}>
              {card}
            </Cell>
          </ErrorBoundary>
        )
      );
    },
    [renderRow, testIdOf, columns, margin, gap],
  );

  return (
    <FlashList
      ref={listRef}
      data={rows}
      numColumns={isGrid ? 2 : 1}
      renderItem={renderItem}
      keyExtractor={keyOf}
      getItemType={typeOf}
      overrideItemLayout={(layout, row) => {
        if (isWide?.(row)) layout.span = 2;
      }}
      style={{ backgroundColor: colors.pageBackground, opacity: list.isPreviousData ? 0.5 : 1 }}
      contentContainerStyle={{
        paddingTop: topRoom,
        paddingBottom: bottomRoom,
        pointerEvents: isMoving || haveMoved ? 'none' : undefined,
      }}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      testID={testID}
      // it would also hide what has joined at the top
      maintainVisibleContentPosition={{ disabled: true }}
      onCommitLayoutEffect={keepPlace}
      // a page joins by portions, and the end is still near after the first of them
      onEndReached={footer || error || isComplete || isLoadingMore ? undefined : loadMore}
      onEndReachedThreshold={threshold}
      refreshControl={
        <RefreshControl refreshing={refreshing} onRefresh={onRefresh} tintColor={colors.labelColor1} />
      }
      ListHeaderComponent={header}
      ListEmptyComponent={<Nothing {...{ list, error, isGrid, emptyText, emptyTextWidth, skeletons }} />}
      ListFooterComponent={rows.length ? (footer ?? <NextPage {...{ list, isGrid, foot }} />) : null}
    />
  );
}

type StateProps = { list: Pages<unknown>; isGrid: boolean };

const Skeletons = ({ isGrid, count }: { isGrid: boolean; count: number }) => (
  <Margins>
    <SkeletonPreloader type="ad" orientation={isGrid ? 'vertical' : 'horizontal'} count={count} />
  </Margins>
);

type NothingProps = StateProps &
  Pick<PagedListProps<unknown>, 'emptyText' | 'emptyTextWidth'> & {
    error?: Error;
    skeletons: number | ReactElement;
  };

function Nothing({ list, error, isGrid, emptyText, emptyTextWidth, skeletons }: NothingProps) {
  if (list.isLoading) {
    if (typeof skeletons === 'number') return <Skeletons isGrid={isGrid} count={skeletons} />;
    return <PageArea>{skeletons}</PageArea>;
  }
  if (!emptyText) return null;
  return (
    <PageArea>
      {error ? (
        <ErrorPage error={error} refetch={list.refresh} loading={list.isRefreshing} />
      ) : (
        <EmptyPage text={emptyText} maxWidth={emptyTextWidth} />
      )}
    </PageArea>
  );
}

type NextPageProps = StateProps & Pick<PagedListProps<unknown>, 'foot'>;

function NextPage({ list, isGrid, foot = <Skeletons isGrid={isGrid} count={2} /> }: NextPageProps) {
  const { t } = useTranslation();
  const { isLoading, isLoadingMore, loadMore, nextFailure } = list;

  if (isLoadingMore || isLoading) return foot;
  if (!nextFailure) return null;
  return (
    <>
      <NextFailure error={nextFailure} />
      <Repeat>
        <SimpleButton type="light" text={t('repeat')} onPress={loadMore} testID="advert-list-repeat" />
      </Repeat>
    </>
  );
}

// between two columns there are 8
const Cell = styled.View<{ $column?: 'left' | 'right'; $margin: number; $gap: number }>`
  padding: 0 ${({ $column, $margin }) => ($column === 'left' ? 4 : $margin)}px ${({ $gap }) => $gap}px
    ${({ $column, $margin }) => ($column === 'right' ? 4 : $margin)}px;
`;

const Margins = styled.View`
  padding: 0 16px;
`;

const Repeat = styled.View`
  height: 40px;
  margin: 8px 12px 16px;
`;
