import * as ReactNative from 'react-native';

// part of the toolkit, but missing from its public types
const { Networking } = ReactNative as unknown as {
  Networking: { clearCookies(callback: (cleared: boolean) => void): void };
};

let openPages = 0;
let isDeferred = false;

/**
 * On Android this also deletes the cookies of open web pages, and a bank's page would lose the payment. It therefore
 * waits until all pages have closed.
 */
export const clearCookies = async () => {
  isDeferred = openPages > 0;
  if (!isDeferred) await new Promise<void>((resolve) => Networking.clearCookies(() => resolve()));
};

/** Called when a web page opens. Returns a function for when it closes. */
export const keepCookies = () => {
  openPages += 1;
  return () => {
    openPages -= 1;
    if (isDeferred) clearCookies();
  };
};
