/*
 * Pins down the texts of the four price functions, whose rules differ: a price of 0 is blank on a
 * REST card, undefined on a gateway card and "0 Lei" elsewhere. Expected texts use plain spaces
 * where the output is normalised first, and explicit no-break spaces in the last table.
 */
import { renderHook } from '@testing-library/react';
import { PriceMode, Unit } from '@/config/schemaTypes';
import { i18n, languageReady } from '@/i18n/i18n';
import type { ListItem } from './cards/rest/listItem';
import { findSecondPrice, formatPrice, getAdPrice, usePriceFormat } from './prices';

// Returns the promise, so the tests wait until translations can be looked up.
beforeAll(() => languageReady);

const formatterIn = async (language: string) => {
  // The language has to change before the hook renders, since the returned formatter keeps the `t`
  // of that render.
  await i18n.changeLanguage(language);
  return renderHook(() => usePriceFormat()).result.current[0];
};

// digits are grouped by no-break spaces
const plain = (text: string) => text.replaceAll('\u00a0', ' ');

// Upper and lower case choose different paths: "mdl" has a fixed sign, while "MDL" takes a text
// that depends on the number, as with 21 and 5. Only -1 and an unknown currency read as
// negotiable; zero, missing and infinite amounts give an empty text.
it.each([
  ['ro', 1500, 'eur', '1 500 €'],
  ['ro', 1500, 'usd', '1 500 $'],
  ['ro', 1500, 'mdl', '1 500 MDL'],
  ['ro', 21, 'MDL', '21 lei'],
  ['ru', 5, 'MDL', '5 леев'],
  ['ro', -1, 'eur', 'Negociabil'],
  ['ro', 1500, 'gbp', 'Negociabil'],
  ['ro', 0, 'eur', ''],
  ['ro', undefined, 'eur', ''],
  ['ro', { value: 0 }, undefined, ''],
  ['ro', Number.POSITIVE_INFINITY, 'MDL', ''],
])('in %s the price %s %s reads "%s"', async (language, amount, currency, text) => {
  const format = await formatterIn(language);
  expect(plain(format(amount, currency))).toBe(text);
});

// The rows follow the order of precedence. In the second, a first payment of 0 is passed over, and
// feature 104 with 100 000 km wins over the 7 km of the item itself. A `state` suppresses the line
// even with a payment of 5000.
it.each<[string, ListItem, [start: string, end: string]?]>([
  [
    'a first payment',
    { firstPayment: 5000, currency: 'eur', mileage: { value: 1, unit: 'km' } },
    ['Prima rată: ', '5 000 €'],
  ],
  [
    'the mileage of the features when the first payment is zero',
    {
      firstPayment: { value: 0 },
      features: { 104: { value: 100000, unit: 'km' } },
      mileage: { value: 7, unit: 'km' },
    },
    ['', '100 000 km'],
  ],
  ['the price per area', { perMeter: { value: 650, price_unit: '€', area_unit: 'm²' } }, ['', '650 €/m²']],
  ['nothing for an own advert', { state: 'public', firstPayment: 5000, currency: 'eur' }, undefined],
  ['nothing without any of them', {}, undefined],
])('the second line shows %s', async (_, item, texts) => {
  const format = await formatterIn('ro');
  const price = findSecondPrice(item, i18n.t, format);
  expect(price && [price.start, plain(price.end)]).toEqual(texts);
});

const euro = { value: 1234567, unit: Unit.UnitEur };

// Without a positive amount there is no text. The measurement is written only in the mode
// `PmFrom`, and an unspecified one adds no slash.
it.each([
  [undefined, undefined],
  [-1, undefined],
  [{ value: 0, unit: Unit.UnitEur }, undefined],
  [{ unit: Unit.UnitEur }, undefined],
  [{ ...euro, mode: PriceMode.PmFixed }, '1 234 567 €'],
  [{ ...euro, mode: PriceMode.PmFrom, measurement: Unit.UnitMeterSquare }, 'de la 1 234 567 € / m2'],
  [
    { ...euro, mode: PriceMode.PmFrom, measurement: Unit.Unit_1000Characters },
    'de la 1 234 567 € / 1000 de caractere',
  ],
  [{ ...euro, mode: PriceMode.PmFrom, measurement: Unit.UnitUnspecified }, 'de la 1 234 567 €'],
])('a gateway card writes %j as "%s"', async (value, text) => {
  await i18n.changeLanguage('ro');
  expect(getAdPrice({ price: { value } })?.replace(/\s/g, ' ')).toBe(text);
});

// thousands are grouped with a no-break space
it.each([
  [1500, 'eur', '1\u00a0500 €'],
  ['1250000.5', 'usd', '1\u00a0250\u00a0000,5 $'],
  [999.98765, 'usd', '999,988 $'],
  [0, 'mdl', '0 Lei'],
  [1500, 'MDL', 'Preț negociabil'],
  [1500, '', 'Preț negociabil'],
  [Number.POSITIVE_INFINITY, 'mdl', 'Preț negociabil'],
])('outside of cards %s in "%s" reads "%s"', (price, currency, text) => {
  // Knows just the two keys in use. " Lei" brings its own blank, because `formatPrice` puts none
  // before it.
  const t = (key: string) => ({ lei: ' Lei', negotiable: 'Preț negociabil' })[key] ?? key;
  expect(formatPrice({ price, currency, t })).toBe(text);
});
