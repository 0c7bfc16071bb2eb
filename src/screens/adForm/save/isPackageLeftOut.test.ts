/*
 * Checks when a saved advert counts as having lost the package that was chosen for it. The cases
 * vary the package the advert came back with, its state and the chosen id, against a list that
 * offers one package.
 */
import { Ad_ProductState, Ad_State, PackageAlias } from '@/config/schemaTypes';
import type { OfferedPackage } from '../load/fetchForm';
import { isPackageLeftOut } from './isPackageLeftOut';

const { AdProductStateUnpaid: unpaid, AdProductStateActive: active } = Ad_ProductState;
const { PackageAliasLite: LITE, PackageAliasPlus: PLUS } = PackageAlias;
/**
 * "-1" isn't in this list, which is why the free package can't count as left out.
 */
const packages = [{ id: '5101', alias: LITE } as OfferedPackage];

test.each<[string, { name: PackageAlias; state: Ad_ProductState } | null, Ad_State, string, boolean]>([
  ['without any package', null, Ad_State.AdStatePublic, '5101', true],
  ['with an earlier choice', { name: PLUS, state: unpaid }, Ad_State.AdStatePublic, '5101', true],
  ['with the chosen one', { name: LITE, state: unpaid }, Ad_State.AdStateNeedPay, '5101', false],
  ['with one that was paid for since', { name: PLUS, state: active }, Ad_State.AdStatePublic, '5101', false],
  ['to be checked first', null, Ad_State.AdStatePreModeration, '5101', false],
  ['with the free package chosen', null, Ad_State.AdStatePublic, '-1', false],
])('an advert saved %s', (_, own, state, chosenId, isLeftOut) => {
  expect(isPackageLeftOut({ state, package: own as never }, packages, chosenId)).toBe(isLeftOut);
});
