import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type RefObject, useCallback, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { PageArea } from '@/components/screen/PageArea';
import { RefreshControl } from '@/components/screen/RefreshControl';
import { RestWhenCovered } from '@/components/screen/RestWhenCovered';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { useKeptPlace } from '@/hooks/useKeptPlace';
import { columnsOf } from './columns';
import type { AdvertPages } from './useAdvertPages';

type AdvertListProps<Row> = {
  /** From `useAdvertPages`. */
  list: AdvertPages<Row>;
  /** Draws the card; its place in the list is there already. Nothing takes no room. */
  renderRow: (row: Row, index: number) => ReactElement | null;
  keyOf: (row: Row, index: number) => string;
  testIdOf: (row: Row, index: number) => string | undefined;
  /** Two columns of vertical cards. */
  isGrid?: boolean;
  /** Rows that take the grid's whole width: banners, pairs of promoted adverts. */
  isWide?: (row: Row) => boolean;
  /** Cells that scroll away are used again for rows of the same type; without it wide rows are one. */
  typeOf?: (row: Row) => string;
  /** What scrolls above the adverts. */
  header?: ReactElement;
  /** Stands in the place of the next page's skeletons, and asks for that page itself: scrolling doesn't. */
  footer?: ReactElement;
  /** Without it, a list that has nothing to show or has failed draws nothing. */
  emptyText?: string;
  emptyTextWidth?: number;
  skeletons?: number;
  /** Room below the last row, for what floats over the list. */
  bottomRoom?: number;
  /** For screens that refresh more than the list. */
  refreshing?: boolean;
  onRefresh?: () => void;
  scrollRef?: RefObject<FlashListRef<Row> | null>;
};

/**
 * Adverts page by page, as rows or as a grid. `renderRow`, `keyOf`, `testIdOf` and `isWide` should be the same
 * functions each time, or all cards in sight are drawn again.
 */
export const AdvertList = <Row,>(props: AdvertListProps<Row>) => (
  <RestWhenCovered>
    {/* the cells of rows don't fit into a grid */}
    <Rows key={props.isGrid ? 'grid' : 'rows'} {...props} />
  </RestWhenCovered>
);

function Rows<Row>({
  list,
  renderRow,
  keyOf,
  testIdOf,
  isGrid = false,
  isWide,
  typeOf = isWide && ((row) => (isWide(row) ? 'wide' : 'advert')),
  header,
  footer,
  emptyText,
  emptyTextWidth,
  skeletons = 10,
  bottomRoom = 0,
  refreshing = list.isRefreshing,
  onRefresh = list.refresh,
  scrollRef,
}: AdvertListProps<Row>) {
  const { colors } = useTheme();
  const ownRef = useRef<FlashListRef<Row>>(null);
  const listRef = scrollRef ?? ownRef;
  useKeptPlace(listRef);

  const { rows, isComplete, loadMore } = list;
  const columns = useMemo(() => (isGrid ? columnsOf(rows, isWide) : undefined), [isGrid, rows, isWide]);

  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => {
      const card = renderRow(item, index);
      return (
        card && (
          <Cell $column={columns?.[index]} testID={testIdOf(item, index)}>
            {card}
          </Cell>
        )
      );
    },
    [renderRow, testIdOf, columns],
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
      style={{ backgroundColor: colors.pageBackground, opacity: list.isFormer ? 0.5 : 1 }}
      contentContainerStyle={{ paddingBottom: bottomRoom }}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      onEndReached={footer || isComplete ? undefined : loadMore}
      onEndReachedThreshold={0.8}
      refreshControl={
        <RefreshControl refreshing={refreshing} onRefresh={onRefresh} tintColor={colors.labelColor1} />
      }
      ListHeaderComponent={header}
      ListEmptyComponent={<Nothing {...{ list, isGrid, emptyText, emptyTextWidth, skeletons }} />}
      ListFooterComponent={rows.length ? (footer ?? <NextPage {...{ list, isGrid }} />) : null}
    />
  );
}

type StateProps = { list: AdvertPages<unknown>; isGrid: boolean };

const orientationOf = (isGrid: boolean) => (isGrid ? 'vertical' : 'horizontal');

type NothingProps = StateProps & { emptyText?: string; emptyTextWidth?: number; skeletons: number };

function Nothing({ list, isGrid, emptyText, emptyTextWidth, skeletons }: NothingProps) {
  if (list.isLoading) {
    return (
      <Margins>
        <SkeletonPreloader type="ad" orientation={orientationOf(isGrid)} count={skeletons} />
      </Margins>
    );
  }
  if (!emptyText) return null;
  return (
    <PageArea>
      {list.error ? (
        <ErrorPage error={list.error} refetch={list.refresh} loading={list.isRefreshing} />
      ) : (
        <EmptyPage text={emptyText} maxWidth={emptyTextWidth} />
      )}
    </PageArea>
  );
}

function NextPage({ list, isGrid }: StateProps) {
  const { t } = useTranslation();

  if (list.isLoadingMore || list.isLoading) {
    return (
      <Margins>
        <SkeletonPreloader type="ad" orientation={orientationOf(isGrid)} count={2} />
      </Margins>
    );
  }
  return list.hasFailedToLoadMore ? (
    <Repeat>
      <SimpleButton type="light" text={t('repeat')} onPress={list.loadMore} testID="advert-list-repeat" />
    </Repeat>
  ) : null;
}

// the outer margins are 16, and between two columns there are 8
const Cell = styled.View<{ $column?: 'left' | 'right' }>`
  padding: 0 ${({ $column }) => ($column === 'left' ? 4 : 16)}px 8px
    ${({ $column }) => ($column === 'right' ? 4 : 16)}px;
`;

const Margins = styled.View`
  padding: 0 16px;
`;

const Repeat = styled.View`
  height: 40px;
  margin: 8px 12px 16px;
`;
