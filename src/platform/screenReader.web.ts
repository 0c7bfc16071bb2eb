/** Browsers keep it to themselves; their screen readers follow the keyboard's focus. */
export const useScreenReader = () => false;

/** In browsers the arrow keys turn the pages. */
export const turnByScreenReader = () => ({});
