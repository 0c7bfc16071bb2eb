type Row = Record<string, unknown>;

const isRow = (value: unknown): value is Row =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isId = (name: string) => /^(_?id|(msg|ad|user)_id|(ad|user)Id)$/.test(name);

/** Another row of the same kind, of which nothing is known. */
const badRowLike = (row: Row) =>
  Object.fromEntries(
    Object.entries(row).map(([name, value]) => {
      if (name === '__typename') return [name, value];
      if (!isId(name)) return [name, null];
      return [name, typeof value === 'number' ? value + 7_000_000 : `9${value}7`];
    }),
  );

/** An answer as it may come from a service with damaged data: each outer list ends with a row without any values. */
export function addBadRows(answer: unknown): unknown {
  if (Array.isArray(answer)) return isRow(answer[0]) ? [...answer, badRowLike(answer[0])] : answer;
  if (!isRow(answer)) return answer;
  return Object.fromEntries(Object.entries(answer).map(([name, value]) => [name, addBadRows(value)]));
}
