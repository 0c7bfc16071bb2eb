import type * as Reports from './errorReports';
import { lazyPartsLoaded } from './lazyParts';

export type { ErrorReport } from './errorReports';

// The reporter is loaded with the lazy parts. Earlier reports wait for it, and are sent in their order.
const reporter = lazyPartsLoaded.then(({ errorReports }) => errorReports);

const whenLoaded = (report: (to: typeof Reports) => void) => {
  reporter.then(report);
};

export const captureMessage: typeof Reports.captureMessage = (...given) =>
  whenLoaded((reports) => reports.captureMessage(...given));

export const captureException: typeof Reports.captureException = (...given) =>
  whenLoaded((reports) => reports.captureException(...given));

const captureUncaught = (event: ErrorEvent | PromiseRejectionEvent) =>
  captureException('reason' in event ? event.reason : event.error);

export const startErrorReports = () => {
  addEventListener('error', captureUncaught);
  addEventListener('unhandledrejection', captureUncaught);
  whenLoaded((reports) => {
    // the reporter adds its own listeners
    removeEventListener('error', captureUncaught);
    removeEventListener('unhandledrejection', captureUncaught);
    reports.startErrorReports();
  });
};

export const withErrorReports: typeof Reports.withErrorReports = (Root) => Root;
