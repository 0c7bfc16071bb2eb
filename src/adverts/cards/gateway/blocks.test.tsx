/*
 * Checks the texts that cards derive from an advert's features and state. The cases of the second
 * line run findSecondRow and SecondRow together, so they cover both the choice of a value and its
 * formatting. The expected texts are Romanian, so the translations must be loaded first.
 */
import { Ad_State, Unit } from '@/config/schemaTypes';
import { languageReady } from '@/i18n/i18n';
import { render } from '@/testing/render';
import { findBusinessLabel } from './findBusinessLabel';
import { findSecondRow } from './findSecondRow';
import { SecondRow } from './SecondRow';
import { UnavailableAdReason } from './UnavailableAdReason';

// Returns the promise, so the tests wait for it.
beforeAll(() => languageReady);

const feature = (value: unknown) => ({ id: 1, type: null, value });
/**
 * No-break spaces become ordinary ones, so the expected texts can be typed plainly.
 */
const textOf = (element: React.ReactElement) =>
  render(element).container.textContent?.replaceAll('\u00a0', ' ');

const euro = { value: 1234567, unit: Unit.UnitEur };

const mileage = feature({ value: 93000, unit: Unit.UnitKilometer });
const price = feature(euro);

// Mileage wins over the first payment, and so does the price per metre, which takes its euro from
// the price. Without a price it is passed over, and the payment then has no unit, hence the
// trailing space. A mileage of zero draws an empty line.
test.each([
  [{ mileage, firstPayment: feature(500), price }, 'Parcurs: 93000 km'],
  [{ pricePerMeter: feature(1495), firstPayment: feature(500), price }, '1495 €/m2'],
  [{ pricePerMeter: feature(1495), firstPayment: feature(500) }, 'Prima rată: 500 '],
  [{ mileage: feature({ value: 0, unit: Unit.UnitKilometer }) }, ''],
  [{ pricePerMeter: feature(1495) }, ''],
])('the second line of %j reads "%s"', (ad, text) => {
  expect(textOf(<SecondRow secondRow={findSecondRow(ad)} />)).toBe(text);
});

// The second case also shows that a fuel without a value still gets its label, with an empty
// title.
test('only agencies are named among the authors', () => {
  const author = (value: number) => feature({ id: value, value, translated: 'Agenție' });
  expect(findBusinessLabel({ profileStatus: author(18893) })).toEqual([]);
  expect(findBusinessLabel({ profileStatus: author(18894), carFuel: feature(null) })).toMatchObject([
    { type: 'engine', title: '' },
    { type: 'real_estate', title: 'Agenție' },
  ]);
});

// The last two states have no reason of their own and share the fallback.
test.each([
  [Ad_State.AdStateBlocked, 'Anunțul este blocat'],
  [Ad_State.AdStateDraft, 'Expirat'],
  [undefined, 'Expirat'],
])('an advert in state %s is unavailable because: %s', (state, text) => {
  expect(textOf(<UnavailableAdReason state={state} />)).toContain(text);
});
