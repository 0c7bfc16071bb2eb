import { Ad_State } from '@/config/schemaTypes';
import type { AdvertPage } from './useAdvertPages';

type Advert = { id: string; state?: Ad_State | null };

export type CountedPage<Row> = AdvertPage<Row> & {
  /** How many adverts the server lists. */
  count: number;
  /** How many of them follow this page. */
  remaining: number;
  /** Corrects the next offset: duplicates that this page left out, minus adverts that were removed on the server. */
  offsetCorrection: number;
};

/** The offset of the next page. Own adverts that were hidden have left the server's list. */
const nextOffset = (pages: readonly CountedPage<Advert>[]) =>
  pages.reduce(
    (sum, { rows, offsetCorrection }) =>
      sum + offsetCorrection + rows.filter(({ state }) => state !== Ad_State.AdStateHidden).length,
    0,
  );

/**
 * Loads the next page of a list that changes on the server. New adverts push loaded ones into the next page, which
 * leaves them out. Removed adverts move later ones up into pages that are already loaded: if fewer remain than
 * expected, the next page begins earlier.
 */
export async function loadNextAdverts<Row extends Advert>(
  loaded: readonly CountedPage<Row>[],
  ask: (skip: number) => Promise<{ adverts: readonly Row[]; count: number; isLast: boolean }>,
): Promise<CountedPage<Row>> {
  const loadedIds = new Set(loaded.flatMap(({ rows }) => rows.map(({ id }) => id)));
  const offset = nextOffset(loaded);
  let expected = loaded.at(-1)?.remaining ?? 0;
  for (let offsetCorrection = 0; ; ) {
    const skip = offset + offsetCorrection;
    const { adverts, count, isLast } = await ask(skip);
    const removed = Math.min(expected - (count - skip), skip);
    if (removed > 0) {
      offsetCorrection -= removed;
      expected = count - skip + removed;
      continue;
    }
    const remaining = count - skip - adverts.length;
    const rows = adverts.filter(({ id }) => !loadedIds.has(id));
    offsetCorrection += adverts.length - rows.length;
    // a server that limits its count might otherwise answer with its last page for ever
    const isEnd = isLast || (!rows.length && remaining <= 0);
    if (rows.length || isEnd) return { rows, count, remaining, offsetCorrection, isLast: isEnd };
    expected = remaining;
  }
}
