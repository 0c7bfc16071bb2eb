import type { Price } from '../store/types.ts';

/** Lei for one unit of each currency. */
export const rates = { UNIT_MDL: 1, UNIT_EUR: 19.6, UNIT_USD: 17.4 };

export const inLei = ({ value, unit }: Pick<Price, 'value' | 'unit'>) => value * (rates[unit] ?? 1);

/** Converts units into the base unit of their kind. Units that aren't listed have no others of their kind. */
const measures: Record<string, number> = {
  ...rates,
  UNIT_KILOMETER: 1,
  UNIT_MILE: 1.609344,
  UNIT_ARE: 1,
  UNIT_HECTARE: 100,
  UNIT_KILOGRAM: 1,
  UNIT_TON: 1000,
};

export const inBaseUnit = (value: number, unit: string | null | undefined) =>
  value * (measures[unit ?? ''] ?? 1);
