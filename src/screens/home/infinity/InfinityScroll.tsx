/*
 * Draws the feed of new adverts as one list whose header holds the other home blocks. The hook
 * supplies rows and, apart from them, chunks of promoted adverts. A row is either an advert or a
 * place that names a chunk and a position in it, and it is looked up when drawn. The rows can
 * therefore stay as they are when a chunk arrives. The button in the footer asks for the next
 * page.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { type ReactNode, type RefObject, useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import SimpleButton from '@/components/buttons/SimpleButton';
import { NextPageFailure } from '@/components/list/NextPageFailure';
import { PagedList } from '@/components/list/PagedList';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import { FailedBlock } from '@/components/states/FailedBlock';
import { UniqTestIdEnum } from '@/components/testIds';
import { BlockTitle } from '../BlockTitle';
import { type FeedRow, hasBooster, isPromotedPlace } from './feedRows';
import { useInfinityList } from './useInfinityList';

type InfinityScrollProps = {
  scrollRef: RefObject<FlashListRef<FeedRow> | null>;
  refreshing: boolean;
  handleRefresh: () => void;
  /** The blocks above the list, which scroll with it. */
  children: ReactNode;
};

/**
 * A promoted place has no id, so its key is the index alone: `0` for the first row. Advert `7` in
 * row 2 gets `72`; the index keeps two copies of one advert apart.
 */
const keyOf = (row: FeedRow, index: number) => `${isPromotedPlace(row) ? '' : row.id}${index}`;

const testIdOf = (_: FeedRow, index: number) => `${UniqTestIdEnum.HOME.INFINIT_ADS}${index}`;

export function InfinityScroll({ scrollRef, refreshing, handleRefresh, children }: InfinityScrollProps) {
  const { t } = useTranslation();
  const { list, chunks, isBusy, showMore, repeat } = useInfinityList();

  // Changes with `chunks`, because a place turns from a skeleton into a card while its row object
  // stays the same.
  const renderRow = useCallback(
    (row: FeedRow, index: number) => {
      const isPromoted = isPromotedPlace(row);
      // A missing chunk is still loading. A chunk that failed or came back empty is an empty
      // array, which is truthy, so its places go on to the lookup below and draw nothing.
      if (isPromoted && !chunks[row.chunk]) {
        return (
          <Placeholder>
            <SkeletonPreloader type="ad" count={1} />
          </Placeholder>
        );
      }
      // The place can lie beyond the end of the chunk: with a single promoted advert, place 1 is
      // undefined and the row is null.
      const ad = isPromoted ? chunks[row.chunk]?.[row.place] : row;
      return ad ? (
        <AdListItem
          ad={ad}
          cardType="horizontal"
          adType={isPromoted || hasBooster(ad) ? 'booster' : 'simple'}
          analyticsLocation={AnalyticsLocationsEnum.INFINITE_HOME}
          index={index}
        />
      ) : null;
    },
    [chunks],
  );

  // A feed that has failed without any rows shows the error block and no title. The failure of a
  // further page goes to the footer, beside the button that asks for more.
  return (
    <PagedList
      list={list}
      renderRow={renderRow}
      keyOf={keyOf}
      testIdOf={testIdOf}
      scrollRef={scrollRef}
      refreshing={refreshing}
      onRefresh={handleRefresh}
      header={
        <>
          {children}
          {(list.isLoading || list.rows.length > 0) && (
            <TitleRow>
              <BlockTitle text="new_ads" />
            </TitleRow>
          )}
          {list.error && <FailedBlock error={list.error} retry={repeat} />}
        </>
      }
      footer={
        <>
          {list.nextFailure && <NextPageFailure error={list.nextFailure} />}
          <ButtonRow>
            <SimpleButton
              type="tertiary"
              icon="more"
              text={t('show_more')}
              loading={isBusy}
              onPress={showMore}
              testID="home-show-more"
            />
          </ButtonRow>
        </>
      }
    />
  );
}

const TitleRow = styled.View`
  padding: 0 16px 8px;
`;

// as high as a card
const Placeholder = styled.View`
  height: ${({ theme }) => theme.cardHeight}px;
  overflow: hidden;
`;

const ButtonRow = styled.View`
  flex-direction: row;
  height: 40px;
  margin: 0 12px 16px;
`;
