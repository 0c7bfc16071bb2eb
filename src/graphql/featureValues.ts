import { type PriceMode, Unit } from '@/config/schemaTypes';

// The schema allows any JSON as an advert's characteristic. These functions read the expected types and ignore the rest.

const NO_TEXTS: string[] = [];

/** The members of an object. Any other value has none. */
export const readMembers = (value: unknown) =>
  (typeof value === 'object' && value ? value : {}) as Record<string, unknown>;

const isText = (value: unknown) => typeof value === 'string';

export const readText = (value: unknown) => (isText(value) ? value : undefined);

/** Some numbers are sent as strings. */
export const readNumber = (value: unknown) => {
  const number = isText(value) && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
};

/** Returns a valid list itself, not a copy, so that components which get it don't render again. */
export const readTexts = (value: unknown): string[] => {
  if (!Array.isArray(value)) return NO_TEXTS;
  return value.every(isText) ? value : value.filter(isText);
};

export const readAmount = (value: unknown) => {
  const { value: amount, unit } = readMembers(value);
  return { value: readNumber(amount), unit: readText(unit) as Unit | undefined };
};

export const readOption = (value: unknown) => {
  const { id, value: optionId, translated } = readMembers(value);
  return { id: readNumber(id), optionId: readNumber(optionId), title: readText(translated) };
};

/** Without a value the price is negotiable. */
export const readPrice = (value: unknown) => {
  const { mode, measurement, bargain, down_payment: downPayment } = readMembers(value);
  return {
    ...readAmount(value),
    canBargain: typeof bargain === 'boolean' ? bargain : undefined,
    downPayment: readNumber(downPayment),
    mode: readText(mode) as PriceMode | undefined,
    // a total price may have an unspecified unit
    measurement:
      measurement === Unit.UnitUnspecified ? undefined : (readText(measurement) as Unit | undefined),
  };
};
