import { readAmount, readNumber, readOption, readPrice, readText, readTexts } from './featureValues';

const odd = [null, undefined, -1, 'x', '', true, [], [null], {}, { value: {} }, { value: null, unit: 7 }];

test.each(odd)('%j is read as a missing value', (value) => {
  expect(readAmount(value)).toEqual({});
  expect(readPrice(value)).toEqual({});
  expect(readOption(value)).toEqual({});
  expect(readTexts(value)).toEqual([]);
  expect([undefined, value]).toContain(readText(value));
});

test('valid values are read unchanged', () => {
  const price = { value: 1500.5, unit: 'UNIT_EUR', mode: 'PM_FROM', measurement: 'UNIT_HOUR' };
  const images = ['a.jpg', 'b.jpg'];

  expect(readPrice({ ...price, bargain: true, down_payment: 300 })).toEqual({
    ...price,
    canBargain: true,
    downPayment: 300,
  });
  expect(readAmount({ value: '120', unit: 'UNIT_KILOMETER' })).toEqual({
    value: 120,
    unit: 'UNIT_KILOMETER',
  });
  expect(readOption({ id: 7, value: 18894, translated: 'Agenție' })).toEqual({
    id: 7,
    optionId: 18894,
    title: 'Agenție',
  });
  expect(readTexts(images)).toBe(images);
  expect(readTexts(['a.jpg', null, 7])).toEqual(['a.jpg']);
  expect(['12.5', ' ', Number.NaN, 0].map(readNumber)).toEqual([12.5, undefined, undefined, 0]);
});
