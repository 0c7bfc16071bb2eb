/** Answers contain `__typename`, though the generated types don't have it. */
export const hasTypename = (name: string, record: object | null | undefined) =>
  !!record && '__typename' in record && record.__typename === name;
