/** Browsers keep it to themselves; their screen readers follow the keyboard's focus. */
export const useScreenReader = () => false;

/** Browsers have keys for that. */
export const turnedByReader = () => ({});
