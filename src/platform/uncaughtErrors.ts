import { captureException } from './errorReporter';

type Handler = (error: Error, isFatal?: boolean) => void;
declare const ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };

/** Replaces the default handling of uncaught errors, which ends the app. Returns a function that restores it. */
export function handleUncaughtErrors(onError: () => void) {
  const handler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error) => {
    onError();
    captureException(error);
  });
  return () => ErrorUtils.setGlobalHandler(handler);
}
