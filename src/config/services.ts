import { settings } from '@/platform/settings';
import { showPhone } from './utils/showPhone';

export const SUPPORTED_LANGS = ['ru', 'ro'];
export const CONTENT_PROJECT_ID = settings.CONTENT_PROJECT_ID;
export const NOTIFICATIONS_CONFIG = {
  appId: settings.NOTIFICATIONS_APP_ID,
  projectId: CONTENT_PROJECT_ID,
  ignoreUserToken: false,
};
export const supportPhone = settings.SUPPORT_PHONE;
export const supportPhoneDisplay = showPhone(supportPhone);

export const PROJECT_ID = '00000000-0000-0000-0000-000000000005';
export const PARENT_PROJECT_ID = '00000000-0000-0000-0000-555555555555';
/** A text of this length is the id of a blog item; any other is its name in the address. */
export const DEFAULT_CONTENT_ID_LENGTH = 36;

/** Typed into the older search, it opens the endpoint settings. */
export const ENDPOINT_CONFIGURATION_KEYWORD = '#tweakhost';

export enum RemoteConfig {
  STORIES = 'stories',
  SUPER_APP = 'show_super_app',
  MARKETPLACE_BANNERS = 'marketplace_banners',
}
