import { Ad_State } from '@/config/schemaTypes';
import type { AdvertPage } from './useAdvertPages';

type Advert = { id: string; state?: Ad_State | null };

export type CountedPage<Row> = AdvertPage<Row> & {
  /** How many adverts the server lists. */
  count: number;
  /** How many of them followed this page. */
  behind: number;
  /** How many more adverts of the server's list this page has passed than it has added. */
  surplus: number;
};

/** How many adverts of the server's list lie before the next page; an own one that was hidden has left it. */
const countPassed = (pages: readonly CountedPage<Advert>[]) =>
  pages.reduce(
    (sum, { rows, surplus }) =>
      sum + surplus + rows.filter(({ state }) => state !== Ad_State.AdStateHidden).length,
    0,
  );

/**
 * The next adverts of a list that others change meanwhile. New adverts push the loaded ones into the next page, which
 * shows none twice. Removed ones let the others move up into pages that were read before: when fewer follow than before,
 * the page begins earlier.
 */
export async function rowsBehind<Row extends Advert>(
  loaded: readonly CountedPage<Row>[],
  ask: (skip: number) => Promise<{ adverts: readonly Row[]; count: number; isLast: boolean }>,
): Promise<CountedPage<Row>> {
  const loadedIds = new Set(loaded.flatMap(({ rows }) => rows.map(({ id }) => id)));
  const passed = countPassed(loaded);
  let expected = loaded.at(-1)?.behind ?? 0;
  for (let surplus = 0; ; ) {
    const skip = passed + surplus;
    const { adverts, count, isLast } = await ask(skip);
    const removed = Math.min(expected - (count - skip), skip);
    if (removed > 0) {
      surplus -= removed;
      expected = count - skip + removed;
      continue;
    }
    const behind = count - skip - adverts.length;
    const rows = adverts.filter(({ id }) => !loadedIds.has(id));
    surplus += adverts.length - rows.length;
    // a server that counts only so far may answer with its last page for ever
    const isEnd = isLast || (!rows.length && behind <= 0);
    if (rows.length || isEnd) return { rows, count, behind, surplus, isLast: isEnd };
    expected = behind;
  }
}
