type Options<Row> = {
  idOf: (row: Row) => unknown;
  /** Whether the following pages can't hold what the caller looks for. */
  isEnough?: (page: readonly Row[]) => boolean;
};

/**
 * Reads all pages of a list, to find out whether something is in it. Ends with a page without new rows: the page after
 * the last one is empty, or repeats it.
 */
export async function readPages<Row>(
  askNext: (skip: number, previousPage: readonly Row[]) => Promise<readonly Row[]>,
  { idOf, isEnough = () => false }: Options<Row>,
): Promise<Row[]> {
  const rows = new Map<unknown, Row>();
  let page: readonly Row[] = [];
  for (let skip = 0; ; ) {
    page = await askNext(skip, page);
    const known = rows.size;
    for (const row of page) rows.set(idOf(row), row);
    if (rows.size === known || isEnough(page)) return [...rows.values()];
    skip += page.length;
  }
}
