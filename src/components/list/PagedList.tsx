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
import { useRestoredScroll } from '@/hooks/useRestoredScroll';
import { useRetry } from '@/hooks/useRetry';
import { FlashList } from '@/platform/FlashList';
import { gridColumns } from './gridColumns';
import { NextPageFailure } from './NextPageFailure';
import { useScrollAnchor } from './useScrollAnchor';

/** The loaded rows of a paged list with its state, from `useCachedPages` or `useAdvertPages`. */
export type PagedRows<Row> = {
  rows: readonly Row[];
  /** The rows belong to the previous search. */
  isPreviousData: boolean;
  isLoading: boolean;
  isRefreshing: boolean;
  isLoadingMore: boolean;
  /** Set if there are no rows because loading failed. */
  error?: Error;
  /** Set if the last first page or refresh failed, also if there are rows. */
  failure?: Error;
  /** Set if the next page failed. */
  nextFailure?: Error;
  /** There are no more pages. */
  isComplete: boolean;
  loadMore: () => void;
  refresh: () => Promise<unknown>;
};

type PagedListProps<Row> = {
  list: PagedRows<Row>;
  /** The content of a row, without its margins. Null takes no room. */
  renderRow: (row: Row, index: number) => ReactElement | null;
  /** Must not depend on the position: the list finds rows that have moved by their keys. */
  keyOf: (row: Row, index: number) => string;
  testIdOf?: (row: Row, index: number) => string | undefined;
  /** Two columns. */
  isGrid?: boolean;
  /** For a row that takes both columns, such as a banner or a pair of promoted adverts. */
  isWide?: (row: Row) => boolean;
  /** Cells are only reused for rows of the same type. By default wide rows are one type and all others another. */
  typeOf?: (row: Row) => string;
  /** How many screen heights before the end the next page is requested. */
  threshold?: number;
  /** On both sides of the rows. */
  margin?: number;
  /** Below each row. */
  gap?: number;
  /** Scrolls with the rows. */
  header?: ReactElement;
  /** Stands below the rows while the next page loads. By default two adverts' skeletons. */
  loadingFooter?: ReactElement | null;
  /** Always stands below the rows. It loads the next page itself, since scrolling then doesn't. */
  footer?: ReactElement;
  /** Shown while the first page loads. A number stands for so many adverts' skeletons. */
  skeletons?: number | ReactElement;
  /** A translation key. Without it, an empty or failed list draws nothing. */
  emptyText?: string;
  emptyTextWidth?: number;
  /** A failed refresh replaces the loaded rows by its error. */
  showsErrorOverRows?: boolean;
  topRoom?: number;
  /** For what floats over the end of the list. */
  bottomRoom?: number;
  /** Ignore presses while something above the list moves it. */
  isMoving?: boolean;
  /** With `onRefresh`, for screens that refresh more than the list. */
  refreshing?: boolean;
  onRefresh?: () => void;
  scrollRef?: RefObject<FlashListRef<Row> | null>;
  testID?: string;
};

/**
 * Draws a list that is loaded page by page, as rows or as a grid:
 *
 *     <PagedList list={useSellers()} renderRow={drawSeller} keyOf={idOf} emptyText="empty_list" />
 *
 * Pass the same `renderRow`, `keyOf`, `testIdOf` and `isWide` each time, or all visible rows render again. Cells are
 * reused for other rows: a component with state, such as a swiped row, needs the row's key.
 */
export const PagedList = <Row,>(props: PagedListProps<Row>) => (
  <RestWhenCovered>
    {/* a grid can't reuse the cells of rows */}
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
  loadingFooter,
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
  useRetry(!!nextFailure, loadMore);
  const error = showsErrorOverRows ? list.failure : list.error;
  const rows = error ? NO_ROWS : list.rows;
  const { haveMoved, scrollToAnchor } = useScrollAnchor(listRef, rows, keyOf);
  const columns = useMemo(() => (isGrid ? gridColumns(rows, isWide) : undefined), [isGrid, rows, isWide]);

  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => {
      const card = renderRow(item, index);
      return (
        card && (
          // a row that fails to render must not take the others with it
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
      // it would also keep the place at the top of the list, and hide new rows there
      maintainVisibleContentPosition={{ disabled: true }}
      onCommitLayoutEffect={scrollToAnchor}
      // a page's rows are added in portions: after the first one the end is still near
      onEndReached={footer || error || isComplete || isLoadingMore ? undefined : loadMore}
      onEndReachedThreshold={threshold}
      refreshControl={
        <RefreshControl refreshing={refreshing} onRefresh={onRefresh} tintColor={colors.labelColor1} />
      }
      ListHeaderComponent={header}
      ListEmptyComponent={<NoRows {...{ list, error, isGrid, emptyText, emptyTextWidth, skeletons }} />}
      ListFooterComponent={rows.length ? (footer ?? <NextPage {...{ list, isGrid, loadingFooter }} />) : null}
    />
  );
}

type StateProps = { list: PagedRows<unknown>; isGrid: boolean };

const Skeletons = ({ isGrid, count }: { isGrid: boolean; count: number }) => (
  <Margins>
    <SkeletonPreloader type="ad" orientation={isGrid ? 'vertical' : 'horizontal'} count={count} />
  </Margins>
);

type NoRowsProps = StateProps &
  Pick<PagedListProps<unknown>, 'emptyText' | 'emptyTextWidth'> & {
    error?: Error;
    skeletons: number | ReactElement;
  };

function NoRows({ list, error, isGrid, emptyText, emptyTextWidth, skeletons }: NoRowsProps) {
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

type NextPageProps = StateProps & Pick<PagedListProps<unknown>, 'loadingFooter'>;

function NextPage({ list, isGrid, loadingFooter = <Skeletons isGrid={isGrid} count={2} /> }: NextPageProps) {
  const { t } = useTranslation();
  const { isLoading, isLoadingMore, loadMore, nextFailure } = list;

  if (isLoadingMore || isLoading) return loadingFooter;
  if (!nextFailure) return null;
  return (
    <>
      <NextPageFailure error={nextFailure} />
      <Repeat>
        <SimpleButton type="light" text={t('repeat')} onPress={loadMore} testID="advert-list-repeat" />
      </Repeat>
    </>
  );
}

// the gap between two columns is 8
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
