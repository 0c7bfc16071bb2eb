/*
 * Gathers the signed-in user's traits and the language into one set of properties and hands it to
 * the native log, the feature flags and Firebase. All three wait for the app instance id, which
 * comes asynchronously, so each run of the effect has its own flag that its cleanup clears.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useAuth } from '@/platform/account/auth';
import { OS } from '@/platform/os';
import { analyticsFirebase, logNative } from './analytics';
import { AnalyticsEventsEnum } from './events';
import { growthbook } from './growthbook';

/** Sends the user's properties to analytics and the feature flags, and again when the user or the language changes. */
export function useUserProperties() {
  const { currentUser } = useAuth();
  const { language } = useTranslation().i18n;
  const userId = currentUser?.userId ?? null;
  const hasDelivery = !!currentUser?.hasDelivery;
  const isInMarketplace = !!currentUser?.marketplace;
  const businessPlan = currentUser?.businessPlan || 'free';

  useEffect(() => {
    let isLatest = true;
    analyticsFirebase.getAppInstanceId().then((instanceId) => {
      // An id that arrives after the user or the language has changed is dropped here, so old
      // properties can't overwrite newer ones.
      if (!isLatest) return;
      const properties = {
        user_id: userId,
        delivery_user: hasDelivery,
        marketplace_user: isInMarketplace,
        user_pseudo_id: instanceId,
        platform: OS,
        business_type: businessPlan,
        language,
      };
      logNative(AnalyticsEventsEnum.SET_USER_PROPERTIES, properties);
      growthbook.setAttributes(properties);
      // Firebase takes user properties as text, so the two booleans are converted for it alone.
      analyticsFirebase.setUserProperties({
        ...properties,
        delivery_user: String(hasDelivery),
        marketplace_user: String(isInMarketplace),
      });
    });
    return () => {
      isLatest = false;
    };
  }, [userId, hasDelivery, isInMarketplace, businessPlan, language]);
}
