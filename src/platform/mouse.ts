/** Whether a drag that moves nothing counts as a press. */
export const isIdleDragPress = true;

/** Phones have no mouse. */
export const whileMouseIsDown = (_begin: () => void, _end: () => void) => ({});
