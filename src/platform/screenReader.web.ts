/** Browsers don't tell. Their screen readers follow the keyboard's focus. */
export const useScreenReader = () => false;

/** In browsers the arrow keys turn the pages. */
export const turnByScreenReader = () => ({});
