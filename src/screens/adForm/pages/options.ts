import { MAX_FEATURES_LENGHT } from '@/config/adForm';
import type { AdFormOption } from '@/config/adFormTypes';

/** Ids come as numbers, and as texts. */
export const isSameOption = (one: number | string, other: number | string) => String(one) === String(other);

/** What the page lists for a search text. Long lists have a search, and titles over popular and other options. */
export function listOptions(options: AdFormOption[], searchText: string) {
  const wanted = searchText.toLowerCase();
  const found = options.filter(({ title }) => title?.translated?.toLowerCase().includes(wanted));
  const popular = found.filter(({ isTop }) => isTop);
  const others = found.filter(({ isTop }) => !isTop);
  const isLong = options.length > MAX_FEATURES_LENGHT;

  return {
    popular,
    others,
    isSearchable: isLong,
    isTitled: isLong && popular.length > 0 && others.length > 0,
  };
}
