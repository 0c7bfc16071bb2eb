/*
 * Checks the price texts in real translations: first the formatter of usePriceFormat, then the
 * second line of a card, which is given that same formatter.
 */
import { renderHook } from '@testing-library/react';
import { i18n, languageReady } from '@/i18n/i18n';
import type { ListItem } from './listItem';
import { secondPriceText } from './secondPrice';
import { usePriceFormat } from './usePriceFormat';

// Returned to the test runner, which waits for a promise before it starts the first test.
beforeAll(() => languageReady);

/**
 * The language is changed before the hook renders, so the formatter is built with the right
 * translations.
 */
const formatterIn = async (language: string) => {
  await i18n.changeLanguage(language);
  return renderHook(() => usePriceFormat()).result.current[0];
};

// digits are grouped by no-break spaces
const plain = (text: string) => text.replaceAll('\u00a0', ' ');

// Only upper-case "MDL" is written as a declined word; lower-case "mdl" keeps the sign. An unknown
// currency reads as negotiable, like the amount -1.
it.each([
  ['ro', 1500, 'eur', '1 500 €'],
  ['ro', 1500, 'usd', '1 500 $'],
  ['ro', 1500, 'mdl', '1 500 MDL'],
  ['ro', 21, 'MDL', '21 leu'],
  ['ru', 5, 'MDL', '5 леев'],
  ['ro', -1, 'eur', 'Negociabil'],
  ['ro', 1500, 'gbp', 'Negociabil'],
  ['ro', 0, 'eur', ''],
  ['ro', undefined, 'eur', ''],
  ['ro', { value: 0 }, undefined, ''],
])('in %s the price %s %s reads "%s"', async (language, amount, currency, text) => {
  const formatPrice = await formatterIn(language);
  expect(plain(formatPrice(amount, currency))).toBe(text);
});

// The rows follow the order of precedence: first payment, mileage, price per area. A zero first
// payment is skipped, and the mileage in the features beats the item's own 7 km.
it.each<[string, ListItem, string]>([
  [
    'a first payment',
    { firstPayment: 5000, currency: 'eur', mileage: { value: 1, unit: 'km' } },
    'Prima rată:  5 000 €',
  ],
  [
    'the mileage of the features when the first payment is zero',
    {
      firstPayment: { value: 0 },
      features: { 104: { value: 100000, unit: 'km' } },
      mileage: { value: 7, unit: 'km' },
    },
    '100 000 km',
  ],
  ['the price per area', { perMeter: { value: 650, price_unit: '€', area_unit: 'm²' } }, '650 €/m²'],
  ['nothing for an own advert', { state: 'public', firstPayment: 5000, currency: 'eur' }, ''],
  ['nothing without any of them', {}, ''],
])('the second line shows %s', async (_, item, text) => {
  const formatPrice = await formatterIn('ro');
  expect(plain(secondPriceText(item, i18n.t, formatPrice))).toBe(text);
});
