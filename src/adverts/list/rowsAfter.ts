import { Ad_State } from '@/config/schemaTypes';
import type { OwnAdvertsChange } from '@/state/ownAdverts';

type Advert = { id: string; state?: Ad_State | null };

/** The rows after somebody has hidden, shown or deleted adverts of their own; the same array when none is among them. */
export function rowsAfter<Row>({ ids, state }: OwnAdvertsChange, rows: readonly Row[]): readonly Row[] {
  const isMeant = (row: Row) => ids.includes((row as Advert).id);
  if (!rows.some(isMeant)) return rows;
  return state === Ad_State.AdStateRemoved
    ? rows.filter((row) => !isMeant(row))
    : rows.map((row) => (isMeant(row) ? { ...row, state } : row));
}
