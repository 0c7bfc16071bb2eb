import { refusalError } from '@/api/failures';
import type { TextKey } from '@/i18n/textOf';

type CurrentPrice = number | null | undefined;

/** The prices that a screen shows for what is about to be paid for, in lei: what the buyer agrees to by pressing. */
export type NamedPrices = {
  shown: number[];
  /** Asks the servers for the same prices, in the same order. What is no longer sold has none. */
  ask: () => Promise<CurrentPrice[]>;
};

/** Why nothing may be sent. Also when it has become cheaper: nobody pays a sum that they haven't seen. */
export function objectionTo(shown: number[], current: CurrentPrice[]): TextKey | undefined {
  if (!current.length || current.some((price) => !price)) return 'not_active';
  const isSame = shown.length === current.length && shown.every((price, i) => price === current[i]);
  return isSame ? undefined : 'price_has_changed';
}

/** Rejects when the servers would take another sum than the screen shows. */
export async function checkPrices({ shown, ask }: NamedPrices) {
  const objection = objectionTo(shown, await ask());
  if (objection) throw refusalError(objection);
}
