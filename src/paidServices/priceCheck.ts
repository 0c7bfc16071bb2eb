import { refusalError } from '@/api/failures';
import type { TextKey } from '@/i18n/textOf';

type CurrentPrice = number | null | undefined;

/** The prices in lei that the screen shows, and how to load the current ones. */
export type PriceCheck = {
  shown: number[];
  /** Loads the same prices in the same order. A product that is no longer sold has none. */
  fetchCurrent: () => Promise<CurrentPrice[]>;
};

/** Why the payment must not be sent. A lower price counts too: the buyer has to see every sum before paying it. */
export function findPriceProblem(shown: number[], current: CurrentPrice[]): TextKey | undefined {
  if (!current.length || current.some((price) => !price)) return 'not_active';
  const isSame = shown.length === current.length && shown.every((price, i) => price === current[i]);
  return isSame ? undefined : 'price_has_changed';
}

/** Rejects if the current prices differ from the shown ones. */
export async function checkPrices({ shown, fetchCurrent }: PriceCheck) {
  const objection = findPriceProblem(shown, await fetchCurrent());
  if (objection) throw refusalError(objection);
}
