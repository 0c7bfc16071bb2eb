type Chunk = readonly (object | null)[];

const SIZE = 50;

/** By their first row. */
const known = new WeakMap<object, Chunk>();

/** The cache recognises a chunk by its array, so the same rows have to stand in the same one. */
function sameArray(chunk: Chunk): Chunk {
  const first = chunk.find((row) => row !== null);
  if (!first) return chunk;
  const former = known.get(first);
  if (former?.length === chunk.length && chunk.every((row, i) => row === former[i])) return former;
  known.set(first, chunk);
  return chunk;
}

/**
 * A `read` function for the rows of a list that grows to thousands: its queries get them in nested arrays. The cache
 * keeps each result that it builds of an array, linked to each row: 5,000 rows that came by tens took 300 MB. Of chunks
 * only the changed ones are built again.
 */
export const inChunks = (rows?: Chunk | null) =>
  rows &&
  Array.from({ length: Math.ceil(rows.length / SIZE) }, (_, i) =>
    sameArray(rows.slice(i * SIZE, (i + 1) * SIZE)),
  );
