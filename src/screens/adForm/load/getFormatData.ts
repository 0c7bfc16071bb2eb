import { FeatureTypeId } from '@/config/adForm';
import type {
  AdFormControl,
  AdFormGroup,
  AdFormValues,
  ContactsValue,
  PriceValue,
} from '@/config/adFormTypes';
import { ControlType, FeatureType, PriceMode } from '@/config/schemaTypes';

type Phone = { number?: string | null; verificationDate?: unknown };

type Described = {
  groups: AdFormGroup[];
  phones: Phone[];
  /** The chosen offer type, for which the server has made the description. */
  offerType?: string | null;
  /** Values from the form or a draft. They take precedence over the server's. */
  typed?: AdFormValues;
};

/** The form's initial values, and which features are required. */
export function getFormatData({ groups, phones, offerType, typed = {} }: Described) {
  const controls = groups
    .flatMap((group) => group.controls)
    .filter(({ type }) => type !== ControlType.ControlTypeInfo);
  const ownNumbers = phones.flatMap(({ number, verificationDate }) =>
    number && verificationDate ? number : [],
  );

  const initialValue = (control: AdFormControl) => {
    const { id, type, options } = control.feature;
    const stored = control.value.value;
    if (type === FeatureType.FeatureOfferType) {
      const chosen = options.find(({ id }) => String(id) === String(offerType));
      return { value: Number(chosen?.id) || (stored as { value?: number } | null)?.value || options[0]?.id };
    }
    const kept = typed[id]?.type === type ? typed[id] : undefined;
    return adapt(control, kept ? kept.value : fromServer(type, stored), ownNumbers);
  };

  const described: AdFormValues = Object.fromEntries(
    controls.map((control) => [
      control.feature.id,
      { type: control.feature.type, value: initialValue(control) },
    ]),
  );
  return {
    // keeps the values of other offer types, in case the seller switches back
    formFields: { ...typed, ...described },
    requiredFields: requiredFeatures(controls),
  };
}

export type RequiredFeatures = Record<string, true>;

const requiredFeatures = (controls: AdFormControl[]): RequiredFeatures =>
  Object.fromEntries(
    controls.filter(({ validator }) => validator.required).map(({ feature }) => [feature.id, true]),
  );

function fromServer(type: FeatureType, stored: unknown) {
  if (type === FeatureType.FeatureInt || type === FeatureType.FeatureFloat) return { value: stored };
  return type === FeatureType.FeatureVideos ? (stored ?? {}) : stored;
}

/** The value without what the control or the account no longer allows. */
function adapt(control: AdFormControl, value: unknown, ownNumbers: string[]) {
  const { feature, units } = control;
  // the form doesn't show it, so it is sent back unchanged
  if (feature.id === FeatureTypeId.OLD_PRICE) return value;
  if (feature.type === FeatureType.FeatureContacts) return adaptContacts(value, ownNumbers);

  const unit = (value as PriceValue | null)?.unit;
  if (unit && !units.includes(unit)) return { ...(value as PriceValue), unit: units[0] };
  if (feature.type === FeatureType.FeaturePrice) return adaptPrice(control, (value ?? {}) as PriceValue);
  return units.length > 0 && !unit ? { ...(value as PriceValue | null), unit: units[0] } : value;
}

const offered = <Choice>(choices: Choice[], chosen?: Choice) =>
  chosen !== undefined && choices.includes(chosen) ? chosen : choices[0];

function adaptPrice(control: AdFormControl, { measurement, down_payment, ...price }: PriceValue): PriceValue {
  const { units, priceModes, measurements, bargain, downPayment } = control;
  return {
    ...price,
    unit: offered(units, price.unit),
    mode: offered(priceModes, price.mode),
    bargain: bargain && !!price.bargain,
    ...(downPayment && { down_payment }),
    ...(priceModes.includes(PriceMode.PmFrom) && {
      measurement: offered(measurements, measurement || undefined),
    }),
  };
}

/** A number from another account's draft is removed: it would have no row to switch it off. */
function adaptContacts(value: unknown, ownNumbers: string[]): ContactsValue {
  const { phone_numbers: numbers = [], without_number: isWithout } = (value ?? {}) as Partial<ContactsValue>;
  if (isWithout) return { phone_numbers: [], without_number: true };
  const known = numbers.filter((number) => ownNumbers.includes(number));
  return {
    phone_numbers: known.length > 0 ? known : ownNumbers,
    without_number: ownNumbers.length === 0,
  };
}
