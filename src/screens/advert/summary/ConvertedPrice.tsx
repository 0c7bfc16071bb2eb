/*
 * Shows the first entry of `prices` as the main price and the rest as approximate conversions. The
 * order of the list therefore matters, and with an empty list the line stays empty.
 */
import { useTranslation } from 'react-i18next';
import { Headline6 } from '@/components/text/Typography';
import { textOf } from '@/i18n/textOf';
import type { AdvertPageData } from '../data/useAdViewData';
import { MainPrice, OtherPrice, PriceLine } from './Price.styles';
import type { PriceEntry } from './pricesInCurrencies';

type Props = {
  advert: Pick<AdvertPageData, 'priceModeFrom' | 'priceMeasurement'>;
  prices: PriceEntry[];
};

/** The price, and its conversions into other currencies. */
export function ConvertedPrice({ advert: { priceModeFrom, priceMeasurement }, prices }: Props) {
  const { t } = useTranslation();
  const [own, ...others] = prices;
  // The unit appears only for prices that start "from" an amount and have a measurement. It is
  // joined to the currency without a space, as in "€/" and the unit's text.
  const perUnit = priceModeFrom && priceMeasurement && `/${textOf(t, priceMeasurement)}`;

  return (
    <PriceLine testID="ad-price">
      {own && (
        <MainPrice weight="bold">
          {priceModeFrom && <Headline6>{`${t('from')} `}</Headline6>}
          {`${own.price} `}
          {perUnit ? <Headline6>{own.currency + perUnit}</Headline6> : own.currency}
        </MainPrice>
      )}
      {others.map(({ price, currency }) => (
        <OtherPrice key={currency}>{`≈ ${price} ${currency}`}</OtherPrice>
      ))}
    </PriceLine>
  );
}
