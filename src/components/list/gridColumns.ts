type GridColumn = 'left' | 'right' | undefined;

/** The column of each row in a grid of two. A wide row takes both columns: undefined. */
export function gridColumns<Row>(rows: readonly Row[], isWide?: (row: Row) => boolean): GridColumn[] {
  let last: GridColumn;
  return rows.map((row) => {
    last = isWide?.(row) ? undefined : last === 'left' ? 'right' : 'left';
    return last;
  });
}
