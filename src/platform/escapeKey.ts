/** Nothing to do on phones: their back button closes the screen. */
export function useEscapeKey(_close: () => void) {}
