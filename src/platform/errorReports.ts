/*
 * Starts Sentry and sends it messages and exceptions, with the details that a report adds to them.
 * Events, transactions and breadcrumbs pass through `withoutSecrets` in the hooks given to `init`,
 * while attachments pass through it before they join a scope. `startErrorReports` has to run
 * before the captures, which send nothing until then.
 */
import * as Sentry from '@sentry/react-native';
import { isScreenSecret } from './secretScreen';
import { settings } from './settings';
import { withoutSecrets } from './withoutSecrets';

export type ErrorReport = {
  level?: 'info' | 'warning' | 'error';
  tags?: Record<string, string>;
  contexts?: Record<string, Record<string, unknown>>;
  attachments?: { filename: string; data: string }[];
};

/**
 * The SDK's own working data bypasses the filter and is put back unchanged.
 */
const cleanEvent = <Event extends Sentry.Event>({ sdkProcessingMetadata, ...event }: Event) =>
  ({ ...withoutSecrets(event), sdkProcessingMetadata }) as unknown as Event;

export const startErrorReports = () =>
  Sentry.init({
    dsn: settings.ERROR_REPORTS_DSN,
    sampleRate: Number(settings.ERROR_REPORTS_SHARE),
    tracesSampleRate: 0.1,
    environment: 'production',
    debug: false,
    attachStacktrace: true,
    attachScreenshot: true,
    // Asked again for each screenshot; while a secret screen is open, the event goes without one.
    beforeScreenshot: () => !isScreenSecret(),
    enableCaptureFailedRequests: true,
    // otherwise iOS records requests with their tokens, without calling `beforeBreadcrumb`; the types lack this option
    ...{ enableNetworkBreadcrumbs: false },
    beforeSend: cleanEvent,
    beforeSendTransaction: cleanEvent,
    beforeBreadcrumb: (breadcrumb) => withoutSecrets(breadcrumb),
  });

/**
 * The scope ends with this callback, so the details of one report don't reach the next. `capture`
 * must therefore run inside it, after they are set.
 */
const withReport = ({ level, tags, contexts, attachments }: ErrorReport, capture: () => void) =>
  Sentry.withScope((scope) => {
    if (level) scope.setLevel(level);
    if (tags) scope.setTags(tags);
    for (const [name, context] of Object.entries(contexts ?? {})) scope.setContext(name, context);
    for (const attachment of attachments ?? []) scope.addAttachment(withoutSecrets(attachment));
    capture();
  });

export const captureMessage = (message: string, report: ErrorReport = {}) =>
  withReport(report, () => Sentry.captureMessage(message));

export const captureException = (error: Error, report: ErrorReport = {}) =>
  withReport(report, () => Sentry.captureException(error));

/** Wraps the root component. */
export const withErrorReports = Sentry.wrap;
