import { isPackageActive } from '@/adverts/activePackage';
import { getIsBoosterFromAllowedSubcategory } from '@/config/catalogue';
import { Ad_State } from '@/config/schemaTypes';
import { getCategories } from '@/config/utils/getCategories';
import { timesLei } from '@/paidServices/money';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';

const isBoosterAllowed = ({ subCategory }: PaidAdvert) =>
  getIsBoosterFromAllowedSubcategory(getCategories(subCategory).subcategory.id);

/** The adverts whose booster starts at once. An advert with a package can't be boosted together with others. */
export const findBoostable = (ads: PaidAdvert[]) =>
  ads.filter(
    (ad) =>
      ad.state === Ad_State.AdStatePublic &&
      isBoosterAllowed(ad) &&
      (ads.length === 1 || !isPackageActive(ad.package)),
  );

/** The highest price of one day, in lei. */
export const totalPerDay = (ads: PaidAdvert[], dailyLimit: number) =>
  timesLei(dailyLimit, findBoostable(ads).length);
