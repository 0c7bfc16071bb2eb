/** The rows that are at least partly visible, by their keys. */
export type VisibleRows = { first: number; keys: readonly string[]; isAtTop: boolean };

type Change = {
  /** The row that the scroll position follows: its index in the old and in the new list. */
  anchor?: { before: number; after: number };
  /** Some place on the screen now shows another row, or will until the list has scrolled. */
  hasMoved: boolean;
};

/** What a new list, given by its keys, changes for the visible rows. A list at its top stays there and shows new rows. */
export function compareVisibleRows(
  { first, keys, isAtTop }: VisibleRows,
  newKeys: readonly string[],
): Change {
  if (keys.every((key, i) => newKeys[first + i] === key)) return { hasMoved: false };
  if (isAtTop) return { hasMoved: true };

  const newIndexes = new Map(newKeys.map((key, i) => [key, i]));
  const offset = keys.findIndex((key) => newIndexes.has(key));
  if (offset < 0) return { hasMoved: true };
  const anchor = { before: first + offset, after: newIndexes.get(keys[offset]!)! };
  const hasMoved = keys.some((key, i) => newKeys[anchor.after - offset + i] !== key);
  return { anchor, hasMoved };
}
