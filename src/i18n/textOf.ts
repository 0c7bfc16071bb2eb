import type { TFunction } from 'i18next';
import type { Dictionary } from './ro';

export type TextKey = {
  [Key in keyof Dictionary]: Dictionary[Key] extends string ? Key : never;
}[keyof Dictionary];

/**
 * Translates a key that is only known at run time, such as one built from a server's value. Without a translation the key
 * itself is shown. Use it for keys from tables too: with `t`, their types would slow the type check down.
 */
export const textOf = (t: TFunction, key: string) => (t as unknown as (key: string) => string)(key);

/** The name of a unit of measurement, or its symbol if it has no name. */
export const unitName = (t: TFunction, unit: string) =>
  (t as unknown as (keys: string[]) => string)([unit.toLowerCase(), unit]);

/** The unit after a number, in the matching form: "1 lună", "3 luni". Symbols have a single form. */
export const countedUnit = (t: TFunction, unit: string, count: number) =>
  (t as unknown as (keys: string[], options: object) => string)([`${unit}_interval`, unit], {
    count,
    postProcess: 'interval',
  });
