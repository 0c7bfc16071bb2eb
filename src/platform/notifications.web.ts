import type { PushData } from './notifications';
import { onPhoneEvent, recordBadge } from './phone.web';

export const requestNotificationPermission = async () => {};

export const hasNotificationPermission = async () => true;

export const getPushToken = async () => 'browser';

export const onPushToken = () => () => {};

/** `?push=` in the page's address, with the data as JSON, starts the app as a tapped notification would. */
export function onNotificationOpened(listener: (data: PushData) => void) {
  const first = new URLSearchParams(location.search).get('push');
  if (first) listener(JSON.parse(first));
  return onPhoneEvent('push', (data) => listener((data ?? {}) as PushData));
}

export const setBadge = recordBadge;

export const dismissNotifications = () => {};
