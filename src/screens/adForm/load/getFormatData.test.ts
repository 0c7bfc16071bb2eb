/*
 * Checks the values a form starts with. Each row of the table describes one control with id 30,
 * which passes through readGroups and getFormatData as the server's description would, and the
 * value found for that id is compared with the row's last member. A separate test uses two
 * controls and a draft to see which features get an entry at all.
 */
import type { AdFormValues } from '@/config/adFormTypes';
import { ControlType, FeatureType, PriceMode, Unit } from '@/config/schemaTypes';
import { readGroups } from '../readGroups';
import { getFormatData } from './getFormatData';

/**
 * The second number has no verification date and so counts as unconfirmed; it must not appear
 * among the account's usable numbers.
 */
const phones = [
  { number: '373601', verificationDate: 1 },
  { number: '373602' },
  { number: '373603', verificationDate: 2 },
];
const own = ['373601', '373603'];

/**
 * `stored` is the value in the server's description and `typed` the one from a draft. `phones`
 * replaces the default list, and other members, such as `units`, are spread into the control.
 */
type Given = {
  stored?: unknown;
  typed?: unknown;
  offerType?: string;
  phones?: typeof phones;
  [member: string]: unknown;
};

/** The form's initial value for one control. */
const initialValueOf = (
  type: FeatureType,
  { stored, typed, offerType, phones: given = phones, ...control }: Given = {},
) =>
  getFormatData({
    groups: readGroups([
      {
        controls: [
          {
            ...control,
            value: { id: 30, value: stored },
            feature: { id: 30, type, options: [{ id: 776 }, { id: 777 }] },
          },
        ],
      },
    ] as never),
    phones: given,
    offerType,
    typed: typed === undefined ? undefined : ({ 30: { type, value: typed } } as AdFormValues),
  }).formFields[30]?.value;

const { UnitEur, UnitMdl, UnitHour, UnitMonth } = Unit;
const { PmFixed, PmFrom } = PriceMode;
/**
 * Offers a single mode, so a stored PmFrom has to fall back to PmFixed here.
 */
const fixed = { units: [UnitEur], priceModes: [PmFixed] };
/**
 * Offers the starting price too, with the measurements that belong to it.
 */
const from = {
  units: [UnitEur],
  priceModes: [PmFixed, PmFrom],
  measurements: [UnitHour, UnitMonth],
  bargain: true,
};

// The rows fix an order of precedence. A chosen offer type beats the draft: "777" against a typed
// 776 gives the number 777. But "5" is not among the options 776 and 777, so the first, 776, is
// taken. A typed value beats the stored one even when it is an empty text, so only undefined may
// count as not typed. Members that don't fit the price's mode are dropped: down_payment from a
// starting price, measurement from a fixed one.
test.each<[string, FeatureType, Given, unknown]>([
  ['a whole number', FeatureType.FeatureInt, { stored: 5 }, { value: 5 }],
  ['a decimal number', FeatureType.FeatureFloat, { stored: 2.7 }, { value: 2.7 }],
  ['no video', FeatureType.FeatureVideos, {}, {}],
  ['stored videos', FeatureType.FeatureVideos, { stored: { videos: ['a'] } }, { videos: ['a'] }],
  ['a measure without a value', FeatureType.FeatureIntUnit, { units: [UnitEur] }, { unit: UnitEur }],
  [
    'a unit that is no longer offered',
    FeatureType.FeatureIntUnit,
    { stored: { value: 1, unit: UnitMdl }, units: [UnitEur] },
    { value: 1, unit: UnitEur },
  ],
  ['the first offer type', FeatureType.FeatureOfferType, {}, { value: 776 }],
  ['the stored offer type', FeatureType.FeatureOfferType, { stored: { value: 777 } }, { value: 777 }],
  [
    'the chosen offer type instead of a draft’s',
    FeatureType.FeatureOfferType,
    { offerType: '777', typed: { value: 776 } },
    { value: 777 },
  ],
  [
    'the first offer type if the chosen one is not offered',
    FeatureType.FeatureOfferType,
    { offerType: '5' },
    { value: 776 },
  ],
  ['a new price', FeatureType.FeaturePrice, fixed, { unit: UnitEur, mode: PmFixed, bargain: false }],
  [
    'a starting price',
    FeatureType.FeaturePrice,
    {
      ...from,
      stored: {
        value: 9,
        unit: UnitEur,
        mode: PmFrom,
        measurement: UnitMonth,
        bargain: true,
        down_payment: 4,
      },
    },
    { value: 9, unit: UnitEur, mode: PmFrom, measurement: UnitMonth, bargain: true },
  ],
  [
    'a price mode that is no longer offered',
    FeatureType.FeaturePrice,
    { ...fixed, stored: { value: 9, unit: UnitEur, mode: PmFrom, measurement: UnitHour } },
    { value: 9, unit: UnitEur, mode: PmFixed, bargain: false },
  ],
  ['all confirmed numbers', FeatureType.FeatureContacts, {}, { phone_numbers: own, without_number: false }],
  [
    'messages only if no number is confirmed any more',
    FeatureType.FeatureContacts,
    { phones: [], stored: { phone_numbers: own, without_number: false } },
    { phone_numbers: [], without_number: true },
  ],
  [
    'messages only',
    FeatureType.FeatureContacts,
    { stored: { phone_numbers: own, without_number: true } },
    { phone_numbers: [], without_number: true },
  ],
  [
    "only own numbers from another user's draft",
    FeatureType.FeatureContacts,
    { typed: { phone_numbers: ['373999', '373603'], without_number: false } },
    { phone_numbers: ['373603'], without_number: false },
  ],
  ['the typed value instead of the stored one', FeatureType.FeatureText, { stored: 'a', typed: '' }, ''],
])('the form starts with %s', (_, type, given, value) => {
  // toEqual treats a member that is undefined like a missing one, so a row doesn't tell the two
  // apart.
  expect(initialValueOf(type, given)).toEqual(value);
});

// Feature 31 has no control in this form, yet its draft value survives, so switching the offer
// type loses nothing. The info control 32 gets neither a value nor a required mark, although its
// validator says required.
test('the values of another offer type are kept, and info controls have no value', () => {
  const control = (id: number, type?: ControlType) => ({
    type,
    validator: { required: true },
    feature: { id, type: FeatureType.FeatureText },
  });
  const typed = { 31: { type: FeatureType.FeatureText, value: 'kept' } };
  // Feature 30 has an entry with its type even though nothing was stored or typed for it. Only 30
  // is required: the kept value of 31 brings no requirement with it.
  expect(
    getFormatData({
      groups: readGroups([{ controls: [control(30), control(32, ControlType.ControlTypeInfo)] }] as never),
      phones,
      typed,
    }),
  ).toEqual({
    formFields: { ...typed, 30: { type: FeatureType.FeatureText, value: undefined } },
    requiredFields: { 30: true },
  });
});
