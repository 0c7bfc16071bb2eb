/*
 * Draws the summary block of an advert: a row of small facts, the title, the price and the down
 * payment. The view counts are fetched here by the advert's id, while the other data comes in
 * through the props. Real estate gets its price per square metre, and other categories get the
 * converted prices that the caller has prepared.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Body2, Caption3, Headline6 } from '@/components/text/Typography';
import { REAL_ESTATE_CATEGORY_ID } from '@/config/catalogue';
import useDateFormat from '@/hooks/useDateFormat';
import type { AdvertPageData } from '../data/useAdViewData';
import { ConvertedPrice } from './ConvertedPrice';
import type { PriceEntry } from './pricesInCurrencies';
import { RealEstatePrice } from './RealEstatePrice';
import { useAdViews } from './useAdViews';

type Props = {
  advert: AdvertPageData;
  /**
   * Expected with the advert's own price first, because ConvertedPrice shows the first entry as
   * the main one. Real estate adverts don't use it.
   */
  prices: PriceEntry[];
};

/** The advert's summary below its photos: offer type, date and views, then the title and the price. */
export function AdInfo({ advert, prices }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [formatDate] = useDateFormat();
  // Without an id the request is skipped and both counts stay zero, which keeps the views out of
  // the row.
  const views = useAdViews(advert.ad?.id);
  // With 120 views in total and 5 today this reads "120 (", the word for today, "5)". The same
  // text serves the screen reader label.
  const viewed = `${views.total} (${t('today')} ${views.today})`;
  const { ad, offerType, title, price, currency, downPayment, categoryId } = advert;

  return (
    <Block>
      <Facts>
        {!!offerType && <Fact numberOfLines={1}>{offerType}</Fact>}
        {!!ad?.reseted && <PostingDate>{formatDate(Number(ad.reseted) * 1000, 'dd MMM HH:mm')}</PostingDate>}
        {views.total > 0 && views.today > 0 && (
          <Views accessible role="img" aria-label={`${t('as_option_views')}: ${viewed}`}>
            <Icon name="eye_hidden_visible" size={16} color={colors.labelColor2} />
            <Fact>{viewed}</Fact>
          </Views>
        )}
      </Facts>
      <Title weight="medium" role="heading" selectable testID="ad-title">
        {title}
      </Title>
      {price > 0 &&
        (categoryId === REAL_ESTATE_CATEGORY_ID ? (
          <RealEstatePrice advert={advert} />
        ) : (
          <ConvertedPrice advert={advert} prices={prices} />
        ))}
      {downPayment !== 0 && (
        <Chip>
          <ChipText>{`${t('first_payment')}${downPayment} ${currency}`}</ChipText>
        </Chip>
      )}
    </Block>
  );
}

const Block = styled.View`
  padding: 12px 16px 16px;
`;

/**
 * The minimum height keeps the title in place when none of the facts is there, or when the views
 * arrive later.
 */
const Facts = styled.View`
  flex-flow: row wrap;
  align-items: center;
  row-gap: 4px;
  column-gap: 12px;
  min-height: 16px;
`;

const Fact = styled(Caption3)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * The date keeps its full width; in a narrow row the other facts shrink instead.
 */
const PostingDate = styled(Fact)`
  flex-shrink: 0;
`;

const Views = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

const Title = styled(Headline6)`
  margin-top: 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Chip = styled.View`
  align-self: flex-start;
  margin-top: 8px;
  padding: 4px 8px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.blue3};
`;

const ChipText = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;
