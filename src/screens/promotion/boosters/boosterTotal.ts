import { isPackageActive } from '@/adverts/activePackage';
import { getIsBoosterFromAllowedSubcategory } from '@/config/catalogue';
import { Ad_State } from '@/config/schemaTypes';
import { getCategories } from '@/config/utils/getCategories';
import { timesLei } from '@/paidServices/money';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';

export const isBoosterAllowed = ({ subCategory }: PaidAdvert) =>
  getIsBoosterFromAllowedSubcategory(getCategories(subCategory).subcategory.id);

const isBoostable = (ad: PaidAdvert) => ad.state === Ad_State.AdStatePublic && isBoosterAllowed(ad);

export const isBoosterAvailable = (ad: PaidAdvert) => isBoostable(ad) && !isPackageActive(ad.package);

/** What a day costs at most; an advert on its own counts with its package too. */
export const totalPerDay = (ads: PaidAdvert[], dailyLimit: number) =>
  timesLei(dailyLimit, ads.filter(ads.length === 1 ? isBoostable : isBoosterAvailable).length);
