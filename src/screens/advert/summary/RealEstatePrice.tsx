/*
 * Shows a home's price and, if it is above zero, the price per square metre in the same currency.
 * Without a currency nothing is drawn. Both amounts are printed as they come, without number
 * formatting.
 */
import { unitsText } from '@/config/features';
import { Unit } from '@/config/schemaTypes';
import type { AdvertPageData } from '../data/useAdViewData';
import { MainPrice, OtherPrice, PriceLine } from './Price.styles';

type Props = { advert: Pick<AdvertPageData, 'price' | 'currency' | 'pricePerMeter'> };

/** The price with the price per square metre, by which buyers compare homes. */
export const RealEstatePrice = ({ advert: { price, currency, pricePerMeter } }: Props) =>
  !!currency && (
    <PriceLine testID="ad-price">
      <MainPrice weight="bold">{`${price} ${currency}`}</MainPrice>
      {pricePerMeter > 0 && (
        <OtherPrice>{`${pricePerMeter} ${currency}/${unitsText[Unit.UnitMeterSquare]} `}</OtherPrice>
      )}
    </PriceLine>
  );
