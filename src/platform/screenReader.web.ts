/** Browsers keep it to themselves; their screen readers follow the keyboard's focus. */
export const useScreenReader = () => false;
