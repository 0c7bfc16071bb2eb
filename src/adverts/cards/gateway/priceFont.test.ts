import { priceFont } from './priceFont';

// beside the heart of a carousel's card, on a screen of 320
const ROOM = 80;

it.each([
  ['900 MDL', 4.45],
  ['9 800 MDL', 5.35],
  ['17 500 MDL', 5.62],
  ['67 000 €', 4.4],
  ['248 900 €', 5.03],
])('%s, so many font sizes wide, is never cut', (price, width) => {
  const { fontSize } = priceFont(price, ROOM);
  expect(fontSize * width).toBeLessThan(ROOM);
  expect(fontSize).toBeGreaterThan(11);
});

it('gives two lines to what would be too small in one', () => {
  expect(priceFont('от 2 100 € / месяц', ROOM)).toEqual({ fontSize: 10, lineHeight: 12 });
});
