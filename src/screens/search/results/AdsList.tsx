/*
 * Renders the found adverts as a paged list or grid, mixed with banners and pairs of promoted
 * adverts. The rows arrive in order from useSearchResults, and renderRow picks the component by
 * row type. Inline pairs load lazily: a pair's row is rendered without adverts, its
 * PromotedAdverts requests them by key, and the answer comes back through pairs. The pair in the
 * header comes ready from the search as boosters and requests nothing.
 */
import { useCallback } from 'react';
import styled from 'styled-components/native';
import { CustomAdmixerBanner } from '@/adverts/advertising/CustomAdmixerBanner';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { PagedList } from '@/components/list/PagedList';
import { UniqTestIdEnum } from '@/components/testIds';
import { PromotedAdverts } from './PromotedAdverts';
import type { ResultRow } from './resultRows';
import { usePromotedPairs } from './usePromotedPairs';
import type { useSearchResults } from './useSearchResults';

type AdsListProps = ReturnType<typeof useSearchResults>['list'] & {
  analyticsLocation: AnalyticsLocationsEnum;
};

/**
 * Banners and promoted pairs are wide rows, and only found adverts are single cells of the grid.
 */
const isWide = ({ type }: ResultRow) => type !== 'advert';
const typeOf = ({ type }: ResultRow) => type;

/**
 * The prefixes keep the three kinds of row apart: pair 30 and the banner at position 30 become
 * 'promoted 30' and 'banner 30', which would otherwise share a key.
 */
const keyOf = (row: ResultRow) => {
  if (row.type === 'advert') return row.ad.id;
  return row.type === 'promoted' ? `promoted ${row.pair}` : `banner ${row.position}`;
};

const testIdOf = (row: ResultRow) =>
  row.type === 'advert' ? `${UniqTestIdEnum.SEARCH.SEARCH_AD_ITEM}${row.position}` : undefined;

export function AdsList({
  adsList,
  boosters,
  isHorizontalViewType,
  admixerId,
  adsListRefetch,
  analyticsLocation,
}: AdsListProps) {
  const { pairs, requestPair } = usePromotedPairs();
  const cardType = isHorizontalViewType ? 'horizontal' : 'vertical';
  const { loadedSubject } = adsList;

  // pairs is a dependency, so renderRow changes when a pair has loaded and its row can swap the
  // skeletons for adverts.
  const renderRow = useCallback(
    (row: ResultRow) => {
      if (row.type === 'advert') {
        const { ad, position } = row;
        return (
          <AdListItem
            ad={ad}
            cardType={cardType}
            adType="simple"
            index={position}
            analyticsLocation={analyticsLocation}
          />
        );
      }
      if (row.type === 'banner') {
        // without a zone, leave out the banner's margin too
        return admixerId ? <CustomAdmixerBanner admixerId={admixerId} /> : null;
      }
      // Pair numbers repeat from search to search, so the key starts with the loaded subject.
      // Otherwise pair 1 of a new search would show the adverts of the previous one.
      const pairKey = `${loadedSubject} ${row.pair}`;
      const adverts = pairs[pairKey];
      // Undefined and empty differ: undefined means not loaded yet and shows skeletons, while an
      // empty answer removes the row's content.
      return adverts?.length === 0 ? null : (
        <PromotedAdverts
          adverts={adverts}
          position={row.position}
          pairKey={pairKey}
          requestPair={requestPair}
          cardType={cardType}
          analyticsLocation={analyticsLocation}
        />
      );
    },
    [cardType, analyticsLocation, admixerId, pairs, requestPair, loadedSubject],
  );

  // The header follows the same rule as the pairs: undefined boosters show skeletons, and an empty
  // array leaves out the header with its padding.
  return (
    <PagedList
      // a new search starts at the top
      key={loadedSubject}
      list={adsList}
      renderRow={renderRow}
      keyOf={keyOf}
      testIdOf={testIdOf}
      isWide={isWide}
      typeOf={typeOf}
      isGrid={!isHorizontalViewType}
      emptyText="empty_list"
      skeletons={7}
      bottomRoom={150}
      refreshing={false}
      onRefresh={adsListRefetch}
      header={
        boosters?.length !== 0 ? (
          <HeaderPlace>
            <PromotedAdverts
              adverts={boosters}
              position={0}
              cardType={cardType}
              analyticsLocation={analyticsLocation}
            />
          </HeaderPlace>
        ) : undefined
      }
    />
  );
}

const HeaderPlace = styled.View`
  padding: 0 16px 8px;
`;
