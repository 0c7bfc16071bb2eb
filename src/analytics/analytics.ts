import { createAppAnalytics } from '@/platform/appAnalytics';
import { nativeLog } from '@/platform/nativeLog';
import type { AnalyticsEventsEnum } from './events';

type ParamName =
  | 'action'
  | 'active_days'
  | 'ad_id'
  | 'budget'
  | 'button_location'
  | 'category'
  | 'characters_description'
  | 'characters_title'
  | 'checkbox_republish'
  /** Who did it. Its form for signed-out people differs by event: null, an empty text, or left out. */
  | 'custom_user_id'
  | 'duration'
  | 'event_uuid'
  | 'experiment_id'
  /** The first feature that was filled in. */
  | 'field'
  | 'filled_fields'
  | 'index'
  | 'location'
  | 'login'
  | 'offer_type'
  | 'pattern'
  | 'photos'
  | 'platform'
  | 'price'
  | 'publish_qty'
  | 'query'
  | 'rating'
  | 'renew'
  | 'status'
  | 'subcategory'
  | 'subscription_id'
  | 'transaction_id'
  | 'type'
  | 'user_type'
  | 'variant_id'
  | 'with_subcategory';

/** The service takes any name in silence, so a misspelt one would go unseen for months. */
export type AnalyticsParams = { [Name in ParamName]?: string | number | null };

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
