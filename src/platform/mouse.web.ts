export const isIdleDragPress = false;

/** For a view that must know as long as the mouse is held that was pressed on it, wherever it is let go. */
export const whileMouseIsDown = (begin: () => void, end: () => void) => ({
  onMouseDown: () => {
    begin();
    window.addEventListener('mouseup', end, { once: true });
  },
});
