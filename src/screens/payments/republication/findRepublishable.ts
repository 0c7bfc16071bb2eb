import { STATUSES_ALLOWED_FOR_REPUBLICATION } from '@/config/adverts';
import type { AdsPrices } from '@/paidServices/adsPrices';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';

type Advert = Pick<PaidAdvert, 'id' | 'state' | 'reseted'>;

/** The adverts that can be republished, with their prices in lei. A deleted one may still have a price. */
export const findRepublishable = (ads: Advert[], adsPrices: AdsPrices) =>
  ads.flatMap(({ id, state, reseted }) => {
    const price = adsPrices[id]?.price;
    return price && state && STATUSES_ALLOWED_FOR_REPUBLICATION.includes(state)
      ? { id, state, reseted, price }
      : [];
  });
