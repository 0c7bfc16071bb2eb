/** The accessible name of a button that each row of a list has, as "Delete: Octavia". */
export const actionLabel = (action: string, thing?: string | null) =>
  thing ? `${action}: ${thing}` : action;
