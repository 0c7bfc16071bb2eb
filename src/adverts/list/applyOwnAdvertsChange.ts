import { Ad_State } from '@/config/schemaTypes';
import type { OwnAdvertsChange } from '@/state/ownAdverts';

/** Fields that have the same format in lists and in the answer to an edit. */
const edited = [
  'title',
  'images',
  'price',
  'pricePerMeter',
  'mileage',
  'carBody',
  'carDrive',
  'carFuel',
  'carTransmission',
];

type Advert = { id: string; [member: string]: unknown };

const withEdit = (row: Advert, now: Partial<Advert> = {}): Advert => ({
  ...row,
  ...Object.fromEntries(edited.flatMap((name) => (name in row && name in now ? [[name, now[name]]] : []))),
});

/**
 * The rows after the user has edited, hidden, shown or deleted own adverts; the same array if none of them is listed.
 */
export function applyOwnAdvertsChange<Row>(
  { ids, state, adverts }: OwnAdvertsChange,
  rows: readonly Row[],
): readonly Row[] {
  const isChanged = (row: Row) => ids.includes((row as Advert).id);
  if (!rows.some(isChanged)) return rows;
  if (state === Ad_State.AdStateRemoved) return rows.filter((row) => !isChanged(row));

  return rows.map((row) => {
    if (!isChanged(row)) return row;
    const now = adverts?.find(({ id }) => id === (row as Advert).id);
    return { ...withEdit(row as Advert, now), state } as Row;
  });
}
