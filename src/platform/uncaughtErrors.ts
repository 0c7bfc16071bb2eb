import { captureException } from './errorReporter';

type Handler = (error: Error, isFatal?: boolean) => void;
declare const ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };

/** Stands in for the app's own handling of uncaught errors, until the returned function puts that back. */
export function handleUncaughtErrors(onError: () => void) {
  const handler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error) => {
    onError();
    captureException(error);
  });
  return () => ErrorUtils.setGlobalHandler(handler);
}
