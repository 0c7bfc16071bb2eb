/*
 * Picks the one value that a card shows below its price and tags it with a type, from which
 * SecondRow chooses the wording.
 */
import type { Unit } from '@/config/schemaTypes';
import { readAmount, readNumber } from '@/graphql/featureValues';
import type { CardAdvert } from './cardAdvert';

export type SecondRowRecord = {
  value?: number | null;
  unit?: Unit | null;
  type?: 'mileage' | 'pricePerMeter' | 'firstPayment';
};

type PricedAdvert = Pick<CardAdvert, 'mileage' | 'pricePerMeter' | 'firstPayment' | 'price'>;

/** The line below the price: the first of these values that the advert has. */
export function findSecondRow(ad: PricedAdvert): SecondRowRecord | undefined {
  const { mileage, pricePerMeter, firstPayment, price } = ad;
  // The price per metre and the first payment are read as bare numbers, so they borrow this unit:
  // 1495 beside a price in euros reads "1495 €/m2".
  const currency = readAmount(price?.value).unit;

  // A mileage of 0 also ends the search, and SecondRow then draws an empty block.
  if (mileage) return { ...readAmount(mileage.value), type: 'mileage' };
  // Without a price there is no currency to borrow, so the search goes on to the first payment.
  if (pricePerMeter && price)
    return { value: readNumber(pricePerMeter.value), unit: currency, type: 'pricePerMeter' };
  if (firstPayment) return { value: readNumber(firstPayment.value), unit: currency, type: 'firstPayment' };
  return undefined;
}
