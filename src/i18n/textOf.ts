import type { TFunction } from 'i18next';
import type { Dictionary } from './ro';

export type TextKey = {
  [Key in keyof Dictionary]: Dictionary[Key] extends string ? Key : never;
}[keyof Dictionary];

/**
 * The text of a key that only the running app knows, such as one made from a server's value; without a text the key
 * itself shows. It also takes keys from tables: `t` would look up the type of every text that may be meant.
 */
export const textOf = (t: TFunction, key: string) => (t as unknown as (key: string) => string)(key);

/** The whole word for a unit of measurement; a few have only their sign. */
export const unitName = (t: TFunction, unit: string) =>
  (t as unknown as (keys: string[]) => string)([unit.toLowerCase(), unit]);

/** The unit behind a number, in the form that the number asks for: "1 lună", "3 luni". Signs have a single form. */
export const countedUnit = (t: TFunction, unit: string, count: number) =>
  (t as unknown as (keys: string[], options: object) => string)([`${unit}_interval`, unit], {
    count,
    postProcess: 'interval',
  });
