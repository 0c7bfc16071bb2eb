import { createAppAnalytics, type EventParams } from '@/platform/appAnalytics';
import { nativeLog } from '@/platform/nativeLog';
import type { AnalyticsEventsEnum } from './events';

export type AnalyticsParams = EventParams;

export const DEFAULT_CURRENCY_MARKET = 'MDL';

/** The one instance of the app-analytics service. */
export const analyticsFirebase = createAppAnalytics();

/** Only the log line, for records that reach the service by another call than the event call. */
export const logNative = (eventName: string, params: object) =>
  nativeLog.log(`-- ANALYTICS -- eventName: ${eventName} , params: ${JSON.stringify(params, null, 1)}`);

/** Reports an event; nobody waits for it or learns whether it arrived. */
export const addAnalyticsEvent = (eventName: AnalyticsEventsEnum, params: AnalyticsParams = {}) => {
  logNative(eventName, params);
  analyticsFirebase.logEvent(eventName, params);
};
