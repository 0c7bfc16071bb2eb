type Options<Row> = {
  idOf: (row: Row) => unknown;
  /** Whether what is looked for can't be on a later page. */
  isEnough?: (page: readonly Row[]) => boolean;
};

/**
 * What a service lists by pages, for questions like "is it in there?": the first page alone would answer them wrongly.
 * Ends with a page that brings nothing new, as the one after the last, or the same one again.
 */
export async function readPages<Row>(
  askNext: (skip: number, former: readonly Row[]) => Promise<readonly Row[]>,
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
