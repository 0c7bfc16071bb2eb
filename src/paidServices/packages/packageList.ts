import { type AdFormVars, basicPackage } from '@/config/adForm';
import type { AdvertBundlePackageFragmentFragment as OfferedPackage } from '@/graphql/generated';

/** An offered package, or the free one, which knows less. */
export type AdPackage = Pick<OfferedPackage, 'id' | 'alias' | 'price' | 'duration'> &
  Partial<Pick<OfferedPackage, 'autoRepublish' | 'benefits'>>;

/** The free package comes first; an advert over the limit of free ones costs its publication there. */
export const formatPackages = (
  offered: AdPackage[],
  { freeAdRestriction, paymentProduct }: Pick<AdFormVars, 'freeAdRestriction' | 'paymentProduct'>,
): AdPackage[] => [
  freeAdRestriction?.freeAd ? basicPackage : { ...basicPackage, price: paymentProduct?.price ?? 0 },
  ...new Map(offered.map((card) => [card.id, card])).values(),
];
