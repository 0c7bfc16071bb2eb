/*
 * Draws the heading of a carousel, with a link to more adverts beside it and a price on the line
 * below. Link and price appear only if their props are given, while the heading is drawn even
 * without a title. It keeps no state, and a press goes straight to showMoreAdsAction.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { Button2, Headline6, Subtitle1 } from '@/components/text/Typography';

/**
 * The value is printed as given, so the caller groups the digits: '12 500' and 'EUR' become '12
 * 500 EUR'.
 */
export type CarouselPrice = { value: number | string; unit: string };

type CarouselHeaderProps = {
  title?: string;
  bigTitle?: boolean;
  price?: CarouselPrice;
  showMoreAdsAction?: () => void;
};

export function CarouselHeader({ title, bigTitle = false, price, showMoreAdsAction }: CarouselHeaderProps) {
  const { t } = useTranslation();
  const Heading = bigTitle ? BigTitle : Title;

  return (
    <Column>
      <TitleRow>
        <Heading role="heading" weight="medium">
          {title}
        </Heading>
        {showMoreAdsAction && (
          <ShowMoreButton onPress={showMoreAdsAction} hitSlop={12}>
            <ShowMoreText weight="medium">{t('see_all')}</ShowMoreText>
          </ShowMoreButton>
        )}
      </TitleRow>
      {price && (
        <PriceLine numberOfLines={1}>
          <PriceValue weight="bold">{`${price.value} ${price.unit}`}</PriceValue>
          {` ${t('price_in_ad')}`}
        </PriceLine>
      )}
    </Column>
  );
}

const Column = styled.View``;

const TitleRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
  column-gap: 12px;
`;

/**
 * A long title wraps at 80% of the row, which leaves room for the gap and the link.
 */
const Title = styled(Subtitle1)`
  flex-shrink: 1;
  max-width: 80%;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const BigTitle = styled(Headline6)`
  flex-shrink: 1;
  max-width: 75%;
  margin-bottom: 10px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const ShowMoreButton = styled(Pressable)``;

const ShowMoreText = styled(Button2)`
  color: ${({ theme }) => theme.colors.blue};
`;

const PriceLine = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const PriceValue = styled(Headline6)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
