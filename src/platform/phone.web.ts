// `window.phone` stands in for the phone's system in the browser: it sends events to the app, and records its calls.
type PhoneEvents = {
  push: unknown;
  link: string;
  quickAction: string;
  storeVersion: unknown;
};

const listeners: { [K in keyof PhoneEvents]: Set<(value: PhoneEvents[K]) => void> } = {
  push: new Set(),
  link: new Set(),
  quickAction: new Set(),
  storeVersion: new Set(),
};

export const onPhoneEvent = <K extends keyof PhoneEvents>(
  event: K,
  listener: (value: PhoneEvents[K]) => void,
) => {
  // A set keeps a function once: added twice, it is called once per event, and the first removal
  // ends both.
  listeners[event].add(listener);
  return () => {
    listeners[event].delete(listener);
  };
};

const emit = <K extends keyof PhoneEvents>(event: K, value: PhoneEvents[K]) => {
  // Nothing is queued: an event sent before a listener is added is lost.
  for (const listener of listeners[event]) listener(value);
};

const openedUrls: string[] = [];
let badge = 0;

export const recordOpenedUrl = (url: string) => openedUrls.push(url);
export const recordBadge = (count: number) => {
  badge = count;
};

const phone = {
  push: (payload: unknown) => emit('push', payload),
  link: (url: string) => emit('link', url),
  quickAction: (type: string) => emit('quickAction', type),
  storeVersion: (info: unknown) => emit('storeVersion', info),
  // A function, since a plain property would stay at the initial 0.
  badge: () => badge,
  // A copy, so that callers can't change the record.
  openedUrls: () => [...openedUrls],
};

/**
 * Changes `phone` itself, so the members also appear on the global object. One with an existing
 * name replaces it.
 */
export const extendPhone = (members: Record<string, unknown>) => Object.assign(phone, members);

Object.assign(globalThis, { phone });
