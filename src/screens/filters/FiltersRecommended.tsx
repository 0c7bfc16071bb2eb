/*
 * Passes the adverts, their loading state and the impression handler to the shared carousel, with
 * the parent's `showAds` as the action for more adverts.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AdsCarousel } from '@/adverts/carousel/AdsCarousel';
import type { useFiltersRecommended } from './useFiltersRecommended';

type Props = ReturnType<typeof useFiltersRecommended> & { showAds: () => void };

/** Promoted adverts of the subcategory. */
export function FiltersRecommended({
  ads,
  loading,
  hasFailed,
  analyticsLocation,
  handleRegisterImpression,
  showAds,
}: Props) {
  const { t } = useTranslation();
  // A failed load removes the whole block without an error text. If loading starts again,
  // `loading` is true and the carousel returns.
  if (hasFailed && !loading) return null;

  return (
    <Block>
      <AdsCarousel
        AdCard={AdListItem}
        ads={ads}
        title={t('similar')}
        loading={loading}
        analyticsLocation={analyticsLocation}
        sendImpressionAction={handleRegisterImpression}
        showMoreAdsAction={showAds}
      />
    </Block>
  );
}

const Block = styled.View`
  padding: 0 16px 16px;
`;
