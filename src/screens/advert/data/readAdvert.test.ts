/*
 * Checks the rules by which readAdvert turns raw features into plain values: addresses,
 * coordinates, contacts and prices. Each case passes just the fields it needs, and the rest fall
 * back to their defaults.
 */
import type { FullAdvert } from './fullAdvert';
import { readAdvert } from './readAdvert';

/**
 * Wraps each field as { value }, the shape of a feature. Fields that readAdvert reads directly,
 * such as title, can't be tested through this helper.
 */
const read = (advert: Record<string, unknown>) =>
  readAdvert(
    Object.fromEntries(
      Object.entries(advert).map(([name, value]) => [name, { value }]),
    ) as unknown as FullAdvert,
  );

// Region, district and city are options with a translated text, while street and building are
// plain values. Equal names are both kept and an empty building adds no comma. "Ș, -" has no
// readable character, so the address is empty.
test.each([
  [{ region: 'Bălți', city: 'Bălți', street: 'str. Păcii', building: 7 }, 'Bălți, Bălți, str. Păcii, 7'],
  [{ district: 'Центр', building: '' }, 'Центр'],
  [{ region: 'Ș', street: '-' }, ''],
])('the address of %j', ({ street, building, ...options }: Record<string, unknown>, address) => {
  const translated = Object.entries(options).map(([name, text]) => [name, { translated: text }]);
  expect(read({ street, building, ...Object.fromEntries(translated) }).address).toBe(address);
});

it('opens the map only if both coordinates are known', () => {
  const place = (map: object) => {
    const { centerCoordinates, mapCanBeOpened } = read({ map });
    return [...centerCoordinates, mapCanBeOpened];
  };
  // The result has longitude first, the reverse of the input here. A zero counts as unknown, just
  // like a missing coordinate.
  expect(place({ lat: 47.02, lon: 28.84 })).toEqual([28.84, 47.02, true]);
  expect(place({ lat: 47.02, lon: 0 })).toEqual([0, 47.02, false]);
  expect(place({ lat: 47.02 })).toEqual([0, 47.02, false]);
});

it('offers calls only if the seller allows them, and dials only digits', () => {
  const contactsOf = (contacts: unknown) => {
    const { phoneNumbers, contactsOnlyChat } = read({ contacts });
    return [phoneNumbers, contactsOnlyChat];
  };
  expect(contactsOf(null)).toEqual([[], true]);
  // "#" has no digits and is dropped. The last number equals the first once its plus and spaces
  // are gone, so it is listed once.
  expect(contactsOf({ phone_numbers: ['37369123401', '*21*3736#', '#', '+373 69 123 401'] })).toEqual([
    ['37369123401', '213736'],
    false,
  ]);
  expect(contactsOf({ phone_numbers: [], without_number: true })).toEqual([[], true]);
});

it('shows a price without a unit in lei, and none with an unknown unit', () => {
  expect(read({ price: { value: 900 } })).toMatchObject({ price: 900, currency: 'MDL' });
  expect(read({ price: { value: 900, unit: 'UNIT_ODD' } })).toMatchObject({ currency: '' });
  expect(read({ price: -1 })).toMatchObject({ price: 0, canAuction: false });
  // A down payment of 0 inside the price gives way to the separate field.
  expect(read({ price: { value: 9, down_payment: 0 }, downPayment: 300 })).toMatchObject({
    downPayment: 300,
  });
});
