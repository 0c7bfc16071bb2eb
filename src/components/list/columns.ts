type Column = 'left' | 'right' | undefined;

/** In which of a grid's two columns each row stands; a wide one takes both, and the next begins a new line. */
export function columnsOf<Row>(rows: readonly Row[], isWide?: (row: Row) => boolean): Column[] {
  let last: Column;
  return rows.map((row) => {
    last = isWide?.(row) ? undefined : last === 'left' ? 'right' : 'left';
    return last;
  });
}
