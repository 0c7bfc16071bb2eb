/** Browsers have no default handling to replace, and the error reporter has its own listeners. */
export function handleUncaughtErrors(onError: () => void) {
  addEventListener('error', onError);
  addEventListener('unhandledrejection', onError);
  return () => {
    removeEventListener('error', onError);
    removeEventListener('unhandledrejection', onError);
  };
}
