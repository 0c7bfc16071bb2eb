import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useContext } from 'react';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import type { CardAdvert } from '@/adverts/cards/gateway/cardAdvert';
import { ViewType } from '@/adverts/viewType/ViewType';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import EmptyPage from '@/components/states/EmptyPage';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { UserPreferenciesContext } from '@/state/contexts';

type Props = {
  ads: CardAdvert[];
  loading: boolean;
  error?: Error;
  refetch: () => Promise<unknown>;
};

/** The content of the sheet: the adverts at one place. */
export function BuildingAds({ ads, loading, error, refetch }: Props) {
  const { isHorizontalViewType, setListViewType } = useContext(UserPreferenciesContext);

  if (loading)
    return (
      <State>
        <LoadingIndicator size="large" />
      </State>
    );
  if (error) return <FailedBlock error={error} retry={refetch} />;
  if (!ads.length)
    return (
      <State>
        <EmptyPage text="empty_list" />
      </State>
    );

  return (
    <>
      <TopRow>
        <ViewType isHorizontally={isHorizontalViewType} setHorizontally={setListViewType} />
      </TopRow>
      <BottomSheetFlatList
        // a list can't change its columns
        key={isHorizontalViewType ? 'list' : 'grid'}
        data={ads}
        numColumns={isHorizontalViewType ? 1 : 2}
        keyExtractor={(ad: CardAdvert) => ad.id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: 16 }}
        columnWrapperStyle={isHorizontalViewType ? undefined : { justifyContent: 'space-between' }}
        renderItem={({ item, index }: { item: CardAdvert; index: number }) => (
          <Cell $isRow={isHorizontalViewType}>
            <AdListItem
              ad={item}
              adType="simple"
              cardType={isHorizontalViewType ? 'horizontal' : 'vertical'}
              analyticsLocation={AnalyticsLocationsEnum.SUBCATEGORY}
              index={index}
            />
          </Cell>
        )}
      />
    </>
  );
}

const State = styled.View`
  height: 140px;
`;

const TopRow = styled.View`
  height: 30px;
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  padding: 0 6px;
`;

const Cell = styled.View<{ $isRow: boolean }>`
  ${({ $isRow, theme }) =>
    $isRow
      ? `width: 100%; height: ${theme.cardHeight}px; margin-bottom: 8px;`
      : 'width: 48.39%; height: 272px; margin-bottom: 12px;'}
`;
