import { Ad_ProductState, Ad_State, CategoryType } from '@/config/schemaTypes';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import { totalPerDay } from './boosterTotal';

const advert = (members: object = {}) => ({ state: Ad_State.AdStatePublic, ...members }) as PaidAdvert;
const packaged = advert({ package: { state: Ad_ProductState.AdProductStateActive } });
const draft = advert({ state: Ad_State.AdStateDraft });
const forbidden = advert({ subCategory: { id: '6640', type: CategoryType.Subcategory } });

test.each<[string, PaidAdvert[], number]>([
  ['each public advert', [advert(), advert()], 22.2],
  ['an advert with a package on its own', [packaged], 11.1],
  ['no such advert among several', [packaged, advert()], 11.1],
  ['no draft and no forbidden subcategory', [draft, forbidden], 0],
])('the total of a day counts %s', (_, ads, total) => {
  expect(totalPerDay(ads, 11.1)).toBe(total);
});
