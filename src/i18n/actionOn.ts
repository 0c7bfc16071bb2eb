/** What a screen reader calls a button that its list has once for each row. */
export const actionOn = (action: string, thing?: string | null) => (thing ? `${action}: ${thing}` : action);
