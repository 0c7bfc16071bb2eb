import type * as Reports from './errorReports';
import { lazyPartsLoaded } from './lazyParts';

export type { ErrorReport } from './errorReports';

// The reporter comes with the later script. What happens until then is kept, and handed over in its order.
const reporter = lazyPartsLoaded.then(({ errorReports }) => errorReports);

const hand = (report: (to: typeof Reports) => void) => {
  reporter.then(report);
};

export const captureMessage: typeof Reports.captureMessage = (...given) =>
  hand((reports) => reports.captureMessage(...given));

export const captureException: typeof Reports.captureException = (...given) =>
  hand((reports) => reports.captureException(...given));

const captureUncaught = (event: ErrorEvent | PromiseRejectionEvent) =>
  captureException('reason' in event ? event.reason : event.error);

export const startErrorReports = () => {
  addEventListener('error', captureUncaught);
  addEventListener('unhandledrejection', captureUncaught);
  hand((reports) => {
    // from here on it listens by itself
    removeEventListener('error', captureUncaught);
    removeEventListener('unhandledrejection', captureUncaught);
    reports.startErrorReports();
  });
};

export const withErrorReports: typeof Reports.withErrorReports = (Root) => Root;
