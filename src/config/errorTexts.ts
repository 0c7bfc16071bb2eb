import { NETWORK_FAILED } from '@/platform/fetch';

/** The app's own messages to the error-reporting service. */
export enum SentryCustomEventsEnum {
  TOKEN_EXPIRED = 'LogOut. Token expired',
  UPLOAD_IMAGE_ERROR = 'Upload image error',
  TOKEN_VALIDATION_ERROR = 'Token validation error',
  GROWTHBOOK_STICKY_BUCKETING_ERROR = 'Error occured on custom implementation of STICKY BUCKETING in growthbook',
  SECURE_STORE_ERROR = 'Error on read/write key from secure storage',
}

// Screens recognise a failure by these texts of the servers.

/** The `message` of a request that couldn't reach the server. */
export const networkFailedError = NETWORK_FAILED;

/** The `error_message` of a refused subscription. */
export const limitError = 'Subscriptions amount limit is reached';
export const unauthorized = 'Unauthorized';

/** The `reason` of a failed chat request. */
export const unverifiedPhoneError = 'Without verified phone number';
export const duplicateMessageError = 'Duplicate message';
