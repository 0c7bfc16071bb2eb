/** These three are in the secure store, the others in plain storage. */
export const THEME_STORAGE_KEY = 'USER_DEFINED_THEME';
export const LIST_VIEW_TYPE_STORAGE_KEY = 'USER_LIST_VIEW_TYPE_HORIZONTAL';
export const WORK_VIEW_TYPE_STORAGE_KEY = 'USER_WORK_VIEW_TYPE_HORIZONTAL';

/** The tracking id of visitors on this phone. */
export const USER_TRACKING_ID_KEY = 'UserTrackingId';

/** Chat messages that were typed, but not sent. */
export const UNSENT_MESSAGES_KEY = 'unsentMessages';

export enum VersionsTypes {
  CURRENT = '@app_current_version',
  LATEST = '@app_latest_version',
  SKIPPED = '@app_skipped_version',
}
