/*
 * Draws a card of full width with the picture above the prices, a title of one line, the features
 * and a footer. The height isn't fixed, so the card grows with its features. The footer gives way
 * to the promote button when that is visible, while the second price stays in both cases. There is
 * no corner button, which is why the badges may use the whole width of the picture.
 */
import styled from 'styled-components/native';
import { AdStates } from '@/config/adverts';
import { AdDate } from './AdDate';
import { AdImage } from './AdImage';
import { AdPrice } from './AdPrice';
import { AdPromote } from './AdPromote';
import { AdTitle } from './AdTitle';
import type { CardBodyProps } from './cardBodyProps';
import { getRegion } from './getFeaturesForWideCard';
import { Labels } from './Labels';
import { SecondPriceBlock } from './SecondPriceBlock';
import { TopLabels } from './TopLabels';
import { WideCardFeatures } from './WideCardFeatures';

type WideCardProps = Pick<CardBodyProps, 'item' | 'isPromoteButtonVisible' | 'titlePress'>;

/**
 * TopLabels comes after Labels, so its cover is painted over the badges; the horizontal and
 * vertical cards use the reverse order and keep the badges above it. For AdTitle, isHorizontal is
 * false to allow 90% of the width, as no corner icon needs room.
 */
export function WideCard({ item, isPromoteButtonVisible, titlePress }: WideCardProps) {
  // The title dims only when both conditions fail: the state is not public and the advert is
  // marked unavailable. A hidden advert without that mark keeps its full opacity.
  const isPublic = item.state === AdStates.PUBLIC || !item.isUnavailable;

  return (
    <Card>
      <Picture>
        <AdImage item={item} />
        <Labels item={item} isHorizontal />
        <TopLabels item={item} />
      </Picture>
      <Content>
        <PriceRow>
          <AdPrice item={item} />
          <SecondPriceBlock item={item} isWide />
        </PriceRow>
        <AdTitle
          title={item.title}
          isHorizontal={false}
          isMyAd
          isPublic={isPublic}
          item={item}
          press={titlePress}
        />
        <WideCardFeatures subcategoryId={item.subcategoryId} features={item.features} />
      </Content>
      {isPromoteButtonVisible ? (
        <Promotion>
          <AdPromote item={item} />
        </Promotion>
      ) : (
        <Footer>
          <AdDate item={item} region={getRegion(item.features)} />
        </Footer>
      )}
    </Card>
  );
}

const Card = styled.View`
  overflow: hidden;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Picture = styled.View`
  height: 144px;
  overflow: hidden;
  border-radius: ${({ theme }) => theme.borderRadius}px;
`;

const Content = styled.View`
  max-height: 300px;
  padding: 0 8px;
`;

const PriceRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: 16px;
`;

const Footer = styled.View`
  min-height: 24px;
  padding: 4px 8px;
`;

const Promotion = styled.View`
  margin-top: 24px;
  padding: 0 8px 8px;
`;
