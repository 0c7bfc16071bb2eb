import { Ad_State } from '@/config/schemaTypes';
import type { OwnAdvertsChange } from '@/state/ownAdverts';

/** What lists show of an advert, and an answer to its edit words in the same way. */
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

/** The rows after people have changed, hidden, shown or deleted adverts of their own; the same array when none is among them. */
export function rowsAfter<Row>(
  { ids, state, adverts }: OwnAdvertsChange,
  rows: readonly Row[],
): readonly Row[] {
  const isMeant = (row: Row) => ids.includes((row as Advert).id);
  if (!rows.some(isMeant)) return rows;
  if (state === Ad_State.AdStateRemoved) return rows.filter((row) => !isMeant(row));

  return rows.map((row) => {
    if (!isMeant(row)) return row;
    const now = adverts?.find(({ id }) => id === (row as Advert).id);
    return { ...withEdit(row as Advert, now), state } as Row;
  });
}
