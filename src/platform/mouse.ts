/** Phones have none. */
export const whileMouseIsDown = (_begin: () => void, _end: () => void) => ({});
