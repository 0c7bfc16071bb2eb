/*
 * Checks which adverts a booster purchase covers and that the daily total counts exactly those.
 * Each row runs the same list through findBoostable and totalPerDay.
 */
import { Ad_ProductState, Ad_State, CategoryType } from '@/config/schemaTypes';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import { findBoostable, totalPerDay } from './boosterTotal';

const advert = (members: object = {}) => ({ state: Ad_State.AdStatePublic, ...members }) as PaidAdvert;
const plain = advert();
const packaged = advert({ package: { state: Ad_ProductState.AdProductStateActive } });
const draft = advert({ state: Ad_State.AdStateDraft });
const forbidden = advert({ subCategory: { id: '6640', type: CategoryType.Subcategory } });

// Two plain adverts at 11.1 lei make 22.2. The packaged advert counts when it is alone but drops
// out beside another one, which leaves 11.1.
test.each<[string, PaidAdvert[], PaidAdvert[], number]>([
  ['each public advert', [plain, plain], [plain, plain], 22.2],
  ['an advert with a package on its own', [packaged], [packaged], 11.1],
  ['no such advert among several', [packaged, plain], [plain], 11.1],
  ['no draft and no forbidden subcategory', [draft, forbidden], [], 0],
])('the cards and the total of a day are for %s', (_, ads, boostable, total) => {
  expect(findBoostable(ads)).toEqual(boostable);
  expect(totalPerDay(ads, 11.1)).toBe(total);
});
