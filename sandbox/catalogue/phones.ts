/*
 * Turns one table of brands and models into two option lists, with each model tied to its brand by
 * position in the table.
 */
import { options } from './options.ts';
import type { Option } from './types.ts';

const table: Record<string, string[]> = {
  '*Apple': ['iPhone 11', 'iPhone 12', 'iPhone 13', 'iPhone 14 Pro', 'iPhone 15', 'iPhone 16'],
  '*Samsung': ['Galaxy S21', 'Galaxy S23', 'Galaxy S24 Ultra', 'Galaxy A54', 'Galaxy Z Flip 5'],
  '*Xiaomi': ['Redmi Note 12', 'Redmi Note 13 Pro', 'Mi 11', 'Poco F5'],
  Google: ['Pixel 7', 'Pixel 8 Pro'],
  Huawei: ['P30 Pro', 'P40 Lite'],
  Motorola: ['Edge 40', 'Moto G84'],
  Nokia: ['G42', 'X30'],
};

export const phoneBrands: Option[] = options(36000, Object.keys(table));

/**
 * Each brand gets a block of ten ids: Samsung, at index 1, has 36110 to 36114 under parent 36001.
 * An eleventh model would run into the next block.
 */
export const phoneModels: Option[] = Object.values(table).flatMap((names, i) =>
  options(36100 + i * 10, names, phoneBrands[i]!.id),
);
