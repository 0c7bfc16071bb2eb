import '@/platform/flagService';
import { GrowthBook } from '@growthbook/growthbook-react';
import { OS } from '@/platform/os';
import { settings } from '@/platform/settings';
import { addAnalyticsEvent } from './analytics';
import { AnalyticsEventsEnum } from './events';
import { CustomBucketService } from './stickyBuckets';

export enum GrowthbookFeatureName {
  appMaintenanceScreen = 'app-maintenance-screen',
  callAction = 'call-action-button',
  adPageHalvicBlock = 'ad-page-halvic-block',
  paynet = 'paynet',
  adStatisticsSinceRepublicationText = 'ad-statistics-since-republication-text',
}

/** The client of the feature flags. Screens read them by `useFeatureValue`, each with its own default. */
export const growthbook = new GrowthBook({
  apiHost: settings.FLAGS_URL,
  clientKey: settings.FLAGS_CLIENT_KEY,
  decryptionKey: settings.FLAGS_DECRYPTION_KEY,
  enableDevMode: true,
  stickyBucketService: new CustomBucketService(),
  trackingCallback: (experiment, result) =>
    addAnalyticsEvent(AnalyticsEventsEnum.VIEWED_EXPERIMENT, {
      experiment_id: experiment.key,
      variant_id: result.key,
      platform: OS,
    }),
});

/** The start doesn't wait for it: components render again when the flags arrive, and whenever one changes. */
export const loadFeatureFlags = () => growthbook.init({ timeout: 2000, streaming: true });
