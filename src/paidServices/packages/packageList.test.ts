/*
 * Checks the two rules of the package list: the free package leads with the right price, and
 * offered packages don't repeat.
 */
import { basicPackage } from '@/config/adForm';
import { type Ad_FreeAdRestriction, PackageAlias, type Structure_Product } from '@/config/schemaTypes';
import { formatPackages } from './packageList';

const product = { price: 2500 } as Structure_Product;
const restriction = (freeAd: boolean) => ({ freeAd }) as Ad_FreeAdRestriction;

// Only `freeAd: true` makes the first package free. With false or null the product's 2500 is
// taken, and without a product the price falls back to 0.
it.each([
  ['a free advert left', restriction(true), product, 0],
  ['none left', restriction(false), product, 2500],
  ['no word about free ones', null, product, 2500],
  ['nothing to pay for', null, null, 0],
])('puts the free package first: %s', (_, freeAdRestriction, paymentProduct, price) => {
  expect(formatPackages([], { freeAdRestriction, paymentProduct })).toEqual([{ ...basicPackage, price }]);
});

it('lists each package once, with its latest data', () => {
  const card = (id: string, price: number) => ({
    id,
    price,
    alias: PackageAlias.PackageAliasLite,
    duration: 7,
  });
  const offered = [card('1', 10), card('2', 20), card('1', 30)];
  const packages = formatPackages(offered, { freeAdRestriction: null, paymentProduct: null });
  // The second card "1" replaces the price 10 with 30 but keeps the first position, as a Map does
  // for a known key.
  expect(packages.slice(1)).toEqual([card('1', 30), card('2', 20)]);
});
