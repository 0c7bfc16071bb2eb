import { getIsBoosterFromAllowedSubcategory } from '@/config/catalogue';
import { Ad_ProductState, Ad_State } from '@/config/schemaTypes';
import { getCategories } from '@/config/utils/getCategories';
import { timesLei } from '@/paidServices/money';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';

export const isPackaged = ({ package: pack }: PaidAdvert) =>
  pack?.state === Ad_ProductState.AdProductStateActive;

export const isBoosterAllowed = ({ subCategory }: PaidAdvert) =>
  getIsBoosterFromAllowedSubcategory(getCategories(subCategory).subcategory.id);

const isBoostable = (ad: PaidAdvert) => ad.state === Ad_State.AdStatePublic && isBoosterAllowed(ad);

export const isBoosterAvailable = (ad: PaidAdvert) => isBoostable(ad) && !isPackaged(ad);

/** What a day costs at most; an advert on its own counts with its package too. */
export const totalPerDay = (ads: PaidAdvert[], dailyLimit: number) =>
  timesLei(dailyLimit, ads.filter(ads.length === 1 ? isBoostable : isBoosterAvailable).length);
