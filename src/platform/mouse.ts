/** Whether a drag that moves nothing presses what it ends on. */
export const isIdleDragPress = true;

/** Phones have none. */
export const whileMouseIsDown = (_begin: () => void, _end: () => void) => ({});
