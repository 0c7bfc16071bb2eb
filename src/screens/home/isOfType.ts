/** The generated types leave out the type names, which answers carry all the same. */
export const isOfType = (name: string, record: object | null | undefined) =>
  !!record && '__typename' in record && record.__typename === name;
