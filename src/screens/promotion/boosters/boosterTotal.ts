import { isPackageActive } from '@/adverts/activePackage';
import { getIsBoosterFromAllowedSubcategory } from '@/config/catalogue';
import { Ad_State } from '@/config/schemaTypes';
import { getCategories } from '@/config/utils/getCategories';
import { timesLei } from '@/paidServices/money';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';

const isBoosterAllowed = ({ subCategory }: PaidAdvert) =>
  getIsBoosterFromAllowedSubcategory(getCategories(subCategory).subcategory.id);

/** The adverts whose booster begins at once. One with a package can only be boosted on its own. */
export const findBoostable = (ads: PaidAdvert[]) =>
  ads.filter(
    (ad) =>
      ad.state === Ad_State.AdStatePublic &&
      isBoosterAllowed(ad) &&
      (ads.length === 1 || !isPackageActive(ad.package)),
  );

/** What a day costs at most. */
export const totalPerDay = (ads: PaidAdvert[], dailyLimit: number) =>
  timesLei(dailyLimit, findBoostable(ads).length);
