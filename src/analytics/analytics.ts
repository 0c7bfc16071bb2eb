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
  /** Added by `addAnalyticsEvent`. */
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

/** What these events say of a visitor in place of null. */
const signedOut: { [name in AnalyticsEventsEnum]?: '' | undefined } = {
  [AnalyticsEventsEnum.SHOW_MORE]: '',
  [AnalyticsEventsEnum.SEARCH]: undefined,
  [AnalyticsEventsEnum.BOOSTER_AD_CLICK]: undefined,
  [AnalyticsEventsEnum.SIGN_IN]: undefined,
  [AnalyticsEventsEnum.SIGN_UP]: undefined,
  [AnalyticsEventsEnum.HOME_PLACEMENT_BLOG]: undefined,
  [AnalyticsEventsEnum.HOME_PLACEMENT_ORVANI_SITES]: undefined,
};

const withoutUser = [AnalyticsEventsEnum.CADASTRAL_REPORT, AnalyticsEventsEnum.VIEWED_EXPERIMENT];

const userParam = (eventName: AnalyticsEventsEnum, userId?: string): AnalyticsParams => {
  if (withoutUser.includes(eventName)) return {};
  const id = userId ?? (eventName in signedOut ? signedOut[eventName] : null);
  return id === undefined ? {} : { custom_user_id: id };
};

/**
 * For an event that follows an answer: call it before the request. The event names the user who asked, though another one
 * may be signed in by then.
 */
export const analyticsForAsker = () => {
  const userId = currentSession().currentUser?.id;
  return (eventName: AnalyticsEventsEnum, params: AnalyticsParams = {}) => {
    const complete = { ...params, ...userParam(eventName, userId) };
    logNative(eventName, complete);
    analyticsFirebase.logEvent(eventName, complete);
  };
};

/** Reports an event of the present user, without waiting for its delivery. */
export const addAnalyticsEvent = (eventName: AnalyticsEventsEnum, params?: AnalyticsParams) =>
  analyticsForAsker()(eventName, params);
