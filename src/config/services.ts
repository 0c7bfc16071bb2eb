import { settings } from '@/platform/settings';
import { showPhone } from './utils/showPhone';

export const SUPPORTED_LANGS = ['ru', 'ro'];
export const CONTENT_PROJECT_ID = settings.CONTENT_PROJECT_ID;
export const NOTIFICATIONS_CONFIG = {
  appId: settings.NOTIFICATIONS_APP_ID,
  projectId: CONTENT_PROJECT_ID,
  ignoreUserToken: false,
};
export const SENTRY_DSN = settings.ERROR_REPORTS_DSN;
export const supportPhone = settings.SUPPORT_PHONE;
export const supportPhoneDisplay = showPhone(supportPhone);

export const PROJECT_ID = '00000000-0000-0000-0000-000000000005';
export const PARENT_PROJECT_ID = '00000000-0000-0000-0000-555555555555';
/** A blog item is asked for by its id only when the given text has this length. */
export const DEFAULT_CONTENT_ID_LENGTH = 36;

/** Typed into the home search, opens the endpoint settings. */
export const ENDPOINT_CONFIGURATION_KEYWORD = '#tweakhost';

export enum RemoteConfig {
  STORIES = 'stories',
  SUPER_APP = 'show_super_app',
  MARKETPLACE_BANNERS = 'marketplace_banners',
}
