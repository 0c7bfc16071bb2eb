/*
 * Draws the carousel in four states with fixed sample adverts: a large title with a price and a
 * link, a small title with a link, loading, and an empty list. The cases share one plain card, so
 * what differs between them comes from the carousel's own props.
 */
import styled from 'styled-components/native';
import { Case } from '@/components/gallery/Case';
import { Body2 } from '@/components/text/Typography';
import { AdsCarousel } from './AdsCarousel';
import type { CarouselCardProps, CarouselItem } from './carouselItem';

/**
 * The position becomes the id, so the first advert has '0'. The ad member makes advertOf unwrap
 * the item, and the type name gives the card the adType 'booster'. The cast allows adverts with
 * nothing but an id and a title.
 */
const ads = ['Toyota Corolla 2019', 'Canapea extensibilă', 'iPhone 14 Pro', 'Apartament în Botanica'].map(
  (title, position) =>
    ({
      __typename: 'Booster_Booster',
      ad: { id: String(position), title },
      clickToken: null,
    }) as CarouselItem,
);

function AdCard({ ad }: CarouselCardProps) {
  return (
    <Card>
      <CardTitle>{ad.title}</CardTitle>
    </Card>
  );
}

function Cases() {
  return (
    <>
      <Case name="with price and more">
        <AdsCarousel
          AdCard={AdCard}
          ads={ads}
          title="Apartament cu două camere în sectorul Botanica, lângă parc"
          bigTitle
          price={{ value: '12 500', unit: 'EUR' }}
          showMoreAdsAction={() => {}}
        />
      </Case>
      <Case name="small title">
        <AdsCarousel AdCard={AdCard} ads={ads} title="Anunțuri similare" showMoreAdsAction={() => {}} />
      </Case>
      <Case name="loading">
        <AdsCarousel AdCard={AdCard} ads={[]} title="Anunțuri similare" loading />
      </Case>
      <Case name="without adverts">
        <AdsCarousel AdCard={AdCard} ads={[]} title="Anunțuri similare" />
      </Case>
    </>
  );
}

const Card = styled.View`
  flex: 1;
  padding: 8px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const CardTitle = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

export const entry = { title: 'AdsCarousel', Cases };
