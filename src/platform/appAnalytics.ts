/*
 * Posts events and user properties to the analytics service, each with the id of this
 * installation. Records wait until the first screen is shown, and callers get no promise to wait
 * for.
 */
import { firstScreenShown } from './firstScreen';
import { post } from './post';
import { settings } from './settings';
import { phoneStorage } from './storage';
import { uuid } from './uuid';

type EventParams = Record<string, string | number | null | undefined>;

type WishlistRecord = {
  currency: string;
  value: number;
  items: Record<string, string | number | undefined>[];
};

const INSTANCE_KEY = 'analyticsInstanceId';

const findInstanceId = async () => {
  // A failed read counts as no id, so a new one is created and stored over it.
  const known = await phoneStorage.getItem(INSTANCE_KEY).catch(() => null);
  if (known) return known;
  const created = uuid();
  // Not awaited: if the write fails, the id still serves until the app closes.
  phoneStorage.setItem(INSTANCE_KEY, created).catch(() => {});
  return created;
};

/** The app-analytics service. It identifies each installation by a random id. */
export function createAppAnalytics() {
  let instanceId: Promise<string> | undefined;
  const getAppInstanceId = () => {
    // Keeps the promise, not the id, so that calls made during the first lookup don't create a
    // second id.
    instanceId ??= findInstanceId();
    return instanceId;
  };

  let isCollecting = true;
  const send = async (path: string, record: object) => {
    await firstScreenShown;
    // Checked after the wait, so turning collection off before the first screen also drops the
    // records already waiting.
    if (isCollecting)
      post(`${settings.ANALYTICS_URL}/${path}`, { instanceId: await getAppInstanceId(), ...record });
  };

  return {
    getAppInstanceId,
    setCollectionEnabled: (isEnabled: boolean) => {
      isCollecting = isEnabled;
    },
    logEvent: (name: string, params: EventParams) => {
      send('events', { name, params });
    },
    logAddToWishlist: (params: WishlistRecord) => {
      send('events', { name: 'add_to_wishlist', params });
    },
    setUserProperties: (properties: Record<string, string | null>) => {
      send('user-properties', { properties });
    },
  };
}
