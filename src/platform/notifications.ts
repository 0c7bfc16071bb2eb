import { requireNativeModule } from 'expo';
import * as Notifications from 'expo-notifications';
import { OS } from './os';

export type PushData = Record<string, unknown>;

/** iPhones ask people once, Android again after a first refusal. */
export async function requestNotificationPermission() {
  if (OS === 'android') {
    // Android shows its question only to apps that have a channel
    await Notifications.setNotificationChannelAsync('default', {
      name: 'Tavlo',
      importance: Notifications.AndroidImportance.DEFAULT,
    });
  }
  await Notifications.requestPermissionsAsync();
}

/** What has been answered so far. */
export async function hasNotificationPermission() {
  const { granted, ios } = await Notifications.getPermissionsAsync();
  return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
}

/** Where the notification service finds this phone. The library's own function keeps a failure until the next start. */
export const getPushToken = () =>
  requireNativeModule<{ getDevicePushTokenAsync(): Promise<string> }>(
    'ExpoPushTokenManager',
  ).getDevicePushTokenAsync();

/** Tells of each token, also of one that was asked for. */
export const onPushToken = (listener: (token: string) => void) => {
  const subscription = Notifications.addPushTokenListener(({ data }) => listener(data));
  return () => subscription.remove();
};

const dataOf = ({ content, trigger }: Notifications.NotificationRequest): PushData => ({
  // what a sender adds stands beside the system's own fields on iOS
  ...(trigger && 'payload' in trigger ? trigger.payload : undefined),
  ...content.data,
});

/** Hands over each notification that is tapped, and first the one that started the app, if one did. */
export function onNotificationOpened(listener: (data: PushData) => void) {
  const handled = new Set<string>();
  const open = ({ notification: { date, request } }: Notifications.NotificationResponse) => {
    // the one that started the app can arrive both ways; a newer one may take the name of the one that it replaces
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
