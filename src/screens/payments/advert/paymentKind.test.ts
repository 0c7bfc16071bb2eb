/*
 * Pins down the rules that decide what a payment is for, whether a package has to be started, and
 * which price applies. The tables pair an advert and the screen's parameters with the expected
 * result, and share one waiting package and one offer of the same package.
 */
import { basicPackage } from '@/config/adForm';
import { Ad_ProductState, Ad_State, PackageAlias } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { getProductType, isPackageChanged, type PaymentParams, packagePrice } from './paymentKind';

const { AdProductStateUnpaid, AdProductStateActive } = Ad_ProductState;
const { PackageAliasTurbo: TURBO, PackageAliasPlus: PLUS } = PackageAlias;
/**
 * An advert's own package carries a name but no id, an offer an id and an alias. TURBO in both
 * makes them the same package to chosenAlias.
 */
const unpaid = { name: TURBO, state: AdProductStateUnpaid, renewAutomatically: true };
const turbo = { id: '5103', alias: TURBO };
const edited = { from: ScreenNamesEnum.EDIT_PACKAGES };

// A waiting package is the product unless the basic one was chosen; after the package screen the
// choice counts even if no package waits. An advert without a state falls through to
// republication.
test.each<[string, Parameters<typeof getProductType>[0], PaymentParams, string]>([
  ['a new advert', { state: Ad_State.AdStateNeedPay }, {}, 'PUBLISH'],
  ['a public one', { state: Ad_State.AdStatePublic }, {}, 'REPUBLISH'],
  ['its unpaid package', { package: unpaid }, { selectedPackage: unpaid }, 'PACKAGE'],
  ['a free one in its place', { package: unpaid }, { selectedPackage: basicPackage }, 'REPUBLISH'],
  ['a chosen one', { state: Ad_State.AdStateNeedPay }, { ...edited, selectedPackage: turbo }, 'PACKAGE'],
  ['none', { state: Ad_State.AdStatePublic }, { ...edited, selectedPackage: basicPackage }, 'REPUBLISH'],
])('%s is paid for as what it is', (_, advert, params, kind) => {
  expect(getProductType(advert, params)).toBe(`AD_PRODUCT_INFO_TYPE_${kind}`);
});

// A missing renew stands for the advert's own setting, here true, so leaving it out changes
// nothing while false does. The advert's own package has no id and doesn't count as a change.
test.each<[string, PaymentParams, boolean]>([
  ["the advert's own", { selectedPackage: unpaid }, false],
  ['the same one', { selectedPackage: turbo }, false],
  ['the same one, renewed as before', { selectedPackage: turbo, renew: true }, false],
  ['the same one, no longer renewed', { selectedPackage: turbo, renew: false }, true],
  ['another one', { selectedPackage: { id: '5102', alias: PLUS } }, true],
])('%s changes the package that waits: %s', (_, params, isChanged) => {
  expect(isPackageChanged({ package: unpaid }, params)).toBe(isChanged);
});

it('starts a package if none is waiting for its payment', () => {
  // The name and the renewal still match, so the state alone makes the difference.
  const ended = { ...unpaid, state: AdProductStateActive };
  expect(isPackageChanged({ package: ended }, { selectedPackage: turbo })).toBe(true);
});

// The 100 that comes with the choice is never the result: 120 is found among the offers by id, 110
// comes from the advert because the choice has no id, and no match gives undefined.
test.each<[string, PaymentParams['selectedPackage'], number | undefined]>([
  ['one that has become dearer', { ...turbo, price: 100 }, 120],
  ['one that has gone off sale', { id: '5102', price: 100 }, undefined],
  ["the advert's own", { name: TURBO, price: 100 }, 110],
  ['none', null, undefined],
])('%s costs what the servers say by now', (_, selectedPackage, price) => {
  const offers = [{ id: turbo.id, price: 120 }];
  expect(packagePrice({ package: { ...unpaid, price: 110 } }, { selectedPackage }, offers)).toBe(price);
});
