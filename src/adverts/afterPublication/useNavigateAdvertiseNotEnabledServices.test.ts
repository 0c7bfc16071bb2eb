/*
 * Checks which screen follows a success, first through the pure `nextOfferScreen` and then through
 * the hook with its shared selection of adverts.
 */
import { renderHook } from '@testing-library/react';
import type { FinishedAdvert } from '@/config/finishedAdvert';
import { Ad_ProductState, CategoryType, ProductType } from '@/config/schemaTypes';
import { adsMultiActionIds, selectAdverts } from '@/state/paidServices';
import {
  nextOfferScreen,
  useNavigateAdvertiseNotEnabledServices,
} from './useNavigateAdvertiseNotEnabledServices';

const { AdProductStateActive } = Ad_ProductState;
/**
 * Republication has to be offered explicitly: without an available entry in the products it is
 * passed over.
 */
const offered = [{ type: ProductType.ProductAutorepublish, available: true }];
/**
 * The booster works the other way round: only an explicit false rules it out, and a missing entry
 * counts as sold.
 */
const unboosted = [{ type: ProductType.ProductBoost, available: false }];
const inSubcategory = (id: string) => ({ subCategory: { type: CategoryType.Subcategory, id } });

// The columns are the case's name, the finished adverts, the step already offered, the products
// and the expected screen. With step 0 and `unboosted`, republication has no entry and the booster
// is refused, which leaves the final screen.
test.each<[string, FinishedAdvert[], 0 | 1 | 2, typeof offered | undefined, string]>([
  ['republication first', [{}], 0, offered, 'auto-republication-preview'],
  ['the booster where republication is not offered', [{}], 0, [], 'booster-preview'],
  [
    'the booster where republication is on',
    [{ autoRepublish: { enabled: true } }],
    0,
    offered,
    'booster-preview',
  ],
  ['the booster after republication', [{}], 1, undefined, 'booster-preview'],
  ['the end where the booster runs', [{ booster: { enable: true } }], 1, undefined, 'preview_final'],
  ['the end where boosters are not allowed', [inSubcategory('6640')], 1, undefined, 'preview_final'],
  ['the end where boosters are not sold', [{}], 0, unboosted, 'preview_final'],
  [
    'the end where the advert itself says so',
    [{ subCategory: { products: unboosted } }],
    1,
    undefined,
    'preview_final',
  ],
  ['the end after the booster', [{}], 2, undefined, 'preview_final'],
  ['the end with a package', [{ package: { state: AdProductStateActive } }], 0, offered, 'preview_final'],
  ['the end for several adverts', [{}, {}], 0, offered, 'preview_final'],
])('after a success comes %s', (_, adverts, step, products, expected) => {
  expect(nextOfferScreen(adverts, step, products)).toBe(expected);
});

it('selects the finished advert, even if the menu of another one was opened before', () => {
  const { result } = renderHook(() => useNavigateAdvertiseNotEnabledServices());
  // Leaves a foreign selection behind, which the hook has to replace. Without products the next
  // screen is the booster's, so the finished advert is selected; the final screen would clear the
  // selection.
  selectAdverts(['another']);
  result.current([{ id: 'finished' }]);
  expect(adsMultiActionIds()).toEqual(['finished']);
});
