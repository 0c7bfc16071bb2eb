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

/** Only known names, since the service accepts misspelt ones without an error. */
export type AnalyticsParams = { [Name in ParamName]?: string | number | null };

export const DEFAULT_CURRENCY_MARKET = 'MDL';

/** The app's instance of the analytics service. */
export const analyticsFirebase = createAppAnalytics();

/** Writes only the log line, for events that aren't sent by `addAnalyticsEvent`. */
export const logNative = (eventName: string, params: object) =>
  nativeLog.log(`-- ANALYTICS -- eventName: ${eventName} , params: ${JSON.stringify(params, null, 1)}`);

/** The events in which a visitor's `custom_user_id` isn't null, but empty or missing. */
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
 * For events that are reported after an answer: call it before the request. The event then names the user who sent the
 * request, even if another user has signed in since.
 */
export const analyticsForCurrentUser = () => {
  const userId = currentSession().currentUser?.id;
  return (eventName: AnalyticsEventsEnum, params: AnalyticsParams = {}) => {
    const complete = { ...params, ...userParam(eventName, userId) };
    logNative(eventName, complete);
    analyticsFirebase.logEvent(eventName, complete);
  };
};

/** Reports an event of the current user. */
export const addAnalyticsEvent = (eventName: AnalyticsEventsEnum, params?: AnalyticsParams) =>
  analyticsForCurrentUser()(eventName, params);
