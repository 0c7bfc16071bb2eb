import { type AdFormVars, basicPackage } from '@/config/adForm';
import type { AdvertBundlePackageFragmentFragment as OfferedPackage } from '@/graphql/generated';

/** An offered package, or the free one, which has fewer fields. */
export type AdPackage = Pick<OfferedPackage, 'id' | 'alias' | 'price' | 'duration'> &
  Partial<Pick<OfferedPackage, 'autoRepublish' | 'benefits'>>;

/** The free package comes first. Over the limit of free adverts it costs as much as a publication. */
export const formatPackages = (
  offered: AdPackage[],
  { freeAdRestriction, paymentProduct }: Pick<AdFormVars, 'freeAdRestriction' | 'paymentProduct'>,
): AdPackage[] => [
  freeAdRestriction?.freeAd ? basicPackage : { ...basicPackage, price: paymentProduct?.price ?? 0 },
  ...new Map(offered.map((card) => [card.id, card])).values(),
];
