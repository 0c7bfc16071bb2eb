import { requireNativeModule } from 'expo';
import * as Notifications from 'expo-notifications';
import { OS } from './os';

export type PushData = Record<string, unknown>;

/** iPhones ask the user only once, Android again after a first refusal. */
export async function requestNotificationPermission() {
  if (OS === 'android') {
    // Android asks the user only for apps that have a channel
    await Notifications.setNotificationChannelAsync('default', {
      name: 'Tavlo',
      importance: Notifications.AndroidImportance.DEFAULT,
    });
  }
  await Notifications.requestPermissionsAsync();
}

/** Doesn't ask the user. */
export async function hasNotificationPermission() {
  const { granted, ios } = await Notifications.getPermissionsAsync();
  return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
}

/** This phone's address for push notifications. The library's own function caches a failure until the next start. */
export const getPushToken = () =>
  requireNativeModule<{ getDevicePushTokenAsync(): Promise<string> }>(
    'ExpoPushTokenManager',
  ).getDevicePushTokenAsync();

/** Calls the listener for each new token, also after `getPushToken`. */
export const onPushToken = (listener: (token: string) => void) => {
  const subscription = Notifications.addPushTokenListener(({ data }) => listener(data));
  return () => subscription.remove();
};

const dataOf = ({ content, trigger }: Notifications.NotificationRequest): PushData => ({
  // on iOS the sender's data is in the payload, beside the system's fields
  ...(trigger && 'payload' in trigger ? trigger.payload : undefined),
  ...content.data,
});

/** Calls the listener for each tapped notification, first for the one that started the app, if any. */
export function onNotificationOpened(listener: (data: PushData) => void) {
  const handled = new Set<string>();
  const open = ({ notification: { date, request } }: Notifications.NotificationResponse) => {
    // the notification that started the app may be reported twice; a replaced and a new one may share their identifier
    const key = `${date} ${request.identifier}`;
    if (handled.has(key)) return;
    handled.add(key);
    listener(dataOf(request));
  };

  const first = Notifications.getLastNotificationResponse();
  if (first) open(first);
  const subscription = Notifications.addNotificationResponseReceivedListener(open);
  return () => subscription.remove();
}

/** The number on the app's icon. */
export const setBadge = (count: number) => {
  Notifications.setBadgeCountAsync(count).catch(() => {});
};

export const dismissNotifications = () => {
  Notifications.dismissAllNotificationsAsync().catch(() => {});
};
