/** For a screen that stands for a window: a phone's back button closes it anyway. */
export function useEscapeKey(_close: () => void) {}
