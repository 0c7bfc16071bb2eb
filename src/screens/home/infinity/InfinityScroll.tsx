import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactNode, RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { RefreshControl } from '@/components/RefreshControl';
import SimpleButton from '@/components/SimpleButton';
import { SkeletonPreloader } from '@/components/SkeletonPreloader';
import { useKeptPlace } from '@/hooks/useKeptPlace';
import { BlockTitle } from '../BlockTitle';
import { NewAdvertRow } from './NewAdvertRow';
import { isPlaceholder, type NewAdvert } from './rows';
import { useInfinityList } from './useInfinityList';

type InfinityScrollProps = {
  scrollRef: RefObject<FlashListRef<NewAdvert> | null>;
  refreshing: boolean;
  handleRefresh: () => void;
  /** The blocks above the list, which scroll with it. */
  children: ReactNode;
};

const keyOf = (ad: NewAdvert, index: number) => `${ad.id ?? ''}${index}`;

export function InfinityScroll({ scrollRef, refreshing, handleRefresh, children }: InfinityScrollProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { infinityScrollAds, infinityScrollAdsLoading, fetchMore } = useInfinityList();
  const hasRows = infinityScrollAds.length > 0;
  useKeptPlace(scrollRef);

  return (
    <FlashList
      ref={scrollRef}
      data={infinityScrollAds}
      extraData={infinityScrollAdsLoading}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <NewAdvertRow
          ad={item}
          index={index}
          isPromotedAwaited={infinityScrollAdsLoading && isPlaceholder(item)}
        />
      )}
      style={{ backgroundColor: colors.pageBackground }}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={
        <RefreshControl refreshing={refreshing} onRefresh={handleRefresh} tintColor={colors.labelColor1} />
      }
      ListHeaderComponent={
        <>
          {children}
          {(hasRows || infinityScrollAdsLoading) && (
            <TitleRow>
              <BlockTitle text="new_ads" />
            </TitleRow>
          )}
        </>
      }
      ListEmptyComponent={
        infinityScrollAdsLoading ? (
          <Skeletons>
            <SkeletonPreloader type="ad" count={10} />
          </Skeletons>
        ) : null
      }
      ListFooterComponent={
        hasRows ? (
          <ButtonRow>
            <SimpleButton
              type="tertiary"
              icon="more"
              text={t('show_more')}
              loading={infinityScrollAdsLoading}
              onPress={fetchMore}
              testID="home-show-more"
            />
          </ButtonRow>
        ) : null
      }
    />
  );
}

const TitleRow = styled.View`
  padding: 0 16px 8px;
`;

const Skeletons = styled.View`
  padding: 0 16px;
`;

const ButtonRow = styled.View`
  flex-direction: row;
  height: 40px;
  margin: 0 12px 16px;
`;
