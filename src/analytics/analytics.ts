import { currentSession } from '@/platform/account/session';
import { createAppAnalytics } from '@/platform/appAnalytics';
import { nativeLog } from '@/platform/nativeLog';
import { AnalyticsEventsEnum } from './events';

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
  /** Who did it; `addAnalyticsEvent` says so by itself. */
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

/** What these events say in place of null when nobody is signed in. */
const signedOut: { [name in AnalyticsEventsEnum]?: '' | undefined } = {
  [AnalyticsEventsEnum.SHOW_MORE]: '',
  [AnalyticsEventsEnum.SEARCH]: undefined,
  [AnalyticsEventsEnum.BOOSTER_AD_CLICK]: undefined,
  [AnalyticsEventsEnum.SIGN_IN]: undefined,
  [AnalyticsEventsEnum.SIGN_UP]: undefined,
  [AnalyticsEventsEnum.HOME_PLACEMENT_BLOG]: undefined,
  [AnalyticsEventsEnum.HOME_PLACEMENT_ORVANI_SITES]: undefined,
};

const aboutNobody = [AnalyticsEventsEnum.CADASTRAL_REPORT, AnalyticsEventsEnum.VIEWED_EXPERIMENT];

const whoDidIt = (eventName: AnalyticsEventsEnum): AnalyticsParams => {
  if (aboutNobody.includes(eventName)) return {};
  const id = currentSession().currentUser?.id ?? (eventName in signedOut ? signedOut[eventName] : null);
  return id === undefined ? {} : { custom_user_id: id };
};

/** Reports an event; nobody waits for it or learns whether it arrived. */
export const addAnalyticsEvent = (eventName: AnalyticsEventsEnum, params: AnalyticsParams = {}) => {
  const complete = { ...params, ...whoDidIt(eventName) };
  logNative(eventName, complete);
  analyticsFirebase.logEvent(eventName, complete);
};
