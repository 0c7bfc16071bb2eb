/** The rows that are at least partly in sight, by their keys. */
export type Sight = { first: number; keys: readonly string[]; isAtTop: boolean };

type Change = {
  /** The row that keeps its place on the screen: its position in the old and the new list. */
  held?: { was: number; is: number };
  /** Some place on the screen shows another row now, or will until the list has scrolled. */
  hasMoved: boolean;
};

/** What a new list does to the rows in sight. At its top a list shows what has joined there. */
export function changeInSight({ first, keys, isAtTop }: Sight, now: readonly string[]): Change {
  if (keys.every((key, i) => now[first + i] === key)) return { hasMoved: false };
  if (isAtTop) return { hasMoved: true };

  const places = new Map(now.map((key, i) => [key, i]));
  const offset = keys.findIndex((key) => places.has(key));
  if (offset < 0) return { hasMoved: true };
  const held = { was: first + offset, is: places.get(keys[offset]!)! };
  const hasMoved = keys.some((key, i) => now[held.is - offset + i] !== key);
  return { held, hasMoved };
}
