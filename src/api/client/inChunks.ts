type Chunk = readonly (object | null)[];

const SIZE = 50;

/** By their first row. */
const known = new WeakMap<object, Chunk>();

/** The cache compares chunks by reference, so the same rows have to come in the same array. */
function sameArray(chunk: Chunk): Chunk {
  const first = chunk.find((row) => row !== null);
  if (!first) return chunk;
  const previous = known.get(first);
  if (previous?.length === chunk.length && chunk.every((row, i) => row === previous[i])) return previous;
  known.set(first, chunk);
  return chunk;
}

/**
 * A `read` function for lists that grow to thousands of rows: queries get the rows in nested arrays. The cache keeps
 * every result that it builds of an array: 5,000 rows that were loaded by tens took 300 MB. Of nested arrays it builds
 * only the changed ones again.
 */
export const inChunks = (rows?: Chunk | null) =>
  rows &&
  Array.from({ length: Math.ceil(rows.length / SIZE) }, (_, i) =>
    sameArray(rows.slice(i * SIZE, (i + 1) * SIZE)),
  );
