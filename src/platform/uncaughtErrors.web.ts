/** The browser has no handling of its own to stand in for, and the reporter listens by itself. */
export function handleUncaughtErrors(onError: () => void) {
  addEventListener('error', onError);
  addEventListener('unhandledrejection', onError);
  return () => {
    removeEventListener('error', onError);
    removeEventListener('unhandledrejection', onError);
  };
}
