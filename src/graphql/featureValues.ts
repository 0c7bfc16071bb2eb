import { type PriceMode, Unit } from '@/config/schemaTypes';

// An advert's characteristics come as any JSON. These take from a value what its type promises, and leave out the rest.

const NO_TEXTS: string[] = [];

/** Of a value that isn't a record all members are absent. */
export const readMembers = (value: unknown) =>
  (typeof value === 'object' && value ? value : {}) as Record<string, unknown>;

const isText = (value: unknown) => typeof value === 'string';

export const readText = (value: unknown) => (isText(value) ? value : undefined);

/** Some numbers are written as text. */
export const readNumber = (value: unknown) => {
  const number = isText(value) && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
};

/** A sound list stays the same one, so that what is drawn from it isn't drawn again. */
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

/** No amount stands for a price to be agreed on. */
export const readPrice = (value: unknown) => {
  const { mode, measurement, bargain, down_payment: downPayment } = readMembers(value);
  return {
    ...readAmount(value),
    canBargain: typeof bargain === 'boolean' ? bargain : undefined,
    downPayment: readNumber(downPayment),
    mode: readText(mode) as PriceMode | undefined,
    // a price for the whole may come with a unit that says nothing
    measurement:
      measurement === Unit.UnitUnspecified ? undefined : (readText(measurement) as Unit | undefined),
  };
};
