export const isIdleDragPress = false;

/** Props for a view: `begin` runs when the mouse is pressed on it, `end` when it is released, also elsewhere. */
export const whileMouseIsDown = (begin: () => void, end: () => void) => ({
  onMouseDown: () => {
    begin();
    window.addEventListener('mouseup', end, { once: true });
  },
});
